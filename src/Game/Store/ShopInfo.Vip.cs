using System.Globalization;

namespace Velmora.Game.Store;

/// <summary>The subscription, as everybody asks for it.</summary>
public static partial class ShopInfo
{
    private const string VipUntilKey = "VM_VipUntil";
    private const int SecondsADay = 86400;

    /// <summary>Whether the subscription is active. In Russia the game's servers know that, elsewhere also the device's store.</summary>
    public static bool GetVIPSubscriptionState()
    {
        if (SLS.Data is not { } save) return false;
        var until = GetVipUntilUnix();
        var isPaidFor = GlobalTime.IntUnixEpochCurrentTime < until;
        if (GlobalTime.CountryCod == "RU") return save.VIPSubscriptionState && (until < 1 || isPaidFor);
        return isPaidFor || (Purchaser.IsReadyToCheckSubscription() ? Purchaser.IsSubscriptionActive() : save.VIPSubscriptionState);
    }

    /// <summary>Until when the servers know of a subscription, in seconds since 1970; 0 when they don't.</summary>
    public static long GetVipUntilUnix() =>
        Math.Max(SLS.Data?.VipUntilUnix ?? 0, long.TryParse(Preferences.GetText(VipUntilKey), CultureInfo.InvariantCulture, out var until) ? until : 0);

    /// <summary>Keeps beside the save what the servers have said.</summary>
    internal static void SetVipUntil(long unix)
    {
        Preferences.SetText(VipUntilKey, unix.ToString(CultureInfo.InvariantCulture));
        Preferences.FlushSoon().LogFailure("[ShopInfo]");
    }

    /// <summary>Asks the device's store for a subscription that goes on; false when there is none or nobody can say.</summary>
    public static bool TryGetStoreSubscription(out string productId, out long expiresUnix, out string purchaseToken)
    {
        var isActive = Purchaser.TryGetActiveSubscription(out var product, out expiresUnix, out var token);
        (productId, purchaseToken) = (product ?? "", token ?? "");
        return isActive;
    }

    /// <summary>Asks the device's store, and writes down what the save doesn't know yet.</summary>
    public static void UpdateVipState()
    {
        Purchaser.AskForSubscription();
        if (SLS.Data is not { } save || GlobalTime.CountryCod == "RU") return;
        var isActive = GetVIPSubscriptionState();
        if (isActive == save.VIPSubscriptionState) return;
        save.VIPSubscriptionState = isActive;
        save.Stats.PlayerHasHadVIPEver |= isActive;
        SLS.Instance!.Save(forceOnCloud: true);
    }

    /// <summary>How long a subscription runs; 0 for what is none.</summary>
    internal static int GetSubscriptionDays(string marketID)
    {
        if (!marketID.Contains("subscription", StringComparison.OrdinalIgnoreCase)) return 0;
        if (marketID.Contains("weekly", StringComparison.OrdinalIgnoreCase)) return 7;
        return marketID.Contains("annual", StringComparison.OrdinalIgnoreCase) || marketID.Contains("year", StringComparison.OrdinalIgnoreCase) ? 365 : 30;
    }

    /// <summary>Whoever has paid is a subscriber from now on, whenever the servers come to know of it.</summary>
    private static void BeginVip(int days, string receipt)
    {
        var save = SLS.Data;
        save.VIPSubscriptionState = save.Stats.PlayerHasHadVIPEver = true;
        save.VipUntilUnix = Math.Max(GetVipUntilUnix(), GlobalTime.IntUnixEpochCurrentTime) + (long)days * SecondsADay;
        save.Journal.Receipts[receipt].PayVip(days, save.VipUntilUnix);
    }

    private static void ReportVip(string transactionId, string marketID, PaymentSource source)
    {
        if (source == PaymentSource.YooKassa) VipServerSync.ReportYooKassaPurchase(transactionId, marketID);
        UpdateVipState();
        if (UIManager.IsExist) UIManager.Instance!.UpdateCurrencyInfo();
    }
}
