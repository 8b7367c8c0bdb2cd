/*
 * Opens a window on one date, in the year of the moment asked about, with both ends included.
 */
namespace Velmora.Game.Offers.Rules;

/// <summary>The same days each year.</summary>
public sealed class AnnualEvent : IScheduledEvent
{
    public Month Month;
    public int Day;

    /// <summary>Time of day.</summary>
    public TimeSpan StartTime;

    public TimeSpan Duration;

    public bool CanBeShown(DateTime moment) => StartIn(moment.Year) <= moment && moment <= GetExpirationDatetime(moment);

    public DateTime GetExpirationDatetime(DateTime moment) => StartIn(moment.Year) + Duration;

    /// <summary>
    /// A date the year lacks, such as 29 February 2023, makes the constructor throw.
    /// </summary>
    private DateTime StartIn(int year) => new(year, (int)Month, Day, StartTime.Hours, StartTime.Minutes, StartTime.Seconds);
}
