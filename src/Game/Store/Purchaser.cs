namespace Velmora.Game.Store;

/// <summary>The catalogue of the store and its prices.</summary>
public sealed partial class Purchaser : Component
{
    /// <summary>Asks the store for its products.</summary>
    public void StartInit()
    {
    }

    /// <summary>Asks the store for what the player has bought before.</summary>
    public static void RestorePurchases()
    {
    }

    /// <summary>The price as the store writes it; empty when the store knows none.</summary>
    public static string GetPriceByID(string marketID) => "";

    public static InAppData? GetItemDataByMarketID(string marketID) => null;
}
