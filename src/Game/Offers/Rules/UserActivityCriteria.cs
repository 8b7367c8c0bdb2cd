namespace Velmora.Game.Offers.Rules;

/// <summary>Conditions on how the player plays.</summary>
public sealed class UserActivityCriteria
{
    public int? MinLaunchesCount;

    /// <summary>Whole days between the last two starts of the game.</summary>
    public int? DaysAbsentCount;

    /// <summary>So often the offer may come in all.</summary>
    public int? OfferShowLimit;

    public int? MinChaptersRead;

    /// <summary>Only the room sets a condition: the player must have been there.</summary>
    public GameType? PlayGameType;

    public bool Hold(GameDataProvider player, OfferMetaData offer) =>
        (PlayGameType != GameType.Decoration || player.HasDecorated)
        && !(player.Launches.Count < MinLaunchesCount)
        && !(DaysAbsent(player.Launches) < DaysAbsentCount)
        && !(player.OfferEntries.Count(entry => offer.Equals(entry.OfferMetaData)) >= OfferShowLimit)
        && !(player.ChaptersRead < MinChaptersRead);

    private static int DaysAbsent(IReadOnlyList<DateTime> launches) => launches is [.., var before, var last] ? (int)(last - before).TotalDays : 0;
}
