namespace Velmora.Game.Offers;

/// <summary>One time that an offer ran.</summary>
public sealed class OfferEntry
{
    public OfferMetaData? OfferMetaData;
    public OfferState OfferState;
    public DateTime ActivationDateTime;
    public DateTime ExpirationDatetime;
    public int OfferDurationInSecond;
    public DateTime? PurchaseDateTime;

    public OfferEntry() { }

    /// <summary>The offer begins now.</summary>
    public OfferEntry(OfferConfiguration offer)
    {
        OfferMetaData = offer.BasicOfferInfo!.OfferMetaData;
        OfferState = OfferState.Active;
        ActivationDateTime = GlobalTime.CurrentLocalDateTime;
        ExpirationDatetime = offer.GetExpirationDatetime(ActivationDateTime);
        OfferDurationInSecond = (int)offer.GetDuration(ActivationDateTime).TotalSeconds;
    }

    public int GetSecondsLeft() => (int)Math.Clamp((ExpirationDatetime - GlobalTime.CurrentLocalDateTime).TotalSeconds, 0, int.MaxValue);

    /// <summary>The offer is at least as important as another. One without a level never is.</summary>
    public bool HasBetterOrEqualPriorityThan(OfferMetaData other) => other.OfferPriorityLevel >= OfferMetaData?.OfferPriorityLevel;
}
