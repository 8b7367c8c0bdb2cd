namespace Velmora.Game.Shell.Sounds;

/// <summary>Plays the sounds of the interface, one at a time: a new one cuts off the last. Every button is heard by itself.</summary>
public sealed class SoundController : Component
{
    private const string Folder = "Sounds/";

    public static SoundController? Instance { get; private set; }

    public SoundSource? AudiosS { get; private set; }

    public void Init()
    {
        Instance = this;
        AudiosS ??= Owner.With(new SoundSource { Loop = false, Volume = 1 });
        Button.Pressed.Add(PlayClick);
        // So that no click waits for its sound to be read.
        Task.Run(() => Array.ForEach(Enum.GetValues<GameSoundE>(), sound => ClipOf(sound)));
    }

    public void PlaySound(GameSoundE sound)
    {
        if (AudiosS is null || ClipOf(sound) is not { } clip) return;
        AudiosS.Clip = clip;
        AudiosS.Play();
    }

    public void UpdateSoundStatesFromSettings(bool enabled)
    {
        if (AudiosS is not null) AudiosS.Volume = enabled ? 1 : 0;
    }

    protected override void OnDestroyed() => Button.Pressed.Remove(PlayClick);

    private void PlayClick(Component pressed)
    {
        if ((pressed.Get<ButtonSound>() is { } own ? own.Sound : GameSoundE.M_DefaultClick) is { } sound) PlaySound(sound);
    }

    private static SoundClip? ClipOf(GameSoundE sound) => Resources.LoadSound(Folder + sound);
}
