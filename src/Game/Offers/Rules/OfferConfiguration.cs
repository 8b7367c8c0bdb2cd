namespace Velmora.Game.Offers;

/// <summary>What an offer is, and when it may appear and for how long.</summary>
public sealed class OfferConfiguration
{
    public BasicOfferInfo? BasicOfferInfo;

    /// <summary>When present, the calendar alone decides.</summary>
    public ScheduledEvents? ScheduledEvents;

    public CompositeCriteria? CompositeCriteria;

    /// <summary>Throws when the configuration makes no sense, such as a 30th of February.</summary>
    public bool CanBeShown(GameDataProvider player, DateTime moment, TriggerEvent trigger) =>
        ScheduledEvents?.CanBeShown(moment, player.PaidPurchaseCount) ?? CompositeCriteria?.CanBeShown(player, this, trigger) ?? false;

    public DateTime GetExpirationDatetime(DateTime start) =>
        ScheduledEvents?.GetExpirationDatetime(start) ?? (BasicOfferInfo?.Duration is { } duration ? start + duration : DateTime.MinValue);

    public TimeSpan GetDuration(DateTime start) => BasicOfferInfo?.Duration ?? (ScheduledEvents is null ? TimeSpan.Zero : ScheduledEvents.GetExpirationDatetime(start) - start);
}
