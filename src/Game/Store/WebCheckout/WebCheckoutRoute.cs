/*
 * Sends purchases to the web payment page and quotes its prices. TryBuy and PriceOf decline
 * players outside the page's countries, while Sell skips that check; sale and quote use the same
 * price multiplier and rounding.
 */
using Velmora.Game.Store.Native;

namespace Velmora.Game.Store.WebCheckout;

/// <summary>Payment on a web page.</summary>
public sealed class WebCheckoutRoute : IPaymentRoute
{
    public bool IsBusy => YookassaWebView.IsOpen;

    /// <summary>Sells a product on the payment page, whatever country the player is in.</summary>
    public static void Sell(InAppData data)
    {
        if (YookassaSDK.GetProduct(data.marketID) is { } product) YookassaWebView.BuyProduct(product, YookassaSDK.ApplyYookassaPriceMultiplier(product.price));
        else ShopInfo.PurchaseFail();
    }

    public bool TryBuy(InAppData product)
    {
        if (!YookassaSDK.IsForPlayer) return false;
        Sell(product);
        return true;
    }

    public void ReportUndelivered()
    {
        // Asking for Instance creates the purchaser, so stored payments are checked for first.
        if (YookassaTransactionsManager.AreStored) YookassaSDKPurchaser.Instance.Resume();
    }

    public StorePrice? PriceOf(string marketID, bool toShow)
    {
        if (!YookassaSDK.IsForPlayer || NativeGpPaymentsService.Refuses(marketID) || YookassaSDK.GetProduct(marketID) is not { } product) return null;
        if (toShow) NativeGpPaymentsService.NoteLegacyPrice(marketID);
        // With a multiplier of 1, 149 stays 149: 14.9 rounds to 15, times 10, less 1.
        var price = YookassaSDK.ApplyYookassaPriceMultiplier(product.price);
        return new StorePrice(YookassaSDK.FormatYookassaPrice(price), price, PaymentSource.YooKassa, YookassaSDK.GetCrossedPrice(price));
    }
}
