namespace Velmora.Game.Store.WebCheckout;

/// <summary>What was sold with a payment, and for how much.</summary>
/// <param name="Price">In roubles, before the server's choice for a single player.</param>
public sealed record Sale(InAppData Product, float Price)
{
    /// <summary>As it would be sold now; null when it isn't.</summary>
    public static Sale? Of(string item) =>
        YookassaSDK.GetProduct(item) is { } onPage && Purchaser.GetItemDataByMarketID(item) is { } product ? new Sale(product, onPage.price) : null;
}
