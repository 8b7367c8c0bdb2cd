namespace Velmora.Game.Shell.Community;

/// <summary>Decides when a player who leaves a book is invited to the game's community.</summary>
public static class CommunityInvite
{
    public static void Consider()
    {
        var journal = SLS.Data.Stats.JoinUsData ??= new JoinUsData();
        if (IsDue(journal, GlobalTime.CurrentLocalDateTime, ServerManager.JsonData?.valuesBox?.JoinUsInSocial.DaysBetweenJoinUsBannerShows ?? 0))
            JoinUsPopUpHandler.CreateJoinUsPopUpHandler()?.SetValues(null).Show();
    }

    /// <summary>Only on a day on which a chapter was finished, or before the first one, and not too often.</summary>
    public static bool IsDue(JoinUsData journal, DateTime now, int daysBetween) =>
        !journal.WasJoined
        && (journal.TimesFinishedChapters.Count == 0 || journal.TimesFinishedChapters[^1].Date == now.Date)
        && (journal.ShownTimes.Count == 0 || (now - journal.ShownTimes[^1]).Duration().TotalDays >= daysBetween);
}
