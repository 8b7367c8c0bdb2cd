using Velmora.Engine.Scenes;

namespace Velmora.Engine.Sounds;

/// <summary>Plays one clip at a time, and single shots beside it. Without a sound device everything works, unheard.</summary>
public sealed partial class SoundSource : Component
{
    public SoundClip? Clip { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    /// <summary>0..1.</summary>
    public float Volume { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public bool Loop { get; set; }

    public bool IsPlaying => throw new NotImplementedException();

    /// <summary>Plays <see cref="Clip"/> from its start.</summary>
    public void Play() => throw new NotImplementedException();

    public void Pause() => throw new NotImplementedException();

    public void Resume() => throw new NotImplementedException();

    public void Stop() => throw new NotImplementedException();

    /// <summary>Plays a clip once, over whatever else this source plays.</summary>
    public void PlayOnce(SoundClip clip, float volume = 1) => throw new NotImplementedException();
}
