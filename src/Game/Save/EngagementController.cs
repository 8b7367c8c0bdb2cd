namespace Velmora.Game.Save;

/// <summary>The journal of play sessions: one entry for each run of the game.</summary>
public static class EngagementController
{
    private static List<SessionData>? _journal;

    /// <summary>Begins this run's entry in the document's journal.</summary>
    public static void ToAddNewSession(List<SessionData> list)
    {
        _journal = list;
        _journal.Add(new SessionData { StartDateTime = GlobalTime.CurrentLocalDateTime });
    }

    /// <summary>The journal with this run's length up to now; null before the run has an entry.</summary>
    public static List<SessionData>? GetUpdatedSessionsData()
    {
        if (_journal is [.., var current]) current.DurationInSeconds = (float)Clock.RealTime;
        return _journal;
    }
}
