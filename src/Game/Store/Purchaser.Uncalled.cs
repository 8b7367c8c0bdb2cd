namespace Velmora.Game.Store;

public sealed partial class Purchaser
{
    /// <summary>The price of a store rather than of the web checkout; 0 when no store sells the product now.</summary>
    public static decimal GetLocalizedPriceInDecimal(string marketID) =>
        Routes.Select(route => route.PriceOf(marketID, toShow: false)).FirstOrDefault(price => price is { Source: not PaymentSource.YooKassa })?.Amount ?? 0;
}
