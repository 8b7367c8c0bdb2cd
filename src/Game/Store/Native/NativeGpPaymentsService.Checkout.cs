using System.Collections;

namespace Velmora.Game.Store.Native;

/// <summary>Sells a product in the phone's second store, for the price that the player has seen and for nothing else than was shown.</summary>
public sealed partial class NativeGpPaymentsService
{
    private bool _checkoutActive;

    /// <summary>Waits for the end of another job.</summary>
    private InAppData? _queuedBuy;

    /// <summary>A purchase is under way here, and there can't be a second.</summary>
    public static bool HasActiveCheckout => BuildEnabled && s_instance.IsAlive() && (s_instance._checkoutActive || s_instance._queuedBuy is not null);

    /// <summary>False where products are sold another way. After true the purchase ends here, and <see cref="ShopInfo"/> hears of it.</summary>
    public static bool TryBuy(InAppData data)
    {
        if (!IsForPlayer) return false;
        var service = Instance;
        if (!service._busy) service.StartRoutine(service.Checkout(data));
        else if (!service._checkoutActive) service._queuedBuy ??= data;
        return true;
    }

    /// <summary>An order brings exactly what the store's page has promised.</summary>
    public static bool RewardMatches(InAppData? item, NativePaymentGrant? reward)
    {
        if (item is null || reward is null) return false;
        var given = (reward.hearts, reward.tickets, reward.coins, reward.lives, reward.prompts, reward.no_ads);
        if (item.eShopSection == EShopSection.VIP) return reward is { subscription: true, vip_until: 0 } && given == default;
        return item.saleItemSet is { } pack && !reward.subscription
            && given == (pack.heartsAmount, pack.ticketsAmount, pack.puzzleCoinsCount, pack.livesCount, pack.promptsCount, pack.isNoAds);
    }

    private void RunQueuedBuy()
    {
        if (_queuedBuy is not { } data) return;
        _queuedBuy = null;
        StartRoutine(Checkout(data));
    }

    private IEnumerator Checkout(InAppData item)
    {
        _busy = _checkoutActive = true;
        var hasEnded = false;
        try
        {
            yield return Lead(item);
            hasEnded = true;
        }
        finally
        {
            _busy = _checkoutActive = false;
            // Something has failed on the way, and nobody else would let the player go on.
            if (!hasEnded) ShopInfo.EndPurchase();
        }
    }

    private IEnumerator Lead(InAppData item)
    {
        if (!Ready || !_outboxValid)
        {
            Stop("PaymentJournalUnreadable");
            yield break;
        }

        // Asking for prices shows them anew, and what counts is what the player has seen before.
        var shown = _displayed.GetValueOrDefault(item.marketID!, "");
        if (!HasConfiguration) yield return Refresh();
        yield return Recover();
        if (FindObstacle(item.marketID!, shown, out var product) is { } obstacle) ShopInfo.CompleteNativePaymentWait(obstacle);
        else if (product is null) WebCheckout.WebCheckoutRoute.Sell(item);
        else yield return Sell(item, product);
    }

    /// <summary>The purchase has ended without a reward, and the player is told why.</summary>
    private static void Stop(string text) => ShopInfo.CompleteNativePaymentWait(Localiz.G(text));

    /// <summary>Says why the product can't be bought now; null when it can.</summary>
    /// <param name="shown">The price that the player has seen.</param>
    /// <param name="product">Null when the payment page sells it.</param>
    private string? FindObstacle(string sku, string shown, out NativeStoreProduct? product)
    {
        product = null;
        if (!SameAccount()) return Localiz.G("PaymentAccountUnsure");
        if (IsPaymentOpen) return Localiz.G("PaymentStillChecked");

        var selection = Selection(sku);
        if (selection.Provider == NativePaymentProvider.YooKassa) return shown.StartsWith("rustore:", StringComparison.Ordinal) ? TellPrice("PaymentWayChanged", sku) : null;
        if (selection.Provider != NativePaymentProvider.RuStore || !_products.TryGetValue(selection.ProviderSku!, out product)) return Localiz.G("PaymentUnavailable");
        if (shown != Seen(product)) return TellPrice("PaymentPriceChanged", sku);
        return HasRoom ? null : Localiz.G("PaymentsUnfinished");
    }

