namespace Velmora.Game.Offers.Rules;

/// <summary>What an offer is, and when it may appear and for how long.</summary>
public sealed class OfferConfiguration
{
    public BasicOfferInfo? BasicOfferInfo;

    /// <summary>When present, the calendar alone decides.</summary>
    public ScheduledEvents? ScheduledEvents;

    public CompositeCriteria? CompositeCriteria;

    /// <summary>Throws when the configuration makes no sense, such as a 30th of February.</summary>
    public bool CanBeShown(GameDataProvider player, DateTime moment, TriggerEvent trigger)
    {
        if (BasicOfferInfo?.OfferMetaData is null) throw new FormatException("It has no name.");
        var suits = ScheduledEvents?.CanBeShown(moment, player.PaidPurchaseCount) ?? CompositeCriteria?.CanBeShown(player, this, trigger) ?? false;
        // Nobody sees an offer that is over at once.
        return suits && GetExpirationDatetime(moment) > moment;
    }

    public DateTime GetExpirationDatetime(DateTime start) =>
        ScheduledEvents?.GetExpirationDatetime(start)
        ?? start + (BasicOfferInfo?.Duration ?? throw new FormatException("Neither a duration nor the calendar says when it ends."));

    public TimeSpan GetDuration(DateTime start) => BasicOfferInfo?.Duration ?? GetExpirationDatetime(start) - start;
}
