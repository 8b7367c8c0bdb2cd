using System.Collections;
using Velmora.Game.Store.Native;

namespace Velmora.Game.Store;

/// <summary>What follows a payment.</summary>
public static partial class ShopInfo
{
    private const float SecondsToGather = 3;

    private static int _restored;
    private static Routine? _restoredMessage;

    /// <summary>The native payment route has put a payment into the save: now everybody is told.</summary>
    /// <param name="amountMinor">The price in hundredths.</param>
    public static void NotifyNativePaymentCommitted(NativePaymentGrant grant, int amountMinor, string? currency)
    {
        var isExpected = EndWhenCurrent(grant.sku);
        var isReal = grant.environment != "sandbox";
        var product = Purchaser.GetItemDataByMarketID(grant.sku);
        var revenue = new RevenueData(grant.sku, grant.purchase_id, amountMinor / 100d, currency ?? "RUB");
        if (isReal)
        {
            Guard.Run("[ShopInfo] journal", () => { if (product is not null) PurchaseJournalManager.Add(new PurchaseEntry(product) { TransactionID = NativePaymentSnapshot.ReceiptOf(grant) }); });
            AnalyticsC.SendIAPData();
            Guard.Run("[ShopInfo] payment report", () => AnalyticsC.RealPayment(grant.purchase_id, (float)revenue.Price, grant.sku, revenue.Currency, providerOverride: "rustore"));
            PartnerProgram.Tell(partner => partner.Purchase(
                grant.sku, revenue.Price, revenue.Currency, grant.purchase_id, grant.subscription ? GetSubscriptionDays(grant.sku) : 0, PaymentSource.RuStore, ""));
        }

        ZIRerarerir.TrackEvent("native_payment_delivered", "payments",
            ("distribution", "google_play"), ("payment_provider", "rustore"), ("environment", grant.environment), ("sku", grant.sku), ("amount_minor", amountMinor));
        if (grant.subscription) Guard.Run("[ShopInfo] tickets", RecoveryTicketsData.Check);
        if (UIManager.IsExist) Guard.Run("[ShopInfo] store", UIManager.Instance!.UpdateStore);
        if (isReal && product is not null) ReportOffer(product, revenue, PaymentSource.RuStore);
        Guard.Run("[ShopInfo] reading", ShowInStory);
        PurchaseRewarded.Raise(grant.sku);
        SLS.Save();
        if (isExpected) TellDelivered();
        else NoteRestoredPurchase();
    }

    /// <summary>Gives what was paid for and writes the payment down, in one save.</summary>
    private static bool MakeReward(InAppData product, string transactionId, RevenueData revenue, PaymentSource source, string receipt, bool isExpected)
    {
        var isSubscription = product.eShopSection == EShopSection.VIP;
        var days = isSubscription ? GetSubscriptionDays(product.marketID!) : 0;
        isExpected |= EndWhenCurrent(product.marketID!);
        // A store may leave its number out. That must not make two payments one.
        var payment = transactionId.Length > 0 ? transactionId : $"{Guid.NewGuid():N}";

        SLS.Instance!.UseCurrencies(isSubscription ? default : product.GetReward(), isReported: true, earnedSource: "purchase", receipt: payment, taken: () =>
        {
            if (days > 0) BeginVip(days, payment);
            if (isSubscription && source == PaymentSource.YooKassa) VipServerSync.QueuePending(transactionId, product.marketID!);
            if (isSubscription || product.saleItemSet is { isNoAds: true }) SLS.Data.Stats.isNoAds = true;
            PurchaseJournalManager.Add(new PurchaseEntry(product) { TransactionID = payment });
        });
        Guard.Run("[ShopInfo] reading", ShowInStory);
        var isSafe = SLS.Instance.SaveNow(forceOnCloud: true);

        if (isSubscription) Guard.Run("[ShopInfo] subscription", () => ReportVip(transactionId, product.marketID!, source));
        if (UIManager.IsExist) Guard.Run("[ShopInfo] store", UIManager.Instance!.UpdateStore);
        if (isExpected && !isSubscription) AnalyticsC.SendIAPData();
        PartnerProgram.Tell(partner => partner.Purchase(
            product.marketID!, revenue.Price, revenue.Currency.Length > 0 ? revenue.Currency : "RUB", transactionId, days, source, receipt));
        ReportOffer(product, revenue, source);
        PurchaseRewarded.Raise(product.marketID!);

        // A disk that refuses has been reported. Nobody is told that all is well before it is.
        if (!isSafe) return false;
        if (!isExpected) NoteRestoredPurchase();
        else TellDelivered();
        return true;
    }

    /// <summary>Another purchase that is under way goes on.</summary>
    /// <returns>The player is waiting for this one.</returns>
    private static bool EndWhenCurrent(string marketID)
    {
        if (CurrentInApp?.marketID != marketID) return false;
        EndPurchase();
        return true;
    }

    /// <summary>An answer that was too dear can be taken now, and its place in the story is kept with the new balance.</summary>
    internal static void ShowInStory()
    {
        if (GameController.instance?.BookC is not { } reader) return;
        reader.ReloadChoiceIfItsActive();
        reader.ResaveSnapshotAfterPurchase();
    }

    /// <summary>Whoever has just paid is thanked, and asked for more on another visit to the menu.</summary>
    private static void TellDelivered()
    {
        SoundC.Play(GameSoundE.M_ShopItemClickHeavy);
        PurchaseJournalManager.TellPlayer();
        Greetings.NoteWindow();
        OfferController.ConsiderInMenu(TriggerEvent.AfterSuccessfulPurchase);
    }

    private static void ReportOffer(InAppData product, RevenueData revenue, PaymentSource source)
    {
        if (product.saleItemSet?.OfferConfiguration is null) return;
        PartnerProgram.Tell(partner => partner.OfferPurchase(product.marketID!, revenue.Price, revenue.TransactionID));
        ZIRerarerir.TrackEvent("offer_paid", "monetization",
            ("offer_id", product.marketID!), ("offer_type", product.GetOfferType()?.ToString() ?? ""), ("price", revenue.Price),
            ("currency", revenue.Currency), ("source", source.ToString()), ("transaction_id", revenue.TransactionID));
    }

    /// <summary>Several purchases that come back together are told in one message.</summary>
    private static void NoteRestoredPurchase()
    {
        _restored++;
        _restoredMessage?.Stop();
        _restoredMessage = CoroutineRunner.StartRoutine(TellRestored());
    }

    private static IEnumerator TellRestored()
    {
        yield return Wait.RealSeconds(SecondsToGather);
        Greetings.Add(Greeting.Purchase, () =>
        {
            var message = _restored < 2 ? Localiz.G("PurchaseWasReceoveredSuccessfully") : Localiz.G("PurchasesRestoredBatch").Replace("{0}", $"{_restored}");
            _restored = 0;
            UIManager.Say(message);
        });
    }
}
