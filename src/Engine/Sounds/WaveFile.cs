/*
 * Decodes a WAV file held in memory into interleaved 32-bit floats through SDL, or throws an
 * InvalidDataException with SDL's message.
 */
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Sounds;

/// <summary>A WAV file's samples, in whatever form it kept them.</summary>
internal sealed record WaveFile(float[] Samples, int Channels, int Rate)
{
    public static unsafe WaveFile Read(byte[] data)
    {
        SDL_AudioSpec kept;
        // Null from the start, so that the finally block can free both wherever loading stops.
        byte* raw = null;
        byte* samples = null;
        uint length;
        int size;
        try
        {
            fixed (byte* start = data)
                if (!SDL_LoadWAV_IO(SDL_IOFromConstMem((nint)start, (nuint)data.Length), true, &kept, &raw, &length)) throw new InvalidDataException(SDL_GetError());
            // Only the sample format changes, so the source's channel count and rate still
            // describe the result.
            var wanted = kept with { format = SDL_AUDIO_F32 };
            if (!SDL_ConvertAudioSamples(&kept, raw, (int)length, &wanted, &samples, &size)) throw new InvalidDataException(SDL_GetError());
            // Here size counts bytes: 8 bytes become 2 floats. ToArray copies them before SDL's
            // buffer is freed.
            return new WaveFile(MemoryMarshal.Cast<byte, float>(new ReadOnlySpan<byte>(samples, size)).ToArray(), kept.channels, kept.freq);
        }
        finally
        {
            SDL_free(raw);
            SDL_free(samples);
        }
    }
}
