namespace Velmora.Game.Web.Accounts;

/// <summary>The player's subscription as websites are told of it.</summary>
public static class ChatVipStatus
{
    public static Info Get()
    {
        try
        {
            var until = ShopInfo.GetVipUntilUnix();
            if (ServerClock.UnixNow < until) return new Info(true, until, "", "server", "");
            if (ShopInfo.TryGetStoreSubscription(out var product, out var expires, out var token))
                return PlatformProfile.Name == "ios" ? new Info(true, expires, product, "apple", "") : new Info(true, expires, product, "google", token);
        }
        catch (Exception exception)
        {
            Log.Warning($"[ChatVipStatus] {exception.Message}");
        }

        return new Info(false, 0, "", "", "");
    }

    /// <param name="UntilUnix">In seconds since 1970.</param>
    /// <param name="Store">Who has sold it.</param>
    /// <param name="Token">The store's receipt.</param>
    public readonly record struct Info(bool Active, long UntilUnix, string Product, string Store, string Token);
}
