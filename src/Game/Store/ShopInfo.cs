namespace Velmora.Game.Store;

public static class ShopInfo
{
    public static bool GetVIPSubscriptionState() => SLS.Data?.VIPSubscriptionState ?? false;
}
