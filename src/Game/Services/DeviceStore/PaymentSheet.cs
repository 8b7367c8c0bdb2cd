namespace Velmora.Game.Services.DeviceStore;

/// <summary>Asks "pay or cancel?" over everything, as a phone does.</summary>
internal sealed class PaymentSheet : Component, IBackTarget
{
    private Action<bool>? _answered;

    /// <param name="answered">Hears once whether the player pays.</param>
    public static void Ask(StoreProduct product, Action<bool> answered)
    {
        var sheet = new PaymentSheet { _answered = answered };
        var root = new SceneObject("PaymentSheet") { new Canvas { Order = Overlays.Payment }, sheet };
        World.Add(root);
        SceneLoader.Keep(root);
        InfoPopUpHandler.CreateInfoPopUp(root)!.SetValues(
            new InfoConfig(Localiz.G("PretendPaymentText"), Localiz.G("PretendPaymentTitle").Replace("{0}", product.PriceText),
            [
                new ButtonTemplateConfig(() => sheet.Answer(true), Localiz.G("PretendPaymentPay")),
                new ButtonTemplateConfig(sheet.GoBack, Localiz.G("PretendPaymentCancel")),
            ])
            { actionToAdOnHide = sheet.GoBack });
    }

    public void GoBack() => Answer(false);

    private void Answer(bool isPaid)
    {
        var answered = _answered;
        _answered = null;
        if (answered is null) return;
        Owner.Destroy();
        answered(isPaid);
    }
}
