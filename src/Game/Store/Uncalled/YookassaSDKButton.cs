using Velmora.Game.Store.WebCheckout;

namespace Velmora.Game.Store.Uncalled;

/// <summary>Lets the button beside it sell one product on the payment page, for the product's own price.</summary>
public sealed class YookassaSDKButton : Component
{
    public YookassaSDKProduct? Product { get; set; }

    protected override void OnFirstUpdate()
    {
        if (Product is { } product) Owner.Need<Button>().Clicked.Add(() => YookassaWebView.BuyProduct(product, (int)product.price));
        else Log.Warning("[YookassaSDK] Product not selected.");
    }
}
