namespace Velmora.Game.Store.Journals;

/// <summary>
/// A film watched for a pack; and, made for a product, the view of all of them that its card asks: how many there were today,
/// which day of the programme it is, and when the next film may come.
/// </summary>
public sealed partial class AdJournal
{
    /// <summary>The pack's market id.</summary>
    public string? placeID;

    /// <summary>Read it with <see cref="GlobalTime"/>: older records hold the player's own time.</summary>
    public DateTime date;

    private readonly string? _pack;
    private readonly AdBonusLimits _limits = new();

    public AdJournal() { }

    public AdJournal(string? placeID, DateTime date) => (this.placeID, this.date) = (placeID, date);

    /// <summary>The view for a pack.</summary>
    public AdJournal(InAppData inAppData)
    {
        _pack = inAppData.marketID;
        _limits = inAppData.saleItemSet?.adBonusLimits ?? _limits;
    }

    private static DateTime Now => GlobalTime.CurrentLocalDateTime;

    private bool IsOfToday => Day == Now.Date;

    private DateTime Day => GlobalTime.DayOf(date);

    /// <summary>The oldest first.</summary>
    public List<AdJournal> GetAllRecordsForThisPack() => (SLS.Data.Stats.adJournalList ?? []).FindAll(film => film?.placeID == _pack);

    public AdJournal? GetLastRecord() => GetAllRecordsForThisPack().LastOrDefault();

    public List<AdJournal> GetAdsListForThisDay() => GetAllRecordsForThisPack().FindAll(film => film.IsOfToday);

    public int GetCountTodayViewedAds() => GetAdsListForThisDay().Count;

    /// <summary>
    /// The day of the programme, from 1; 0 when none has begun. A day on which too few films were watched doesn't count, and costs
    /// nothing either. After the last day the programme begins anew.
    /// </summary>
    public int GetCalculatedDays()
    {
        var days = SelectOnlyCountedRecords();
        if (days.Count == 0 || _limits.days == 0) return days.Count;
        var day = days.Count % _limits.days;
        return day == 0 && days[^1][^1].IsOfToday ? _limits.days : day;
    }

    /// <summary>The films of the programme: earlier days count as full, and today is one of its days once a film was watched.</summary>
    public int GetcountTotalAdsViewed()
    {
        var (today, day) = (GetCountTodayViewedAds(), GetCalculatedDays());
        return today + _limits.timesADay * (today > 0 ? day - 1 : day);
    }

    /// <summary>Seconds until the next film may be watched.</summary>
    public int GetTimeLeft()
    {
        if (GetLastRecord() is not { } last) return 0;
        var left = GetCountTodayViewedAds() < _limits.timesADay
            ? _limits.intervalInSeconds - GlobalTime.Since(last.date).TotalSeconds
            : (Now.Date.AddDays(1) - Now).TotalSeconds;
        return (int)Math.Clamp(left, 0, int.MaxValue);
    }

    /// <summary>Today's films, and those of each day that had enough.</summary>
    private List<List<AdJournal>> SelectOnlyCountedRecords() =>
        GetSortedAllRecords().FindAll(day => day[^1].IsOfToday || day.Count >= _limits.timesADay);

    private List<List<AdJournal>> GetSortedAllRecords()
    {
        var days = new List<List<AdJournal>>();
        foreach (var film in GetAllRecordsForThisPack())
        {
            if (days.Count == 0 || days[^1][^1].Day != film.Day) days.Add([]);
            days[^1].Add(film);
        }

        return days;
    }
}
