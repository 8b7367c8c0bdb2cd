using System.Globalization;
using System.Text.RegularExpressions;

namespace Velmora.Game.Content.Texts;

public static partial class Localiz
{
    /// <summary>What a product costs, for a button or a card; empty while no store says so.</summary>
    public static string GetLocalPrice(string inAppDataMarketID)
    {
        var price = ToRead(Purchaser.GetPriceByID(inAppDataMarketID));
        if (price.Length > 0) return price;

        // A price in money that nobody asks would be a lie.
        return Purchaser.GetItemDataByMarketID(inAppDataMarketID) is { typeCurrency: TypeCurrency.Soft, saleItemSet: { } pack }
            ? pack.priceInHardCurrency.ToString(CultureInfo.InvariantCulture)
            : "";
    }

    /// <summary>A price without its empty cents: "4.00" becomes "4", but "15.000" stays.</summary>
    public static string Price(string? priceFromMarket) => EmptyCents().Replace(priceFromMarket ?? "", "");

    /// <summary>Another amount, written as a price that the player sees beside it: "$5.99" and 8.98 give "$8.98".</summary>
    public static string PriceLike(string shown, decimal amount) => Number().Replace(shown, match =>
    {
        var cents = match.Groups["cents"].Value;
        var separators = new NumberFormatInfo { NumberDecimalSeparator = cents.Length > 0 ? cents[..1] : ".", NumberGroupSeparator = match.Groups["group"].Value };
        return amount.ToString(cents.Length > 0 ? "#,0.00" : "#,0", separators);
    }, 1);

    /// <summary>A version as reports name it: without the marks of patches and updates behind it.</summary>
    public static string? OptimizeBinVersionToAnalytics(string? fixedVersion) => fixedVersion?.Split('p')[0].Split('u')[0];

    /// <summary>A price as all screens write it, whichever store has named it.</summary>
    internal static string ToRead(string? priceFromMarket) => Price(priceFromMarket).Replace("₽", "руб.").Replace("RUB", "руб.").Trim();

    // Groups of three digits are parted by a sign of their own, and cents are always two.
    [GeneratedRegex(@"\d{1,3}(?:(?<group>[., \u00a0\u202f'])\d{3})*\d*(?<cents>[.,]\d\d(?!\d))?")]
    private static partial Regex Number();

    [GeneratedRegex(@"[.,]00(?!\d)")]
    private static partial Regex EmptyCents();
}
