namespace Velmora.Game.Store.Journals;

/// <summary>The journal of what the player got from the store, in the save.</summary>
public static partial class PurchaseJournalManager
{
    /// <summary>The oldest first.</summary>
    public static List<PurchaseEntry> PurchaseEntries => (SLS.Data.Stats.PurchaseHistory ??= new PurchaseHistory()).PurchaseEntries ??= [];

    /// <summary>Writes a purchase down. The caller saves.</summary>
    public static void Add(PurchaseEntry entry)
    {
        // An offer ends with its purchase.
        if (entry.InAppData?.GetOfferMetaData() is { } offer) OfferJournalManager.SetPurchaseDateTime(offer);
        PurchaseEntries.Add(entry);
    }

    /// <summary>Whether a payment has been rewarded.</summary>
    public static bool Has(string? transactionId) =>
        !string.IsNullOrEmpty(transactionId) && SLS.Data is not null && PurchaseEntries.Exists(entry => entry.TransactionID == transactionId);

    public static void TellPlayer() => UIManager.Say(Localiz.G("SuccessfulOfferPurchaseText"));
}
