namespace Velmora.Game.Catalog.Shelves;

/// <summary>The stories that the player has begun and not finished.</summary>
public static class ContinueReadingShelf
{
    private const int MaxBooks = 10;

    /// <summary>Book ids, the last opened first. Several playthroughs of a book count once.</summary>
    public static List<string> CollectPausedBooks()
    {
        try
        {
            var books = (SLS.Data?.Books ?? [])
                .Where(book => book.readingProgress == ReadingProgress.Pause)
                .Select(book => BookSlots.BaseId(book.ID))
                .Where(id => ServerBookData.GetBook(id) is not null)
                .Distinct()
                .ToList();
            if (BookInfo.GetLastOpenedBook() is { } last && books.Remove(BookSlots.BaseId(last))) books.Insert(0, BookSlots.BaseId(last));
            return [.. books.Take(MaxBooks)];
        }
        catch (Exception exception)
        {
            Log.Warning($"[ContinueReadingShelf] collect failed: {exception.Message}");
            return [];
        }
    }
}
