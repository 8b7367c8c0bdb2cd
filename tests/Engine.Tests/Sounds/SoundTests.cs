/*
 * Tests decoding, the playing state without a device, and what is really heard. For the last,
 * Record makes SDL write to a file in place of a device, and the samples are searched for gaps and
 * clicks. StartOf finds where the sound begins, because the file also holds silence from before
 * it. World and the temporary folder are cleaned up after each test.
 */
using System.Runtime.InteropServices;
using SDL;
using Velmora.Engine.Scenes;
using Velmora.Engine.Sounds;

namespace Velmora.Engine.Tests.Sounds;

/// <summary>The tone is 0.25 seconds of a sine wave of 440 Hz, whose end meets its beginning.</summary>
public sealed class SoundTests : IDisposable
{
    private static readonly byte[] Tone = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sounds", "tone.ogg"));

    /// <summary>What the recorded device takes: 16 bits for each of two channels.</summary>
    private const int BytesPerSecond = 4 * 44100;

    private readonly TempFolders _folders = new();

    public SoundTests() => World.Reset();

    public void Dispose()
    {
        World.Reset();
        _folders.Dispose();
    }

    [Fact]
    public void Formats_are_told_by_content()
    {
        Assert.Equal(0.25f, SoundClip.Decode(Tone, "tone")!.Length, 0.001f);
        Assert.Equal(0.5f, SoundClip.Decode(Wave(seconds: 0.5f), "wave")!.Length, 0.001f);
        // Cut, foreign and empty data give null and no exception.
        Assert.Null(SoundClip.Decode(Tone[..40], "cut"));
        Assert.Null(SoundClip.Decode("no sound"u8.ToArray(), "text"));
        Assert.Null(SoundClip.Decode([], "empty"));
    }

    /// <summary>The last block of these strings holds four samples more than belong to them.</summary>
    [Fact]
    public void A_sound_ends_where_its_file_says()
    {
        using var samples = SoundClip.Decode(File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Sounds", "strings.ogg")), "strings")!.Open();
        var (buffer, heard) = (new float[4096], 0);
        // Read counts samples of all channels together, so the sum is divided by the channels to
        // get the length.
        for (int count; (count = samples.Read(buffer)) > 0;) heard += count;
        Assert.Equal(26556, heard / samples.Channels);
    }

    [Fact]
    public void Without_a_device_the_clock_tells_what_plays()
    {
        var source = new SoundSource { Clip = SoundClip.Decode(Tone, "tone") };
        var item = new SceneObject("Source") { source };
        World.Add(item);

        // No mixer is open, so frames alone move the sound. 0.2 of 0.25 seconds pass, the paused
        // second doesn't count, and another 0.1 goes beyond the end.
        source.Play();
        World.Frame(0.2f);
        source.Pause();
        World.Frame(1);
        Assert.False(source.IsPlaying);
        source.Resume();
        Assert.True(source.IsPlaying);
        World.Frame(0.1f);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        // Ten seconds are 40 rounds of the tone, and a loop still plays. Switching the object off
        // ends it.
        World.Frame(10);
        Assert.True(source.IsPlaying);
        item.Active = false;
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public async Task A_loop_is_heard_without_a_click()
    {
        var heard = await Record(() => Mixer.Play(SoundClip.Decode(Tone, "tone")!, 1, loop: true), seconds: 1.5f);

        var start = StartOf(heard);
        // At least one second must follow the start. If nothing was heard, the start is -1 and
        // fails here.
        Assert.InRange(start, 0, heard.Length - 44100);
        Assert.InRange(heard.Max(), 0.3f, 0.45f);
        AssertNoClick(heard);
        // Each 441 samples are 10 ms and hold more than four waves, so each piece must come near
        // the full height. The last piece may be shorter and is left out.
        Assert.True(heard[start..].Chunk(441).SkipLast(1).All(part => part.Max() > heard.Max() * 0.8f), "There is a gap.");
    }

    [Fact]
    public async Task A_sound_leaves_without_a_click()
    {
        var heard = await Record(
            () =>
            {
                var voice = Mixer.Play(SoundClip.Decode(Tone, "tone")!, 1, loop: true);
                // Stops the voice from another thread while the recording goes on. About a second
                // remains for it to fade.
                Task.Delay(400).ContinueWith(_ => Mixer.Stop(voice));
            },
            seconds: 1.5f);

        AssertNoClick(heard);
        // The last 4410 samples, a tenth of a second, must be exactly silent.
        Assert.Equal(0, heard[^4410..].Max(Math.Abs));
    }

    private static int StartOf(float[] heard) => Array.FindIndex(heard, sample => Math.Abs(sample) > 0.01f);

    /// <summary>A sine of 440 Hz climbs only so far between two samples; a click climbs further.</summary>
    private static void AssertNoClick(float[] heard)
    {
        // A sine changes most by its height times 2π · 440 / 44100, about 0.063 of the height for
        // each sample. At a height of 0.4 that is 0.025, and half as much again is allowed.
        var steepest = heard.Max() * 2 * MathF.PI * 440 / 44100;
        for (var i = StartOf(heard) + 1; i < heard.Length; i++) Assert.InRange(Math.Abs(heard[i] - heard[i - 1]), 0, steepest * 1.5f);
    }

    /// <summary>Lets the sound system play into a file instead of a device. Gives the left channel.</summary>
    private async Task<float[]> Record(Action play, float seconds)
    {
        var file = Path.Combine(_folders.Root, "heard.raw");
        // The hints must be set before the mixer opens, since SDL reads them when it starts its
        // audio.
        SDL3.SDL_SetHint("SDL_AUDIO_DRIVER", "disk");
        SDL3.SDL_SetHint("SDL_AUDIO_DISK_OUTPUT_FILE", file);
        try
        {
            await Mixer.Open();
            // The device writes from the moment it opens, so the wait counts from here. 1.5
            // seconds are 264,600 bytes.
            var before = new FileInfo(file).Length;
            play();
            // The device is as slow as a real one, or slower on a busy machine.
            while (new FileInfo(file).Length < before + seconds * BytesPerSecond) await Task.Delay(20);
        }
        finally
        {
            Mixer.Close();
            // Shutting the audio part down makes the next start choose its driver anew, without
            // the hint.
            SDL3.SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_AUDIO);
            SDL3.SDL_ResetHint("SDL_AUDIO_DRIVER");
        }

        var samples = MemoryMarshal.Cast<byte, short>(await File.ReadAllBytesAsync(file)).ToArray();
        // Left and right samples alternate, so even places are the left channel. Dividing by 32768
        // brings them between -1 and 1.
        return [.. samples.Where((_, index) => index % 2 == 0).Select(sample => sample / 32768f)];
    }

    /// <summary>
    /// Builds a WAV file of plain 8-bit samples in one channel, where a sample is one byte: 0.5
    /// seconds give 4000 bytes. The casts matter, because the header mixes fields of two and four
    /// bytes.
    /// </summary>
    private static byte[] Wave(float seconds)
    {
        const int rate = 8000;
        var size = (int)(seconds * rate);
        using var file = new MemoryStream();
        using var writer = new BinaryWriter(file);
        writer.Write("RIFF"u8);
        writer.Write(36 + size);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(rate);
        writer.Write(rate);
        writer.Write((short)1);
        writer.Write((short)8);
        writer.Write("data"u8);
        writer.Write(size);
        writer.Write(new byte[size]);
        return file.ToArray();
    }
}
