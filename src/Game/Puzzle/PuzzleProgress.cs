namespace Velmora.Game.Puzzle;

/// <summary>One level of the lamp puzzle.</summary>
public sealed class PuzzleProgress
{
    public int LevelNumber;
    public DateTime StartTime;
    public bool WasSentStartAnalytics;

    /// <summary>Missing until the level is won.</summary>
    public DateTime? FinishTime;

    public int LivesSpent;
    public int PromptsSpent;

    public PuzzleProgress() { }

    public PuzzleProgress(int level)
    {
        LevelNumber = level;
        StartTime = Clock.UtcNow;
    }
}
