namespace Velmora.Game.Store.Native;

/// <summary>Where a product is sold.</summary>
public sealed class NativePaymentRoute
{
    public string game_sku = "";
    public string provider_sku = "";

    /// <summary>"rustore" or "yookassa".</summary>
    public string provider = "";
}
