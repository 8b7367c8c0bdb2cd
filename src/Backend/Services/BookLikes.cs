namespace Velmora.Backend.Services;

/// <summary>Who likes which books. A deleted account takes its hearts along.</summary>
internal sealed class BookLikes(Players players)
{
    /// <summary>
    /// The player has tapped a heart. A report that had to wait may come after a newer one, or when its player has been forgotten; then it
    /// doesn't count.
    /// </summary>
    /// <param name="time">In seconds since 1970.</param>
    public void Note(string player, string book, bool isLiked, long time)
    {
        if (!players.Knows(player)) return;
        players.Change(player, (Hearts hearts) =>
        {
            if (!hearts.Books.TryGetValue(book, out var known) || known.Time <= time) hearts.Books[book] = new Heart(isLiked, time);
        });
    }

    /// <summary>A save has come. Some of its hearts may be from another computer, or older than their reports.</summary>
    public void Learn(string player, IEnumerable<string> books) => players.Change(player, (Hearts hearts) =>
    {
        foreach (var book in books) hearts.Books.TryAdd(book, new Heart(true, 0));
    });

    /// <summary>By book.</summary>
    public IEnumerable<KeyValuePair<string, int>> Count() =>
        players.ReadAll<Hearts>().SelectMany(hearts => hearts.Books).Where(book => book.Value.IsRed).CountBy(book => book.Key);

    private sealed class Hearts
    {
        public Dictionary<string, Heart> Books { get; init; } = [];
    }

    /// <param name="Time">Of the latest tap.</param>
    private sealed record Heart(bool IsRed, long Time);
}
