using Velmora.Engine.Scenes;

namespace Velmora.Engine.Sounds;

/// <summary>
/// Plays one clip at a time, and single shots beside it. Without a sound device everything works, unheard: whether a clip
/// still plays is told by the clock. Ends with its object; single shots ring out.
/// </summary>
public sealed class SoundSource : Component
{
    private SoundClip? _clip;
    private float _volume = 1;
    private Voice? _voice;
    private double _startedAt;
    private double? _pausedAt;
    private bool _started;
    private bool _loops;

    /// <summary>Setting another clip ends the present one.</summary>
    public SoundClip? Clip
    {
        get => _clip;
        set
        {
            if (_clip == value) return;
            Stop();
            _clip = value;
        }
    }

    /// <summary>0..1.</summary>
    public float Volume
    {
        get => _volume;
        set
        {
            _volume = Math.Clamp(value, 0, 1);
            Mixer.SetVolume(_voice, _volume);
        }
    }

    /// <summary>Counts from the next <see cref="Play"/> on.</summary>
    public bool Loop { get; set; }

    public bool IsPlaying => _started && _pausedAt is null && (_loops || Clock.UnscaledTime - _startedAt < _clip!.Length);

    /// <summary>Plays <see cref="Clip"/> from its start.</summary>
    public void Play()
    {
        Stop();
        if (_clip is null || !IsRunning) return;
        _started = true;
        _loops = Loop;
        _startedAt = Clock.UnscaledTime;
        _voice = Mixer.Play(_clip, _volume, _loops);
    }

    public void Pause()
    {
        if (!IsPlaying) return;
        _pausedAt = Clock.UnscaledTime;
        Mixer.Hold(_voice, true);
    }

    public void Resume()
    {
        if (_pausedAt is not { } pausedAt) return;
        _startedAt += Clock.UnscaledTime - pausedAt;
        _pausedAt = null;
        Mixer.Hold(_voice, false);
    }

    public void Stop()
    {
        Mixer.Stop(_voice);
        _voice = null;
        _started = false;
        _pausedAt = null;
    }

    /// <summary>Plays a clip once, over whatever else this source plays.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1)
    {
        if (IsRunning) Mixer.Play(clip, _volume * volume);
    }

    protected internal override void OnDisabled() => Stop();
}
