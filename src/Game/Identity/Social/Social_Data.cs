namespace Velmora.Game.Identity.Social;

/// <summary>The player's ties to the social network and the referral programme.</summary>
public sealed class Social_Data
{
    public bool iosEnabled;
    public bool androidEnabled;
    public Social_RewardsData rewardData = new();
    public Social_UserData userData = new();
    public bool firstEntryMade;
    public bool firstPurchaseMade;
}
