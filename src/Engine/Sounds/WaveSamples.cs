/*
 * Hands out a decoded WAV file's samples piece by piece, from a position that each read moves
 * forward.
 */
namespace Velmora.Engine.Sounds;

internal sealed class WaveSamples(WaveFile file) : ISamples
{
    private int _position;

    public int Channels => file.Channels;

    public int Rate => file.Rate;

    /// <summary>
    /// In seconds: 88200 samples in 2 channels at a rate of 44100 last 1.
    /// </summary>
    public float Length => (float)file.Samples.Length / file.Channels / file.Rate;

    public int Read(Span<float> buffer)
    {
        // Zero at the end, upon which a Voice restarts or finishes.
        var count = Math.Min(buffer.Length, file.Samples.Length - _position);
        file.Samples.AsSpan(_position, count).CopyTo(buffer);
        _position += count;
        return count;
    }

    public void Restart() => _position = 0;

    public void Dispose()
    {
    }
}
