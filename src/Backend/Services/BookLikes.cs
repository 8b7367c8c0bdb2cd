namespace Velmora.Backend.Services;

/// <summary>Who likes which books. A deleted account takes its hearts along.</summary>
internal sealed class BookLikes(Players players)
{
    /// <summary>The player has tapped a heart. What still comes from somebody who has gone doesn't count.</summary>
    public void Note(string player, string book, bool isLiked)
    {
        if (!players.Knows(player)) return;
        players.Change(player, (LikedBooks liked) =>
        {
            if (isLiked) liked.Ids.Add(book);
            else liked.Ids.Remove(book);
        });
    }

    /// <summary>A save has come, with hearts that may be from another computer.</summary>
    public void Replace(string player, IEnumerable<string> books) => players.Change(player, (LikedBooks liked) => liked.Ids = [.. books]);

    /// <summary>By book.</summary>
    public Dictionary<string, int> Count() => players.ReadAll<LikedBooks>().SelectMany(liked => liked.Ids).CountBy(book => book).ToDictionary();

    private sealed class LikedBooks
    {
        public HashSet<string> Ids { get; set; } = [];
    }
}
