namespace Velmora.Game.Offers;

/// <summary>The journal of the offers that the player was shown.</summary>
public static partial class OfferJournalManager
{
    /// <summary>The offer that runs now; null when there is none.</summary>
    public static OfferEntry? GetActiveOffer() =>
        SLS.Data?.Stats?.DisplayedOffers?.OfferEntries.FindLast(entry => entry.OfferState == OfferState.Active);
}
