namespace Velmora.Game.Offers.Rules;

/// <summary>The same weekday each week, until midnight at the latest.</summary>
public sealed class WeeklyEvent : IScheduledEvent
{
    public DayOfWeek Day;

    /// <summary>From midnight.</summary>
    public TimeSpan StartTime;

    public TimeSpan Duration;

    public bool CanBeShown(DateTime moment) => StartFrom(moment) <= moment && moment <= GetExpirationDatetime(moment);

    public DateTime GetExpirationDatetime(DateTime moment) => StartFrom(moment) + Duration;

    /// <summary>Today, or the next such day.</summary>
    private DateTime StartFrom(DateTime moment) => moment.Date.AddDays((Day - moment.DayOfWeek + 7) % 7) + StartTime;
}
