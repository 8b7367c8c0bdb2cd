using System.Globalization;

namespace Velmora.Game.Store.WebCheckout;

/// <summary>What the payment page sells, and for how much. It serves countries in which the device's store takes no money.</summary>
public static class YookassaSDK
{
    private const int LowestPrice = 9;

    private static readonly CultureInfo Russian = CultureInfo.GetCultureInfo("ru-RU");

    public static bool IsForPlayer => ServerManager.JsonData?.YookassaCountryCodeList?.Contains(GlobalTime.CountryCod) == true;

    /// <summary>Null for what the page doesn't sell. What has no price would cost the lowest one.</summary>
    public static YookassaSDKProduct? GetProduct(string? productID) => ServerManager.JsonData?.YookassaProducts?.Find(product => product.id == productID && product.price > 0);

    /// <summary>The price for this player, in roubles.</summary>
    public static int ApplyYookassaPriceMultiplier(float basePrice)
    {
        var price = basePrice * Math.Clamp(ServerManager.JsonData?._personalization?.yookassa_price_multiplier ?? 1, 0.5f, 2);
        // To something that looks like a price.
        return Math.Max(LowestPrice, price switch
        {
            < 100 => (int)MathF.Round(price / 9) * 9,
            < 500 => (int)MathF.Round(price / 10) * 10 - 1,
            _ => (int)MathF.Round(price / 50) * 50 - 1,
        });
    }

    /// <summary>What the price is said to have been before; empty when there was no other.</summary>
    public static string GetCrossedPrice(int price) =>
        ServerManager.JsonData?._personalization?.yookassa_crossed_price_percent is > 0 and < 100 and var percent ? FormatYookassaPrice(price / (1 - percent / 100m)) : "";

    public static string FormatYookassaPrice(decimal price) => string.Create(Russian, $"{Math.Max(price, 0):0.##} руб.");
}
