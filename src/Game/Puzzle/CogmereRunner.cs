namespace Velmora.Game.Puzzle;

/// <summary>The page of the lamp puzzle.</summary>
public sealed partial class CogmereRunner : Component
{
    /// <summary>The open page, or null.</summary>
    public static CogmereRunner? Installed { get; private set; }

    /// <summary>The puzzle was opened out of a story and offers the way back.</summary>
    public static bool ToShowBackToReading { get; set; }

    /// <summary>The level in play; null before the first.</summary>
    public static PuzzleProgress? CurrentPuzzleProgress { get; private set; }

    /// <summary>Opens the puzzle.</summary>
    /// <param name="levelNumberToTest">A level to try out; -1 for the player's own.</param>
    public static void Run(int levelNumberToTest)
    {
    }

    public void UpdateLabels()
    {
    }
}
