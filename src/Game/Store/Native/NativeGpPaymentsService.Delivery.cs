using System.Collections;

namespace Velmora.Game.Store.Native;

/// <summary>Brings paid orders into the saved game, and finds again what was under way when the game ended.</summary>
public sealed partial class NativeGpPaymentsService
{
    private static readonly string[] NeverPaid = ["payment_not_confirmed", "closed_order", "order_not_found"];

    /// <summary>The order whose reward has come last in this run.</summary>
    private string _credited = "";

    /// <summary>Money may have been taken for what hasn't come yet.</summary>
    private bool IsPaymentOpen => OwnOrders.Any(pending => pending is { started: true, closed_by_sdk: false, server_acked: false });

    /// <summary>In this run a payment wasn't confirmed. Its order has left the journal, but the store may still take the money.</summary>
    private bool _isUnconfirmed;

    /// <summary>Finishes what an earlier run has left, and learns the prices before the player wants to see them.</summary>
    public static void RestoreAfterStartup()
    {
        if (IsForPlayer || (BuildEnabled && Preferences.GetText(OutboxKey).Length > 0)) Instance.StartRoutine(Instance.StartupRecovery());
    }

    /// <summary>The player asks for what was bought before.</summary>
    public static void RestorePurchases()
    {
        if (BuildEnabled && Ready && !Instance._busy) Instance.StartRoutine(Instance.RefreshJob());
    }

    /// <param name="done">Hears whether the servers have answered.</param>
    internal static IEnumerator Restore(Action<bool> done)
    {
        RestorePurchases();
        while (BuildEnabled && Instance._busy) yield return null;
        done(Instance.HasConfiguration);
    }

    private IEnumerator RefreshJob()
    {
        _nextRefreshAt = Now + BetweenRefreshes;
        return Job(Refresh());
    }

    private IEnumerator StartupRecovery()
    {
        while (!Ready) yield return Wait.RealSeconds(1);
        // Whatever else is at work recovers too.
        if (!_busy) yield return Job(IsForPlayer ? Refresh() : Authenticate());
    }

    /// <summary>Keeps others away until the work is done and a recovery after it, then lets a waiting purchase begin.</summary>
    private IEnumerator Job(IEnumerator work)
    {
        _busy = true;
        try
        {
            yield return work;
            yield return Recover();
        }
        finally
        {
            _busy = false;
            RunQueuedBuy();
        }
    }

    /// <summary>The player was told that such a purchase comes by itself.</summary>
    private IEnumerator FollowPayments()
    {
        while (true)
        {
            yield return Wait.RealSeconds(BetweenRefreshes);
            if ((IsPaymentOpen || _isUnconfirmed) && Ready && !_busy) StartRoutine(Job(Authenticate()));
        }
    }

    /// <summary>Compares the journal with what server and store know, and delivers all that is paid.</summary>
    private IEnumerator Recover()
    {
        if (!SameAccount() || !_outboxValid) yield break;
        yield return CloseCancelledOrders();
        Response? answer = null;
        yield return Request("pending", null, given => answer = given);
        if (answer is not { ok: true } || (answer.orders.Count == 0 && !OwnOrders.Any() && _products.Count == 0)) yield break;

        foreach (var order in answer.orders)
        {
            if (FindPending(order.order_id, order.request_id) is { } known) Complete(known, order);
            else if (HasRoom) Add(order, order.request_id, started: true);
            else break;
        }

        SaveOutbox();
        List<NativeStorePurchase> held = [];
        yield return RuStoreNativeAdapter.Purchases(given => held = given);
        if (!SameAccount()) yield break;

        foreach (var purchase in held)
        {
            if (FindPending(purchase.OrderId, "") is not { } pending)
            {
                if (!HasRoom) break;
                pending = Add(new Order { order_id = purchase.OrderId }, "", started: true);
            }

            (pending.order.invoice_id, pending.order.purchase_id) = (purchase.InvoiceId, purchase.PurchaseId);
            NoteEnvironment(pending, purchase);
        }

        SaveOutbox();
        // Also those without an invoice: the game may have ended before the store could name one, and only the server can say whether
        // anything was paid.
        foreach (var pending in OwnOrders.Where(pending => pending is { started: true, order.order_id.Length: > 0 }).ToArray())
        {
            if (!SameAccount()) yield break;
            yield return Deliver(pending);
        }
    }

    private static void Complete(Pending pending, Order order)
    {
        if (pending.order.order_id.Length == 0)
        {
            pending.order = order;
            return;
        }

        if (pending.order.invoice_id.Length == 0) pending.order.invoice_id = order.invoice_id;
        if (pending.order.purchase_id.Length == 0) pending.order.purchase_id = order.purchase_id;
    }

    private static void NoteEnvironment(Pending pending, NativeStorePurchase purchase) =>
        (pending.order.environment, pending.environment_known) = (purchase.Sandbox ? "sandbox" : "production", true);

    /// <summary>Tells the server of orders that nobody will pay any more.</summary>
    private IEnumerator CloseCancelledOrders()
    {
        foreach (var pending in OwnOrders.Where(pending => pending is { closed_by_sdk: true, order: { order_id.Length: > 0, invoice_id.Length: 0 } }).ToArray())
        {
            if (!SameAccount()) yield break;
            Response? answer = null;
            yield return Request("abandon_cancelled", data => data.order_id = pending.order.order_id, given => answer = given);
            if (answer is { ok: true }) Remove(pending);
        }
    }

    /// <summary>Takes an order as far as server and store let it go now. It stays in the journal until it is finished.</summary>
    private IEnumerator Deliver(Pending pending)
    {
        if (!SameAccount() || !IsOwn(pending)) yield break;
        var order = pending.order;
        Response? answer = null;
        yield return Request("verify", data =>
        {
            (data.order_id, data.invoice_id) = (order.order_id, order.invoice_id);
            if (pending.environment_known) data.environment = order.environment;
        }, given => answer = given);

        if (answer is { ok: false } && NeverPaid.Contains(answer.error)) Remove(pending);
        if (answer is not { ok: true }) yield break;
        if (answer.state == "delivered") pending.server_acked = true;
        if (!pending.server_acked && answer.state == "paid")
        {
            yield return Credit(pending);
            if (!pending.server_acked) yield break;
        }

        if (!pending.server_acked || order.purchase_id.Length == 0) yield break;
        var isTaken = false;
        yield return RuStoreNativeAdapter.Acknowledge(order.purchase_id, taken => isTaken = taken);
        if (isTaken) Remove(pending);
    }

    /// <summary>Asks what the order brings, puts it into the saved game and, once it is on the disk, tells the server.</summary>
    private IEnumerator Credit(Pending pending)
    {
        var order = pending.order;
        Response? answer = null;
        yield return Request("claim", data => (data.order_id, data.holder) = (order.order_id, pending.holder), given => answer = given);
        // Perhaps another installation was faster. The next look will tell.
        if (answer is not { ok: true, state: "paid", grant: { } grant }) yield break;
        if (SLS.Instance?.TryApplyNativePayment(_payer!.Account, grant, out var isNew) != true) yield break;
        if (isNew)
        {
            _credited = order.order_id;
            Guard.Run("[NativePayment] Optional purchase notification deferred.", () =>
                ShopInfo.NotifyNativePaymentCommitted(grant, answer.amount_minor, answer.currency));
        }

        yield return Request("acknowledge", data =>
            (data.order_id, data.invoice_id, data.holder) = (order.order_id, order.invoice_id, pending.holder), given => answer = given);
        if (answer is not { ok: true, state: "delivered" }) yield break;
        pending.server_acked = true;
        SaveOutbox();
    }
}
