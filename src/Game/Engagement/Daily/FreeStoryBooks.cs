namespace Velmora.Game.Engagement.Daily;

/// <summary>What the server has to know of the player's books to choose a chapter that suits.</summary>
public static class FreeStoryBooks
{
    private const int MostDays = 100;

    private static IEnumerable<string> Finished =>
        SLS.Data.Books.Where(book => book.StartedAndFinishedChapters is [_, >= 1, ..]).Select(book => BookSlots.BaseId(book.ID)).Where(id => id.Length > 0).Distinct();

    /// <summary>Books of which a chapter has been finished, and those that can't be read in the present language.</summary>
    public static string Completed() =>
        string.Join(',', Finished.Union((ServerManager.JsonData?.Books ?? []).Select(book => book.UniqueID).Where(id => !string.IsNullOrEmpty(id) && CatalogLanguageOrder.IsHidden(id))));

    /// <summary>The chapter that opens next in each of the finished books that goes on, as in "harbor:2", the last opened book first.</summary>
    public static string Next() => string.Join(',',
        from book in SLS.Data.RecentBooks.Select(BookSlots.BaseId).Intersect(Finished).Union(Finished)
        where !CatalogLanguageOrder.IsHidden(book)
        let next = BookOpening.Next(book)
        where next.Way is OpeningWay.GoOn or OpeningWay.NewChapter && next.Chapter <= BookInfo.GetAvailableChapters(book)
        select $"{book}:{next.Chapter}");

    /// <summary>When free chapters were finished, in seconds since 1970, also on other computers, whose servers are others.</summary>
    public static string FinishedAt() => string.Join(',', SLS.Data.Journal.Computers.Values.SelectMany(computer => computer.FreeChapters ?? []));

    public static void NoteFinished(long unix)
    {
        var finished = SLS.Data.Journal.OfHere().FreeChapters ??= [];
        finished.Add(unix);
        if (finished.Count > MostDays) finished.RemoveAt(0);
        SLS.Save();
    }
}
