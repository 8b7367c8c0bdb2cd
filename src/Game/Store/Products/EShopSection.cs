namespace Velmora.Game.Store.Products;

/// <summary>A currency or a section of the store.</summary>
public enum EShopSection
{
    VIP = 0,
    Hearts = 1,
    Tickets = 2,
    MixedPacks = 3,
    Offers = 4,
    PuzzleCoins = 5,
    PromptsCount = 6,
    LivesCount = 7,
}
