/*
 * Reports how a puzzle level starts, fails or is completed. A completed level makes up to three
 * events: its own, and a currency change each for hearts and tickets, which also raises the
 * session's earned totals.
 */
namespace Velmora.Game.Analytics.OwnReports;

/// <summary>What is reported of the lamp puzzle.</summary>
public static partial class ZIRerarerir
{
    public static void TrackPuzzleStart(int level) =>
        TrackEvent("puzzle_start", "gameplay", ("level", level));

    public static void TrackPuzzleFail(int level, int livesLost) =>
        TrackEvent("puzzle_fail", "gameplay", ("level", level), ("lives_lost", livesLost));

    /// <summary>
    /// Puzzle coins appear only in puzzle_complete; no currency change follows for them.
    /// </summary>
    public static void TrackPuzzleComplete(int level, int puzzleCoinsReward, int heartsReward, int ticketsReward, int livesSpent, int promptsSpent)
    {
        TrackEvent("puzzle_complete", "gameplay",
            ("level", level),
            ("puzzle_coins_reward", puzzleCoinsReward),
            ("hearts_reward", heartsReward),
            ("tickets_reward", ticketsReward),
            ("lives_spent", livesSpent),
            ("prompts_spent", promptsSpent));
        // Those who read these two don't expect a balance.
        if (heartsReward > 0) TrackCurrencyChange("hearts", heartsReward, 0, "puzzle_reward", $"level_{level}");
        // Two tickets for level 12 give an amount of 2 with the details level_12; a reward of 0
        // makes no event.
        if (ticketsReward > 0) TrackCurrencyChange("tickets", ticketsReward, 0, "puzzle_reward", $"level_{level}");
    }
}
