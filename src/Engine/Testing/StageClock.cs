/*
 * Keeps the device's time and the elapsed seconds apart: Advance moves both, while Travel sets
 * only the time or the zone, so a jump leaves SecondsSinceStart as it was.
 */
namespace Velmora.Engine.Testing;

/// <summary>A device clock that stands still between the frames of a stage.</summary>
internal sealed class StageClock : ClockSource
{
    private DateTime _utcNow = new(2026, 3, 2, 12, 0, 0, DateTimeKind.Utc);
    private TimeZoneInfo _zone = TimeZoneInfo.Utc;
    private double _seconds;

    public override DateTime UtcNow => _utcNow;

    public override TimeZoneInfo Zone => _zone;

    public override double SecondsSinceStart => _seconds;

    /// <summary>
    /// Relabels the value without converting it: a local 14:00 becomes 14:00 UTC.
    /// </summary>
    public void Travel(DateTime utc) => _utcNow = DateTime.SpecifyKind(utc, DateTimeKind.Utc);

    public void Travel(TimeZoneInfo zone) => _zone = zone;

    public void Advance(double seconds)
    {
        _seconds += seconds;
        _utcNow = _utcNow.AddSeconds(seconds);
    }
}
