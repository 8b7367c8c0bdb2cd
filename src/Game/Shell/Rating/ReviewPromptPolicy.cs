namespace Velmora.Game.Shell.Rating;

/// <summary>When the store's review prompt may be asked for.</summary>
public static class ReviewPromptPolicy
{
    public const int MinimumChapters = 2;
    public const int CooldownDays = 30;

    /// <summary>Why the player must not be asked now; null when nothing speaks against it.</summary>
    /// <param name="chapters">Finished so far.</param>
    /// <param name="puzzles">Levels won so far.</param>
    /// <param name="attemptedThisSession">The player has been asked in this run of the game.</param>
    public static string? IneligibleReason(ReviewPromptData? data, DateTime utcNow, int chapters, int puzzles, bool attemptedThisSession)
    {
        if (attemptedThisSession) return "session_limit";
        if (chapters < MinimumChapters && puzzles < 1) return "experience";
        if (data is not { LastAttemptUtcTicks: > 0 }) return null;
        // Also while the clock stands before the last attempt.
        if (utcNow.Ticks - data.LastAttemptUtcTicks < TimeSpan.FromDays(CooldownDays).Ticks) return "cooldown";
        return chapters > data.ChaptersAtLastAttempt || puzzles > data.PuzzlesAtLastAttempt ? null : "no_new_progress";
    }

    public static void RecordAttempt(ReviewPromptData data, DateTime utcNow, int chapters, int puzzles)
    {
        data.LastAttemptUtcTicks = utcNow.Ticks;
        data.ChaptersAtLastAttempt = Math.Max(data.ChaptersAtLastAttempt, chapters);
        data.PuzzlesAtLastAttempt = Math.Max(data.PuzzlesAtLastAttempt, puzzles);
    }

    /// <summary>Two copies of a save: the later attempt counts.</summary>
    public static ReviewPromptData Merge(ReviewPromptData? local, ReviewPromptData? cloud)
    {
        local ??= new ReviewPromptData();
        cloud ??= new ReviewPromptData();
        return new ReviewPromptData
        {
            LastAttemptUtcTicks = Math.Max(local.LastAttemptUtcTicks, cloud.LastAttemptUtcTicks),
            ChaptersAtLastAttempt = Math.Max(local.ChaptersAtLastAttempt, cloud.ChaptersAtLastAttempt),
            PuzzlesAtLastAttempt = Math.Max(local.PuzzlesAtLastAttempt, cloud.PuzzlesAtLastAttempt),
        };
    }
}
