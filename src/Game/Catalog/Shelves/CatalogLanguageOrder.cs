namespace Velmora.Game.Catalog.Shelves;

/// <summary>Which books the catalog shows to players of a language, and in which order.</summary>
public static class CatalogLanguageOrder
{
    /// <summary>Part of the ids that only announce a book.</summary>
    public const string NewBookSoon = "NewBookSoon";

    /// <summary>Fewer books than this make no shelf of the player's own language.</summary>
    private const int MinNativeShelf = 3;

    /// <summary>The language that players of another one can most likely read.</summary>
    public static string Fallback(string lang) => LanguageExtensions.ReadBy(lang).ElementAtOrDefault(1) ?? lang;

    public static bool Has(ServerBookData? book, string lang) =>
        book?.BundleInfo?.Exists(build => build.TranslationAvailability.Exists(language => language.IsAvailable && language.LanguageCode == lang)) == true;

    /// <summary>0 = in the player's language, 1 = in the fallback language, 2 = in neither.</summary>
    public static int Rank(string bookId)
    {
        var (book, language) = (ServerBookData.GetBook(bookId), LocalizController.CurrentLanguageTag);
        return Has(book, language) ? 0 : Has(book, Fallback(language)) ? 1 : 2;
    }

    /// <summary>The player can't read the book. Players of Russian and Ukrainian see everything.</summary>
    public static bool IsHidden(string bookId) =>
        LocalizController.CurrentLanguageTag is not ("ru" or "uk") && ServerBookData.GetBook(bookId) is not null && Rank(bookId) == 2;

    /// <summary>The books that can be read, the player's own language first.</summary>
    public static List<string> SortBooks(IEnumerable<string>? ids) => [.. (ids ?? []).Where(id => !IsHidden(id)).OrderBy(Rank)];

    /// <summary>The shelves that hold something to read, those with a book in the player's own language first.</summary>
    public static ServerGenreData[] SortShelves(IEnumerable<ServerGenreData?>? shelves) =>
        [.. (shelves ?? []).OfType<ServerGenreData>().Where(HasRealBook).OrderBy(shelf => shelf.Books.Where(id => !IsHidden(id)).Min(Rank))];

    /// <summary>All books in the player's own language; null where the catalog's order already favours them, or when they are few.</summary>
    public static ServerGenreData? NativeShelf(IEnumerable<ServerGenreData?>? shelves)
    {
        var language = LocalizController.CurrentLanguageTag;
        if (shelves is null || language is "ru" or "en" or "uk") return null;

        var books = shelves
            .Where(shelf => shelf is { Books: not null, ID.Length: > 0 } && !shelf.ID.Contains("Recent"))
            .SelectMany(shelf => shelf!.Books)
            .Where(id => !string.IsNullOrEmpty(id) && !id.Contains(NewBookSoon))
            .Distinct()
            .Where(id => Has(ServerBookData.GetBook(id), language))
            .ToList();
        return books.Count < MinNativeShelf ? null : new ServerGenreData { ID = "NativeLanguage", Books = books };
    }

    /// <summary>It holds something to read.</summary>
    public static bool HasRealBook(ServerGenreData shelf) => shelf.Books?.Exists(id => !id.Contains(NewBookSoon) && !IsHidden(id)) == true;
}
