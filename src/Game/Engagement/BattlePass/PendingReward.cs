namespace Velmora.Game.Engagement.BattlePass;

/// <summary>Something that the season's server has ready for the player.</summary>
public sealed class PendingReward
{
    public int id;

    /// <summary>"hearts", "tickets" or "puzzle_coins".</summary>
    public string? reward_type;

    public int reward_value;
}

public sealed class PendingRewardsResponse
{
    public bool success;
    public PendingReward[]? rewards;
}
