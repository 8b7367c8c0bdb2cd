/*
 * Opens one window from StartDateTime for Duration, both ends included; the moment passed in
 * doesn't change the end.
 */
namespace Velmora.Game.Offers.Rules;

public sealed class OneTimeEvent : IScheduledEvent
{
    public DateTime StartDateTime;
    public TimeSpan Duration;

    public bool CanBeShown(DateTime moment)
    {
        // OfferChoice catches this, and the offer doesn't suit.
        if (Duration <= TimeSpan.Zero) throw new FormatException("Invalid duration. Duration must be greater than zero.");
        return StartDateTime <= moment && moment <= GetExpirationDatetime(moment);
    }

    public DateTime GetExpirationDatetime(DateTime moment) => StartDateTime + Duration;
}
