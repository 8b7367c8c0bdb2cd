namespace Velmora.Game.Store;

/// <summary>Where the player was when the store opened.</summary>
public enum PurchaseSourceEnum
{
    ShopOrVIP = 0,
    Home = 1,
    EndWindow = 2,
    PreviewWindow = 3,
    OnPremiumChoice = 4,
    OnWardrobeChoce = 5,
    OfferPopUp = 6,
    Slots = 7,
    Puzzle = 8,
    Decor = 9,
    Chat = 10,
}
