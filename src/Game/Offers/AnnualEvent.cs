/*
 * Plain data: a date without a year, start time and duration.
 */
namespace Velmora.Game.Offers;

public sealed class AnnualEvent
{
    public Month Month;
    public int Day;
    public TimeSpan StartTime;
    public TimeSpan Duration;
}
