using System.Collections;

namespace Velmora.Game.Identity.Server;

/// <summary>Fetches the team's presents, and learns whether the player has paid in the web shop.</summary>
public sealed partial class ServerManager
{
    private const string WebShopPaidPrefsKey = "web_shop_paid";
    private const int DeliveryProtocol = 2;
    private const int BonusTimeout = 10;

    /// <summary>Seconds to wait after each failed confirmation. The last is followed by the next check.</summary>
    private static readonly float[] ConfirmPauses = [1, 2, 0];

    private static bool _monetizationBonusRunning;

    /// <summary>The player has paid in the web shop at least once.</summary>
    public static bool HasWebShopPurchase => Preferences.GetInt(WebShopPaidPrefsKey) == 1;

    /// <summary>Looks for presents and payments again, for whoever has just been somewhere where both may have come about.</summary>
    public static void RefreshMonetizationBonuses()
    {
        if (IsConnection() && Instance.IsAlive()) Instance.StartRoutine(CheckMonetizationBonuses());
    }

    /// <summary>One check at a time; another that begins meanwhile ends at once.</summary>
    private static IEnumerator CheckMonetizationBonuses()
    {
        if (_monetizationBonusRunning) yield break;
        _monetizationBonusRunning = true;
        try
        {
            yield return FetchPresents();
            yield return AskWebShop();
        }
        finally
        {
            _monetizationBonusRunning = false;
        }
    }

    private static IEnumerator FetchPresents()
    {
        var player = GetUserID();
        yield return WaitForSaveReady();
        if (!SaveReady) yield break;

        var device = Content.Index.ServerManager.GetDeviceId();
        using var call = new ServerRequest("[AdminBonus] pickup", $"{Settings.AnalyticsHost}/bonus/v2/pickup", BonusTimeout)
        {
            Query = [("user_id", player), ("device_id", device)],
            Headers = [("X-API-Key", Settings.MonetizationApiKey)],
        }.Send();
        yield return call;
        if (!call.Succeeded || call.Text.Length == 0) yield break;
        // A delivery with a hole in it isn't taken at all, so that it comes again whole.
        if (call.Read(JsonMapper.Read<MonetizationBonusResponse>) is not { protocol: DeliveryProtocol } delivery)
        {
            Log.Warning("[AdminBonus] Unsupported delivery protocol; nothing applied");
            yield break;
        }

        // Meanwhile the account may have been deleted, and somebody else begun.
        if (delivery.bonuses is not { Count: > 0 } presents || player != PlayerIdentity.UserId) yield break;
        if (!SLS.Instance!.TryApplyAdminBonuses(player, presents, out var ids)) yield break;
        TrackAdminBonusDelivery("saved", ids);
        yield return Confirm(new MonetizationBonusConfirm { user_id = player, device_id = device, bonus_ids = ids });
    }

    /// <summary>Tells the server what is in the save now. When it doesn't hear it, it sends the same again, which then adds nothing.</summary>
    private static IEnumerator Confirm(MonetizationBonusConfirm delivered)
    {
        foreach (var pause in ConfirmPauses)
        {
            using var call = new ServerRequest("[AdminBonus] confirm", $"{Settings.AnalyticsHost}/bonus/v2/confirm", BonusTimeout)
            {
                Json = JsonMapper.Write(delivered),
                Headers = [("X-API-Key", Settings.MonetizationApiKey)],
            }.Send();
            yield return call;
            if (call.Read<MonetizationBonusAck>() is { success: true } answer && answer.confirmed == delivered.bonus_ids.Count)
            {
                Log.Info("[AdminBonus] Delivery saved and confirmed");
                TrackAdminBonusDelivery("confirmed", delivered.bonus_ids);
                yield break;
            }

            if (pause > 0) yield return Wait.RealSeconds(pause);
        }

        Log.Warning("[AdminBonus] Confirm unavailable; saved receipts prevent duplicate credit on retry");
        TrackAdminBonusDelivery("confirm_retry_pending", delivered.bonus_ids);
    }

    private static IEnumerator AskWebShop()
    {
        if (HasWebShopPurchase) yield break;
        var player = GetUserID();
        using var call = new ServerRequest("[WebShopPaid] status", $"{Settings.GameApiHost}/game_paid_status.php", BonusTimeout) { Query = [("user_id", player)] }.Send();
        yield return call;
        if (call.Read<WebShopPaidStatus>() is not { paid: true } || player != PlayerIdentity.UserId) yield break;
        Preferences.SetInt(WebShopPaidPrefsKey, 1);
        Log.Info("^^^ServerManager^^^ [WebShopPaid] Игрок платил в веб-витрине — ветка офферов для платящих включена");
    }

    private static void TrackAdminBonusDelivery(string state, IReadOnlyList<int> bonusIds) =>
        ZIRerarerir.TrackEvent("admin_bonus_delivery", "diagnostic", ("protocol", DeliveryProtocol), ("state", state), ("bonus_ids", bonusIds));

    private sealed class MonetizationBonusResponse
    {
        public int protocol = 0;
        public List<AdminBonusGrant?>? bonuses = null;
    }

    private sealed class MonetizationBonusConfirm
    {
        public string user_id = "";
        public string device_id = "";
        public List<int> bonus_ids = [];
    }

    private sealed class MonetizationBonusAck
    {
        public bool success = false;
        public int confirmed = 0;
    }

    private sealed class WebShopPaidStatus
    {
        public bool paid = false;
    }
}
