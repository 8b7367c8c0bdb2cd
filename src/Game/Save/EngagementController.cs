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

    /// <summary>Goes on in the journal of another document. Of the sessions so far, only this run's comes along.</summary>
    public static void MoveTo(List<SessionData> journal)
    {
        if (_journal is not [.., var current]) return;
        journal.Add(current);
        _journal = journal;
    }

    /// <summary>The journal with this run's length up to now; null before the run has an entry.</summary>
    public static List<SessionData>? GetUpdatedSessionsData()
    {
        if (_journal is [.., var current]) current.DurationInSeconds = (float)Clock.RealTime;
        return _journal;
    }
}
