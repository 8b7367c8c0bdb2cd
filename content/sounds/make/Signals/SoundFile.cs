using System.Diagnostics;

namespace Velmora.MakeSounds.Signals;

public static class SoundFile
{
    /// <summary>Writes an OGG Vorbis file by way of a WAV file and the program "oggenc".</summary>
    public static void Write(Sound sound, string path, double quality)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var wave = Path.ChangeExtension(Path.GetTempFileName(), ".wav");
        try
        {
            WriteWave(sound, wave);
            // A fixed serial number: the same sound gives the same file.
            using var encoder = Process.Start("oggenc", ["--quiet", "--serial", "1", "--quality", $"{quality}", "--output", path, wave]);
            encoder.WaitForExit();
            if (encoder.ExitCode != 0) throw new InvalidOperationException($"oggenc could not write \"{path}\".");
        }
        finally
        {
            File.Delete(wave);
        }
    }

    private static void WriteWave(Sound sound, string path)
    {
        const short channels = 2, bits = 16, block = channels * bits / 8;
        using var writer = new BinaryWriter(File.Create(path));
        writer.Write("RIFF"u8);
        writer.Write(36 + sound.Length * block);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write(channels);
        writer.Write(Sound.Rate);
        writer.Write(Sound.Rate * block);
        writer.Write(block);
        writer.Write(bits);
        writer.Write("data"u8);
        writer.Write(sound.Length * block);

        // A little noise in place of rounding steps, which would be heard in long quiet tails.
        var random = new Random(1);
        for (var i = 0; i < sound.Length; i++)
        {
            writer.Write(Round(sound.Left[i]));
            writer.Write(Round(sound.Right[i]));
        }

        short Round(float sample) => (short)Math.Clamp(Math.Round(sample * 32767 + random.NextDouble() - random.NextDouble()), short.MinValue, short.MaxValue);
    }
}
