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
}
