using Velmora.Game.Puzzle.Levels;

namespace Velmora.Game.Puzzle;

/// <summary>The lamp puzzle's progress and its part of the wallet.</summary>
public sealed class PuzzleSaveData
{
    public List<PuzzleProgress> PuzzleProgressList = [];
    public int Coins;
    public int Prompt;
    public int Lives;

    /// <summary>From when on lives come back: when the player last lost one, or got one back.</summary>
    public DateTime Timer;

    /// <summary>A new player's puzzle, as the server configuration wants it.</summary>
    public PuzzleSaveData()
    {
        if (ServerManager.JsonData is null) return;
        var start = CogmereVars.Current;
        Coins = start.InitialPuzzleCoinsCount;
        Prompt = start.InitialPromptsCount;
        Lives = start.MaxLivesLimit;
    }

    /// <summary>The level to play, with a new record if it is played for the first time. Null when all are done.</summary>
    /// <param name="testLevelNumber">A level to try out; -1 for the player's own.</param>
    public PuzzleProgress? GetCurrent(int testLevelNumber)
    {
        if (PuzzleProgressList.Count == 0) return Begin(1);
        if (testLevelNumber != -1) return Try(testLevelNumber);

        PuzzleProgressList = [.. PuzzleProgressList.OrderBy(level => level.LevelNumber)];
        if (PuzzleProgressList.FindLast(level => level.FinishTime is null) is { } unfinished) return unfinished;
        var last = PuzzleProgressList[^1].LevelNumber;
        return last >= SchemesLoader.MaxLevelId ? null : Begin(last + 1);
    }

    private PuzzleProgress? Try(int level)
    {
        if (level > SchemesLoader.MaxLevelId) return null;
        if (PuzzleProgressList.Find(known => known.LevelNumber == level) is not { } record) return Begin(level);
        record.FinishTime = null;
        return record;
    }

    private PuzzleProgress Begin(int level)
    {
        var record = new PuzzleProgress(level);
        PuzzleProgressList.Add(record);
        SLS.Save();
        return record;
    }
}
