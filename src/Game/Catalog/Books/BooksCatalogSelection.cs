namespace Velmora.Game.Catalog.Books;

/// <summary>Which books are shown, and in which order.</summary>
public static class BooksCatalogSelection
{
    /// <summary>Stands for every genre.</summary>
    public const string ALL_GENRES = "*";

    public static IReadOnlyList<BooksFeedItem> Select(BooksFeedResponse? feed, bool favoritesOnly, string genre = ALL_GENRES)
    {
        var books = favoritesOnly ? feed?.favorite_books ?? feed?.books : feed?.books;
        return [.. (books ?? [])
            .Where(book => book.id > 0 && (book.is_favorite || !favoritesOnly) && (genre == ALL_GENRES || genre == book.genre || genre == book.genre2))
            .DistinctBy(book => book.id)];
    }

    /// <summary>The page of the player's saved books; null when there is none.</summary>
    public static string? FavoritesUrl(BooksFeedResponse? feed)
    {
        if (feed is null) return null;
        if (feed.favorites_url.Length > 0) return feed.favorites_url;
        if (!Uri.TryCreate(feed.all_url, UriKind.Absolute, out var all) || all.Scheme is not ("https" or "http")
            || !string.Equals(all.Host, Settings.GameApiHost, StringComparison.OrdinalIgnoreCase)) return null;
        var query = all.Query.TrimStart('?').Split('&', StringSplitOptions.RemoveEmptyEntries).Where(part => !part.StartsWith("view=", StringComparison.OrdinalIgnoreCase));
        return new UriBuilder(all) { Query = string.Join('&', query.Append("view=fav")) }.Uri.AbsoluteUri;
    }

    /// <summary>Writes into the feed what the website has confirmed.</summary>
    public static void ApplyFavorite(BooksFeedResponse feed, BooksFeedItem book, FavoriteResult confirmed)
    {
        if (confirmed.BookId != book.id) return;
        IEnumerable<BooksFeedItem> all = [book, .. feed.books, .. feed.favorite_books ?? [], .. feed.contest_entry?.books ?? []];
        foreach (var same in all.Where(other => other.id == book.id)) same.is_favorite = confirmed.Favorited;

        feed.favorite_count = confirmed.Count;
        // Without a list of their own, the marks say it all.
        if (feed.favorite_books is null) return;
        var others = feed.favorite_books.Where(other => other.id != book.id && other.is_favorite).DistinctBy(other => other.id);
        feed.favorite_books = confirmed.Favorited ? [book, .. others] : [.. others];
    }
}
