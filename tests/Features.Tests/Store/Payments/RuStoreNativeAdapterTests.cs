/*
 * Runs the coroutines of RuStoreNativeAdapter against a fake store and checks what they hand to
 * their callbacks. The nested Store has two switches: Throws makes its calls fail at once, and an
 * Offer of null leaves them unanswered, so that the adapter has to give up by itself. Run drives a
 * coroutine on the stage's clock and fails if it outlasts the time given. The adapter finds the
 * store through a static property, which the constructor sets before a test begins.
 */
using System.Collections;
using Velmora.Game.Store.Native;

namespace Velmora.Features.Tests.Store.Payments;

/// <summary>The phone's second store at its worst: it throws, keeps silent, or sells what it shouldn't.</summary>
public sealed class RuStoreNativeAdapterTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly Store _store = new();

    /// <summary>
    /// Field initialisers run before this body, so the game has already started when the adapter is
    /// pointed at the fake.
    /// </summary>
    public RuStoreNativeAdapterTests() => RuStoreNativeAdapter.Billing = _store;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData("throws", "SdkUnavailable", "SdkUnavailable")]
    [InlineData("is silent", "timeout", "OutcomeUnknown")]
    public void Whatever_it_does_the_game_goes_on(string mood, string availability, string error)
    {
        _store.Throws = mood == "throws";
        Dictionary<string, NativeStoreProduct>? products = null;
        NativeStorePurchase? purchase = null;
        List<NativeStorePurchase>? held = null;
        bool? isTaken = null;

        Run(RuStoreNativeAdapter.Products(["a"], given => products = given), 26);
        // A purchase may take up to 901 seconds of stage time, the questions around it 26, since a
        // player needs time to pay.
        Run(RuStoreNativeAdapter.Purchase("a", "gp1-1", "ru:1", (_, _) => { }, given => purchase = given), 901);
        Run(RuStoreNativeAdapter.Purchases(given => held = given), 26);
        Run(RuStoreNativeAdapter.Acknowledge("p", taken => isTaken = taken), 26);

        Assert.Equal((0, availability), (products!.Count, RuStoreNativeAdapter.AvailabilityStatus));
        // Silence during a purchase is reported as an unknown outcome, neither completed nor
        // cancelled, because the money may have been taken all the same.
        Assert.Equal((error, false, false), (purchase!.ErrorType, purchase.Completed, purchase.Cancelled));
        Assert.Equal((0, false), (held!.Count, isTaken));
    }

    [Fact]
    public void Only_what_costs_roubles_is_sold_and_only_our_orders_are_looked_at()
    {
        _store.Offer =
        [
            new("pack", "99 ₽", "RUB", 9900, RuStoreProductKind.Consumable),
            new("vip", "399 ₽", "RUB", 39900, RuStoreProductKind.Subscription),
            new("free", "0 ₽", "RUB", 0, RuStoreProductKind.Consumable),
            new("dollars", "$1", "USD", 100, RuStoreProductKind.Consumable),
            new("for ever", "99 ₽", "RUB", 9900, RuStoreProductKind.NonConsumable),
        ];
        Dictionary<string, NativeStoreProduct> products = [];
        List<NativeStorePurchase> held = [];
        Run(RuStoreNativeAdapter.Products(["pack"], given => products = given), 1);
        Run(RuStoreNativeAdapter.Purchases(given => held = given), 1);
        // The fake ignores the names it is asked for and returns its whole offer, so vip comes
        // through although just pack was requested. The other three fall out by price 0, by
        // currency and by kind.
        Assert.Equal(["pack", "vip"], products.Keys);
        // The fake holds gp1-7 and other; the second is no order of this game and must not reach
        // the caller.
        Assert.Equal(["gp1-7"], held.Select(purchase => purchase.OrderId));
    }

    /// <summary>
    /// Jumps to one second before the limit, then goes on until the routine is done. For 26 that is
    /// a jump of 25 seconds and at most 1 more. A routine that ended at once, as when the store
    /// throws, needs no jump.
    /// </summary>
    private void Run(IEnumerator routine, float seconds)
    {
        var running = CoroutineRunner.StartRoutine(routine)!;
        if (!running.IsDone) _game.Stage.Pass(TimeSpan.FromSeconds(seconds - 1));
        _game.Stage.Until(() => running.IsDone, 1);
    }

    private sealed class Store : IRuStoreBilling
    {
        public bool RenewsSubscriptions => true;

        public bool Throws { get; set; }

        /// <summary>Null keeps it silent.</summary>
        public RuStoreProduct[]? Offer { get; set; }

        public void AskAvailability(Action<string?> answered) => Answer(() => answered(null));

        public void AskProducts(IReadOnlyCollection<string> skus, Action<IReadOnlyList<RuStoreProduct>?> answered) => Answer(() => answered(Offer));

        /// <summary>
        /// Never calls ended, whatever the offer is, so a purchase on this fake can end just by an
        /// exception or by the adapter's own time limit.
        /// </summary>
        public void Purchase(string sku, string orderId, string appUserId, string? developerPayload, Action<string?, string?> noted, Action<RuStoreResult> ended) => Answer(() => { });

        public void AskPurchases(Action<IReadOnlyList<NativeStorePurchase>?> answered) => Answer(() => answered([new() { OrderId = "gp1-7" }, new() { OrderId = "other" }]));

        public void Acknowledge(string purchaseId, Action<bool> answered) => Answer(() => answered(true));

        /// <summary>
        /// Throwing goes first and happens inside the adapter's call, not in a callback. Answers,
        /// too, are given before the call returns.
        /// </summary>
        private void Answer(Action answer)
        {
            if (Throws) throw new InvalidOperationException("There is no such store.");
            if (Offer is not null) answer();
        }
    }
}
