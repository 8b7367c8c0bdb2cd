namespace Velmora.Game.Store.Journals;

public static partial class PurchaseJournalManager
{
    /// <summary>Writes a purchase down and tells the player that it is theirs.</summary>
    public static void LogNewPurchase(InAppData inAppData, bool isAdFunded)
    {
        Add(new PurchaseEntry(inAppData, isAdFunded));
        SLS.Save();
        TellPlayer();
    }
}
