namespace Velmora.Game.Store.Journals;

public sealed class PurchaseHistory
{
    /// <summary>The oldest first; never removed.</summary>
    public List<PurchaseEntry> PurchaseEntries = [];
}
