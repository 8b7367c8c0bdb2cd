namespace Velmora.Game.Store.Native;

/// <summary>Payment in Russia, where the server says for each product whether the phone's second store or the payment page sells it.</summary>
public sealed class RussianStoreRoute : IPaymentRoute
{
    public bool IsBusy => NativeGpPaymentsService.HasActiveCheckout;

    public bool TryBuy(InAppData product) => NativeGpPaymentsService.TryBuy(product);

    public void ReportUndelivered() => NativeGpPaymentsService.RestoreAfterStartup();

    public StorePrice? PriceOf(string marketID, bool toShow) =>
        NativeGpPaymentsService.TryGetPrice(marketID, out var label, out var price, out _, recordDisplay: toShow) ? new StorePrice(label, price, PaymentSource.RuStore) : null;
}
