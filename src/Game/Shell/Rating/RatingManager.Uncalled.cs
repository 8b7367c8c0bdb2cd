namespace Velmora.Game.Shell.Rating;

public static partial class RatingManager
{
    /// <summary>For parts of the game that don't say why they ask.</summary>
    public static void StartInAppReview() => RequestAtHome("legacy", 0);

    /// <summary>Nothing speaks against asking a player who has only read.</summary>
    public static bool ShouldShowRatingWindow() =>
        SLS.Data?.Stats is { } stats && !IsPending && ReasonAgainst(stats, FinishedChapters(stats), puzzles: 0) is null;

    /// <summary>From here on the player counts as not yet asked in this run.</summary>
    public static void ResetSession() => _last = null;
}
