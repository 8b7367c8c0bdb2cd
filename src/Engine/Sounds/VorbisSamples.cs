using NVorbis;

namespace Velmora.Engine.Sounds;

internal sealed class VorbisSamples(byte[] data) : ISamples
{
    private VorbisReader _reader = new(new MemoryStream(data, writable: false));
    private long _given;

    public int Channels => _reader.Channels;

    public int Rate => _reader.SampleRate;

    public float Length => (float)_reader.TotalTime.TotalSeconds;

    public int Read(Span<float> buffer)
    {
        // The decoder may go on a little after the end, which would be heard as a click whenever a loop begins again.
        var left = _reader.TotalSamples * Channels - _given;
        var count = _reader.ReadSamples(buffer[..(int)Math.Min(buffer.Length, left)]);
        _given += count;
        return count;
    }

    public void Restart()
    {
        // Going back inside a reader loses the first samples, which is heard as a click.
        _reader.Dispose();
        _reader = new VorbisReader(new MemoryStream(data, writable: false));
        _given = 0;
    }

    public void Dispose() => _reader.Dispose();
}
