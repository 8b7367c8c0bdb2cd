namespace Velmora.Game.Content.Books;

public static partial class BookInfo
{
    /// <summary>Every book that was asked about since the last preview closed: the player has just seen it.</summary>
    public static HashSet<string> excludeFromSimilarBooks { get; set; } = [];

    /// <summary>Books in the catalog that share a tag with this one and still have something to read.</summary>
    public static List<string> GetSimilarBooks(string bookName)
    {
        excludeFromSimilarBooks.Add(bookName);
        if (Find(bookName) is not { Tags.Count: > 0 } source) return [];

        var onShelves = (ServerManager.JsonData?.Genres ?? []).SelectMany(shelf => shelf.Books).ToHashSet();
        return [.. ServerManager.ServerBookDataList
            .Where(book => !excludeFromSimilarBooks.Contains(book.UniqueID)
                && book.Tags.Exists(source.Tags.Contains)
                && onShelves.Contains(book.UniqueID)
                && (source.DatingCategory is not { IsDating: true } dating || (book.DatingCategory is { } other && other.GenderType == dating.GenderType))
                && !WasBookFinishedOrReadToLimit(book.UniqueID)
                && !CatalogLanguageOrder.IsHidden(book.UniqueID))
            .Select(book => book.UniqueID)];
    }
}
