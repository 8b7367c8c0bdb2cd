using Newtonsoft.Json.Linq;

namespace Velmora.Game.Store;

public sealed partial class Purchaser
{
    private static bool _isStoreOpen;
    private static StoreSubscription? _subscription;

    /// <summary>The device's store has said whether there is a subscription.</summary>
    public static bool IsReadyToCheckSubscription() => _isStoreOpen;

    /// <summary>As the store said when it was last asked.</summary>
    public static bool IsSubscriptionActive() =>
        _subscription is { } known && (known.Expires is not { } end || GlobalTime.IntUnixEpochCurrentTime < Unix(end));

    /// <param name="expiresUnix">0 when the store doesn't say.</param>
    /// <param name="purchaseToken">Proves the subscription to servers; null when this store gives none.</param>
    public static bool TryGetActiveSubscription(out string? productId, out long expiresUnix, out string? purchaseToken)
    {
        (productId, expiresUnix, purchaseToken) = (null, 0, null);
        if (!IsSubscriptionActive()) return false;
        productId = _subscription!.MarketID;
        if (_subscription.Expires is { Year: > 2000 } end) expiresUnix = Unix(end);
        purchaseToken = GetPurchaseToken(_subscription.Receipt);
        return true;
    }

    internal static void AskForSubscription() => _subscription = StoreBilling.Service.FindSubscription();

    /// <summary>A receipt holds documents written as text within documents; the innermost has the token.</summary>
    internal static string? GetPurchaseToken(string? receipt) =>
        JsonTree.Parse(receipt ?? "") is JObject whole && string.Equals(Text(whole, "Store"), "GooglePlay", StringComparison.OrdinalIgnoreCase)
        && JsonTree.Parse(Text(whole, "Payload")) is JObject payload && JsonTree.Parse(Text(payload, "json")) is JObject signed
        && Text(signed, "purchaseToken") is { Length: > 0 } token ? token : null;

    private static string Text(JObject record, string member) => record[member] is JValue { Value: string text } ? text : "";

    private static long Unix(DateTime utc) => new DateTimeOffset(DateTime.SpecifyKind(utc, DateTimeKind.Utc)).ToUnixTimeSeconds();
}
