namespace Velmora.Game.Offers.Rules;

/// <summary>Conditions that depend on another offer, or on the last time of this one.</summary>
public sealed class AffectingOfferCriteria
{
    public OfferMetaData? OfferMetaData;

    /// <summary>The least time since that offer ended.</summary>
    public TimeSpan? OfferIntervalTimeSpan;

    public bool MustBePurchased;
    public bool MustBeShown;

    /// <summary>The offer comes again and again at this interval, for the first time after the first start of the game.</summary>
    public bool IsSelfRepeating;

    public bool Hold(GameDataProvider player)
    {
        var last = player.OfferEntries.Where(entry => Equals(entry.OfferMetaData, OfferMetaData)).MaxBy(entry => entry.ExpirationDatetime);
        if (MustBeShown && last is null) return false;
        if (MustBePurchased && !player.Purchases.Any(purchase => Equals(purchase.InAppData?.GetOfferMetaData(), OfferMetaData))) return false;
        if (OfferIntervalTimeSpan is not { } interval) return true;

        var hasPassed = last is not null && player.Now - last.ExpirationDatetime >= interval;
        return IsSelfRepeating ? player.Launches is [var first, ..] && player.Now - first >= interval && (last is null || hasPassed) : hasPassed;
    }
}
