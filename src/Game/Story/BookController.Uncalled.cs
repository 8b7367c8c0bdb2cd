namespace Velmora.Game.Story;

public sealed partial class BookController
{
    /// <summary>Silent while an advertisement speaks.</summary>
    /// <param name="audio_state">The book may be heard.</param>
    public void SwitchSoundsStateBecauseOfAd(bool audio_state)
    {
        if (audio_state) UpdateSoundStatesFromSettings();
        else SetVolumes(music: false, sounds: false);
    }

    /// <summary>The chapter that <see cref="OpenBook"/> will open, counted from 1.</summary>
    public int GetActualChapterN(string bookID) =>
        ChapterToOpen.Of(BookInfo.GetBookLoadData(bookID), Offered(bookID), PendingRereadChapter).Number;
}
