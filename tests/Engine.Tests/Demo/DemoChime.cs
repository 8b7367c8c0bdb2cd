/*
 * Computes half a second of a fading two-tone bell as 16-bit mono samples, puts a WAV header
 * before them in memory and has SoundClip decode the result.
 */
using System.Text;
using Velmora.Engine.Sounds;

namespace Velmora.Engine.Tests.Demo;

/// <summary>A short bell, made on the spot.</summary>
internal static class DemoChime
{
    private const int Rate = 22050;

    public static SoundClip Create()
    {
        // Two bytes a sample, so Rate bytes hold Rate / 2 samples, or 0.5 s.
        var samples = new byte[Rate];
        for (var i = 0; i < Rate / 2; i++)
        {
            var seconds = (float)i / Rate;
            var wave = MathF.Sin(MathF.Tau * 880 * seconds) + 0.4f * MathF.Sin(MathF.Tau * 1320 * seconds);
            // The two sines reach at most 1.4, and 1.4 * 9000 = 12600 fits into a short.
            BitConverter.TryWriteBytes(samples.AsSpan(2 * i), (short)(wave * MathF.Exp(-9 * seconds) * 9000));
        }

        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file, Encoding.ASCII);
        writer.Write("RIFF"u8);
        // The RIFF size leaves out its own first 8 bytes: 44 bytes of header less 8 are 36.
        writer.Write(36 + samples.Length);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(Rate);
        writer.Write(2 * Rate);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length);
        writer.Write(samples);
        return SoundClip.Decode(file.ToArray(), "chime") ?? throw new InvalidOperationException("The chime is no sound.");
    }
}
