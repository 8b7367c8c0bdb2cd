namespace Velmora.Game.Store.Native;

/// <summary>
/// The journal of orders. An order stands in it before anything is paid, and stays until server and store both know that the reward has
/// arrived, or the server says that nothing was paid.
/// </summary>
public sealed partial class NativeGpPaymentsService
{
    internal const string OutboxKey = "vm_native_gp_payments_v1";
    private const int MostOrders = 100;

    private List<Pending> _outbox = [];

    /// <summary>What is stored could be understood. If not, it is left as it is, and nothing is sold by this way.</summary>
    private bool _outboxValid = true;

    private bool HasRoom => _outbox.Count < MostOrders;

    private IEnumerable<Pending> OwnOrders => _outbox.Where(IsOwn);

    private bool IsOwn(Pending pending) => _payer is not null && pending.owner == _payer.Owner && pending.account == _payer.Account;

    private void LoadOutbox()
    {
        if (Preferences.GetText(OutboxKey) is not { Length: > 0 } text) return;
        try
        {
            if (WireJson.Read<PendingState>(text).items is { Count: <= MostOrders } stored)
            {
                _outbox = stored;
                return;
            }
        }
        catch (FormatException exception)
        {
            Log.Warning($"[NativePayment] {exception.Message}");
        }

        _outboxValid = false;
        Log.Error("[NativePayment] The stored orders can't be read. They are left as they are.");
    }

    /// <summary>Returns when the orders are on the disk. False when that isn't possible; the former ones are then still there.</summary>
    private bool SaveOutbox()
    {
        if (!_outboxValid) return false;
        try
        {
            Preferences.Keep(OutboxKey, _outbox.Count > 0 ? WireJson.Write(new PendingState { items = _outbox }) : "");
            return true;
        }
        catch (IOException exception)
        {
            Log.Warning($"[NativePayment] The orders can't be stored: {exception.Message}");
            return false;
        }
    }

    /// <summary>The player's own order with one of these numbers. An empty one fits none.</summary>
    private Pending? FindPending(string orderId, string requestId) => OwnOrders.FirstOrDefault(pending =>
        (orderId.Length > 0 && pending.order.order_id == orderId) || (requestId.Length > 0 && pending.request_id == requestId));

    private Pending Add(Order order, string requestId, bool started)
    {
        var pending = new Pending
        {
            owner = _payer!.Owner,
            account = _payer.Account,
            holder = NewNumber(),
            request_id = requestId,
            order = order,
            started = started,
        };
        _outbox.Add(pending);
        return pending;
    }

    private void Remove(Pending pending)
    {
        _outbox.Remove(pending);
        SaveOutbox();
    }

    private static string NewNumber() => Guid.NewGuid().ToString("N");
}
