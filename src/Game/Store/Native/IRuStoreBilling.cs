namespace Velmora.Game.Store.Native;

/// <summary>
/// The phone's second store, which serves players in Russia. Each call may throw, and may answer at any later time on the main thread,
/// or never; <see cref="RuStoreNativeAdapter"/> keeps all that away from the game.
/// </summary>
public interface IRuStoreBilling
{
    /// <summary>A subscription goes on until the player ends it.</summary>
    bool RenewsSubscriptions { get; }

    /// <param name="answered">Hears null when the store can sell, else why it can't.</param>
    void AskAvailability(Action<string?> answered);

    /// <param name="answered">Hears null when the store refuses.</param>
    void AskProducts(IReadOnlyCollection<string> skus, Action<IReadOnlyList<RuStoreProduct>?> answered);

    /// <summary>Lets the player pay for one piece of a product.</summary>
    /// <param name="developerPayload">Null for none.</param>
    /// <param name="noted">Hears the purchase's and the invoice's number as the store makes them; either may be null.</param>
    void Purchase(string sku, string orderId, string appUserId, string? developerPayload, Action<string?, string?> noted, Action<RuStoreResult> ended);

    /// <summary>Asks for everything that is paid and not acknowledged yet.</summary>
    /// <param name="answered">Hears null when the store refuses.</param>
    void AskPurchases(Action<IReadOnlyList<NativeStorePurchase>?> answered);

    /// <summary>Tells the store that the player has got what was paid for.</summary>
    void Acknowledge(string purchaseId, Action<bool> answered);
}

/// <param name="Label">The price as the store writes it.</param>
/// <param name="AmountMinor">The price in hundredths; null when there is none.</param>
public sealed record RuStoreProduct(string Sku, string Label, string Currency, int? AmountMinor, RuStoreProductKind Kind);

public enum RuStoreProductKind { Consumable, NonConsumable, Subscription }

/// <summary>How a purchase has ended.</summary>
/// <param name="IsSandbox">Null when the store doesn't say.</param>
/// <param name="Error">The kind of failure and its cause.</param>
public sealed record RuStoreResult(RuStoreOutcome Outcome, string? PurchaseId = null, string? InvoiceId = null, bool? IsSandbox = null, string Error = "");

public enum RuStoreOutcome
{
    Paid,

    /// <summary>By the player, or because the store could not even open.</summary>
    Cancelled,

    /// <summary>Money may have been taken all the same.</summary>
    Failed,
}
