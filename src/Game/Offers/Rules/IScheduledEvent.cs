namespace Velmora.Game.Offers.Rules;

/// <summary>A time of the calendar in which an offer may run. A date that there isn't throws.</summary>
public interface IScheduledEvent
{
    bool CanBeShown(DateTime moment);

    DateTime GetExpirationDatetime(DateTime moment);
}
