/*
 * Keeps one reward per occasion, each starting at zero amounts, not null.
 */
namespace Velmora.Game.Identity.Social;

public sealed class Social_RewardsData
{
    public Social_RewardData registrationBonus = new();
    public Social_RewardData storyPassBonus = new();
    public Social_RewardData firstBuyBonus = new();
    public Social_RewardData groupBonus = new();
}
