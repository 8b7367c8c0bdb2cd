namespace Velmora.Game.Offers;

/// <summary>Questions to the journal that nothing asks yet.</summary>
public static partial class OfferJournalManager
{
    public static bool IsAnyActiveOffer() => OfferEntries.Exists(entry => entry.OfferState == OfferState.Active);

    /// <summary>Time between an offer's first sight and its purchase; null when it wasn't bought.</summary>
    public static TimeSpan? PurchaseLagTime(OfferEntry entry) => entry.PurchaseDateTime - entry.ActivationDateTime;

    /// <summary>Whichever was shown least often, however long ago.</summary>
    public static InAppData? SelectLeastShownOffer(IEnumerable<InAppData> offers) =>
        offers.MinBy(offer => OfferEntries.Count(entry => offer.GetOfferMetaData()?.Equals(entry.OfferMetaData) == true));

    /// <summary>For developers; the save is left as it is.</summary>
    public static void ClearJournal() => OfferEntries.Clear();
}
