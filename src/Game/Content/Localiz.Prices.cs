using System.Globalization;

namespace Velmora.Game.Content;

public static partial class Localiz
{
    /// <summary>What a product costs, for a button or a card.</summary>
    public static string GetLocalPrice(string inAppDataMarketID)
    {
        var price = Price(Purchaser.GetPriceByID(inAppDataMarketID)).Replace("₽", "руб.").Replace("RUB", "руб.").Trim();
        if (price.Length > 0) return price;

        // The store is silent, so the configuration's own price has to do.
        return Purchaser.GetItemDataByMarketID(inAppDataMarketID) switch
        {
            { typeCurrency: TypeCurrency.Soft, saleItemSet: { } pack } => pack.priceInHardCurrency.ToString(CultureInfo.InvariantCulture),
            { saleItemSet: { } pack } => "£" + pack.priceInGBP,
            _ => "",
        };
    }

    /// <summary>A price without its empty cents.</summary>
    public static string Price(string? priceFromMarket) => priceFromMarket?.Replace(",00", "").Replace(".00", "") ?? "";

    /// <summary>A version as reports name it: without the marks of patches and updates behind it.</summary>
    public static string? OptimizeBinVersionToAnalytics(string? fixedVersion) => fixedVersion?.Split('p')[0].Split('u')[0];
}
