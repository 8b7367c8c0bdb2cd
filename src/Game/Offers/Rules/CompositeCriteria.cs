namespace Velmora.Game.Offers;

/// <summary>What must hold for a player before an offer without a schedule is shown.</summary>
public sealed class CompositeCriteria
{
    public AffectingOfferCriteria? AffectingOfferCriteria;
    public ResourceCriteria? ResourceCriteria;
    public UserActivityCriteria? UserActivityCriteria;

    public bool CanBeShown(GameDataProvider player, OfferConfiguration offer, TriggerEvent trigger) =>
        offer.BasicOfferInfo is { OfferMetaData: { } name, TriggerEvents: { } triggers }
        && AffectingOfferCriteria?.Hold(player) != false
        && triggers.Contains(trigger)
        && Suits(name.OfferType, player.PaidPurchaseCount)
        && ResourceCriteria?.Hold(player) != false
        && UserActivityCriteria?.Hold(player, name) != false;

    /// <summary>Some offers are for players who have never paid, others for those who have.</summary>
    private static bool Suits(OfferType type, int paidPurchaseCount) => type switch
    {
        OfferType.Conversion => paidPurchaseCount == 0,
        OfferType.Progressive => paidPurchaseCount > 0,
        _ => true,
    };
}
