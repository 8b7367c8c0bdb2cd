/*
 * Supplies the time that Clock reports, through virtual members that a subclass can override
 * singly.
 */
using System.Diagnostics;

namespace Velmora.Engine;

/// <summary>The device's clock, or a test's.</summary>
public class ClockSource
{
    public static ClockSource Device { get; } = new();

    public virtual DateTime UtcNow => DateTime.UtcNow;

    public virtual TimeZoneInfo Zone => TimeZoneInfo.Local;

    public virtual double SecondsSinceStart =>
        Stopwatch.GetElapsedTime(ProgramStart).TotalSeconds;

    /// <summary>
    /// Stopwatch ticks, so setting the device's clock doesn't shift SecondsSinceStart.
    /// </summary>
    private static readonly long ProgramStart = Stopwatch.GetTimestamp();
}
