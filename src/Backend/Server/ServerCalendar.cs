using System.Globalization;

namespace Velmora.Backend.Server;

/// <summary>The time by which the servers go. Tests and the curious may let days pass.</summary>
internal sealed class ServerCalendar
{
    public TimeSpan Ahead { get; set; }

    public DateTimeOffset Now => DateTimeOffset.Now + Ahead;

    /// <summary>As in "2026-12": seasons and contests last a month.</summary>
    public string Month => Now.ToString("yyyy-MM", CultureInfo.InvariantCulture);

    public DateTimeOffset NextMonth => new DateTimeOffset(Now.Year, Now.Month, 1, 0, 0, 0, Now.Offset).AddMonths(1);
}
