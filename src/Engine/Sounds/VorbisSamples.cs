using NVorbis;

namespace Velmora.Engine.Sounds;

internal sealed class VorbisSamples(byte[] data) : ISamples
{
    private VorbisReader _reader = new(new MemoryStream(data, writable: false));

    public int Channels => _reader.Channels;

    public int Rate => _reader.SampleRate;

    public float Length => (float)_reader.TotalTime.TotalSeconds;

    public int Read(Span<float> buffer) => _reader.ReadSamples(buffer);

    public void Restart()
    {
        // Going back inside a reader loses the first samples, which is heard as a click.
        _reader.Dispose();
        _reader = new VorbisReader(new MemoryStream(data, writable: false));
    }

    public void Dispose() => _reader.Dispose();
}
