namespace Velmora.Game.Offers.Rules;

/// <summary>The same day each month, by its number or as in "the second Monday".</summary>
public sealed class MonthlyEvent : IScheduledEvent
{
    public int? DayOfMonth;
    public DayOfWeek? DayOfWeek;

    /// <summary>1 = the first such weekday of the month.</summary>
    public int? WeekNumber;

    public TimeSpan StartTime;
    public TimeSpan Duration;

    public bool CanBeShown(DateTime moment) => StartIn(moment) <= moment && moment <= GetExpirationDatetime(moment);

    public DateTime GetExpirationDatetime(DateTime moment) => StartIn(moment) + Duration;

    private DateTime StartIn(DateTime moment) =>
        new(moment.Year, moment.Month, DayOfMonth ?? Weekday(moment), StartTime.Hours, StartTime.Minutes, StartTime.Seconds);

    private int Weekday(DateTime moment)
    {
        if (DayOfWeek is not { } weekday || WeekNumber is not { } week) throw new FormatException("Недостаточно данных для определения даты события.");
        var first = new DateTime(moment.Year, moment.Month, 1);
        return 1 + (weekday - first.DayOfWeek + 7) % 7 + (week - 1) * 7;
    }
}
