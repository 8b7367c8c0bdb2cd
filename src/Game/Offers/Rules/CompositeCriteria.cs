namespace Velmora.Game.Offers.Rules;

/// <summary>What must hold for a player before an offer without a schedule is shown.</summary>
public sealed class CompositeCriteria
{
    public AffectingOfferCriteria? AffectingOfferCriteria;
    public ResourceCriteria? ResourceCriteria;
    public UserActivityCriteria? UserActivityCriteria;

    public bool CanBeShown(GameDataProvider player, OfferConfiguration offer, TriggerEvent trigger) =>
        (offer.BasicOfferInfo!.TriggerEvents ?? throw new FormatException("No moment is named at which it may appear.")).Contains(trigger)
        && AffectingOfferCriteria?.Hold(player) != false
        && Suits(offer.BasicOfferInfo.OfferMetaData!.OfferType, player.PaidPurchaseCount)
        && ResourceCriteria?.Hold(player) != false
        && UserActivityCriteria?.Hold(player, offer.BasicOfferInfo.OfferMetaData) != false;

    /// <summary>Some offers are for players who have never paid, others for those who have.</summary>
    private static bool Suits(OfferType type, int paidPurchaseCount) => type switch
    {
        OfferType.Conversion => paidPurchaseCount == 0,
        OfferType.Progressive => paidPurchaseCount > 0,
        _ => true,
    };
}
