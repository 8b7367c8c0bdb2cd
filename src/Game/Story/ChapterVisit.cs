namespace Velmora.Game.Story;

/// <summary>How far the reader has come in a chapter since it was opened.</summary>
/// <param name="chapter">Counted from 1.</param>
/// <param name="lines">How many lines the chapter has, on all its branches.</param>
/// <param name="isResumed">The visit began in the middle.</param>
internal sealed class ChapterVisit(int chapter, int lines, bool isResumed)
{
    private readonly DateTime _started = Clock.UtcNow;

    public int Chapter => chapter;

    public int Lines => lines;

    public bool IsResumed => isResumed;

    public bool IsFinished { get; set; }

    /// <summary>Technical name of the node reached last.</summary>
    public string LastNode { get; set; } = "";

    /// <summary>Their ids.</summary>
    public HashSet<string> SeenLines { get; } = [];

    public int Seconds => (int)(Clock.UtcNow - _started).TotalSeconds;

    /// <summary>Percent, to one decimal; -1 for a chapter without lines.</summary>
    public float Progress => lines == 0 ? -1 : Math.Min(100, MathF.Round(SeenLines.Count * 100f / lines, 1));
}
