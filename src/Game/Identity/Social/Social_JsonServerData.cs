namespace Velmora.Game.Identity.Social;

/// <summary>The social network's part of the server configuration.</summary>
public sealed class Social_JsonServerData
{
    public bool iosEnabled;
    public bool androidEnabled;
    public Social_RewardsData rewardsData = new();
}
