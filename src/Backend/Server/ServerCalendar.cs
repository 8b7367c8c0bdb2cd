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

    public DateTimeOffset NextMonth => BeginOf(new DateTime(Now.Year, Now.Month, 1).AddMonths(1));

    /// <summary>Midnight, which is an hour earlier or later where summer time begins or ends before it.</summary>
    public DateTimeOffset BeginOf(DateTime day) => _set is var (_, zone) ? new(day, zone) : new(DateTime.SpecifyKind(day, DateTimeKind.Local));
}
