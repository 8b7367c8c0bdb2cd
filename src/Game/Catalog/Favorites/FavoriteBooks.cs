using System.Collections;
using Newtonsoft.Json.Linq;

namespace Velmora.Game.Catalog.Favorites;

/// <summary>The player's favourite books, and how many readers like each book.</summary>
public static partial class FavoriteBooks
{
    /// <summary>The list beside the save, for the time before there is one. Ids joined by ";".</summary>
    private const string PrefKey = "VM_FavBooks";

    private const int LikesTimeout = 10;

    /// <summary>Asks for the likes, once for each player.</summary>
    public static void EnsureLikesLoaded(Component? runner)
    {
        if (ThisPlayer.Now.ServerLikes is not null || runner is null) return;
        ThisPlayer.Now.ServerLikes = [];
        runner.StartRoutine(LoadLikes(ThisPlayer.Now));
    }

    public static bool IsFavorite(string? bookId) => !string.IsNullOrEmpty(bookId) && All().Contains(bookId);

    /// <summary>In the order in which they were marked.</summary>
    public static List<string> All()
    {
        if (SLS.Data is not { } save) return ReadPreference();
        save.FavoriteBooksList ??= [];
        if (save.FavoriteBooksList.Count == 0 && ReadPreference() is { Count: > 0 } kept)
        {
            save.FavoriteBooksList.AddRange(kept);
            SLS.Save();
        }

        return save.FavoriteBooksList;
    }

    /// <summary>True when the book is a favourite now.</summary>
    public static bool Toggle(string bookId)
    {
        var books = All();
        var isFavorite = !books.Remove(bookId);
        if (isFavorite) books.Add(bookId);
        KeepBesideSave(books);
        SLS.Save();

        var player = ZIRerarerir.Given("player_id", Identity.Server.ServerManager.GetUserID());
        ZIRerarerir.TrackEvent("book_favorited", "engagement", [("book_id", bookId), ("on", isFavorite ? 1 : 0), .. player]);
        // The next start asks the server how many like the book.
        ZIRerarerir.Flush();

        var changes = ThisPlayer.Now.Likes;
        changes[bookId] = changes.GetValueOrDefault(bookId) + (isFavorite ? 1 : -1);
        CardHeart.RedrawAll();
        return isFavorite;
    }

    public static int LikesShown(string bookId) => Math.Max(0, (ThisPlayer.Now.ServerLikes?.GetValueOrDefault(bookId) ?? 0) + ThisPlayer.Now.Likes.GetValueOrDefault(bookId));

    /// <summary>To be called whenever the save's list changes: a save without favourites takes what lies beside it.</summary>
    internal static void KeepBesideSave(IEnumerable<string> books) => Preferences.SetText(PrefKey, string.Join(';', books));

    private static List<string> ReadPreference() => [.. Preferences.GetText(PrefKey).Split(';', StringSplitOptions.RemoveEmptyEntries).Distinct()];

    private static IEnumerator LoadLikes(ThisPlayer player)
    {
        using var request = new ServerRequest("[FavoriteBooks] likes", $"{Settings.MonetizationHost}/monetization/api/book_likes.php", LikesTimeout).Send();
        yield return request;
        if (!request.Succeeded) yield break;
        try
        {
            if (JObject.Parse(request.Text)["likes"] is not JObject likes) yield break;
            player.ServerLikes = likes.Properties().ToDictionary(book => book.Name, book => (int)book.Value);
            CardHeart.RedrawAll();
        }
        catch (Exception exception)
        {
            // Counts are a decoration: whatever the server says, the catalog goes on.
            Log.Warning($"[FavoriteBooks] likes parse: {exception.Message}");
        }
    }
}
