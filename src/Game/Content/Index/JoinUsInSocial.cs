namespace Velmora.Game.Content.Index;

/// <summary>The invitation to the community page.</summary>
public sealed class JoinUsInSocial
{
    public int HeartsReward;
    public int DaysBetweenJoinUsBannerShows;
}
