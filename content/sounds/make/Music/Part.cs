namespace Velmora.MakeSounds.Music;

/// <summary>
/// What one player plays. Bars are separated by "|"; a phrase with fewer bars than the others is repeated until it is full,
/// and an empty one is silence. A note is PITCH:BEATS, with "!" behind it stronger, with "?" weaker; "-" is a rest.
/// </summary>
public sealed record Part(string Name, Instrument Instrument, params string[] Phrases)
{
    /// <summary>Loudness among the others, in LUFS.</summary>
    public double Level { get; init; } = -24;

    public double Strength { get; init; } = 0.6;

    /// <summary>-1 is left, 1 is right.</summary>
    public double Pan { get; init; }

    public double Width { get; init; } = 0.25;

    /// <summary>How much of it goes into the room.</summary>
    public double Far { get; init; } = 0.4;

    /// <summary>Notes ring until their bar ends.</summary>
    public bool Pedal { get; init; }
}
