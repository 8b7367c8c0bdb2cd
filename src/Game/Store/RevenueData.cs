namespace Velmora.Game.Store;

/// <summary>A payment, as reports name it.</summary>
/// <param name="Currency">As in "EUR".</param>
public sealed record RevenueData(string ProductID, string TransactionID, double Price, string Currency)
{
    public int Quantity => 1;
}
