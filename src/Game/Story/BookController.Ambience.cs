namespace Velmora.Game.Story;

/// <summary>The place of the story, its sound and the music.</summary>
public sealed partial class BookController
{
    public EMusicType CurrentMusic { get; private set; }

    /// <summary>Id of the scene's place.</summary>
    public string CurrentLocationAID { get; private set; } = "";

    public void ChangeMusic(EMusicType music) => CurrentMusic = music;

    public void UpdateSoundStatesFromSettings()
    {
    }

    public void PauseSoundsAndMusic()
    {
    }

    private void ChangeLocation(string aid)
    {
        CurrentLocationAID = aid;
        UIC.ChangleLocation(aid);
    }
}
