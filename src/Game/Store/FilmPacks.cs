namespace Velmora.Game.Store;

/// <summary>Packs that are paid by watching films: some reward each film, others a programme of several days.</summary>
public static class FilmPacks
{
    /// <summary>Shows a film and counts it for a pack, unless its next film has still to wait.</summary>
    /// <param name="counted">Not called when the film was left before its end.</param>
    public static void Watch(InAppData product, Action counted)
    {
        if (new AdJournal(product).GetTimeLeft() > 0) return;
        AdController.CheckAdAndShowAdType(AdType.Rewarded, AdPlaycement.Shop, watched =>
        {
            if (!watched) return;
            Count(product);
            StoreHandler.Changed.Raise();
            counted();
        });
    }

    private static void Count(InAppData product)
    {
        (SLS.Data.Stats.adJournalList ??= []).Add(new AdJournal(product.marketID, GlobalTime.UtcNow));
        var journal = new AdJournal(product);
        var limits = product.saleItemSet?.adBonusLimits ?? new AdBonusLimits();
        if (IsEarned(journal, limits))
        {
            StoreHandler.UseCurrencies(product.GetReward(), "ad_reward_store", taken: () => PurchaseJournalManager.Add(new PurchaseEntry(product, isAdFunded: true)));
            Guard.Run("[Store] reading", ShopInfo.ShowInStory);
            PurchaseJournalManager.TellPlayer();
            return;
        }

        SLS.Save();
        if (OfferController.TryActivateOffer(TriggerEvent.BonusStorePack)) return;
        UIManager.CreateInfoPopUp(new InfoConfig(
            Localiz.G("ViewedAdWasCounted").Replace("{0}", $"{journal.GetcountTotalAdsViewed()}").Replace("{1}", $"{limits.timesADay * limits.days}"),
            "",
            () => OfferController.TryActivateOffer(TriggerEvent.BonusStorePack)));
    }

    private static bool IsEarned(AdJournal journal, AdBonusLimits limits)
    {
        var today = journal.GetCountTodayViewedAds();
        return (limits.timesToGetReward != 0 && today >= limits.timesToGetReward) || (journal.GetCalculatedDays() == limits.days && today == limits.timesADay);
    }
}
