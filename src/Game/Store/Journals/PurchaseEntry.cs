namespace Velmora.Game.Store.Journals;

/// <summary>Something that the player got from the store.</summary>
public sealed class PurchaseEntry
{
    public InAppData? InAppData;
    public DateTime PurchaseDateTime;

    /// <summary>Paid by watching films.</summary>
    public bool IsAdFunded;

    /// <summary>The payment behind it, which may be reported again and must not be rewarded twice. Null when there was none.</summary>
    public string? TransactionID;

    public PurchaseEntry() { }

    public PurchaseEntry(InAppData inAppData, bool isAdFunded = false)
    {
        // Films are many, and the save is written again and again: of their packs it keeps the name alone.
        (InAppData, IsAdFunded) = (isAdFunded && inAppData.GetOfferMetaData() is null ? new InAppData(inAppData) { saleItemSet = null } : inAppData, isAdFunded);
        PurchaseDateTime = GlobalTime.CurrentLocalDateTime;
    }
}
