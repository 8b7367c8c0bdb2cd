using Velmora.Game.Store.Screens;

namespace Velmora.Game.Store;

/// <summary>The way by which the rest of the game meets the store, and by which features grant and spend currencies.</summary>
public static class StoreHandler
{
    /// <summary>Prices, offers, the subscription or what the player has bought are others than before: whatever shows them follows.</summary>
    public static readonly Signal Changed = new();

    /// <summary>The store's page, from its first visit on.</summary>
    public static StorePage? Store { get; private set; }

    /// <summary>Players of this country buy on the web.</summary>
    public static bool UseWebShop() =>
        ServerManager.JsonData is { valuesBox.toRouteShopToWeb: true, YookassaCountryCodeList: { Count: > 0 } countries }
        && (countries.Contains(GlobalTime.CountryCod) || (GlobalTime.IsInRussia && countries.Contains("RU")));

    /// <param name="amount">Negative to spend. No balance falls below 0.</param>
    /// <returns>Whether it has reached the disk.</returns>
    public static Task<bool> UseCurrencies(EShopSection currency, int amount, string? earnedSource = null) =>
        UseCurrencies(Reward.Of(currency, amount), earnedSource);

    /// <summary>Gives (or takes) several currencies at once.</summary>
    /// <param name="taken">Marks in the save that the player has had it; both reach the disk together.</param>
    /// <param name="receipt">Names a present that may be offered again, see <see cref="SaveLoadSystem.UseCurrencies"/>.</param>
    /// <inheritdoc cref="UseCurrencies(EShopSection, int, string?)"/>
    public static Task<bool> UseCurrencies(Reward reward, string? earnedSource = null, Action? taken = null, string? receipt = null) =>
        SLS.Instance?.UseCurrencies(reward, earnedSource: earnedSource, taken: taken, receipt: receipt) ?? Task.FromResult(false);

    /// <summary>Makes the store's page and shows it.</summary>
    public static StorePage? CreateStor(SceneObject parent)
    {
        Store = PrefabFactory.CreateBaseUnit(UIUnitsNames.Store, parent) as StorePage;
        Store?.Show();
        return Store;
    }

    /// <summary>Fills the store's page, or fills it anew. Behind other pages it waits for its next visit.</summary>
    public static void CreateAllPacks()
    {
        if (Store.IsAlive() && Store.IsVisible) Store.CreateAllPacks();
    }

    /// <summary>Helps a player who is short of a currency: with an offer, or with packs that are enough.</summary>
    /// <param name="value">How much was needed; 0 when unknown.</param>
    public static void CreateStorePopUp(EShopSection currency, PurchaseSourceEnum purchaseSource, int value)
    {
        // A double click asks twice.
        if (PopUpPage.IsOpenFor(currency)) return;
        (SLS.Data.Stats.PurchaseCurrencyShortage ??= new PurchaseCurrencyShortage()).MissingCurrencies.Add(currency);
        SLS.Save();
        var trigger = ReportShortage(currency, purchaseSource, value);
        if (!UIManager.IsExist || OfferController.TryActivateOffer(trigger, currency) || VipOfferModal.MaybeShowOnTrigger(trigger)) return;
        PopUpPage.Create()?.Offer(currency, PurchaseSourceEnum.ShopOrVIP, value);
    }

    /// <summary>Packs of a currency for the chat's readers.</summary>
    public static Page? CreateChatStorePopUp(EShopSection currency) => PopUpPage.Create()?.Offer(currency, PurchaseSourceEnum.Chat, 0);

    /// <summary>Sells hearts and tickets to the chat's readers. False when nothing was begun.</summary>
    public static bool StartChatPurchase(string? marketId)
    {
        if (string.IsNullOrEmpty(marketId) || Purchaser.GetItemDataByMarketID(marketId) is not { IsAvailableForAds: false } product || !Purchaser.Sells(product)) return false;
        if (product.eShopSection is not (EShopSection.Hearts or EShopSection.Tickets or EShopSection.MixedPacks)) return false;
        ShopInfo.ActivatePurchaseHandler(product, PurchaseSourceEnum.Chat);
        return true;
    }

    private static TriggerEvent ReportShortage(EShopSection currency, PurchaseSourceEnum purchaseSource, int value)
    {
        var (word, trigger) = currency switch
        {
            EShopSection.Hearts => ("hearts", TriggerEvent.NotEnoughHearts),
            EShopSection.Tickets => ("tickets", TriggerEvent.NotEnoughTickets),
            EShopSection.PuzzleCoins => ("puzzle_coins", TriggerEvent.NotEnoughPuzzleCoins),
            _ => ("unknown", TriggerEvent.None),
        };
        var balance = SLS.ResourcesR3?.GetCurrencyAmount(currency) ?? 0;
        var (book, chapter) = ZIRerarerir.OpenChapter;
        ZIRerarerir.TrackNotEnoughCurrency(word, balance, value > 0 ? value : balance + 1, purchaseSource.ToString(), book, chapter);
        return trigger;
    }
}
