namespace Velmora.Game.Offers.Rules;

/// <summary>Which of the store's offers suit a player at a moment, and which of them comes first.</summary>
public static class OfferChoice
{
    // Each is logged once in a run.
    private static readonly HashSet<string> Broken = [];

    /// <summary>In the order of the store. An offer whose configuration makes no sense never suits anybody.</summary>
    public static List<InAppData> Suitable(IReadOnlyCollection<InAppData> offers, GameDataProvider player, TriggerEvent trigger) =>
        [.. offers.Where(offer => CanBeShown(offer, player, player.Now, trigger) && !WasBoughtInItsTime(offer.marketID, offers, player, trigger))];

    /// <summary>The most important offer, which has the smallest level. Those without a level aren't looked at.</summary>
    public static InAppData? Best(IReadOnlyList<InAppData> offers, IReadOnlyCollection<OfferEntry> journal)
    {
        var best = offers.Min(offer => offer.GetOfferMetaData()!.OfferPriorityLevel);
        return best is null ? null : LeastShown(offers.Where(offer => offer.GetOfferMetaData()!.OfferPriorityLevel == best), journal);
    }

    /// <summary>The offer that was shown least often; of several, the one that hasn't been seen for the longest time.</summary>
    public static InAppData? LeastShown(IEnumerable<InAppData> offers, IReadOnlyCollection<OfferEntry> journal) =>
        offers.Select(offer => (offer, times: journal.Where(entry => offer.GetOfferMetaData()!.Equals(entry.OfferMetaData)).ToArray()))
            .OrderBy(shown => shown.times.Length)
            .ThenBy(shown => shown.times.Select(entry => entry.ActivationDateTime).DefaultIfEmpty().Max())
            .FirstOrDefault().offer;

    private static bool CanBeShown(InAppData offer, GameDataProvider player, DateTime moment, TriggerEvent trigger)
    {
        try
        {
            return offer.saleItemSet?.OfferConfiguration is { } configuration
                ? configuration.CanBeShown(player, moment, trigger)
                : throw new FormatException("It has no configuration.");
        }
        catch (Exception exception)
        {
            if (Broken.Add(offer.marketID ?? "")) Log.Error($"[OfferController] The offer \"{offer.marketID}\" can't be shown: {exception.Message}");
            return false;
        }
    }

    /// <summary>An offer of the calendar is made once to whoever takes it, also if it has several times.</summary>
    private static bool WasBoughtInItsTime(string? id, IReadOnlyCollection<InAppData> offers, GameDataProvider player, TriggerEvent trigger) => player.Purchases.Any(purchase =>
        purchase.InAppData?.marketID == id
        && purchase.InAppData?.GetOfferMetaData()?.OfferType == OfferType.Scheduled
        && offers.Any(offer => offer.marketID == id && CanBeShown(offer, player, purchase.PurchaseDateTime, trigger)));
}
