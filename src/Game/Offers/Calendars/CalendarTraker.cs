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

    /// <summary>Of the same calendar on two computers, the one that is further, without the presents that were taken in the other one.</summary>
    public static List<CalendarTraker> Further(List<CalendarTraker> one, List<CalendarTraker> other)
    {
        var (further, behind) = DaysOf(one, other) >= DaysOf(other, one) ? (one, other) : (other, one);
        foreach (var day in further)
        {
            if (behind.Find(known => known.firstDate == day.firstDate) is not { } known) continue;
            day.hasReceivedDailyBonus |= known.hasReceivedDailyBonus;
            day.hasReceivedVipBonus |= known.hasReceivedVipBonus;
        }

        return further;

        // A whole round is over when the other one goes on after it.
        static int DaysOf(List<CalendarTraker> days, List<CalendarTraker> other) =>
            days.Count == VipCalendarHandler.MaxDays() && other.LastOrDefault()?.firstDate > days.LastOrDefault()?.firstDate ? 0 : days.Count;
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
