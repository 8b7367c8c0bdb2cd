namespace Velmora.Game.Store.Native;

/// <summary>Proof that a payment of the device's store has been credited.</summary>
public sealed class NativePaymentReceipt
{
    public string Account = "";
    public string OwnerUserId = "";
    public string Environment = "";
    public string InvoiceId = "";
    public string PurchaseId = "";
    public string OrderId = "";
    public string Fingerprint = "";
}
