namespace Velmora.Game.Services.DeviceStore;

/// <summary>Asks "pay or cancel?", as a phone does.</summary>
internal static class PaymentSheet
{
    /// <param name="answered">Hears whether the player pays.</param>
    public static void Ask(StoreProduct product, Action<bool> answered) => UIManager.CreateInfoPopUp(
        new InfoConfig(Localiz.G("PretendPaymentText"), Localiz.G("PretendPaymentTitle").Replace("{0}", Localiz.ToRead(product.PriceText)),
        [
            new ButtonTemplateConfig(() => answered(true), Localiz.G("PretendPaymentPay")),
            new ButtonTemplateConfig(() => answered(false), Localiz.G("PretendPaymentCancel")),
        ])
        { actionToAdOnHide = () => answered(false), MustBeRead = true });
}
