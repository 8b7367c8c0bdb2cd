using System.Collections;

namespace Velmora.Game.Offers.Vip;

/// <summary>
/// Keeps the subscription in step with the register that the servers keep for each device. It knows what was bought on their pages, and
/// nothing of other computers: what is paid for as far as the save knows can only become longer by it.
/// </summary>
public static partial class VipServerSync
{
    private const float BeforeFirstRead = 3;
    private const int MostReads = 3;
    private const int ReadTimeout = 15;

    private static bool _refreshedThisSession;
    private static bool _readInFlight;
    private static bool _waitForPayment;
    private static bool _externalStoreOpened;

    // Each check and each change has a number, so that an answer which comes too late is known as such.
    private static int _storeGeneration;
    private static int _appliedRevision;

    /// <summary>Whether the subscription is being asked for after a visit to an outside store.</summary>
    public static StoreCheck StoreStatus { get; private set; }

    /// <summary>The player has paid outside, and the servers haven't confirmed it yet.</summary>
    public static bool ConfirmingPayment => StoreStatus == StoreCheck.Checking && _waitForPayment;

    private static string ApiBase => $"{Settings.MonetizationHost}/monetization/api";

    private static string MirrorApiBase => $"{Settings.GameApiHost}/api";

    private static bool IsRu => GlobalTime.CountryCod == "RU";

    /// <summary>It outlives all scenes.</summary>
    private static Component Runner => ZIRerarerir.Instance;

    /// <summary>Names this installation to the payment services.</summary>
    public static string GetDeviceIdPublic() => ServerManager.GetDeviceId();

    /// <summary>Brings the servers what they don't know yet, and asks them, once in a run.</summary>
    public static void RefreshFromServer() => Guard.Run("[VipServerSync] RefreshFromServer", () =>
    {
        Runner.StartRoutine(DrainPending());
        if (_refreshedThisSession) return;
        _refreshedThisSession = true;
        Runner.StartRoutine(RefreshThenRegister());
    });

    public static void ExternalStoreOpened() => _externalStoreOpened = true;

    /// <summary>The player comes back to the game, perhaps from an outside store.</summary>
    public static void CheckExternalStoreReturn()
    {
        if (!_externalStoreOpened) return;
        _externalStoreOpened = false;
        ForceRefresh(afterPayment: true);
        // What else is sold there comes as a present.
        Identity.Server.ServerManager.RefreshMonetizationBonuses();
    }

    /// <summary>Asks the servers anew; a check that runs begins again.</summary>
    public static void ForceRefresh(bool afterPayment)
    {
        _storeGeneration++;
        _waitForPayment |= afterPayment || StoreStatus == StoreCheck.Unavailable;
        if (StoreStatus != StoreCheck.Checking)
        {
            StoreStatus = StoreCheck.Checking;
            Runner.StartRoutine(CheckStoreReturn());
        }

        RefreshVisibleStatus();
    }

    private static void RefreshVisibleStatus()
    {
        if (UIManager.IsExist) Guard.Run("[VipServerSync] VIP display", UIManager.Instance!.RefreshVipStatus);
    }

    private static IEnumerator RefreshThenRegister()
    {
        yield return Wait.RealSeconds(BeforeFirstRead);
        if (_storeGeneration == 0) yield return ReadStatus(0, _ => { });
        yield return RegisterStoreSubscription();
    }

    private static IEnumerator CheckStoreReturn()
    {
        try
        {
            int generation;
            bool? isActive;
            do
            {
                (generation, isActive) = (_storeGeneration, null);
                for (var reads = 1; reads <= MostReads && generation == _storeGeneration; reads++)
                {
                    yield return ReadStatus(generation, answer => isActive = answer);
                    // The payment may need a moment to get there.
                    if (isActive != false || !_waitForPayment || reads == MostReads) break;
                    yield return Wait.RealSeconds(2 * reads);
                }
            }
            while (generation != _storeGeneration);

            if (isActive == true || (isActive == false && _reportedPurchases == 0)) StoreStatus = StoreCheck.Ready;
        }
        finally
        {
            if (StoreStatus == StoreCheck.Checking) StoreStatus = _waitForPayment ? StoreCheck.Unavailable : StoreCheck.Ready;
            _waitForPayment = false;
            RefreshVisibleStatus();
        }
    }

