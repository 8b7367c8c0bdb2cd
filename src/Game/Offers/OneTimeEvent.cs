/*
 * Holds a calendar window as plain data: a start and a length.
 */
namespace Velmora.Game.Offers;

public sealed class OneTimeEvent
{
    public DateTime StartDateTime;
    public TimeSpan Duration;
}
