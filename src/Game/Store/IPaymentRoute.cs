namespace Velmora.Game.Store;

/// <summary>A way to pay with money. <see cref="Purchaser.Routes"/> lists them: the first that takes a product sells it.</summary>
public interface IPaymentRoute
{
    /// <summary>A checkout is open, and nothing else may be bought meanwhile.</summary>
    bool IsBusy => false;

    /// <summary>
    /// Takes the purchase, and then tells <see cref="ShopInfo"/> how it ended: <see cref="ShopInfo.PurchaseComplete"/>,
    /// <see cref="ShopInfo.PurchaseFail"/> or <see cref="ShopInfo.EndPurchase"/>. False when this way isn't for this player or product.
    /// </summary>
    bool TryBuy(InAppData product);

    /// <summary>Rewards can be given from now on: brings what was paid for and has not been delivered.</summary>
    void ReportUndelivered();

    /// <summary>What the product costs here; null when it isn't sold this way.</summary>
    /// <param name="toShow">The player is about to see it.</param>
    StorePrice? PriceOf(string marketID, bool toShow);
}

/// <param name="Text">As the player reads it.</param>
/// <param name="CrossedOut">A price before a reduction; empty for none.</param>
public readonly record struct StorePrice(string Text, decimal Amount, PaymentSource Source, string CrossedOut = "");
