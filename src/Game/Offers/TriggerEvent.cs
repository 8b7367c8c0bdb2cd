namespace Velmora.Game.Offers;

/// <summary>A moment at which an offer may appear.</summary>
public enum TriggerEvent
{
    None = 0,
    GameStart = 1,
    InsufficientFunds = 2,
    NotEnoughHearts = 3,
    NotEnoughTickets = 4,
    NotEnoughPuzzleCoins = 5,
    AfterSuccessfulPurchase = 6,
    BonusStorePack = 7,
    MainMenu = 8,
    ExitReadingState = 9,
    ChapterComplete = 10,
    BookComplete = 11,
}
