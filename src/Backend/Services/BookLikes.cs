namespace Velmora.Backend.Services;

/// <summary>Who likes which books. A deleted account takes its hearts along.</summary>
internal sealed class BookLikes(Players players)
{
    /// <summary>Seconds that a save may need to come here. A tap that is as new may be missing in it.</summary>
    private const int LongestWay = 60;

    private static long Now => DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>
    /// The player has tapped a heart. A report that had to wait may come after a newer one, or when its player has been forgotten; then it
    /// doesn't count.
    /// </summary>
    /// <param name="time">By the device's clock, in seconds since 1970.</param>
    public void Note(string player, string book, bool isLiked, long time)
    {
        if (players.Read<SaveVault>(player).Installations.Count == 0) return;
        players.Change(player, (LikedBooks liked) =>
        {
            if (liked.Find(book) is not { } known || known.Tapped <= time) liked.Books[book] = new Heart(isLiked, time, Now);
        });
    }

    /// <summary>A save has come. It also knows of other computers, and of taps that a crash has taken back.</summary>
    public void Learn(string player, string[] books) => players.Change(player, (LikedBooks liked) =>
    {
        foreach (var book in liked.Books.Keys.Union(books).ToArray())
            if (liked.Find(book) is not { } known || known.Heard < Now - LongestWay) liked.Books[book] = new Heart(books.Contains(book), 0, Now);
    });

    /// <summary>By book.</summary>
    public IEnumerable<KeyValuePair<string, int>> Count() =>
        players.ReadAll<LikedBooks>().SelectMany(liked => liked.Books).Where(book => book.Value.IsRed).CountBy(book => book.Key);

    private sealed class LikedBooks
    {
        public Dictionary<string, Heart> Books { get; init; } = [];

        /// <summary>What is known of a heart. Nothing would ever be newer than what came while the clock was ahead, so that gives way to anything.</summary>
        public Heart? Find(string book) => Books.GetValueOrDefault(book) is { } heart && heart.Heard <= Now ? heart : null;
    }

    /// <param name="Tapped">When, by the device's clock; 0 as a save tells no time.</param>
    /// <param name="Heard">When, by the servers' clock.</param>
    private sealed record Heart(bool IsRed, long Tapped, long Heard);
}
