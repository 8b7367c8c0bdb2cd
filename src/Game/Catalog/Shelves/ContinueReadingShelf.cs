namespace Velmora.Game.Catalog.Shelves;

/// <summary>The stories that the player has begun and not finished.</summary>
public static class ContinueReadingShelf
{
    private const int MaxBooks = 10;

    /// <summary>Book ids, the last opened first. Of a book with several playthroughs the one in play counts, as on its cover.</summary>
    public static List<string> CollectPausedBooks()
    {
        try
        {
            var books = (SLS.Data?.Books ?? [])
                .Select(book => BookSlots.BaseId(book.ID))
                .Distinct()
                .Where(id => BookInfo.GetReadingProgress(id) == ReadingProgress.Pause && ServerBookData.GetBook(id) is not null)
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
