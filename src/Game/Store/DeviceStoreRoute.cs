using Velmora.Game.Store.Native;
using Velmora.Game.Store.WebCheckout;

namespace Velmora.Game.Store;

/// <summary>Payment through the store of the device, which is always there to be asked.</summary>
public sealed class DeviceStoreRoute : IPaymentRoute
{
    public static PaymentSource Source => Platform.IsIOS ? PaymentSource.Apple : PaymentSource.GooglePlay;

    public bool TryBuy(InAppData product)
    {
        if (StoreBilling.Service.Find(product.marketID) is null)
        {
            Log.Warning($"[Purchaser] The device's store doesn't sell \"{product.marketID}\", or not yet.");
            ShopInfo.PurchaseFail();
        }
        else StoreBilling.Service.Buy(product.marketID!, product.Write());

        return true;
    }

    public void ReportUndelivered() => StoreBilling.Service.ReportUndelivered();

    /// <summary>Where another way serves the player, this store names prices, too, but takes no money.</summary>
    public StorePrice? PriceOf(string marketID, bool toShow) =>
        !YookassaSDK.IsForPlayer && !NativeGpPaymentsService.IsForPlayer && StoreBilling.Service.Find(marketID) is { } product
            ? new StorePrice(product.PriceText, product.Price, Source)
            : null;
}
