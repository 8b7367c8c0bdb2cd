/*
 * Ties a product to its purchase time and way of payment.
 */
namespace Velmora.Game.Store;

public sealed class PurchaseEntry
{
    public InAppData? InAppData;
    public DateTime PurchaseDateTime;

    /// <summary>Paid by watching advertisements.</summary>
    public bool IsAdFunded;
}
