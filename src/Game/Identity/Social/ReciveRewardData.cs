namespace Velmora.Game.Identity.Social;

/// <summary>A reward that is shown to the player, and given when they take it.</summary>
public sealed class ReciveRewardData
{
    /// <summary>With the referral server; 0 for one that the game gives itself.</summary>
    public int id;

    /// <summary>Chooses the words, see <see cref="Windows.Social_RewardUI"/>.</summary>
    public string rewardType = "";

    public Social_RewardData data = new();

    /// <summary>Whom the reward is about.</summary>
    public Social_ReferralsData referralData = new() { id = 0 };
}
