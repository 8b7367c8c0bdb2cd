namespace Velmora.Game.Store;

/// <summary>
/// Leads every purchase from the tap to the reward: screens begin it, a payment route says how it ended. It also knows whether
/// the subscription is active.
/// </summary>
public static partial class ShopInfo
{
    private static bool _isReady;

    /// <summary>The market id of what was rewarded, whichever way it was paid.</summary>
    public static readonly Signal<string> PurchaseRewarded = new();

    /// <summary>What the player is buying; null when nothing.</summary>
    public static InAppData? CurrentInApp { get; private set; }

    /// <summary>Where the present purchase began.</summary>
    public static PurchaseSourceEnum PurchaseSource { get; private set; }

    public static bool IsPurchaseInProgress => CurrentInApp is not null;

    /// <summary>The save can take rewards: what was paid for before is reported again.</summary>
    public static void SetReadyStateToRecoveringPurchases()
    {
        _isReady = true;
        TakePaidVip();
        UpdateVipState();
        foreach (var route in Purchaser.Routes) route.ReportUndelivered();
    }

    /// <summary>Sells a product to the player.</summary>
    public static void ActivatePurchaseHandler(InAppData product, PurchaseSourceEnum source)
    {
        if (IsPurchaseInProgress || Purchaser.Routes.Any(route => route.IsBusy)) return;
        Log.Info($"ActivatePurchaseHandler {product.marketID}");
        (CurrentInApp, PurchaseSource) = (product, source);
        if (product.typeCurrency == TypeCurrency.Soft)
        {
            HandleSoftCurrency(product);
            return;
        }

        UIManager.ShowWaitingPopUp();
        Purchaser.BuyItem(product);
    }

    /// <summary>
    /// A payment has come, now or in an earlier run. A payment that is reported again gives nothing a second time. Whoever took the
    /// money forgets the payment after true, and not before: until then it is reported again.
    /// </summary>
    /// <param name="price">In <paramref name="currency"/>; 0 when the device's store knows it.</param>
    /// <param name="sold">What was written down with the payment; null when it has to be looked up in today's catalogue.</param>
    /// <param name="isExpected">The player has begun the payment in this run, and may do something else by now.</param>
    /// <returns>The reward is on the disk.</returns>
    public static bool PurchaseComplete(
        string? productId, string transactionId, string receipt, PaymentSource paymentSource, decimal price = 0, string currency = "", InAppData? sold = null, bool isExpected = false)
    {
        if (!_isReady) return false;
        if (PurchaseJournalManager.Has(transactionId)) return SLS.Instance!.SaveNow();
        if ((sold ?? (string.IsNullOrEmpty(productId) ? CurrentInApp : Purchaser.GetItemDataByMarketID(productId))) is not { } product)
        {
            RefuseUnknown(productId ?? "");
            return false;
        }

        var revenue = price > 0 && currency.Length > 0
            ? new RevenueData(product.marketID!, transactionId, (double)price, currency)
            : Purchaser.GetRevenueDataByID(product.marketID!, transactionId);
        return MakeReward(product, transactionId, revenue, paymentSource, receipt, isExpected);
    }

    /// <summary>Nothing was paid, and the player is told.</summary>
    public static void PurchaseFail() => CompleteNativePaymentWait(Localiz.G("PuchaseFailText"));

    /// <summary>Nothing was paid, and there is nothing to say about it.</summary>
    public static void EndPurchase()
    {
        UIManager.HideWaitingPopUp();
        CurrentInApp = null;
    }

    /// <summary>A payment ended without delivery.</summary>
    /// <param name="message">What the player is told.</param>
    public static void CompleteNativePaymentWait(string message)
    {
        EndPurchase();
        UIManager.Say(message);
    }

    private static void HandleSoftCurrency(InAppData product)
    {
        EndPurchase();
        var pack = product.saleItemSet!;
        if (SLS.ResourcesR3.PuzzleCoinsR3.Value < pack.priceInHardCurrency)
        {
            StoreHandler.CreateStorePopUp(EShopSection.PuzzleCoins, PurchaseSourceEnum.Puzzle, 0);
            return;
        }

        Social_Module.OnPurchase();
        StoreHandler.UseCurrencies(new Reward(PuzzleCoins: -pack.priceInHardCurrency, Prompts: pack.promptsCount, Lives: pack.livesCount));
        if (PuzzlePopUpHandler.Installed is { HasLeft: false } popUp) popUp.Hide();
        PurchaseJournalManager.TellPlayer();
    }

    /// <summary>The configuration has lost a product that was paid for. It comes back to the player with the product.</summary>
    private static void RefuseUnknown(string productId)
    {
        Log.Error($"[ShopInfo] A payment for \"{productId}\", which nobody knows.");
        var isAwaited = IsPurchaseInProgress;
        EndPurchase();
        if (isAwaited && UIManager.IsExist) UIManager.CreateInfoPopUp(new InfoConfig("IN APP TOTAL ERROR! CONTACT DEVELOPER!"));
    }
}
