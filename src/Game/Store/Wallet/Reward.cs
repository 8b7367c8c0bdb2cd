namespace Velmora.Game.Store.Wallet;

/// <summary>Amounts of the player's currencies: what is given when they are positive, and taken when they are negative.</summary>
public readonly record struct Reward(int Hearts = 0, int Tickets = 0, int PuzzleCoins = 0, int Prompts = 0, int Lives = 0)
{
    /// <summary>Nothing for sections of the store that are no currency.</summary>
    public static Reward Of(EShopSection currency, int amount) => currency switch
    {
        EShopSection.Hearts => new(Hearts: amount),
        EShopSection.Tickets => new(Tickets: amount),
        EShopSection.PuzzleCoins => new(PuzzleCoins: amount),
        EShopSection.PromptsCount => new(Prompts: amount),
        EShopSection.LivesCount => new(Lives: amount),
        _ => default,
    };

    public static Reward operator +(Reward one, Reward other) => new(
        one.Hearts + other.Hearts, one.Tickets + other.Tickets, one.PuzzleCoins + other.PuzzleCoins, one.Prompts + other.Prompts, one.Lives + other.Lives);
}
