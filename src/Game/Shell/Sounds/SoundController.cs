namespace Velmora.Game.Shell.Sounds;

/// <summary>Plays the sounds of the interface, one at a time: a new one cuts off the last.</summary>
public sealed class SoundController : Component
{
    private const string Folder = "Sounds/";

    public static SoundController? Instance { get; private set; }

    /// <summary>In the order of <see cref="GameSoundE"/>.</summary>
    public SoundClip?[] Clips { get; } = [.. Enum.GetNames<GameSoundE>().Select(name => Resources.LoadSound(Folder + name))];

    public SoundSource? AudiosS { get; private set; }

    public void Init()
    {
        Instance = this;
        AudiosS ??= Owner.With(new SoundSource { Loop = false, Volume = 1 });
    }

    public void PlaySound(GameSoundE sound)
    {
        if (AudiosS is null || Clips[(int)sound] is not { } clip) return;
        AudiosS.Clip = clip;
        AudiosS.Play();
    }

    public void UpdateSoundStatesFromSettings(bool enabled)
    {
        if (AudiosS is not null) AudiosS.Volume = enabled ? 1 : 0;
    }
}
