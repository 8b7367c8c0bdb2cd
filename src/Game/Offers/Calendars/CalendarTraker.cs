using System.Globalization;

namespace Velmora.Game.Offers.Calendars;

/// <summary>One day that the player came back.</summary>
public sealed class CalendarTraker
{
    public int readChapterCount;

    /// <summary>The reward as it was on that day.</summary>
    public CalendarBonusConfig? calendarBonusConfig;

    public DateTime firstDate;
    public DateTime lastDate;
    public bool hasReceivedDailyBonus;
    public bool hasReceivedVipBonus;

    public CalendarTraker()
    {
    }

    public CalendarTraker Copy() => (CalendarTraker)MemberwiseClone();

    /// <summary>One calendar of the days on which the player came back on either of two computers. After a whole round a new one begins.</summary>
    public static List<CalendarTraker> Join(IEnumerable<CalendarTraker> days)
    {
        var (joined, today) = (new List<CalendarTraker>(), GlobalTime.CurrentLocalDateTime);
        foreach (var records in days.GroupBy(day => day.firstDate).OrderBy(day => SavedDay.Read(day.Key, today)))
        {
            if (joined.Count == VipCalendarHandler.MaxDays()) joined.Clear();
            var day = records.First();
            if (day.calendarBonusConfig is { } reward && reward.dayN != joined.Count + 1) day = new CalendarTraker(joined.Count) { firstDate = day.firstDate };
            day.hasReceivedDailyBonus = records.Any(record => record.hasReceivedDailyBonus);
            day.hasReceivedVipBonus = records.Any(record => record.hasReceivedVipBonus);
            joined.Add(day);
        }

        return joined;
    }

    /// <summary>Names this day's present: another computer may offer it, too.</summary>
    public string ReceiptOf(string source) => string.Create(CultureInfo.InvariantCulture, $"{source}_{firstDate:yyyy-MM-dd}");

    /// <summary>Today's record.</summary>
    /// <param name="bonusConfigIndex">Where its reward stands in the list; beyond the end the last one repeats.</param>
    public CalendarTraker(int bonusConfigIndex)
    {
        // Stored without a time zone, or it would be another day after a journey.
        firstDate = DateTime.SpecifyKind(GlobalTime.CurrentLocalDateTime.Date, DateTimeKind.Unspecified);
        if (ServerManager.JsonData?.CalendarJsonData?.CalendarBonusConfigList is { Count: > 0 } days)
            calendarBonusConfig = days[Math.Clamp(bonusConfigIndex, 0, days.Count - 1)] with { };
        else
        {
            Log.Error("[CalendarTraker] The server names no rewards.");
            calendarBonusConfig = new CalendarBonusConfig { dayN = bonusConfigIndex + 1 };
        }
    }
}
