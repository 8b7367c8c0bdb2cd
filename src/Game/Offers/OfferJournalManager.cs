namespace Velmora.Game.Offers;

/// <summary>The journal of the offers that the player was shown, in the save.</summary>
public static class OfferJournalManager
{
    public static List<OfferEntry> OfferEntries => SLS.Data?.Stats?.DisplayedOffers?.OfferEntries ?? [];

    /// <summary>The offer that runs now; null when there is none.</summary>
    public static OfferEntry? GetActiveOffer() => OfferEntries.FindLast(entry => entry is { OfferState: OfferState.Active } && entry.GetSecondsLeft() > 0);

    /// <summary>An offer that had to make room for a better one.</summary>
    public static OfferEntry? GetPausedOffer() => OfferEntries.FindLast(entry => entry.OfferState == OfferState.Paused);

    /// <summary>Ends the offers whose time is up.</summary>
    public static void UpdateOfferState()
    {
        var over = OfferEntries.FindAll(entry => entry.OfferState is OfferState.Active or OfferState.Paused && entry.GetSecondsLeft() == 0);
        foreach (var entry in over) entry.OfferState = OfferState.Expired;
        if (over.Count > 0) SLS.Save();
    }

    public static OfferEntry AddOffer(OfferConfiguration offer)
    {
        var entry = new OfferEntry(offer);
        OfferEntries.Add(entry);
        SLS.Save();
        return entry;
    }

    public static void PauseOffer(OfferEntry entry) => Set(entry, OfferState.Paused);

    public static void ResumeOffer(OfferEntry entry) => Set(entry, OfferState.Active);

    public static int GetTimeLeft(OfferMetaData? offer) => Last(offer)?.GetSecondsLeft() ?? 0;

    /// <summary>An offer was bought, and ends with that.</summary>
    public static OfferEntry? SetPurchaseDateTime(OfferMetaData? offer)
    {
        if (Last(offer) is not { } entry) return null;
        entry.PurchaseDateTime = GlobalTime.CurrentLocalDateTime;
        Set(entry, OfferState.Purchased);
        return entry;
    }

    /// <summary>The offer that was shown least often; of several, the one that hasn't been seen for the longest time.</summary>
    public static TOffer? SelectLeastShownOfferByTime<TOffer>(IEnumerable<TOffer> offers, Func<TOffer, OfferMetaData> nameOf, IReadOnlyCollection<OfferEntry> journal)
        where TOffer : class =>
        offers.Select(offer => (offer, times: journal.Where(entry => nameOf(offer).Equals(entry.OfferMetaData)).ToArray()))
            .OrderBy(shown => shown.times.Length)
            .ThenBy(shown => shown.times.Select(entry => entry.ActivationDateTime).DefaultIfEmpty().Max())
            .FirstOrDefault().offer;

    private static OfferEntry? Last(OfferMetaData? offer) => offer is null ? null : OfferEntries.FindLast(entry => offer.Equals(entry.OfferMetaData));

    private static void Set(OfferEntry entry, OfferState state)
    {
        entry.OfferState = state;
        SLS.Save();
    }
}
