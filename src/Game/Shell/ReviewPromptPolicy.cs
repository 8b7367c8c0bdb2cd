namespace Velmora.Game.Shell;

/// <summary>When the store's review prompt may be asked for.</summary>
public static partial class ReviewPromptPolicy
{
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
