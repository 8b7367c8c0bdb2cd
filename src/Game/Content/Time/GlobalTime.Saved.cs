namespace Velmora.Game.Content.Time;

/// <summary>
/// Reads the moments and days that a save holds: newer ones in UTC, older ones as the player's clock showed them, and some that lie
/// ahead because that clock was wrong, or because the player has travelled since. Waits go by time, days by the calendar.
/// </summary>
public static partial class GlobalTime
{
    /// <summary>The time is told anew now and then, and may be told a little earlier than before.</summary>
    private static readonly TimeSpan LargestCorrection = TimeSpan.FromMinutes(10);

    public static DateTime ToUtc(DateTime saved) => saved.Kind switch
    {
        DateTimeKind.Utc => saved,
        DateTimeKind.Local => saved.ToUniversalTime(),
        _ => saved == default ? saved : DateTime.SpecifyKind(saved - OffsetAt(saved), DateTimeKind.Utc),
    };

    /// <summary>What the player's clock would have shown here.</summary>
    public static DateTime ToLocal(DateTime saved) => saved == default ? saved : CurrentLocalDateTime - (UtcNow - ToUtc(saved));

    /// <summary>How long ago it was. For what lies ahead nobody has to wait any more.</summary>
    public static TimeSpan Since(DateTime saved)
    {
        var passed = UtcNow - ToUtc(saved);
        return passed >= TimeSpan.Zero ? passed : passed >= -LargestCorrection ? TimeSpan.Zero : TimeSpan.MaxValue;
    }

    /// <summary>The day on which it was. A journey leads at most one day back; what lies further ahead counts as yesterday.</summary>
    public static DateTime DayOf(DateTime saved) => SavedDay.Read(saved.Kind == DateTimeKind.Unspecified ? saved : ToLocal(saved), CurrentLocalDateTime);
}
