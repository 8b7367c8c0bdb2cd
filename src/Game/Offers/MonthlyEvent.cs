namespace Velmora.Game.Offers;

public sealed class MonthlyEvent
{
    public int? DayOfMonth;
    public DayOfWeek? DayOfWeek;

    /// <summary>1 = the first such weekday of the month.</summary>
    public int? WeekNumber;

    public TimeSpan StartTime;
    public TimeSpan Duration;
}
