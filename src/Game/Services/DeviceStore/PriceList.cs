/*
 * Turns a product's price in pounds into the price and text a store would show in a given country.
 * Of takes the pounds, picks a market by country code, multiplies by its rate, and lets the market
 * round and write the result. Everything here is fixed data and calculation, with no state that
 * changes.
 */
using System.Globalization;

namespace Velmora.Game.Services.DeviceStore;

/// <summary>Prices as a store shows them in the player's country.</summary>
internal static class PriceList
{
    /// <summary>
    /// Taken when no market lists the country, or the country is empty.
    /// </summary>
    private static readonly Market Dollars = new("", "USD", "${0}", 1);

    private static readonly Market[] Markets =
    [
        new("GB", "GBP", "£{0}", 1),
        new("AT BE BG CY DE EE ES FI FR GR HR IE IT LT LU LV MT NL PT SI SK", "EUR", "{0} €", 1, ".,"),
        new("PL", "PLN", "{0} zł", 5, " ,"),
        new("BR", "BRL", "R$ {0}", 7, ".,"),
        new("JP", "JPY", "¥{0}", 200, IsWhole: true),
        new("RU", "RUB", "{0} ₽", 105, " ,", IsWhole: true),
        new("UA", "UAH", "{0} ₴", 52, " ,", IsWhole: true),
        new("TR", "TRY", "{0} ₺", 50, ".,", IsWhole: true),
        new("ID", "IDR", "Rp {0}", 21000, ".,", IsWhole: true),
    ];

    /// <summary>The subscriptions, which the game's configuration doesn't price, in pounds.</summary>
    private static readonly Dictionary<string, float> Subscriptions = new()
    {
        [Purchaser.WeeklyVip] = 2.99f,
        [Purchaser.MonthlyVip] = 7.99f,
        [Purchaser.AnnualVip] = 49.99f,
    };

    /// <summary>Null for what isn't sold for money.</summary>
    public static StoreProduct? Of(InAppData product, string country)
    {
        // The subscription table goes first; a product without a sale set counts as 0 and so gets
        // no price.
        var pounds = (decimal)Subscriptions.GetValueOrDefault(product.marketID!, product.saleItemSet?.priceInGBP ?? 0);
        if (pounds <= 0 || product.IsAvailableForAds || product.typeCurrency == TypeCurrency.Soft) return null;
        // Every string contains the empty one, so without the length check an unknown country
        // would get the first market, pounds.
        var market = Array.Find(Markets, market => country.Length > 0 && market.Countries.Contains(country, StringComparison.Ordinal)) ?? Dollars;
        var price = market.Round(pounds * market.Rate);
        return new StoreProduct(product.marketID!, market.Write(price), price, market.Currency);
    }

    /// <param name="Rate">For one pound.</param>
    /// <param name="Separators">Between thousands, and before the cents.</param>
    /// <param name="IsWhole">Nobody there counts in cents.</param>
    private sealed record Market(string Countries, string Currency, string Pattern, decimal Rate, string Separators = ",.", bool IsWhole = false)
    {
        /// <summary>To a price that looks like one.</summary>
        public decimal Round(decimal price)
        {
            if (Rate == 1) return price;
            // 2.99 at rate 5 is 14.95, rounded to 15, shown as 14.99. Max keeps the result from
            // falling below 0.99.
            if (!IsWhole) return Math.Max(1, Math.Round(price)) - 0.01m;
            // Keeps two leading digits: 7.99 at rate 200 is 1598, the step is 100, the price 1600.
            // Below 100 the step stays 1. The logarithm needs a price above zero, which Of
            // ensures.
            var step = (decimal)Math.Pow(10, Math.Max(0, Math.Floor(Math.Log10((double)price)) - 1));
            return Math.Round(price / step) * step;
        }

        public string Write(decimal price)
        {
            // The first character groups thousands and the rest precedes the cents, so ".," writes
            // 63000 as "63.000".
            var separators = new NumberFormatInfo { NumberGroupSeparator = Separators[..1], NumberDecimalSeparator = Separators[1..] };
            return string.Format(CultureInfo.InvariantCulture, Pattern, price.ToString(IsWhole ? "#,0" : "#,0.00", separators));
        }
    }
}
