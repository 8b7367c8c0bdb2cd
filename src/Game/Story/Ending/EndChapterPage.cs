namespace Velmora.Game.Story.Ending;

/// <summary>Opens the page after a chapter.</summary>
public static class EndChapterPage
{
    /// <param name="isEndBook">The whole book is over, not only a chapter.</param>
    public static void Open(BookController reader, bool isEndBook)
    {
        reader.StopSoundsAndMusic();
        if (EndChapterHandler.CreateEndChapter() is not { } page) return;
        page.SetValues(new EndChapterConfig(reader, reader.BookID, isEndBook)).Show();
        page.StartRoutine(page.ShowUnits());
    }
}
