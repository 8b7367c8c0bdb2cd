/*
 * Plays the store's billing by sending each question to a server through Ask and turning the
 * answer into the records that callers of IRuStoreBilling expect. A purchase takes up to three
 * steps: the server opens the order, the player decides on a sheet, and only a yes sends the
 * payment. The caller's order number links opening and paying. Nothing is kept here between calls,
 * so what is still held comes from the server.
 */
using System.Collections;

namespace Velmora.Game.Store.Native;

/// <summary>
/// The phone's second store on a desktop, played by the game's own servers. It asks before it takes anything, and even then takes
/// nothing. Where the game speaks to real servers, there is no such store.
/// </summary>
internal sealed class BuiltInRuStore : IRuStoreBilling
{
    private const int Patience = 20;

    public bool RenewsSubscriptions => false;

    /// <summary>
    /// Uses the product list as a probe: an answer, even with no products, means the store can
    /// sell, while none gives a non-null reason.
    /// </summary>
    public void AskAvailability(Action<string?> answered) => Ask<Offer>("products", null, offer => answered(offer is null ? "" : null));

    /// <summary>
    /// Fetches the whole list and filters it here, so an unknown sku is simply missing from the
    /// result, while a missing answer stays null.
    /// </summary>
    public void AskProducts(IReadOnlyCollection<string> skus, Action<IReadOnlyList<RuStoreProduct>?> answered) => Ask<Offer>("products", null, offer =>
        answered(offer?.products.Where(product => skus.Contains(product.id)).Select(product => new RuStoreProduct(
            product.id, product.label, product.currency, product.price, product.is_subscription ? RuStoreProductKind.Subscription : RuStoreProductKind.Consumable)).ToArray()));

    public void Purchase(string sku, string orderId, string appUserId, string? developerPayload, Action<string?, string?> noted, Action<RuStoreResult> ended) =>
        Ask<Payment>("open", new Question { order = orderId }, opened =>
        {
            // Nothing was opened, so no money can have been taken: this counts as cancelled, not
            // failed. End can't serve here, since it reads the opened order.
            if (opened is null)
            {
                ended(new RuStoreResult(RuStoreOutcome.Cancelled, Error: "NotOpened"));
                return;
            }

            // Comes before the sheet, so that the caller can save the numbers even if the game
            // ends while the player is deciding.
            noted(opened.purchase, opened.invoice);
            // The price is in hundredths: 4999 becomes 49.99, where dividing by a whole 100 would
            // give 49.
            PaymentSheet.Ask(new StoreProduct(sku, opened.label, opened.price / 100m, "RUB"), isPaying =>
            {
                // No answer also ends as Failed, because the payment may have reached the server
                // all the same.
                if (isPaying) Ask<Payment>("pay", new Question { order = orderId }, paid => End(paid is { is_paid: true } ? RuStoreOutcome.Paid : RuStoreOutcome.Failed));
                else End(RuStoreOutcome.Cancelled);
            });

            void End(RuStoreOutcome outcome) => ended(new RuStoreResult(
                outcome, opened.purchase, opened.invoice, outcome == RuStoreOutcome.Paid ? false : null, outcome == RuStoreOutcome.Paid ? "" : $"{outcome}"));
        });

    /// <summary>
    /// An empty list means that nothing is held; null means that no answer came.
    /// </summary>
    public void AskPurchases(Action<IReadOnlyList<NativeStorePurchase>?> answered) => Ask<Held>("purchases", null, held =>
        answered(held?.purchases.ConvertAll(payment => new NativeStorePurchase { OrderId = payment.order, InvoiceId = payment.invoice, PurchaseId = payment.purchase })));

    /// <summary>
    /// Success is an answer that can be read; its is_paid is not looked at.
    /// </summary>
    public void Acknowledge(string purchaseId, Action<bool> answered) => Ask<Payment>("acknowledge", new Question { purchase = purchaseId }, payment => answered(payment is not null));

    /// <param name="answered">Hears null when no answer has come.</param>
    private static void Ask<T>(string path, Question? question, Action<T?> answered) where T : class
    {
        CoroutineRunner.StartRoutine(Run());

        IEnumerator Run()
        {
            // Disposed only after the callback has returned, since the answer is read from it.
            using var call = new ServerRequest($"[BuiltInRuStore] {path}", $"{Settings.MonetizationHost}/store-billing/{path}", Patience)
            {
                Json = question is null ? null : WireJson.Write(question),
                Bearer = NativeGpPaymentsService.Login,
            }.Send();
            yield return call;
            answered(call.Read<T>());
        }
    }

    /// <summary>
    /// Opening and paying fill only the order, acknowledging only the purchase; the other field
    /// goes out empty.
    /// </summary>
    internal sealed class Question
    {
        public string order = "";
        public string purchase = "";
    }

    internal sealed class Offer
    {
        public List<Product> products = [];
    }

    internal sealed class Product
    {
        public string id = "";
        public string label = "";
        public string currency = "";
        public int price;
        public bool is_subscription;
    }

    internal sealed class Held
    {
        public List<Payment> purchases = [];
    }

    internal sealed class Payment
    {
        public string order = "";
        public string invoice = "";
        public string purchase = "";
        public string label = "";
        public int price;
        public bool is_paid;
    }
}
