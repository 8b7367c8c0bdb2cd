namespace Velmora.Game.Store.Wallet;

/// <summary>Gives what the social module hands out. A mistake there, or somebody's trick, can't pour out hearts without end.</summary>
public static class ModuleHelper
{
    private const int MaxGrantsPerRun = 30;

    private static int _grantsThisRun;

    /// <param name="receipt">Of a reward that may be handed out again.</param>
    /// <returns>Whether it is on the disk, now or since the last time.</returns>
    public static Task<bool> AddHardCurrencies(int diamonds, int tickets, string? receipt = null)
    {
        if ((diamonds <= 0 && tickets <= 0) || SLS.Instance!.HasReceipt(receipt)) return SLS.Instance!.Save();
        _grantsThisRun++;
        if (_grantsThisRun <= MaxGrantsPerRun)
            return StoreHandler.UseCurrencies(new Reward(Math.Max(diamonds, 0), Math.Max(tickets, 0)), "social_reward", receipt: receipt);
        if (_grantsThisRun == MaxGrantsPerRun + 1) Log.Error($"SOCIAL_GRANT_FLOOD: {diamonds} hearts and {tickets} tickets are more than {MaxGrantsPerRun} rewards in one run");
        return Task.FromResult(false);
    }
}
