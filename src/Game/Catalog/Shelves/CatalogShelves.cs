namespace Velmora.Game.Catalog.Shelves;

/// <summary>Which shelves the catalog has at present, made from the server's index, the player's save and the recommendations.</summary>
public static class CatalogShelves
{
    public const string RecentId = "Recent";
    public const string RecommendedId = "Recommended";

    /// <summary>Fewer recommended books than this make no shelf.</summary>
    private const int MinRecommended = 4;

    private static ServerGenreData[] Genres => ServerManager.JsonData?.Genres ?? [];

    /// <summary>
    /// From top to bottom. What fails on the way costs a shelf or the order, never the catalog. What is being read stands on its own shelf
    /// alone.
    /// </summary>
    public static List<ServerGenreData> FromTopToBottom()
    {
        var shelves = new List<ServerGenreData>();
        var begun = new List<string>();
        Guard.Run("[CatalogShelves] being read", () =>
        {
            if (BeingRead() is not { Books: [_, ..] books } reading) return;
            begun = books;
            shelves.Add(reading);
        });
        Guard.Run("[CatalogShelves] recommended", () =>
        {
            if (Recommended() is { } recommended) Add(recommended);
        });
        var ordered = Genres;
        Guard.Run("[CatalogShelves] language order", () =>
        {
            var native = CatalogLanguageOrder.NativeShelf(Genres);
            ordered = [.. native is null ? [] : (ServerGenreData[])[native], .. CatalogLanguageOrder.SortShelves(Genres)];
        });
        foreach (var shelf in ordered) Guard.Run($"[CatalogShelves] {shelf.ID}", () => Add(shelf));
        return shelves;

        void Add(ServerGenreData shelf)
        {
            if (shelf.Books.Exists(begun.Contains)) shelf = new ServerGenreData { ID = shelf.ID, Books = [.. shelf.Books.Except(begun)] };
            if (CatalogLanguageOrder.HasRealBook(shelf)) shelves.Add(shelf);
        }
    }

    /// <summary>What the player has begun. Null when the server has such a shelf of its own.</summary>
    private static ServerGenreData? BeingRead() =>
        IsOnServer(RecentId) ? null : new ServerGenreData { ID = RecentId, Books = ContinueReadingShelf.CollectPausedBooks() };

    /// <summary>The server has a shelf of its own of this kind. One without books doesn't count.</summary>
    public static bool IsOnServer(string id) => Genres.Any(genre => genre.ID.Contains(id) && genre.Books is { Count: > 0 });

    private static ServerGenreData? Recommended()
    {
        if (IsOnServer(RecommendedId) || !SmartShelfFragment.Ready) return null;
        // The index keeps the order for the rest of the run.
        if (Array.Find(Genres, genre => genre.ID == SmartShelfFragment.GenreLift) is { } lifted)
            ServerManager.JsonData!.Genres = [lifted, .. Genres.Where(genre => genre != lifted)];

        var books = SmartShelfFragment.Books.FindAll(id => ServerBookData.GetBook(id) is not null && !CatalogLanguageOrder.IsHidden(id));
        return books.Count >= MinRecommended ? new ServerGenreData { ID = RecommendedId, Books = books } : null;
    }
}
