/*
 * Sends paid subscriptions to the register and applies its confirmation to the save. A web payment
 * first goes into a list in the preferences; ReportCheckout then reports it at once, and
 * DrainPending reports whatever the list still holds when RefreshFromServer runs. Both go through
 * Report, which removes the payment only after a successful reply. A subscription from the
 * device's store takes its own path through RegisterStoreSubscription and is not put into the
 * list.
 */
using System.Collections;

namespace Velmora.Game.Offers.Vip;

/// <summary>Tells the register what was paid for. A payment on a web page is told again until the register has taken it.</summary>
public static partial class VipServerSync
{
    private const string PrefPendingVip = "VM_VipPendingReports";
    private const int ReportTimeout = 20;
    private const float GoogleWaitSec = 60;
    private const float GooglePollSec = 5;
    private const float BetweenReports = 2;

    /// <summary>
    /// Seconds to wait before each attempt. The first goes out at once and the fourth after 0 + 10
    /// + 30 + 60 = 100 seconds of waiting, plus the time the calls take.
    /// </summary>
    private static readonly float[] ReportRetryDelays = [0, 10, 30, 60];

    /// <summary>
    /// Checkout reports still running. While it isn't 0, CheckStoreReturn doesn't take "not active"
    /// for a final answer, because the register may simply not have the payment yet.
    /// </summary>
    private static int _reportedPurchases;
    private static bool _drainRunning;

    /// <summary>Keeps a payment until the register has heard of it. It reaches the disk with the next save, at the latest.</summary>
    public static void QueuePending(string paymentId, string sku)
    {
        if (paymentId.Length == 0 || sku.Length == 0) return;
        var pending = LoadPending();
        // One entry for each payment: a second call with the same id changes nothing, and the
        // first sku stays.
        if (pending.items.Any(item => item.p == paymentId)) return;
        pending.items.Add(new PendingItem { p = paymentId, s = sku });
        SavePending(pending);
    }

    /// <summary>The web checkout has sold a subscription: the servers are told of it.</summary>
    public static void ReportYooKassaPurchase(string paymentId, string sku)
    {
        if (paymentId.Length == 0 || sku.Length == 0) return;
        // Before the report starts, so that the list already holds the payment if the game ends
        // while the report is under way.
        QueuePending(paymentId, sku);
        Guard.Run("[VipServerSync] ReportYooKassaPurchase", () =>
        {
            Runner.StartRoutine(ReportCheckout(paymentId, sku));
            ForceRefresh(afterPayment: true);
        });
    }

    /// <summary>The device's store has sold a subscription.</summary>
    public static void ReportStorePurchase() => Guard.Run("[VipServerSync] ReportStorePurchase", () => Runner.StartRoutine(RegisterStoreSubscription()));

    private static IEnumerator ReportCheckout(string paymentId, string sku)
    {
        _reportedPurchases++;
        try
        {
            yield return Report(paymentId, sku);
        }
        finally
        {
            _reportedPurchases--;
        }
    }

    private static IEnumerator DrainPending()
    {
        // RefreshFromServer starts this on every call; a second run alongside the first would send
        // the same payments twice.
        if (_drainRunning) yield break;
        _drainRunning = true;
        try
        {
            // Report loads and saves a list of its own, so its removals don't disturb this loop.
            foreach (var payment in LoadPending().items.Where(item => item is { p.Length: > 0, s.Length: > 0 }))
            {
                yield return Report(payment.p, payment.s);
                yield return Wait.Seconds(BetweenReports);
            }
        }
        finally
        {
            _drainRunning = false;
        }
    }

    private static IEnumerator Report(string paymentId, string sku)
    {
        foreach (var delay in ReportRetryDelays)
        {
            if (delay > 0) yield return Wait.Seconds(delay);
            using var call = Register(paymentId, sku, "yookassa");
            yield return call;
            // No readable reply and a refusal are treated alike: on to the next delay.
            if (call.Read<RegisterResponse>() is not { success: true } reply) continue;
            // This also raises _appliedRevision, by which ReadStatus knows that a status answer
            // requested earlier is out of date.
            ApplyState(true, reply);
            // Loaded only now, since other payments may have been added or removed during the
            // waits; saving an older list would undo that.
            var pending = LoadPending();
            if (pending.items.RemoveAll(item => item.p == paymentId) > 0) SavePending(pending);
            Log.Info($"[VipServerSync] The register has a subscription until {reply.vip_until}");
            yield break;
        }

        Log.Warning("[VipServerSync] The register has not confirmed a payment: it is told again at the next start.");
    }

    /// <summary>The device's store may need a while until it can say what the player subscribes to.</summary>
    private static IEnumerator RegisterStoreSubscription()
    {
        string sku, token;
        // An empty token counts as "not known yet". The store is asked at 0, 5, 10 and so on up to
        // 65 seconds: at 60 the limit isn't exceeded, so one more wait follows.
        for (var waited = 0f; !ShopInfo.TryGetStoreSubscription(out sku, out _, out token) || token.Length == 0; waited += GooglePollSec)
        {
            if (waited > GoogleWaitSec) yield break;
            yield return Wait.Seconds(GooglePollSec);
        }

        using var call = Register(token, sku, "google");
        yield return call;
        // An end that has already passed is not applied.
        if (call.Read<RegisterResponse>() is { success: true } reply && GlobalTime.IntUnixEpochCurrentTime < reply.vip_until) ApplyState(true, reply);
    }

    /// <summary>
    /// The store's purchase token travels as payment_id too; source tells the two kinds apart. The
    /// caller disposes of the call.
    /// </summary>
    private static ServerCall Register(string paymentId, string sku, string source) =>
        new ServerRequest("[VipServerSync] register", $"{ApiBase}/vip_set.php", ReportTimeout)
        {
            Json = JsonMapper.Write(new { device_id = GetDeviceIdPublic(), payment_id = paymentId, sku, source }),
        }.Send();

    private static PendingList LoadPending()
    {
        try
        {
            var pending = JsonMapper.ReadTolerantly<PendingList>(Preferences.GetText(PrefPendingVip) is { Length: > 0 } text ? text : "{}") ?? new PendingList();
            // Stored text may set the list to null; callers rely on getting one.
            pending.items ??= [];
            return pending;
        }
        catch (FormatException exception)
        {
            Log.Warning($"[VipServerSync] pending load: {exception.Message}");
            return new PendingList();
        }
    }

    private static void SavePending(PendingList pending) => Preferences.SetText(PrefPendingVip, JsonMapper.Write(pending));

    private sealed class PendingList
    {
        public List<PendingItem> items = [];
    }

    private sealed class PendingItem
    {
        /// <summary>The payment.</summary>
        public string p = "";

        /// <summary>What was paid for.</summary>
        public string s = "";
    }
}
