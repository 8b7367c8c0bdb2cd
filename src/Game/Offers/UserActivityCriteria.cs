/*
 * Holds optional limits on a player's activity as data, without checking them.
 */
namespace Velmora.Game.Offers;

public sealed class UserActivityCriteria
{
    public int? MinLaunchesCount;
    public int? DaysAbsentCount;
    public int? OfferShowLimit;
    public int? MinChaptersRead;
    public GameType? PlayGameType;
}
