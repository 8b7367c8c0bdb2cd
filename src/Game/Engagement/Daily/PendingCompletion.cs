namespace Velmora.Game.Engagement.Daily;

/// <summary>A free chapter that was read to its end, until the server knows.</summary>
public sealed class PendingCompletion
{
    public long grantId;
    public string uuid = "";
    public int heartsSkipped;
    public int ticketsSkipped;
    public string bookId = "";
    public int chapterN;

    /// <summary>Seconds since 1970, by the servers' clock. 0 in what older versions have left.</summary>
    public long completedUnix;

    /// <summary>The day by the player's calendar, as in "2026-12-24"; empty in what older versions have left.</summary>
    public string completedOn = "";
}
