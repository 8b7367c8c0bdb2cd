using System.Collections;
using System.Text.Json;

namespace Velmora.Game.Catalog.Books;

/// <summary>The readers' books on the website, and which of them the player has saved there.</summary>
public static class BooksFeed
{
    private const string FEED_PATH = "/books/api/feed.php";
    private const string FavoritePath = "/books/api/favorite.php";
    private const int Timeout = 15;
    private const int MostFavorites = 1000;
    private const int Step = 100;

    private static readonly SectionFeed<BooksFeedResponse> Feed = new("[BooksFeed]", Ask, answer => answer.success);

    private static (string? Player, int Count) _favorites;

    /// <inheritdoc cref="SectionFeed{T}.Cached"/>
    public static BooksFeedResponse? Cached => Feed.Cached;

    public static bool IsFresh => Feed.IsFresh;

    /// <inheritdoc cref="SectionFeed{T}.Fetch"/>
    public static IEnumerator Fetch(Action<BooksFeedResponse?> onDone, bool force = false) => Feed.Fetch(onDone, force);

    /// <inheritdoc cref="SectionFeed{T}.Invalidate"/>
    public static void Invalidate() => Feed.Invalidate();

    /// <summary>From now on a hundred more of the saved books are listed.</summary>
    public static void ExpandFavorites()
    {
        _favorites = (Player, Math.Min(FavoriteLimit + Step, MostFavorites));
        Feed.Invalidate();
    }

    /// <summary>Saves a book or takes it back, and hands over what the website then holds; null when that isn't known.</summary>
    public static IEnumerator SetFavorite(int bookId, bool on, Action<FavoriteResult?> onDone)
    {
        var player = Player;
        using var call = new ServerRequest("[BooksFeed] favorite", WebVnCatalog.SectionsHost + FavoritePath, Timeout)
        {
            GameToken = WebVnCatalog.Login,
            Query = [("native", 1)],
            Json = JsonSerializer.Serialize(new { book_id = bookId, on }),
        }.Send();
        yield return call;
        onDone(call.Succeeded && Player == player ? ParseFavoriteResult(call.Text, bookId, on) : null);
    }

    /// <summary>An answer counts only when it confirms exactly what was asked for.</summary>
    public static FavoriteResult? ParseFavoriteResult(string json, int expectedId, bool expectedOn)
    {
        try
        {
            using var document = JsonDocument.Parse(json);
            var answer = document.RootElement;
            return answer.GetProperty("ok").GetBoolean() && answer.GetProperty("book_id").GetInt32() == expectedId
                && answer.GetProperty("favorited").GetBoolean() == expectedOn && answer.GetProperty("count").GetInt32() is >= 0 and var count
                ? new FavoriteResult(expectedId, expectedOn, count)
                : null;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or KeyNotFoundException or FormatException)
        {
            return null;
        }
    }

    private static string? Player => AIChatWebView.GetGamePlayerId(WebVnCatalog.SectionsHost);

    private static int FavoriteLimit => _favorites.Player == Player ? Math.Max(_favorites.Count, Step) : Step;

    private static ServerRequest Ask() => new("[BooksFeed]", WebVnCatalog.SectionsHost + FEED_PATH, Timeout)
    {
        GameToken = WebVnCatalog.Login,
        Query = [("source", "android"), ("native", 1), ("favorite_limit", FavoriteLimit)],
    };
}

/// <summary>Whether a book is saved, and how many are.</summary>
public sealed record FavoriteResult(int BookId, bool Favorited, int Count);
