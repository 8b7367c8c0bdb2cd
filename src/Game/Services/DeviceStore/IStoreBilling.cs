namespace Velmora.Game.Services.DeviceStore;

/// <summary>The store of the device, which takes the money and remembers who has paid.</summary>
public interface IStoreBilling
{
    /// <summary>Tells the store what is for sale. From then on the listener hears of every payment.</summary>
    void Initialize(IReadOnlyList<InAppData> products, IStoreBillingListener listener);

    /// <summary>What the store knows of a product; null while it is silent, and for products that it doesn't sell.</summary>
    StoreProduct? Find(string? marketID);

    /// <summary>The listener hears how it ended.</summary>
    /// <param name="note">Kept with the payment, and handed back whenever that is reported.</param>
    void Buy(string marketID, string note);

    /// <summary>Reports again what was paid for and has not been delivered.</summary>
    void ReportUndelivered();

    /// <summary>Reports again what the player owns.</summary>
    /// <param name="done">Hears whether it could, and why not.</param>
    void Restore(Action<bool, string> done);

    /// <summary>A subscription goes on until the player ends it.</summary>
    bool RenewsSubscriptions { get; }

    /// <summary>The subscription that goes on; null when there is none.</summary>
    StoreSubscription? FindSubscription();
}

/// <param name="PriceText">As the store writes it for this player.</param>
/// <param name="Currency">As in "EUR".</param>
public sealed record StoreProduct(string MarketID, string PriceText, decimal Price, string Currency);

/// <param name="Receipt">JSON, with what the store has signed.</param>
/// <param name="Note">What the game has given the store with the purchase; empty for none.</param>
public sealed record StorePurchase(string MarketID, string TransactionID, string Receipt, string Note);

/// <param name="Expires">In UTC; null when the store doesn't say.</param>
/// <param name="Receipt">JSON, with what the store has signed.</param>
public sealed record StoreSubscription(string MarketID, DateTime? Expires, string Receipt);
