namespace Velmora.Game.Offers.Rules;

/// <summary>What the rules of offers ask of the player.</summary>
public sealed record GameDataProvider
{
    /// <summary>By the player's own clock, as all times here.</summary>
    public DateTime Now { get; init; }

    /// <summary>When the game was started, the first time first.</summary>
    public IReadOnlyList<DateTime> Launches { get; init; } = [];

    public IReadOnlyList<OfferEntry> OfferEntries { get; init; } = [];

    public IReadOnlyList<PurchaseEntry> Purchases { get; init; } = [];

    /// <summary>Without what was paid by watching films.</summary>
    public int PaidPurchaseCount { get; init; }

    public IReadOnlyList<EShopSection> MissingCurrencies { get; init; } = [];
    public int ChaptersRead { get; init; }

    /// <summary>The player has been in the room.</summary>
    public bool HasDecorated { get; init; }

    public int Hearts { get; init; }
    public int Tickets { get; init; }

    public static GameDataProvider OfPlayer()
    {
        var (save, wallet) = (SLS.Data, SLS.ResourcesR3);
        var purchases = save.Stats.PurchaseHistory.PurchaseEntries;
        return new GameDataProvider
        {
            Now = GlobalTime.CurrentLocalDateTime,
            // Saves that the support has mended begin with the newest. A start that lies ahead was counted by a wrong clock.
            Launches = [.. save.Stats.SessionJournalList.Select(session => session.StartDateTime).Where(start => GlobalTime.Since(start) < TimeSpan.MaxValue).Select(GlobalTime.ToLocal).Order()],
            OfferEntries = [.. OfferJournalManager.OfferEntries.Select(entry => new OfferEntry { OfferMetaData = entry.OfferMetaData, ExpirationDatetime = GlobalTime.ToLocal(entry.End) })],
            Purchases = purchases,
            PaidPurchaseCount = purchases.Count(purchase => !purchase.IsAdFunded && purchase.InAppData is not { IsAvailableForAds: true })
                + (Identity.Server.ServerManager.HasWebShopPurchase ? 1 : 0),
            MissingCurrencies = save.Stats.PurchaseCurrencyShortage.MissingCurrencies,
            ChaptersRead = save.Stats.TotalChaptersCount,
            HasDecorated = save.StorageRoomDecor.DecorAnalyticsList.Count > 0,
            Hearts = wallet.HeartsR3.Value,
            Tickets = wallet.TicketsR3.Value,
        };
    }
}
