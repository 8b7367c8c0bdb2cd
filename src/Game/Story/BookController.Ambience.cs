namespace Velmora.Game.Story;

/// <summary>The place of the story, its sound and the music.</summary>
public sealed partial class BookController
{
    private readonly FadingSound _music = new();
    private readonly FadingSound _placeSound = new();

    public EMusicType CurrentMusic { get; private set; }

    /// <summary>Id of the scene's place.</summary>
    public string CurrentLocationAID { get; private set; } = "";

    public void ChangeMusic(EMusicType music)
    {
        CurrentMusic = music;
        _music.Play(music == EMusicType.Silence ? null : BundlesC.GetMusicClip(music.ToString().ToLowerInvariant()));
    }

    /// <summary>Follows the player's settings for music and sound.</summary>
    public void UpdateSoundStatesFromSettings() => SetVolumes(SLS.Data.Settings.MusicIsEnable, SLS.Data.Settings.SoundIsEnable);

    public void PauseSoundsAndMusic()
    {
        _music.Pause();
        _placeSound.Pause();
    }

    public void ContinueSoundsAndMusic()
    {
        _music.Resume();
        _placeSound.Resume();
    }

    public void StopSoundsAndMusic()
    {
        _music.Stop();
        _placeSound.Stop();
    }

    /// <summary>Goes to a place: its picture and what is heard there.</summary>
    private void ChangeLocation(string aid)
    {
        CurrentLocationAID = aid;
        UIC.ChangleLocation(aid);
        _placeSound.Play(BundlesC.GetLocationIdle(aid));
    }

    private void SetVolumes(bool music, bool sounds)
    {
        _music.Volume = music ? 1 : 0;
        _placeSound.Volume = sounds ? 1 : 0;
    }
}
