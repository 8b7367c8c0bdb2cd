namespace Velmora.Game.Offers;

public sealed class OfferMetaData
{
    public OfferName OfferName;
    public OfferType OfferType;

    /// <summary>Smaller comes first; an offer without a level takes no part in the choice.</summary>
    public int? OfferPriorityLevel;
}
