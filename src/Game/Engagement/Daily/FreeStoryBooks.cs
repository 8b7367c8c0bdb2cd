using System.Globalization;

namespace Velmora.Game.Engagement.Daily;

/// <summary>What the server has to know of the player's books to choose a chapter that suits.</summary>
public static class FreeStoryBooks
{
    private const int MostDays = 100;

    /// <summary>A clock that shows an earlier one has lost its battery, and can't tell the day.</summary>
    private const int FirstYear = 2026;

    private static readonly TimeSpan Noon = TimeSpan.FromHours(12);

    private static IEnumerable<string> Finished =>
        SLS.Data.Books.Where(book => book.StartedAndFinishedChapters is [_, >= 1, ..]).Select(book => BookSlots.BaseId(book.ID)).Where(id => id.Length > 0).Distinct();

    /// <summary>The days on which free chapters were finished, also on other computers.</summary>
    private static IEnumerable<DateTime> DaysRead => SLS.Data.Journal.Computers.Values.SelectMany(computer => computer.FreeChapters ?? []).Select(DayOf);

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

    /// <summary>What the servers have to know of each other, as each computer has its own; as in "2026-12-24,2026-12-25".</summary>
    public static string FinishedOn() => string.Join(',', DaysRead.Distinct().Select(Write));

    /// <summary>Notes that a free chapter has been finished, and gives the day: it stays the same, wherever the player travels.</summary>
    public static string NoteFinished()
    {
        var today = DayOf(ServerClock.UnixNow);
        if (today.Year < FirstYear && DaysRead.Any()) today = DaysRead.Max().AddDays(1);
        var finished = SLS.Data.Journal.OfHere().FreeChapters ??= [];
        // What a clock has dated ahead would count once more when that day comes.
        finished.RemoveAll(day => DayOf(day) > today.AddDays(1));
        finished.Add(new DateTimeOffset(today + Noon, TimeSpan.Zero).ToUnixTimeSeconds());
        if (finished.Count > MostDays) finished.RemoveAt(0);
        SLS.Save();
        return Write(today);
    }

    /// <summary>The day of a moment. Noon in UTC stands for its day in whatever zone that was.</summary>
    private static DateTime DayOf(long unix)
    {
        var moment = DateTimeOffset.FromUnixTimeSeconds(Math.Clamp(unix, 0, int.MaxValue));
        return moment.TimeOfDay == Noon ? moment.Date : TimeZoneInfo.ConvertTime(moment, Clock.Source.Zone).Date;
    }

    private static string Write(DateTime day) => day.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture);
}
