namespace Velmora.Game.Store.WebCheckout;

/// <summary>A product of the payment page.</summary>
public sealed class YookassaSDKProduct
{
    /// <summary>The same as in the store.</summary>
    public string id = "";

    /// <summary>For payment pages that don't know it themselves.</summary>
    public string title = "";

    /// <summary>In roubles, before the server's choice for a single player.</summary>
    public float price;
}
