namespace Velmora.Game.Story.Ending;

/// <summary>The page after a chapter: what it brought, and the ways on.</summary>
public static class EndChapterPage
{
    /// <param name="isEndBook">The whole book is over, not only a chapter.</param>
    public static void Open(BookController reader, bool isEndBook) => Log.Info($"[EndChapterPage] {reader.BookID}, the end of the book: {isEndBook}");
}
