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
}
