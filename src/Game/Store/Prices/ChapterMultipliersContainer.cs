namespace Velmora.Game.Store.Prices;

/// <summary>Price factors by book, in lower case, and chapter, counted from 1.</summary>
public sealed class ChapterMultipliersContainer
{
    public Dictionary<string, Dictionary<int, ChapterMultiplierData>>? ChapterMultipliers;
    public long Version;

    public ChapterMultiplierData? GetMultiplier(string? bookId, int chapterNum) =>
        ChapterMultipliers?.GetValueOrDefault(bookId?.ToLowerInvariant() ?? "")?.GetValueOrDefault(chapterNum);
}
