namespace Velmora.Game.Puzzle;

/// <summary>The lamp puzzle's progress and its part of the wallet.</summary>
public sealed class PuzzleSaveData
{
    public List<PuzzleProgress> PuzzleProgressList = [];
    public int Coins;
    public int Prompt;
    public int Lives;

    /// <summary>When the player last lost a life.</summary>
    public DateTime Timer;

    /// <summary>A new player's puzzle, as the server configuration wants it.</summary>
    public PuzzleSaveData()
    {
        if (ServerManager.JsonData?.CogmereVars is not { } start) return;
        Coins = start.InitialPuzzleCoinsCount;
        Prompt = start.InitialPromptsCount;
        Lives = start.MaxLivesLimit;
    }
}
