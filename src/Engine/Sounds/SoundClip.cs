namespace Velmora.Engine.Sounds;

/// <summary>A sound. Long ones are decoded while they play.</summary>
public sealed class SoundClip
{
    private readonly Func<ISamples> _open;

    public string Name { get; }

    /// <summary>Seconds.</summary>
    public float Length { get; }

    private SoundClip(string name, Func<ISamples> open)
    {
        using var samples = open();
        Name = name;
        Length = samples.Length;
        _open = open;
    }

    /// <summary>Reads OGG Vorbis or WAV by content. Null, with a log line, for anything else.</summary>
    public static SoundClip? Decode(byte[] data, string name)
    {
        try
        {
            if (data.AsSpan().StartsWith("OggS"u8)) return new SoundClip(name, () => new VorbisSamples(data));
            if (!data.AsSpan().StartsWith("RIFF"u8)) throw new InvalidDataException("it is neither OGG Vorbis nor WAV");
            var wave = WaveFile.Read(data);
            return new SoundClip(name, () => new WaveSamples(wave));
        }
        catch (Exception exception)
        {
            // The decoder throws whatever a damaged file makes it stumble over.
            Log.Error($"[Sound] \"{name}\" can't be played: {exception.Message}");
            return null;
        }
    }

    /// <summary>The samples from the start, for one playing.</summary>
    internal ISamples Open() => _open();
}
