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

    public static Reward operator +(Reward one, Reward other) => one.With(other, (a, b) => a + b);

    public static Reward operator -(Reward one, Reward other) => one.With(other, (a, b) => a - b);

    /// <summary>A new amount of each currency, made of those of both.</summary>
    public Reward With(Reward other, Func<int, int, int> make) => new(
        make(Hearts, other.Hearts), make(Tickets, other.Tickets), make(PuzzleCoins, other.PuzzleCoins), make(Prompts, other.Prompts), make(Lives, other.Lives));
}
