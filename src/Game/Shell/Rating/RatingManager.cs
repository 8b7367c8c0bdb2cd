namespace Velmora.Game.Shell.Rating;

/// <summary>Asks the player for a review in the store, at a good moment and rarely.</summary>
public static partial class RatingManager
{
    private static ReviewRequest? _last;

    /// <summary>The player has just left a book after a finished chapter.</summary>
    public static void RequestAfterChapterExit() => RequestAtHome("chapter_complete", 0);

    /// <summary>The player has just left the puzzle after winning.</summary>
    public static void RequestAfterPuzzleExit() =>
        RequestAtHome("puzzles_complete", SLS.Data?.PuzzleSaveData?.PuzzleProgressList.Where(level => level.FinishTime is not null).DistinctBy(level => level.LevelNumber).Count() ?? 0);

    /// <summary>A tester wants to see it.</summary>
    public static void ShowRatingWindow() => RequestAtHome("debug", 0);

    private static bool IsPending => _last is { IsOver: false };

    /// <param name="source">What the player has just done, for reports.</param>
    /// <param name="puzzles">Levels won so far.</param>
    private static void RequestAtHome(string source, int puzzles)
    {
        if (SLS.Data?.Stats is not { } stats || IsPending) return;
        var chapters = FinishedChapters(stats);
        var request = new ReviewRequest(stats, source, chapters, puzzles);
        if (ReasonAgainst(stats, chapters, puzzles) is { } reason)
        {
            request.Report("review_deferred", reason);
            return;
        }

        request.Report("review_eligible");
        _last = request;
        CoroutineRunner.StartRoutine(request.Run());
    }

    private static string? ReasonAgainst(UserStats stats, int chapters, int puzzles) =>
        ReviewPromptPolicy.IneligibleReason(stats.ReviewPrompt, Clock.UtcNow, chapters, puzzles, _last is { WasAttempted: true });

    private static int FinishedChapters(UserStats stats) => stats.ReadingTrakerList is { Count: > 0 } read
        ? read.Where(entry => !string.IsNullOrEmpty(entry.BookID) && entry.Chapter > 0).DistinctBy(entry => (entry.BookID, entry.Chapter)).Count()
        : Math.Max(stats.TotalChaptersCount, 0);
}
