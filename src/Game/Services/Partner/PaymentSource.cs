namespace Velmora.Game.Services.Partner;

/// <summary>Who took the player's money.</summary>
public enum PaymentSource
{
    GooglePlay = 0,
    Apple = 1,
    YooKassa = 2,
    RuStore = 3,
    TBank = 4,
    Web = 5,
    Other = 6,
}
