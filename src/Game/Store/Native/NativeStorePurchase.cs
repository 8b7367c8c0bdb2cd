namespace Velmora.Game.Store.Native;

/// <summary>How a purchase in the phone's second store has ended, or one that the store still holds.</summary>
public sealed class NativeStorePurchase
{
    public string OrderId = "";

    /// <summary>Empty until the store has told it.</summary>
    public string InvoiceId = "";

    /// <inheritdoc cref="InvoiceId"/>
    public string PurchaseId = "";

    /// <summary>Paid in the store's test environment.</summary>
    public bool Sandbox;

    public bool Completed;

    /// <summary>Has ended, and no money was taken.</summary>
    public bool Cancelled;

    /// <summary>Why it isn't completed; empty when nobody can say, or it is.</summary>
    public string ErrorType = "";
}
