namespace Velmora.Game.Puzzle;

/// <summary>What a won level brings.</summary>
public static class WinLevelCalculator
{
    /// <summary>Hearts of the level that was won last.</summary>
    public static int CalculateHeartsCount { get; private set; }

    /// <summary>Tickets of the level that was won last.</summary>
    public static int CalculateTicketsCount { get; private set; }

    public static int WinBonusPuzzleCoins => CogmereVars.Current.LevelCompletionRewardInPuzzleCoins;

    /// <summary>Pays for a won level and reports it.</summary>
    public static void UpdateWinBonus(int level)
    {
        (CalculateHeartsCount, CalculateTicketsCount) = (CalculateHearts(level), CalculateTickets(level));
        SLS.Instance?.UseCurrencies(new Reward(CalculateHeartsCount, CalculateTicketsCount, WinBonusPuzzleCoins), isReported: true);

        var played = CogmereRunner.CurrentPuzzleProgress;
        ZIRerarerir.TrackPuzzleComplete(
            level, WinBonusPuzzleCoins, CalculateHeartsCount, CalculateTicketsCount, played?.LivesSpent ?? 0, played?.PromptsSpent ?? 0);
        PartnerProgram.Tell(partner => partner.Progression("puzzle", level, 0));
        Guard.Run("BattlePass puzzle tracking error:", BattlePassManager.TrackPuzzleCompleted);
    }

    /// <summary>One more with every ten levels; more for each tenth.</summary>
    public static int CalculateHearts(int level) => level % 10 == 0 ? 2 * (level / 10) : level / 10 + 1;

    /// <summary>For each tenth level.</summary>
    public static int CalculateTickets(int level) => level switch
    {
        _ when level % 10 != 0 => 0,
        10 => 1,
        > 100 => 3,
        _ => 2,
    };
}
