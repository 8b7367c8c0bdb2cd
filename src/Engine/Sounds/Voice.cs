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
    /// <summary>A jump from one volume to another is heard as a click.</summary>
    private const float SecondsToChange = 0.02f;

    /// <summary>A sound that ends in the middle does so gently.</summary>
    public const float SecondsToLeave = 0.25f;

    private readonly SDL_AudioStream* _stream;
    private readonly GCHandle _self;
    private readonly SoundClip _clip;
    private readonly bool _loop;
    private readonly float[] _buffer = new float[4096];
    private readonly int _rate;
    private ISamples? _samples;
    private float _loudness;
    private volatile float _volume;
    private volatile bool _isHeld;
    private volatile bool _isPaused;
    private volatile bool _isLeaving;
    private volatile bool _hasEnded;

    public Voice(SoundClip clip, float volume, bool loop)
    {
        _clip = clip;
        _loop = loop;
        using (var format = clip.Open())
        {
            var kept = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = format.Channels, freq = format.Rate };
            _stream = SDL_CreateAudioStream(&kept, &kept);
            _rate = format.Rate;
        }

        _self = GCHandle.Alloc(this);
        _loudness = _volume = volume;
        SDL_SetAudioStreamGetCallback(_stream, &Fetch, GCHandle.ToIntPtr(_self));
    }

    /// <summary>Waits where it is.</summary>
    public bool IsHeld { set => _isHeld = value; }

    /// <summary>Everybody waits.</summary>
    public bool IsPaused { set => _isPaused = value; }

    public float Volume { set => _volume = value; }

    /// <summary>Somebody hears it, or would.</summary>
    public bool IsConnected { get; private set; }

    /// <summary>All of it has been heard.</summary>
    public bool IsOver => _hasEnded && SDL_GetAudioStreamAvailable(_stream) == 0;

    public void Connect(SDL_AudioDeviceID device)
    {
        IsConnected = device != 0 && SDL_BindAudioStream(device, _stream);
    }

    /// <summary>Fades away; then it is over.</summary>
    public void Leave() => _isLeaving = true;

    public void Dispose()
    {
        // Waits until the sound thread has left Fetch.
        SDL_DestroyAudioStream(_stream);
        _samples?.Dispose();
        _self.Free();
    }

    private bool Waits => _isHeld || _isPaused;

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
            if (_loudness == 0 && _isLeaving)
            {
                _hasEnded = true;
                return;
            }

            if (_loudness == 0 && Waits) return;
            // Never more than is asked for: what lies ready can't follow the volume any more.
            var count = _samples.Read(_buffer.AsSpan(0, Math.Min(_buffer.Length, bytes / sizeof(float))));
            if (count > 0)
            {
                restarted = false;
                FollowVolume(_buffer.AsSpan(0, count));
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

    private void FollowVolume(Span<float> samples)
    {
        var (wanted, seconds) = _isLeaving || Waits ? (0, SecondsToLeave) : (_volume, SecondsToChange);
        var step = 1 / (seconds * _rate);
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % _samples!.Channels == 0) _loudness += Math.Clamp(wanted - _loudness, -step, step);
            samples[i] *= _loudness;
        }
    }
}
