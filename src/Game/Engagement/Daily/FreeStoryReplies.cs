namespace Velmora.Game.Engagement.Daily;

/// <summary>The answer to a chapter begun.</summary>
public sealed class FreeStoryStartResponse
{
    public bool ok;
    public string? error;
    public long grant_id;

    /// <summary>The chapter that was really given.</summary>
    public FreeStoryBook? book;

    public bool picked;
}

/// <summary>The answer to a chapter finished.</summary>
public sealed class FreeStoryCompleteResponse
{
    public bool ok;
    public string? error;
    public FreeStoryStreakState? streak;
    public FreeStoryAutoReward? reward_auto_granted;
}

/// <summary>A reward that a finished chapter has earned.</summary>
public sealed class FreeStoryAutoReward
{
    public int tier;
    public int hearts_granted;
}

/// <summary>The answer where only yes or no matters.</summary>
public sealed class FreeStoryAckResponse
{
    public bool ok;
}
