using System.Globalization;

namespace Velmora.Backend.Server;

/// <summary>The time by which the servers go. Tests and the curious may let days pass.</summary>
internal sealed class ServerCalendar
{
    private (TimeSpan Ahead, TimeSpan Zone)? _set;

    /// <summary>In the zone of this computer, or in that of the time that was set.</summary>
    public DateTimeOffset Now
    {
        get => _set is var (ahead, zone) ? (DateTimeOffset.UtcNow + ahead).ToOffset(zone) : DateTimeOffset.Now;
        set => _set = (value - DateTimeOffset.UtcNow, value.Offset);
    }

    /// <summary>As in "2026-12": seasons and contests last a month.</summary>
    public string Month => Now.ToString("yyyy-MM", CultureInfo.InvariantCulture);

    public DateTimeOffset NextMonth => new DateTimeOffset(Now.Year, Now.Month, 1, 0, 0, 0, Now.Offset).AddMonths(1);
}
