namespace Velmora.Game.Catalog.Books;

/// <summary>The readers' books, as the website lists them for a player.</summary>
public sealed class BooksFeedResponse
{
    public bool success;

    /// <summary>The section is open for this player.</summary>
    public bool available;

    public BooksFeedViewer? viewer;
    public BooksFeedGenre[] genres = [];
    public BooksFeedItem[] books = [];

    /// <summary>The page of all books; empty when there is none.</summary>
    public string all_url = "";

    /// <summary>Favourites can be set inside the game.</summary>
    public bool favorites_supported;

    public int favorite_count;

    /// <summary>The first of the player's favourites; null when the website doesn't list them apart.</summary>
    public BooksFeedItem[]? favorite_books;

    public string favorites_url = "";
    public BooksFeedContestEntry? contest_entry;

    public bool HasContent => success && available && (books.Length > 0 || favorite_books is { Length: > 0 } || contest_entry is { IsAvailable: true });
}

public sealed class BooksFeedViewer
{
    /// <summary>There may be a mark for new books.</summary>
    public bool badge_new;
}

public sealed class BooksFeedGenre
{
    public string id = "";
    public string? label;
}

public sealed class BooksFeedItem
{
    public int id;
    public string title = "";
    public string author = "";
    public string cover_url = "";
    public string thumbnail_jpg_url = "";

    /// <summary>A book is listed under both of its genres.</summary>
    public string genre = "";

    public string genre2 = "";
    public bool is_favorite;

    /// <summary>As in "16+".</summary>
    public string age_rating = "";

    public int price_rub;
    public int price_hearts;
    public bool is_free;
    public bool purchased;
    public bool is_new;

    /// <summary>The part that has been read, 0 to 1.</summary>
    public float progress;

    public string open_url = "";

    /// <summary>Where the player goes on reading.</summary>
    public string continue_url = "";

    /// <summary>A date that sorts as a text.</summary>
    public string published_at = "";

    public bool Started => progress > 0.001f;
}

public sealed class BooksFeedContestEntry
{
    public int id;
    public string title = "";
    public string subtitle = "";
    public int book_count;
    public long ends_at_unix;
    public string open_url = "";
    public BooksFeedItem[] books = [];

    public bool IsAvailable =>
        id >= 1 && book_count >= 1 && open_url.Length > 0 && ends_at_unix >= Clock.UnixNow;
}
