using System.Globalization;
using System.Text.RegularExpressions;

namespace Velmora.Game.Content.Texts;

public static partial class Localiz
{
    /// <summary>What a product costs, for a button or a card; empty while no store says so.</summary>
    public static string GetLocalPrice(string inAppDataMarketID)
    {
        var price = WithRoubles(Price(Purchaser.GetPriceByID(inAppDataMarketID)));
        if (price.Length > 0) return price;

        // A price in money that nobody asks would be a lie.
        return Purchaser.GetItemDataByMarketID(inAppDataMarketID) is { typeCurrency: TypeCurrency.Soft, saleItemSet: { } pack }
            ? pack.priceInHardCurrency.ToString(CultureInfo.InvariantCulture)
            : "";
    }

    /// <summary>A price without its empty cents: "4.00" becomes "4", but "15.000" stays.</summary>
    public static string Price(string? priceFromMarket) => EmptyCents().Replace(priceFromMarket ?? "", "");

    /// <summary>A version as reports name it: without the marks of patches and updates behind it.</summary>
    public static string? OptimizeBinVersionToAnalytics(string? fixedVersion) => fixedVersion?.Split('p')[0].Split('u')[0];

    internal static string WithRoubles(string price) => price.Replace("₽", "руб.").Replace("RUB", "руб.").Trim();

    [GeneratedRegex(@"[.,]00(?!\d)")]
    private static partial Regex EmptyCents();
}
