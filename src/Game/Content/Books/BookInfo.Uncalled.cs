namespace Velmora.Game.Content.Books;

public static partial class BookInfo
{
    /// <summary>The book goes on with a chapter that hasn't been begun.</summary>
    public static bool IsNewChapterToStart(string bookName) => BookOpening.Next(bookName).Way is OpeningWay.NewChapter or OpeningWay.StartOver;

    /// <summary>As in "#mystery #romance ", with the blank at the end.</summary>
    public static string GetTags(string bookName) =>
        string.Concat((Find(bookName)?.Tags ?? []).Where(tag => !string.IsNullOrWhiteSpace(tag)).Select(tag => $"#{tag.Replace("tag_", "")} "));

    /// <summary>The first shelf with the book, apart from those that are made for the player.</summary>
    public static ServerGenreData? GetServerGenreDataFor(string bookName) =>
        (ServerManager.JsonData?.Genres ?? []).FirstOrDefault(shelf =>
            !shelf.ID.Contains("Recommended") && !shelf.ID.Contains("Recent") && shelf.Books.Contains(bookName));

    public static void UpdateReadingProgress(string bookName) => UpdateReadingProgress(GetBookLoadData(bookName));
}
