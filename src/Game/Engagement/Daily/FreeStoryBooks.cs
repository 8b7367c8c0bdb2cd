namespace Velmora.Game.Engagement.Daily;

/// <summary>What the server has to know of the player's books to choose a chapter that suits.</summary>
public static class FreeStoryBooks
{
    private static IEnumerable<BookLoadData> Begun => SLS.Data.Books.Where(book => !string.IsNullOrEmpty(book.ID) && book.StartedAndFinishedChapters is [_, _, ..]);

    /// <summary>Books of which a chapter has been finished, and those that can't be read in the present language.</summary>
    public static string Completed() => string.Join(',', Begun
        .Where(book => book.StartedAndFinishedChapters[1] >= 1)
        .Select(book => BookSlots.BaseId(book.ID))
        .Concat((ServerManager.JsonData?.Books ?? []).Select(book => book.UniqueID).Where(id => !string.IsNullOrEmpty(id) && CatalogLanguageOrder.IsHidden(id)))
        .Distinct());

    /// <summary>The next chapter of each book that goes on, as in "harbor:2", the last opened book first.</summary>
    public static string Next()
    {
        var next = new Dictionary<string, int>();
        foreach (var book in Begun.Where(book => !BookSlots.IsSlotCopy(book.ID) && !CatalogLanguageOrder.IsHidden(book.ID)))
        {
            var chapter = book.StartedAndFinishedChapters[1] + 1;
            if (chapter >= 2 && chapter <= BookInfo.GetAvailableChapters(book.ID)) next[book.ID] = chapter;
        }

        return string.Join(',', SLS.Data.RecentBooks.Select(BookSlots.BaseId).Where(next.ContainsKey).Concat(next.Keys).Distinct().Select(id => $"{id}:{next[id]}"));
    }
}
