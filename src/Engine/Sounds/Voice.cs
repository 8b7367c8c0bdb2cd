using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine.Sounds;

/// <summary>
/// One clip that is being heard. The sound system fetches its samples on a thread of its own, and mixes and converts all
/// voices.
/// </summary>
internal sealed unsafe class Voice : IDisposable
{
    private readonly SDL_AudioStream* _stream;
    private readonly GCHandle _self;
    private readonly SoundClip _clip;
    private readonly bool _loop;
    private readonly float[] _buffer = new float[4096];
    private ISamples? _samples;
    private volatile bool _hasEnded;

    public Voice(SoundClip clip, float volume, bool loop)
    {
        _clip = clip;
        _loop = loop;
        using (var format = clip.Open())
        {
            var kept = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = format.Channels, freq = format.Rate };
            _stream = SDL_CreateAudioStream(&kept, &kept);
        }

        _self = GCHandle.Alloc(this);
        Volume = volume;
        SDL_SetAudioStreamGetCallback(_stream, &Fetch, GCHandle.ToIntPtr(_self));
    }

    /// <summary>Told to wait, perhaps before there was a device.</summary>
    public bool IsHeld { get; set; }

    public float Volume { set => SDL_SetAudioStreamGain(_stream, Math.Clamp(value, 0, 1)); }

    /// <summary>All of it has been heard.</summary>
    public bool IsOver => _hasEnded && SDL_GetAudioStreamAvailable(_stream) == 0;

    public void Connect(SDL_AudioDeviceID device)
    {
        if (device != 0 && !IsHeld) SDL_BindAudioStream(device, _stream);
    }

    public void Disconnect() => SDL_UnbindAudioStream(_stream);

    public void Dispose()
    {
        // Waits until the sound thread has left Fetch.
        SDL_DestroyAudioStream(_stream);
        _samples?.Dispose();
        _self.Free();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Fetch(nint self, SDL_AudioStream* stream, int wanted, int total)
    {
        var voice = (Voice)GCHandle.FromIntPtr(self).Target!;
        try
        {
            voice.Provide(wanted);
        }
        catch (Exception exception)
        {
            Log.Error($"[Sound] \"{voice._clip.Name}\" breaks off: {exception.Message}");
            voice._hasEnded = true;
        }
    }

    private void Provide(int bytes)
    {
        _samples ??= _clip.Open();
        var restarted = false;
        while (bytes > 0 && !_hasEnded)
        {
            var count = _samples.Read(_buffer);
            if (count > 0)
            {
                restarted = false;
                fixed (float* start = _buffer) SDL_PutAudioStreamData(_stream, (nint)start, count * sizeof(float));
                bytes -= count * sizeof(float);
            }
            else if (_loop && !restarted)
            {
                _samples.Restart();
                restarted = true;
            }
            else
            {
                _hasEnded = true;
                SDL_FlushAudioStream(_stream);
            }
        }
    }
}
