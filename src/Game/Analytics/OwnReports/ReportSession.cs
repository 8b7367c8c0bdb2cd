/*
 * Counts what happens during one session for its session_end report. ReportSender replaces the
 * whole object when a new session begins, so the counters need no reset.
 */
namespace Velmora.Game.Analytics.OwnReports;

/// <summary>One stay of the player in the game, and what happened in it.</summary>
public sealed class ReportSession
{
    private int _heartsEarned;
    private int _heartsSpent;
    private int _ticketsEarned;
    private int _ticketsSpent;

    public string Id { get; } = Guid.NewGuid().ToString();

    public DateTime Start { get; } = Clock.UtcNow;

    public int Events { get; set; }

    public int ChaptersPlayed { get; set; }

    /// <summary>
    /// Built anew at each read. EndSession reads it before Add raises Events, so events_count
    /// leaves out session_end itself.
    /// </summary>
    public (string Key, object? Value)[] Totals =>
    [
        ("events_count", Events),
        ("chapters_played", ChaptersPlayed),
        ("hearts_earned", _heartsEarned),
        ("hearts_spent", _heartsSpent),
        ("tickets_earned", _ticketsEarned),
        ("tickets_spent", _ticketsSpent),
    ];

    /// <param name="amount">Negative for a spend.</param>
    public void Count(string currency, int amount)
    {
        // A spend of -30 hearts adds 30 to _heartsSpent; 0 changes nothing, and other currencies
        // aren't counted.
        switch (currency, amount > 0)
        {
            case ("hearts", true): _heartsEarned += amount; break;
            case ("hearts", false): _heartsSpent -= amount; break;
            case ("tickets", true): _ticketsEarned += amount; break;
            case ("tickets", false): _ticketsSpent -= amount; break;
        }
    }
}
