namespace Velmora.Game.Shell.Sounds;

/// <summary>What a button is heard with in place of the usual click.</summary>
/// <param name="sound">Null for a button that stays quiet.</param>
public sealed class ButtonSound(GameSoundE? sound) : Component
{
    public GameSoundE? Sound => sound;
}
