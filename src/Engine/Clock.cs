namespace Velmora.Engine;

/// <summary>
/// The only source of time. Frame times advance once a frame; the device's calendar comes from
/// <see cref="Source"/>, which tests replace.
/// </summary>
public static class Clock
{
    /// <summary>Where the device's time, zone and running time come from.</summary>
    public static ClockSource Source { get; set; } = ClockSource.Device;

    /// <summary>Seconds since the last frame, slowed or stopped by <see cref="Scale"/>.</summary>
    public static float Delta { get; private set; }

    /// <summary>Seconds since the last frame as the player feels them.</summary>
    public static float UnscaledDelta { get; private set; }

    /// <summary>Scaled seconds since the program started.</summary>
    public static double Time { get; private set; }

    /// <summary>Unscaled seconds of all frames since the program started.</summary>
    public static double UnscaledTime { get; private set; }

    /// <summary>Seconds since the program started, running on inside a frame.</summary>
    public static double RealTime => Source.SecondsSinceStart;

    /// <summary>The device's own idea of the time; may be wrong by years.</summary>
    public static DateTime UtcNow => Source.UtcNow;

    /// <summary><see cref="UtcNow"/> as servers write it: in seconds since 1970.</summary>
    public static long UnixNow => new DateTimeOffset(UtcNow).ToUnixTimeSeconds();

    public static DateTime LocalNow => TimeZoneInfo.ConvertTimeFromUtc(UtcNow, Source.Zone);

    /// <summary>1 = normal, 0 = everything that follows scaled time stands still.</summary>
    public static float Scale { get; set; } = 1;

    public static long FrameCount { get; private set; }

    internal static void Advance(float seconds)
    {
        UnscaledDelta = seconds;
        Delta = seconds * Scale;
        UnscaledTime += UnscaledDelta;
        Time += Delta;
        FrameCount++;
    }

    internal static void Reset()
    {
        Source = ClockSource.Device;
        Delta = UnscaledDelta = 0;
        Time = UnscaledTime = 0;
        FrameCount = 0;
        Scale = 1;
    }
}
