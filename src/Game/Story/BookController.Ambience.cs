namespace Velmora.Game.Story;

/// <summary>The place of the story, its sound and the music.</summary>
public sealed partial class BookController
{
    public EMusicType CurrentMusic { get; private set; }

    /// <summary>Id of the scene's place.</summary>
    public string CurrentLocationAID { get; private set; } = "";

    public void ChangeMusic(EMusicType music) => CurrentMusic = music;

    /// <summary>Follows the player's settings for music and sound.</summary>
    public void UpdateSoundStatesFromSettings()
    {
    }

    /// <summary>Silent while an advertisement speaks.</summary>
    public void SwitchSoundsStateBecauseOfAd(bool audio_state)
    {
    }

    public void PauseSoundsAndMusic()
    {
    }

    public void ContinueSoundsAndMusic()
    {
    }

    public void StopSoundsAndMusic()
    {
    }

    /// <summary>Goes to a place: its picture and what is heard there.</summary>
    private void ChangeLocation(string aid)
    {
        CurrentLocationAID = aid;
        UIC.ChangleLocation(aid);
    }
}
