using System.Globalization;

namespace Velmora.Game.Store;

/// <summary>The subscription, as everybody asks for it.</summary>
public static partial class ShopInfo
{
    private const string VipUntilKey = "VM_VipUntil";

    /// <summary>Whether the subscription is active: it is paid for or, as far as nobody knows its end, the servers or the device's store say so.</summary>
    public static bool GetVIPSubscriptionState()
    {
        if (SLS.Data is not { } save) return false;
        var until = GetVipUntilUnix();
        if (GlobalTime.IntUnixEpochCurrentTime < until) return true;
        if (GlobalTime.CountryCod == "RU") return save.VIPSubscriptionState && until < 1;
        return Purchaser.IsReadyToCheckSubscription() ? Purchaser.IsSubscriptionActive() : save.VIPSubscriptionState;
    }

    /// <summary>Until when the subscription is paid for, in seconds since 1970; 0 when nobody knows of one. Every purchase goes on from here.</summary>
    public static long GetVipUntilUnix() =>
        Math.Max(SLS.Data?.VipUntilUnix ?? 0, long.TryParse(Preferences.GetText(VipUntilKey), CultureInfo.InvariantCulture, out var until) ? until : 0);

    /// <summary>Keeps beside the save what the servers have said.</summary>
    internal static void SetVipUntil(long unix) =>
        Preferences.SetText(VipUntilKey, unix.ToString(CultureInfo.InvariantCulture));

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

    /// <summary>The end of a subscription that is bought now.</summary>
    /// <param name="paidUntil">In seconds since 1970, as the result.</param>
    internal static long ExtendVip(long paidUntil, int days) => Math.Max(paidUntil, GlobalTime.IntUnixEpochCurrentTime) + (long)days * GlobalTime.SecondsADay;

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
        save.VipUntilUnix = ExtendVip(GetVipUntilUnix(), days);
        save.Journal.Receipts[receipt].PayVip(days, save.VipUntilUnix);
    }

    /// <summary>What was paid for on a page gets its receipt here. Gives the new end, which the save doesn't have yet.</summary>
    /// <param name="until">As far as a server knows. Some of what it has sold may be on no list of orders.</param>
    internal static long NoteVipPaidElsewhere(IEnumerable<VipOrder> orders, long until)
    {
        foreach (var order in orders.Where(order => !SLS.Instance!.HasReceipt(order.id))) Note(order.id, order.days, order.until);
        var paidUntil = Math.Max(GetVipUntilUnix(), SLS.Data.Journal.PaidVipUntil());

        var begin = Math.Max(paidUntil, GlobalTime.IntUnixEpochCurrentTime);
        if ((int)Math.Round((until - begin) / (double)GlobalTime.SecondsADay) is > 0 and var days) Note($"vip:{until}:{SaveJournal.Here}", days, until);
        return Math.Max(paidUntil, until);

        static void Note(string id, int days, long until) =>
            (SLS.Data.Journal.Receipts[id] = new WalletEntry(GlobalTime.IntUnixEpochCurrentTime, default)).PayVip(days, until);
    }

    /// <summary>
    /// Gives back what the save's receipts say was paid for. Older versions counted some purchases from the wrong end, let servers take
    /// others away, and wrote them only into the history of purchases.
    /// </summary>
    private static void TakePaidVip()
    {
        var save = SLS.Data;
        foreach (var entry in PurchaseJournalManager.PurchaseEntries)
        {
            var (id, days) = (entry.TransactionID ?? $"vip:{entry.PurchaseDateTime:O}", GetSubscriptionDays(entry.InAppData?.marketID ?? ""));
            if (days == 0 || SLS.Instance!.HasReceipt(id)) continue;
            var begin = new DateTimeOffset(GlobalTime.ToUtc(entry.PurchaseDateTime)).ToUnixTimeSeconds();
            (save.Journal.Receipts[id] = new WalletEntry((int)begin, default)).PayVip(days, begin + (long)days * GlobalTime.SecondsADay);
        }

        if (save.Journal.PaidVipUntil() is var until && until > GetVipUntilUnix()) save.VipUntilUnix = until;
    }

    private static void ReportVip(string transactionId, string marketID, PaymentSource source)
    {
        UpdateVipState();
        if (source == PaymentSource.YooKassa) VipServerSync.ReportYooKassaPurchase(transactionId, marketID);
        else VipServerSync.ReportStorePurchase();
        if (UIManager.IsExist) UIManager.Instance!.UpdateCurrencyInfo();
    }
}
