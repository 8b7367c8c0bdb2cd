namespace Velmora.Game.Shell.Sounds;

/// <summary>The short way to play an interface sound.</summary>
public static class SoundC
{
    public static void Play(GameSoundE sound) => SoundController.Instance?.PlaySound(sound);
}
