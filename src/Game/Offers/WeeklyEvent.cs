/*
 * Carries a weekday, a start time and a duration as plain data.
 */
namespace Velmora.Game.Offers;

public sealed class WeeklyEvent
{
    public DayOfWeek Day;
    public TimeSpan StartTime;
    public TimeSpan Duration;
}
