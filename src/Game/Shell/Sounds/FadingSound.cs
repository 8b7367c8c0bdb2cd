namespace Velmora.Game.Shell.Sounds;

/// <summary>A sound that goes round and round, and fades over into the next one.</summary>
internal sealed class FadingSound : Component
{
    /// <summary>Quick enough not to be missed when a scene begins.</summary>
    private const float SpeedIn = 4;

    /// <summary>A slow piece isn't broken off in the middle of a note.</summary>
    private const float SpeedOut = 1.5f;

    private const float SpeedIntoSilence = 1;

    private readonly SoundSource _source = new() { Loop = true };
    private SoundClip? _next;
    private float _level;
    private bool _isPaused;

    /// <summary>What the player's settings leave of it, from 0 to 1.</summary>
    public float Volume
    {
        get;
        set
        {
            field = value;
            _source.Volume = _level * value;
        }
    } = 1;

    public bool IsPlaying => _source.IsPlaying;

    /// <summary>Changes over to a sound, or to silence. The same sound simply goes on.</summary>
    public void Play(SoundClip? clip)
    {
        if (_next?.Name != clip?.Name) _next = clip;
        _isPaused = false;
    }

    public void Pause()
    {
        _isPaused = true;
        _source.Pause();
    }

    public void Resume()
    {
        _isPaused = false;
        _source.Resume();
    }

    /// <summary>Silence at once.</summary>
    public void Stop()
    {
        _level = 0;
        _source.Clip = _next = null;
    }

    protected override void OnCreated() => Owner.Add(_source);

    protected override void OnUpdate()
    {
        if (_isPaused || (_source.Clip == _next && _level >= 1)) return;
        if (_source.Clip == _next) _level += Clock.Delta * SpeedIn;
        else _level -= Clock.Delta * (_next is null ? SpeedIntoSilence : SpeedOut);
        _level = Math.Clamp(_level, 0, 1);
        _source.Volume = _level * Volume;
        if (_level > 0 || _source.Clip == _next) return;
        _source.Clip = _next;
        _source.Play();
    }
}
