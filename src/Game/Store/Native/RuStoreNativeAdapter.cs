using System.Collections;

namespace Velmora.Game.Store.Native;

/// <summary>
/// Makes a routine of each call to the phone's second store. Whatever happens there, the routine ends in time, and its callback runs
/// exactly once.
/// </summary>
public static class RuStoreNativeAdapter
{
    private const double Patience = 25;
    private const double PurchasePatience = 900;
    private const string OwnOrders = "gp1-";
    private const string NoStore = "SdkUnavailable";

    /// <summary>The store itself.</summary>
    public static IRuStoreBilling Billing { get; set; } = new BuiltInRuStore();

    /// <summary>What came of the last question for products, for the reports.</summary>
    public static string AvailabilityStatus { get; private set; } = "not_checked";

    /// <summary>Hands over what can be bought in roubles, by the store's ids.</summary>
    public static IEnumerator Products(IReadOnlyCollection<string> skus, Action<Dictionary<string, NativeStoreProduct>> done)
    {
        var products = new Dictionary<string, NativeStoreProduct>();
        AvailabilityStatus = "timeout";
        yield return Ask<string?>(Billing.AskAvailability, NoStore, cause => AvailabilityStatus = cause switch { null => "available", "" => "unavailable", _ => cause });
        if (AvailabilityStatus == "available" && skus.Count > 0)
        {
            yield return Ask<IReadOnlyList<RuStoreProduct>?>(answered => Billing.AskProducts(skus, answered), null, offered =>
            {
                foreach (var product in offered ?? [])
                {
                    if (product is { AmountMinor: > 0 and var price, Currency: "RUB", Kind: RuStoreProductKind.Consumable or RuStoreProductKind.Subscription })
                        products[product.Sku] = new NativeStoreProduct(product.Sku, product.Label, product.Currency, price, product.Kind == RuStoreProductKind.Subscription);
                }
            });
        }

        done(products);
    }

    /// <summary>Lets the player pay.</summary>
    /// <param name="invoiceCreated">Hears the purchase's and the invoice's number whenever the store tells more of them.</param>
    /// <param name="paymentObserved">Hears whether it is a real payment, once that is known.</param>
    public static IEnumerator Purchase(
        string providerSku, string orderId, string appUserId, Action<string, string> invoiceCreated, Action<NativeStorePurchase> done,
        Action<NativeStorePurchase>? paymentObserved = null, string developerPayload = "")
    {
        var purchase = new NativeStorePurchase { OrderId = orderId };
        var hasEnded = !TrySdk(() => Billing.Purchase(providerSku, orderId, appUserId, developerPayload.Length > 0 ? developerPayload : null, Note, End));
        if (hasEnded) purchase.ErrorType = NoStore;
        for (var end = Clock.RealTime + PurchasePatience; !hasEnded && Clock.RealTime < end;) yield return null;
        if (!hasEnded) purchase.ErrorType = "OutcomeUnknown";
        done(purchase);

        void Note(string? purchaseId, string? invoiceId)
        {
            if (!string.IsNullOrEmpty(purchaseId)) purchase.PurchaseId = purchaseId;
            if (!string.IsNullOrEmpty(invoiceId)) purchase.InvoiceId = invoiceId;
            invoiceCreated(purchase.PurchaseId, purchase.InvoiceId);
        }

        // Also when the store answers after all patience has ended: what it says is noted, and counts at the next look.
        void End(RuStoreResult result)
        {
            Note(result.PurchaseId, result.InvoiceId);
            (purchase.Completed, purchase.Cancelled) = (result.Outcome == RuStoreOutcome.Paid, result.Outcome == RuStoreOutcome.Cancelled);
            if (!purchase.Completed) purchase.ErrorType = result.Error;
            if (result.IsSandbox is { } isSandbox)
            {
                purchase.Sandbox = isSandbox;
                paymentObserved?.Invoke(purchase);
            }

            hasEnded = true;
        }
    }

    /// <summary>Hands over what the store holds for this game's orders; none when it doesn't answer.</summary>
    public static IEnumerator Purchases(Action<List<NativeStorePurchase>> done)
    {
        List<NativeStorePurchase> own = [];
        yield return Ask<IReadOnlyList<NativeStorePurchase>?>(Billing.AskPurchases, null, held =>
            own.AddRange((held ?? []).Where(purchase => purchase.OrderId.StartsWith(OwnOrders, StringComparison.Ordinal))));
        done(own);
    }

    /// <summary>Hands over whether the store has taken it.</summary>
    public static IEnumerator Acknowledge(string purchaseId, Action<bool> done)
    {
        var isTaken = false;
        yield return Ask<bool>(answered => Billing.Acknowledge(purchaseId, answered), false, taken => isTaken = taken);
        done(isTaken);
    }

    /// <summary>False instead of an error, whatever the store throws.</summary>
    public static bool TrySdk(Action call)
    {
        try
        {
            call();
            return true;
        }
        catch (Exception exception)
        {
            Log.Warning($"[RuStore] {exception.GetType().Name}");
            return false;
        }
    }

    /// <summary>Waits for an answer. One that comes too late is not heard.</summary>
    /// <param name="failure">Heard when the call throws.</param>
    private static IEnumerator Ask<T>(Action<Action<T>> call, T failure, Action<T> heard)
    {
        var isWaiting = true;
        if (!TrySdk(() => call(Hear))) Hear(failure);
        for (var end = Clock.RealTime + Patience; isWaiting && Clock.RealTime < end;) yield return null;
        isWaiting = false;

        void Hear(T answer)
        {
            if (!isWaiting) return;
            isWaiting = false;
            heard(answer);
        }
    }
}
