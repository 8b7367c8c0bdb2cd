namespace Velmora.Game.Services.DeviceStore;

/// <summary>Asks "pay or cancel?", as a phone does.</summary>
internal static class PaymentSheet
{
    /// <param name="answered">Hears whether the player pays.</param>
    public static void Ask(StoreProduct product, Action<bool> answered)
    {
        ButtonTemplateConfig[] answers =
        [
            new(() => answered(true), Localiz.G("PretendPaymentPay")),
            new(() => answered(false), Localiz.G("PretendPaymentCancel")),
        ];
        var title = Localiz.G("PretendPaymentTitle").Replace("{0}", Localiz.ToRead(product.PriceText));
        var sheet = UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("PretendPaymentText"), title, answers) { actionToAdOnHide = () => answered(false) });
        // It opens under the pointer: a second tap on the pack is no answer.
        sheet?.Owner.Add(new Deliberate { TimeToRead = 1 });
    }
}
