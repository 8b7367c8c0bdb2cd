namespace Velmora.Game.Store;

public static partial class ShopInfo
{
    public static void Init(Purchaser purchaser, Social_Module socialModule)
    {
    }

    /// <summary>Delivers what was bought before the game was ready to take it.</summary>
    public static void SetReadyStateToRecoveringPurchases()
    {
    }

    /// <summary>Sells a product to the player.</summary>
    public static void ActivatePurchaseHandler(InAppData product, PurchaseSourceEnum source)
    {
    }

    public static bool GetVIPSubscriptionState() => SLS.Data?.VIPSubscriptionState ?? false;

    /// <summary>Until when the servers know of a subscription, in seconds since 1970; 0 when they don't.</summary>
    public static long GetVipUntilUnix() =>
        Math.Max(SLS.Data?.VipUntilUnix ?? 0, long.TryParse(Preferences.GetText("VM_VipUntil"), out var until) ? until : 0);

    /// <summary>Asks the device's store for a subscription that goes on; false when there is none or nobody can say.</summary>
    public static bool TryGetStoreSubscription(out string productId, out long expiresUnix, out string purchaseToken)
    {
        (productId, expiresUnix, purchaseToken) = ("", 0, "");
        return false;
    }
}
