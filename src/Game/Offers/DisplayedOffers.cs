namespace Velmora.Game.Offers;

public sealed class DisplayedOffers
{
    /// <summary>The offers shown, the oldest first.</summary>
    public List<OfferEntry> OfferEntries = [];
}
