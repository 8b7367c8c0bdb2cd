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

    /// <summary>Another offer must wait: it is this one, or not more important. An offer without a level makes room for any that has one.</summary>
    public bool HasBetterOrEqualPriorityThan(OfferMetaData other) => other.Equals(OfferMetaData) || other.OfferPriorityLevel >= OfferMetaData?.OfferPriorityLevel;
}
