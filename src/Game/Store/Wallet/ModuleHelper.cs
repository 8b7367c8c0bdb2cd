namespace Velmora.Game.Store.Wallet;

/// <summary>Gives what the social module hands out. A mistake there, or somebody's trick, can't pour out hearts without end.</summary>
public static class ModuleHelper
{
    private const int MaxGrantsPerRun = 30;

    private static int _grantsThisRun;

    public static void AddHardCurrencies(int diamonds, int tickets)
    {
        if (diamonds <= 0 && tickets <= 0) return;
        _grantsThisRun++;
        if (_grantsThisRun <= MaxGrantsPerRun) SLS.Instance!.UseCurrencies(new Reward(Math.Max(diamonds, 0), Math.Max(tickets, 0)), earnedSource: "social_reward");
        else if (_grantsThisRun == MaxGrantsPerRun + 1) Log.Error($"SOCIAL_GRANT_FLOOD: {diamonds} hearts and {tickets} tickets are more than {MaxGrantsPerRun} rewards in one run");
    }
}
