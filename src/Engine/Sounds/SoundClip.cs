namespace Velmora.Engine.Sounds;

/// <summary>A sound, decoded while it plays.</summary>
public sealed partial class SoundClip
{
    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    /// <summary>Reads OGG Vorbis or WAV by content. Null, with a log line, for anything else.</summary>
    public static SoundClip? Decode(byte[] data, string name) => throw new NotImplementedException();

    private SoundClip(string name, float length)
    {
        Name = name;
        Length = length;
    }
}
