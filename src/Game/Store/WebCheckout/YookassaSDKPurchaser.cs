using System.Collections;

namespace Velmora.Game.Store.WebCheckout;

/// <summary>
/// Follows each payment of the payment page to its end, whatever happens to the page or the game meanwhile, and has its reward
/// credited. Nothing runs here while no payment is under way.
/// </summary>
public sealed class YookassaSDKPurchaser : Component
{
    private const float BetweenLooks = 5;

    /// <summary>A paid product that is missing from the configuration may come back into it, though hardly within minutes.</summary>
    private const int MostTries = 20;

    private static YookassaSDKPurchaser? s_instance;

    private readonly YookassaTransactionsManager _manager = new();
    private readonly Dictionary<Transaction, int> _tries = [];

    /// <summary>Payments of this run, whose rewards are no surprise.</summary>
    private readonly HashSet<Transaction> _begun = [];

    private Routine? _polling;
    private bool _isChecking;

    public static YookassaSDKPurchaser Instance
    {
        get
        {
            if (s_instance.IsAlive()) return s_instance;
            s_instance = new YookassaSDKPurchaser();
            var host = new SceneObject("YookassaSDKPurchaser") { s_instance };
            World.Add(host);
            SceneLoader.Keep(host);
            return s_instance;
        }
    }

    /// <summary>Those that are looked at in this run. The others wait on the disk for the next.</summary>
    private IEnumerable<Transaction> Pending => _manager.Transactions.Where(transaction => _tries.GetValueOrDefault(transaction) < MostTries);

    /// <summary>Looks after payments that an earlier run has left.</summary>
    public void Resume()
    {
        TrackFlow("restored_on_start", number: _manager.Transactions.Count);
        Watch();
    }

    /// <summary>A payment has begun. False when it can't be stored, and must not go on.</summary>
    public bool TryBegin(Transaction transaction)
    {
        if (!_manager.TryAdd(transaction)) return false;
        _begun.Add(transaction);
        Watch();
        return true;
    }

    /// <summary>The payment page has closed, and the player can buy something else, whatever is still to come of it.</summary>
    /// <param name="payment">What was begun there; null when nothing was.</param>
    /// <param name="farewell">The text that the player reads when nobody knows yet how the payment has ended.</param>
    public void PageClosed(Transaction? payment, string? farewell)
    {
        ShopInfo.EndPurchase();
        StartRoutine(Look());

        IEnumerator Look()
        {
            yield return CheckTransactions();
            if (farewell is not null && payment is { } begun && !ShopInfo.IsPurchaseInProgress && _manager.Transactions.Contains(begun)) UIManager.Say(Localiz.G(farewell));
        }
    }

    private void Watch()
    {
        if (_polling is not { IsDone: false }) _polling = StartRoutine(Poll());
    }

    private IEnumerator Poll()
    {
        while (Pending.Any())
        {
            yield return Wait.Seconds(BetweenLooks);
            yield return CheckTransactions();
        }
    }

    private IEnumerator CheckTransactions()
    {
        while (_isChecking) yield return null;
        _isChecking = true;
        try
        {
            foreach (var transaction in Pending.ToArray())
            {
                var status = "";
                yield return YookassaTransactionsManager.AskStatus(transaction, given => status = given);
                if (status == "succeeded") Credit(transaction);
                else if (status == "canceled") Drop(transaction);
            }
        }
        finally
        {
            _isChecking = false;
        }
    }

    private void Credit(Transaction transaction)
    {
        if (_manager.FindSale(transaction) is not { } sale)
        {
            Miss(transaction);
            return;
        }

        var isNew = !PurchaseJournalManager.Has(transaction.ID);
        // Not yet in the save: perhaps the disk refuses. It stays, and comes again with the next look.
        if (!ShopInfo.PurchaseComplete(transaction.Item, transaction.ID, "", PaymentSource.YooKassa, (decimal)sale.Price, "RUB", sale.Product, _begun.Contains(transaction))) return;
        _manager.Remove(transaction);
        TrackFlow(isNew ? "credited" : "duplicate_suppressed", transaction.Item);
        if (isNew) AnalyticsC.RealPayment(transaction.ID, sale.Price, transaction.Item, "RUB");
    }

    private void Miss(Transaction transaction)
    {
        var tries = _tries[transaction] = _tries.GetValueOrDefault(transaction) + 1;
        if (tries == 1) TrackFlow("product_missing", transaction.Item);
        if (tries < MostTries) return;
        Log.Error($"[YKS] \"{transaction.Item}\" is paid for, and nobody knows it. The payment waits for the next start.");
        TrackFlow("product_missing_final", transaction.Item, MostTries);
    }

    private void Drop(Transaction transaction)
    {
        _manager.Remove(transaction);
        TrackFlow(YookassaWebView.IsOpen ? "canceled_visible" : "canceled_silent", transaction.Item);
    }

    private static void TrackFlow(string stage, string? item = null, int? number = null) =>
        ZIRerarerir.TrackEvent("payment_flow", "payments", [("stage", stage), .. ZIRerarerir.Given("item", item), .. ZIRerarerir.Given("n", number)]);
}
