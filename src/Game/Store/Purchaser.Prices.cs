namespace Velmora.Game.Store;

public sealed partial class Purchaser
{
    /// <summary>
    /// Whether the player can get a product now. What nobody sells them is neither offered nor priced anywhere: whoever shows
    /// products asks here.
    /// </summary>
    public static bool Sells(InAppData product) =>
        product.IsAvailableForAds || product.typeCurrency == TypeCurrency.Soft || FindPrice(product.marketID!, toShow: false) is not null;

    /// <summary>The products of a section that the player can get now, in the order of the catalogue.</summary>
    public static List<InAppData> GetSold(EShopSection section) => GetInAppDataByShopSection(section).FindAll(Sells);

    /// <summary>The price as the player is to read it; empty when nobody sells the product now.</summary>
    public static string GetPriceByID(string marketID) => FindPrice(marketID, toShow: true)?.Text ?? "";

    /// <summary>The price in the player's currency; 0 when nobody sells the product now.</summary>
    /// <param name="viaYookassa">It is the price of the web checkout, in roubles.</param>
    public static decimal GetNumericPriceByID(string marketID, out bool viaYookassa)
    {
        var price = FindPrice(marketID, toShow: false);
        viaYookassa = price?.Source == PaymentSource.YooKassa;
        return price?.Amount ?? 0;
    }

    /// <summary>The price before a reduction; empty when there is none.</summary>
    public static string GetYookassaCrossedPrice(string marketID) => FindPrice(marketID, toShow: false)?.CrossedOut ?? "";

    /// <summary>A payment through the device's store, as reports name it; without a price when the store doesn't know the product.</summary>
    public static RevenueData GetRevenueDataByID(string marketID, string transactionID) =>
        StoreBilling.Service.Find(marketID) is { } product
            ? new RevenueData(marketID, transactionID, (double)product.Price, product.Currency)
            : new RevenueData("", "", 0, "");

    private static StorePrice? FindPrice(string marketID, bool toShow) =>
        Routes.Select(route => route.PriceOf(marketID, toShow)).FirstOrDefault(price => price is not null);
}
