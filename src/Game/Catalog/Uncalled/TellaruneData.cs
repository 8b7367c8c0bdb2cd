/*
 * Holds the partner's book list and finds the first book with exactly the given key, or null if
 * none matches.
 */
namespace Velmora.Game.Catalog.Uncalled;

/// <summary>The partner's books in the server configuration.</summary>
public sealed class TellaruneData
{
    public string? ServerCoverPath;
    public string? ServerLogoPath;
    public List<TellaruneInfo>? TellaruneBooks;

    public TellaruneInfo? GetBookByKey(string? bookKey) =>
        string.IsNullOrEmpty(bookKey) ? null : TellaruneBooks?.Find(book => book.BookKey == bookKey);
}
