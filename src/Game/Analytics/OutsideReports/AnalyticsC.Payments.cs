namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>Reports on payments with real money.</summary>
public static partial class AnalyticsC
{
    private const int Million = 1_000_000;

    /// <summary>Reports a payment that was delivered, once, whichever way it came.</summary>
    /// <param name="args">Null when the payment didn't go through the phone's store.</param>
    /// <param name="providerOverride">Who took the payment, where the way doesn't say it.</param>
    public static void RealPayment(
        string transactionID, float price, string productID, string currency, PlatformPurchase? args = null, string? providerOverride = null)
    {
        var isSubscription = productID.Contains("subscription", StringComparison.Ordinal) || productID.Contains("vip", StringComparison.Ordinal);
        var pack = Purchaser.GetItemDataByMarketID(productID)?.saleItemSet;
        var (book, chapter) = ZIRerarerir.OpenChapter;
        ZIRerarerir.TrackPurchase(
            transactionID,
            productID,
            isSubscription ? "subscription" : "consumable",
            price,
            currency,
            ConvertToUsd(price, currency),
            pack?.heartsAmount ?? 0,
            pack?.ticketsAmount ?? 0,
            isSubscription,
            Provider("google_play"),
            book,
            chapter);

        MobileAnalytics.Report("purchase",
            ("transaction_id", transactionID ?? ""), ("product_id", productID), ("price", price), ("currency", currency ?? ""), ("source", Provider("googleplay")));
        if (!IsDebugState()) Guard.Run("[MobileAnalytics] revenue", () => ReportRevenue(price, currency, args));

        string Provider(string phoneStore) => providerOverride is { Length: > 0 } ? providerOverride : args is null ? "yookassa" : phoneStore;
    }

    /// <summary>In US dollars, or unchanged when nobody knows the currency.</summary>
    public static float ConvertToUsd(float price, string? currency) => ExchangeRates.ToUsd(price, currency);

    /// <summary>The player has paid for something: perhaps for the first time, which others reward.</summary>
    public static void SendIAPData()
    {
        if (Active && !IsDebugState()) Social_Module.OnPurchase();
    }

    internal static long ToMicros(decimal amount) => (long)Math.Round(amount * Million, MidpointRounding.AwayFromZero);

    private static void ReportRevenue(float price, string? currency, PlatformPurchase? args)
    {
        var (receipt, signature) = args?.ReadReceipt() ?? ("", "");
        if (args is { LocalizedPrice: not null, IsoCurrencyCode.Length: > 0 }) currency = args.IsoCurrencyCode;
        MobileAnalytics.Service.ReportRevenue(ToMicros(args?.LocalizedPrice ?? (decimal)price), currency ?? "", receipt, signature);
    }
}
