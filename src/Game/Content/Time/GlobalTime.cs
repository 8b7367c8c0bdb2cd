namespace Velmora.Game.Content.Time;

/// <summary>
/// The player's time and country. They come from outside services rather than from the device, whose clock the player
/// may set at will; between two askings the program's own clock carries the time on.
/// </summary>
public static partial class GlobalTime
{
    private static readonly TimeSpan CacheLifetime = TimeSpan.FromHours(6);
    private static readonly TimeSpan LargestDisagreement = TimeSpan.FromHours(1);

    /// <summary>A device clock that moves further by itself was set, or the machine has slept.</summary>
    private static readonly TimeSpan LargestStep = TimeSpan.FromMinutes(2);

    /// <summary>As long as nobody could say where the player is, the services are asked again after this time.</summary>
    private static readonly TimeSpan BetweenTries = TimeSpan.FromMinutes(1);

    public const int SecondsADay = 86400;

    // The reference: one moment in the player's time and in UTC, and when it was by the program's own clock.
    private static DateTime _local = Clock.LocalNow;
    private static DateTime _utc = Clock.UtcNow;
    private static double _at = Clock.RealTime;

    /// <summary>The device's clock less the true time, when it was last looked at.</summary>
    private static TimeSpan _deviceError;

    /// <summary>The device's time when the services were last asked.</summary>
    private static DateTime? _lastSync;

    private static bool _wasInit;
    private static Routine? _refresh;

    /// <summary>The player is in another country than was known before.</summary>
    public static readonly Signal CountryChanged = new();

    /// <summary>Two letters, as in "RU"; empty until known.</summary>
    public static string CountryCod
    {
        get;
        internal set
        {
            if (field == value) return;
            field = value;
            CountryChanged.Raise();
        }
    } = "";

    /// <summary>The player is in Russia or, while nobody can say where they are, has been there before.</summary>
    public static bool IsInRussia => CountryCod == "RU" || (!CountryIsFresh && Preferences.GetInt(EverRuKey) == 1);

    /// <summary>The country was asked for in this run, not remembered from an earlier one.</summary>
    public static bool CountryIsFresh { get; private set; }

    /// <summary>As in "Europe/Lisbon"; empty until known.</summary>
    public static string TimeZone { get; private set; } = "";

    /// <summary>What the player's calendar and clock show. Days are counted by it; waits by <see cref="UtcNow"/>.</summary>
    public static DateTime CurrentLocalDateTime => _local + SinceReference;

    /// <summary>The same moment wherever the player is.</summary>
    public static DateTime UtcNow => _utc + SinceReference;

    /// <summary>Seconds since 1970.</summary>
    public static int IntUnixEpochCurrentTime => (int)(UtcNow - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>The player's distance from UTC, as in "+03:00".</summary>
    public static string TimeZoneOffset
    {
        get
        {
            var offset = OffsetAt(_local);
            return $"{(offset < TimeSpan.Zero ? '-' : '+')}{offset:hh\\:mm}";
        }
    }

    private static TimeSpan SinceReference => TimeSpan.FromSeconds(Clock.RealTime - _at);

    /// <summary>Takes what an earlier run has learned and asks the services again when that is too old.</summary>
    public static void UpdateTimeAndIpInfo()
    {
        if (!_wasInit) _wasInit = TryLoadCachedValues();
        TimeInvoker.Instance.OnUpdateUnscaledOneSecondEvent.Remove(AskAgainWhenNeeded);
        TimeInvoker.Instance.OnUpdateUnscaledOneSecondEvent.Add(AskAgainWhenNeeded);
        if (_refresh is { IsDone: false }) Log.Info("[GlobalTime.UpdateTimeAndIpInfo] Already refreshing, skipping.");
        else if (_wasInit && !CacheExpired()) Log.Info("[GlobalTime.UpdateTimeAndIpInfo] Cache is valid, no refresh needed.");
        else _refresh = CoroutineRunner.StartRoutine(Refresh(mayTrustDevice: true));
    }

    private static void Settle(DateTime local, DateTime utc)
    {
        (_local, _utc, _at) = (local, DateTime.SpecifyKind(utc, DateTimeKind.Utc), Clock.RealTime);
        _deviceError = Clock.UtcNow - utc;
    }

    /// <summary>While the machine sleeps, the program's own clock can stand still. Whether that was it, only the services know.</summary>
    private static void AskAgainWhenNeeded()
    {
        if (_refresh is { IsDone: false }) return;
        var error = Clock.UtcNow - UtcNow;
        if ((error - _deviceError).Duration() >= LargestStep)
        {
            _deviceError = error;
            Log.Info($"[GlobalTime] The device's clock was moved, or the machine has slept; it is {error.TotalMinutes:F0} minutes ahead.");
        }
        else if (CountryCod.Length > 0 || Clock.UtcNow - _lastSync < BetweenTries) return;

        _refresh = CoroutineRunner.StartRoutine(Refresh(mayTrustDevice: false));
    }

    private static bool CacheExpired()
    {
        // Whoever has moved their device to another country may be there.
        if (CountryCod.Length == 0 || Preferences.GetText(CacheRegionKey) != Device.Region) return true;

        // A last time that lies in the future is that of a clock that was ahead.
        if (_lastSync is not { } sync || Clock.UtcNow - sync > CacheLifetime || Clock.UtcNow < sync) return true;

        // A clock that was moved since then shows itself by the distance.
        var difference = CurrentLocalDateTime - Clock.LocalNow;
        if (difference.Duration() <= LargestDisagreement) return false;
        Log.Warning($"[GlobalTime.CacheExpired] The device's clock differs by {difference.TotalHours:F2} hours. Forcing cache refresh.");
        return true;
    }

    /// <summary>Of the player's zone or, as long as nobody knows it, of the device's.</summary>
    private static TimeSpan OffsetAt(DateTime local)
    {
        if (!TimeZoneInfo.TryFindSystemTimeZoneById(TimeZone, out var zone)) zone = Clock.Source.Zone;
        return zone.GetUtcOffset(DateTime.SpecifyKind(local, DateTimeKind.Unspecified));
    }
}
