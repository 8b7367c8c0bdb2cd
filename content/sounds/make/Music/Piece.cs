using System.Globalization;
using Velmora.MakeSounds.Signals;

namespace Velmora.MakeSounds.Music;

/// <summary>
/// A piece of music that begins again when it ends, unless it <see cref="Ends"/>. It is written in phrases of the same number of
/// bars, and so is each of its parts; see <see cref="Part"/>.
/// </summary>
/// <param name="Beats">In a bar.</param>
/// <param name="Tempo">Beats a minute.</param>
/// <param name="Room">Seconds the room rings.</param>
/// <param name="Harmony">A chord for each bar, by phrase.</param>
public sealed record Piece(int Beats, double Tempo, double Room, string[] Harmony, Part[] Parts)
{
    private static readonly char[] Marks = ['!', '?'];

    /// <summary>It is heard once, and rings out.</summary>
    public bool Ends { get; init; }

    /// <summary>In seconds. Players are a little too early or too late.</summary>
    private double FirstBeat => Ends ? 0.02 : 0;

    public Sound Play()
    {
        var chords = VoiceLeading.Of(string.Join('|', Harmony));
        var bars = chords.Length / Harmony.Length;
        if (bars * Harmony.Length != chords.Length) throw new FormatException("The phrases differ in length.");

        var dry = new Sound(chords.Length * Beats * 60 / Tempo + (Ends ? Room + 4 : 0));
        var sent = new Sound(dry.Seconds);
        foreach (var part in Parts)
        {
            if (part.Phrases.Length != Harmony.Length) throw new FormatException($"{part.Name} has {part.Phrases.Length} phrases of {Harmony.Length}.");
            var played = new Sound(dry.Seconds);
            var random = new Random(part.Name.Sum(letter => letter * 7));
            for (var phrase = 0; phrase < part.Phrases.Length; phrase++)
                if (part.Phrases[phrase].Length > 0) Play(part, part.Phrases[phrase], chords, phrase * bars, bars, played, random);

            var loudness = Loudness.Of(played);
            if (double.IsInfinity(loudness)) throw new FormatException($"{part.Name} is never heard.");
            played.Scale(Math.Pow(10, (part.Level - loudness) / 20));
            dry.Add(played);
            sent.Add(played, part.Far);
        }

        dry.Add(Reverb.Of(sent, Room, 0.35));
        dry.Filter(() => new Filter(32), (filter, sample) => filter.Pass(sample).High);
        return dry;
    }

    private void Play(Part part, string phrase, Chord[] chords, int firstBar, int barCount, Sound played, Random random)
    {
        var written = phrase.Split('|').Select(bar => bar.Split(' ', StringSplitOptions.RemoveEmptyEntries)).ToArray();
        for (var bar = 0; bar < barCount; bar++)
        {
            var beat = 0.0;
            foreach (var word in written[bar % written.Length])
            {
                var note = word.TrimEnd(Marks).Split(':');
                var length = note.Length > 1 ? double.Parse(note[1], CultureInfo.InvariantCulture) : 1;
                if (note[0] != "-")
                {
                    // A phrase breathes: it grows to its middle and sinks again. Whole beats carry more than what is between.
                    var breath = 0.82 + 0.18 * Math.Sin(Math.PI * (bar + beat / Beats) / barCount);
                    var weight = beat == 0 ? 1 : beat % 1 == 0 ? 0.86 : 0.75;
                    var strength = part.Strength * breath * weight * (0.94 + 0.12 * random.NextDouble());
                    if (word.EndsWith('!')) strength *= 1.25;
                    if (word.EndsWith('?')) strength *= 0.6;
                    var at = (firstBar + bar) * Beats + beat;
                    var held = part.Pedal ? Beats - beat : length;
                    Sing(part, Pitches(note[0], chords[firstBar + bar]), FirstBeat + at * 60 / Tempo, held * 60 / Tempo, Math.Min(strength, 1), played, random);
                }

                beat += length;
            }

            if (Math.Abs(beat - Beats) > 0.01) throw new FormatException($"{part.Name}, bar {firstBar + bar + 1}: {beat} beats in place of {Beats}.");
        }
    }

    private static void Sing(Part part, int[] pitches, double at, double seconds, double strength, Sound played, Random random)
    {
        foreach (var pitch in pitches)
        {
            // High notes to the right, as on a keyboard. Two takes, one for each ear, make it wide.
            var pan = part.Pan + (pitch - 62) * 0.008;
            var late = (random.NextDouble() - 0.5) * 0.014;
            foreach (var side in new[] { -part.Width, part.Width })
            {
                var note = part.Instrument(Pitch.Frequency(pitch), seconds, strength, random);
                played.Add(note, at + late, 0.5, Math.Clamp(pan + side, -1, 1));
            }

            at += 0.012;
        }
    }

    /// <summary>"D4", "D4+A4", or tones of the chord: 0 is its bass, 1 to 4 are its voices, * is all of them. "'" is an octave higher, "," one lower.</summary>
    private static int[] Pitches(string text, Chord chord)
    {
        if (char.IsLetter(text[0])) return [.. text.Split('+').Select(Pitch.Parse)];
        var octaves = text.Count(letter => letter == '\'') - text.Count(letter => letter == ',');
        var name = text.TrimEnd('\'', ',');
        int[] tones = name == "*" ? chord.Voices : [.. name.Split('+').Select(digit => digit == "0" ? chord.Bass : chord.Voices[int.Parse(digit) - 1])];
        return [.. tones.Select(tone => tone + 12 * octaves)];
    }
}
