namespace Velmora.Game.Store;

/// <summary>The catalogue of the store and its prices.</summary>
public sealed class Purchaser : Component
{
    /// <summary>The price as the store writes it; empty when the store knows none.</summary>
    public static string GetPriceByID(string marketID) => "";

    public static InAppData? GetItemDataByMarketID(string marketID) => null;
}
