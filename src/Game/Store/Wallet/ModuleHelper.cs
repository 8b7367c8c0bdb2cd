namespace Velmora.Game.Store.Wallet;

/// <summary>Gives what the social module hands out. A mistake there, or somebody's trick, can't pour out hearts without end.</summary>
public static class ModuleHelper
{
    private const int MaxGrantsPerRun = 30;

    private static int _grantsThisRun;

    /// <param name="mark">Of a reward that may be handed out again, see <see cref="Save.Document.SaveLoadData.CreditedRewards"/>.</param>
    /// <returns>Whether it is on the disk, now or since the last time.</returns>
    public static Task<bool> AddHardCurrencies(int diamonds, int tickets, string? mark = null)
    {
        var marks = SLS.Data.CreditedRewards ??= [];
        if ((diamonds <= 0 && tickets <= 0) || (mark is not null && marks.Contains(mark))) return SLS.Instance!.Save();
        _grantsThisRun++;
        if (_grantsThisRun <= MaxGrantsPerRun)
            return SLS.Instance!.UseCurrencies(new Reward(Math.Max(diamonds, 0), Math.Max(tickets, 0)), earnedSource: "social_reward", taken: () => marks.AddRange(mark is null ? [] : [mark]));
        if (_grantsThisRun == MaxGrantsPerRun + 1) Log.Error($"SOCIAL_GRANT_FLOOD: {diamonds} hearts and {tickets} tickets are more than {MaxGrantsPerRun} rewards in one run");
        return Task.FromResult(false);
    }
}
