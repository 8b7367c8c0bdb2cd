namespace Velmora.Game.Puzzle;

/// <summary>The puzzle's part of the server configuration.</summary>
public sealed class CogmereVars
{
    public bool ToEnableCogmere = true;
    public int LevelToShowAd = 3;
    public int InitialPromptsCount = 1;
    public int InitialPuzzleCoinsCount = 1000;
    public int MaxLivesLimit = 5;
    public int LifeRegenerationTimeInSecond = 30;
    public int LevelCompletionRewardInPuzzleCoins = 100;

    /// <summary>What the server says, or the values above.</summary>
    public static CogmereVars Current => ServerManager.JsonData?.CogmereVars ?? new CogmereVars();
}
