namespace Velmora.Game.Shell.Rating;

/// <summary>The player's progress when the store's review prompt was last asked for.</summary>
public sealed class ReviewPromptData
{
    /// <summary>0 = never.</summary>
    public long LastAttemptUtcTicks;

    public int ChaptersAtLastAttempt;
    public int PuzzlesAtLastAttempt;
}
