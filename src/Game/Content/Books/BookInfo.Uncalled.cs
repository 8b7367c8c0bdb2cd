namespace Velmora.Game.Content.Books;

public static partial class BookInfo
{
    /// <summary>The book goes on with a chapter that hasn't been begun.</summary>
    public static bool IsNewChapterToStart(string bookName) => BookOpening.Next(bookName).Way is OpeningWay.NewChapter or OpeningWay.StartOver;
}
