/*
 * Describes a store product as plain data: marketID ties it to prices, orders and film records,
 * while saleItemSet, which may be null, holds its contents.
 */
namespace Velmora.Game.Store;

/// <summary>A product of the store.</summary>
public sealed class InAppData
{
    public SaleItemSet? saleItemSet;
    public string? marketID;
    public ConsumableType consumableType;
    public TypeCurrency typeCurrency;
    public GameType GameType;
    public EShopSection eShopSection;
    public bool IsAvailableForAds;
    public bool toEnableForAdStore;
}
