namespace Velmora.Game.Save.Document;

/// <summary>All of a document's balances at once. They stand in two of its sections.</summary>
internal static class Balances
{
    public static Reward Of(SaveLoadData data) =>
        new(data.Currencies.Hearts, data.Currencies.Tickets, data.PuzzleSaveData.Coins, data.PuzzleSaveData.Prompt, data.PuzzleSaveData.Lives);

    public static void Set(SaveLoadData data, Reward balances)
    {
        (data.Currencies.Hearts, data.Currencies.Tickets) = (balances.Hearts, balances.Tickets);
        (data.PuzzleSaveData.Coins, data.PuzzleSaveData.Prompt, data.PuzzleSaveData.Lives) = (balances.PuzzleCoins, balances.Prompts, balances.Lives);
    }

    /// <summary>A balance after a change: never below 0, and never more than a number holds.</summary>
    public static int Sum(int balance, int change) => (int)Math.Clamp((long)balance + change, 0, int.MaxValue);
}