    /// <summary>With the price as it is now: whoever has read it can buy, also in a window that doesn't show prices anew.</summary>
    private static string TellPrice(string message, string sku)
    {
        ShowPrices();
        return $"{Localiz.G(message)}\n\n{Label.Escape(Localiz.GetLocalPrice(sku))}";
    }

    private IEnumerator Sell(InAppData item, NativeStoreProduct product)
    {
        var pending = OwnOrders.FirstOrDefault(IsWanted)
            ?? Add(new Order { game_sku = item.marketID!, provider_sku = product.Sku, amount_minor = product.AmountMinor }, NewNumber(), started: false);
        if (!SaveOutbox())
        {
            Stop("PaymentNotStored");
            yield break;
        }

        if (pending.order.order_id.Length == 0)
        {
            Response? answer = null;
            yield return Request("create", data =>
                (data.request_id, data.sku, data.amount_minor) = (pending.request_id, item.marketID!, product.AmountMinor), given => answer = given);
            if (answer is not { ok: true, order: { order_id.Length: > 0 } order })
            {
                Stop("PaymentNotOpened");
                yield break;
            }

            pending.order = order;
        }

        if (!IsAsPromised(pending.order, item, product))
        {
            pending.closed_by_sdk = true;
            _blockedSkus.Add(item.marketID!);
            SaveOutbox();
            ShowPrices();
            Stop("PaymentOfferChanged");
            yield break;
        }

        pending.started = true;
        if (!SaveOutbox())
        {
            pending.started = false;
            Stop("PaymentNotStored");
            yield break;
        }

        NativeStorePurchase? purchase = null;
        yield return Pay(pending, product, ended => purchase = ended);
        if (pending.order.invoice_id.Length > 0) yield return Deliver(pending);
        else if (purchase!.Cancelled) yield return CloseCancelledOrders();
        Conclude(pending, purchase!.Cancelled);

        bool IsWanted(Pending known) =>
            known is { started: false, closed_by_sdk: false, request_id.Length: > 0 }
            && (known.order.game_sku, known.order.provider_sku, known.order.amount_minor) == (item.marketID, product.Sku, product.AmountMinor);
    }

    private static bool IsAsPromised(Order order, InAppData item, NativeStoreProduct product) =>
        RewardMatches(item, order.reward) && product.Subscription == (item.eShopSection == EShopSection.VIP)
        && (order.amount_minor, order.provider_sku, order.provider) == (product.AmountMinor, product.Sku, "rustore");

    /// <summary>Opens the store and notes at once whatever it tells: the game may end at any moment.</summary>
    private IEnumerator Pay(Pending pending, NativeStoreProduct product, Action<NativeStorePurchase> ended)
    {
        var order = pending.order;
        yield return RuStoreNativeAdapter.Purchase(product.Sku, order.order_id, order.app_user_id, NoteNumbers, End, Observe, order.developer_payload);

        void NoteNumbers(string purchaseId, string invoiceId)
        {
            if (purchaseId.Length > 0) order.purchase_id = purchaseId;
            if (invoiceId.Length > 0) order.invoice_id = invoiceId;
            SaveOutbox();
        }

        void Observe(NativeStorePurchase purchase)
        {
            NoteEnvironment(pending, purchase);
            SaveOutbox();
        }

        void End(NativeStorePurchase purchase)
        {
            ZIRerarerir.TrackEvent(
                "native_payment_sdk_result", "payments", ("distribution", NativePaymentPolicy.Channel), ("provider", "rustore"),
                ("completed", purchase.Completed), ("cancelled", purchase.Cancelled), ("error_type", purchase.ErrorType));
            pending.closed_by_sdk = purchase.Cancelled;
            SaveOutbox();
            ended(purchase);
        }
    }

    /// <summary>Tells the player how the purchase has ended. Of a reward <see cref="ShopInfo"/> tells.</summary>
    private void Conclude(Pending pending, bool wasCancelled)
    {
        if (_credited == pending.order.order_id) return;
        if (wasCancelled) Stop("PaymentCancelled");
        else if (_outbox.Contains(pending)) Stop("PaymentBeingChecked");
        else
        {
            _isUnconfirmed = true;
            Stop("PaymentNotConfirmed");
        }
    }
}