    /// <summary>Asks the register, and goes by its answer unless something has changed while it was on its way.</summary>
    /// <param name="completed">Null when nobody can say. Not called when a newer check has begun.</param>
    private static IEnumerator ReadStatus(int generation, Action<bool?> completed)
    {
        while (_readInFlight) yield return null;
        if (generation != _storeGeneration) yield break;

        var (revision, save) = (_appliedRevision, SLS.Data);
        var (wasActive, until) = (save?.VIPSubscriptionState == true, save?.VipUntilUnix ?? 0);
        RegisterResponse? reply = null;
        _readInFlight = true;
        try
        {
            yield return FetchStatus(found => reply = found);
        }
        finally
        {
            _readInFlight = false;
        }

        if (generation != _storeGeneration) yield break;
        if (save is null || SLS.Data != save)
        {
            completed(null);
        }
        else if (revision != _appliedRevision || save.VipUntilUnix > until || (save.VIPSubscriptionState && !wasActive))
        {
            completed(ShopInfo.GetVIPSubscriptionState());
        }
        else
        {
            // What was paid for stays until the register has heard of it.
            if (reply is { active: true } || (reply is not null && IsRu && !IsPaidElsewhere())) ApplyState(reply.active, reply);
            completed(reply?.active);
        }
    }

    private static bool IsPaidElsewhere() => LoadPending().items.Count > 0 || ShopInfo.TryGetStoreSubscription(out _, out _, out _);

    private static IEnumerator FetchStatus(Action<RegisterResponse> found)
    {
        foreach (var server in (string[])[ApiBase, MirrorApiBase])
        {
            using var call = new ServerRequest("[VipServerSync] status", $"{server}/vip_status.php", ReadTimeout)
            {
                Query = [("device_id", GetDeviceIdPublic()), ("cr", Chance.Range(100_000, 999_999))],
            }.Send();
            yield return call;
            if (call.Read<RegisterResponse>() is not { success: true } reply) continue;
            found(reply);
            yield break;
        }

        Log.Warning("[VipServerSync] Neither server knows of the subscription: it stays as it was.");
    }

    /// <summary>Takes over what a server says, unless more than that is paid for.</summary>
    private static void ApplyState(bool active, RegisterResponse told)
    {
        _appliedRevision++;
        var save = SLS.Data;
        var until = active ? ShopInfo.NoteVipPaidElsewhere(told.orders ?? [], told.vip_until) : ShopInfo.GetVipUntilUnix();
        if (GlobalTime.IntUnixEpochCurrentTime < until) active = true;
        else until = active ? Math.Max(told.vip_until, 0) : 0;
        var hasChanged = save.VIPSubscriptionState != active || save.VipUntilUnix != until;
        (save.VIPSubscriptionState, save.VipUntilUnix) = (active, until);
        if (active) save.Stats.isNoAds = save.Stats.PlayerHasHadVIPEver = true;
        ShopInfo.SetVipUntil(until);
        if (hasChanged) SLS.Instance!.Save(forceOnCloud: true);
        if ((!hasChanged && !active) || !UIManager.IsExist) return;
        Guard.Run("[VipServerSync] UI refresh", () =>
        {
            UIManager.Instance!.UpdateStore();
            UIManager.Instance.UpdateCurrencyInfo();
        });
    }

    /// <param name="vip_until">In seconds since 1970; 0 for a subscription without a known end.</param>
    private sealed record RegisterResponse(bool success, bool active, long vip_until, List<VipOrder>? orders);
}
