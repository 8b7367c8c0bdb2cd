namespace Velmora.Game.Offers;

/// <summary>The journal of the offers that the player was shown, in the save.</summary>
public static partial class OfferJournalManager
{
    public static List<OfferEntry> OfferEntries => SLS.Data?.Stats?.DisplayedOffers?.OfferEntries ?? [];

    /// <summary>The offer that runs now; null when there is none.</summary>
    public static OfferEntry? GetActiveOffer() => OfferEntries.FindLast(entry => entry is { OfferState: OfferState.Active } && entry.GetSecondsLeft() > 0);

    /// <summary>An offer that had to make room for a better one.</summary>
    public static OfferEntry? GetPausedOffer() => OfferEntries.FindLast(entry => entry is { OfferState: OfferState.Paused });

    /// <summary>Ends the offers whose time is up.</summary>
    public static void UpdateOfferState()
    {
        var over = OfferEntries.FindAll(entry => entry is { OfferState: OfferState.Active or OfferState.Paused } && entry.GetSecondsLeft() == 0);
        foreach (var entry in over) entry.OfferState = OfferState.Expired;
        if (over.Count > 0) SLS.Save();
    }

    public static OfferEntry AddOffer(InAppData offer)
    {
        var entry = new OfferEntry(offer.saleItemSet!.OfferConfiguration!);
        OfferEntries.Add(entry);
        SLS.Save();
        return entry;
    }

    public static void PauseOffer(OfferEntry entry) => Set(entry, OfferState.Paused);

    public static void ResumeOffer(OfferEntry entry) => Set(entry, OfferState.Active);

    /// <summary>Seconds until an offer ends; 0 when it was bought or never shown.</summary>
    public static int GetTimeLeft(OfferMetaData? offer) => Last(offer) is { OfferState: not OfferState.Purchased } entry ? entry.GetSecondsLeft() : 0;

    /// <summary>An offer was bought, and ends with that. Null when it was never shown.</summary>
    public static OfferEntry? SetPurchaseDateTime(OfferMetaData offer)
    {
        if (Last(offer) is not { } entry) return null;
        entry.PurchaseDateTime = GlobalTime.CurrentLocalDateTime;
        Set(entry, OfferState.Purchased);
        return entry;
    }

    private static OfferEntry? Last(OfferMetaData? offer) => offer is null ? null : OfferEntries.FindLast(entry => offer.Equals(entry?.OfferMetaData));

    private static void Set(OfferEntry entry, OfferState state)
    {
        entry.OfferState = state;
        SLS.Save();
    }
}
