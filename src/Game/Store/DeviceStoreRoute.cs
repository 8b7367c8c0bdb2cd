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
        else StoreBilling.Service.Buy(product.marketID!);

        return true;
    }

    public void ReportUndelivered() => StoreBilling.Service.ReportUndelivered();

    public StorePrice? PriceOf(string marketID, bool toShow) =>
        StoreBilling.Service.Find(marketID) is { } product ? new StorePrice(product.PriceText, product.Price, Source) : null;
}
