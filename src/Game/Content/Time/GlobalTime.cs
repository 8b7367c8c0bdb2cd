namespace Velmora.Game.Content.Time;

/// <summary>
/// The player's time and country. They come from outside services rather than from the device, whose clock the player
/// may set at will; between two askings the time runs on by itself.
/// </summary>
public static partial class GlobalTime
{
    private static readonly TimeSpan CacheLifetime = TimeSpan.FromHours(6);
    private static readonly TimeSpan LargestDisagreement = TimeSpan.FromHours(1);

    // The moment that both the trusted time and the device's time are known for.
    private static DateTime _currentDateTime = Clock.LocalNow;
    private static long _unixEpochCurrentTime = new DateTimeOffset(Clock.UtcNow).ToUnixTimeSeconds();
    private static DateTime? _lastSuccessfulSync;
    private static DateTime? _cachedSystemNow;
    private static readonly double StartedAt = Clock.RealTime;

    private static bool _wasInit;
    private static Routine? _refresh;

    /// <summary>Two letters, as in "RU"; empty until known.</summary>
    public static string CountryCod { get; internal set; } = "";

    /// <summary>The country was asked for in this run, not remembered from an earlier one.</summary>
    public static bool CountryIsFresh { get; private set; }

    /// <summary>As in "Europe/Lisbon"; empty until known.</summary>
    public static string TimeZone { get; private set; } = "";

    public static DateTime CurrentLocalDateTime => _currentDateTime + SinceReference();

    /// <summary>Seconds since 1970.</summary>
    public static int IntUnixEpochCurrentTime => (int)(_unixEpochCurrentTime + SinceReference().TotalSeconds);

    /// <summary>The player's distance from UTC, as in "+03:00".</summary>
    public static string TimeZoneOffset
    {
        get
        {
            if (!TimeZoneInfo.TryFindSystemTimeZoneById(TimeZone, out var zone)) zone = Clock.Source.Zone;
            var offset = zone.GetUtcOffset(DateTime.SpecifyKind(_currentDateTime, DateTimeKind.Unspecified));
            return $"{(offset < TimeSpan.Zero ? '-' : '+')}{offset:hh\\:mm}";
        }
    }

    /// <summary>Takes what an earlier run has learned and asks the services again when that is too old.</summary>
    public static void UpdateTimeAndIpInfo()
    {
        if (!_wasInit) _wasInit = TryLoadCachedValues();
        if (_refresh is { IsDone: false }) Log.Info("[GlobalTime.UpdateTimeAndIpInfo] Already refreshing, skipping.");
        else if (_wasInit && !CacheExpired()) Log.Info("[GlobalTime.UpdateTimeAndIpInfo] Cache is valid, no refresh needed.");
        else _refresh = CoroutineRunner.StartRoutine(Refresh());
    }

    private static TimeSpan SinceReference()
    {
        if (_lastSuccessfulSync is { } sync)
        {
            var elapsed = Clock.UtcNow - sync;
            if (elapsed >= TimeSpan.Zero) return elapsed;
            Log.Warning("[GlobalTime.GetElapsedSinceReference] Negative elapsed time detected! Setting to zero.");
            return TimeSpan.Zero;
        }

        return Clock.LocalNow - _cachedSystemNow is { Ticks: > 0 } known ? known : TimeSpan.FromSeconds(Clock.RealTime - StartedAt);
    }

    private static bool CacheExpired()
    {
        if (_lastSuccessfulSync is not { } sync || Clock.UtcNow - sync > CacheLifetime) return true;

        // A clock that was moved since then shows itself by the distance.
        var expected = _currentDateTime + (Clock.UtcNow - sync);
        var difference = expected - Clock.LocalNow;
        if (difference.Duration() <= LargestDisagreement) return false;
        Log.Warning(
            $"[GlobalTime.CacheExpired] Detected time inconsistency! calculatedCurrentTime={expected:yyyy-MM-dd HH:mm:ss}, " +
            $"systemTime={Clock.LocalNow:yyyy-MM-dd HH:mm:ss}, difference={difference.TotalHours:F2} hours. Forcing cache refresh.");
        return true;
    }

    /// <summary>Reads a date as the device's own time.</summary>
    private static DateTimeOffset OnDevice(DateTime local)
    {
        local = DateTime.SpecifyKind(local, DateTimeKind.Unspecified);
        return new DateTimeOffset(local, Clock.Source.Zone.GetUtcOffset(local));
    }

    private static DateTime ToDevice(DateTimeOffset moment) => TimeZoneInfo.ConvertTime(moment, Clock.Source.Zone).DateTime;
}
