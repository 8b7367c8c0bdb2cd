using System.Globalization;

namespace Velmora.Game.Content.Time;

public static partial class GlobalTime
{
    private const string CachePrefix = "GlobalTime_Cache_";
    private const string CacheEpochKey = CachePrefix + "Epoch";
    private const string CacheLocalKey = CachePrefix + "LocalDateTime";
    private const string CacheCountryKey = CachePrefix + "Country";
    private const string CacheTimeZoneKey = CachePrefix + "TimeZone";
    private const string CacheTimestampKey = CachePrefix + "LastSyncUtc";
    private const string CacheSystemNowKey = CachePrefix + "SystemNow";

    /// <summary>Forgets the time that was learned, so that the next update asks again.</summary>
    public static void ForceClearCache()
    {
        _refresh?.Stop();
        _lastSuccessfulSync = null;
        _wasInit = false;
        foreach (var key in new[] { CacheEpochKey, CacheLocalKey, CacheCountryKey, CacheTimeZoneKey, CacheTimestampKey, CacheSystemNowKey })
            Preferences.Delete(key);
        Preferences.FlushSoon().LogFailure("[GlobalTime]");
    }

    private static bool TryLoadCachedValues()
    {
        if (!Preferences.Has(CacheTimestampKey)) return false;
        if (!long.TryParse(Preferences.GetText(CacheTimestampKey), out var ticks) || ticks < 0 || ticks > DateTime.MaxValue.Ticks)
        {
            Log.Warning("[GlobalTime.TryLoadCachedValues] Failed to parse timestamp");
            return false;
        }

        _lastSuccessfulSync = new DateTime(ticks, DateTimeKind.Utc);
        if (long.TryParse(Preferences.GetText(CacheEpochKey), out var epoch)) _unixEpochCurrentTime = epoch;
        if (Moment(CacheLocalKey, DateTimeStyles.AssumeUniversal) is { } local) _currentDateTime = ToDevice(local);
        if (Moment(CacheSystemNowKey, DateTimeStyles.AssumeLocal) is { } now) _cachedSystemNow = ToDevice(now);
        CountryCod = Preferences.GetText(CacheCountryKey, CountryCod);
        TimeZone = CheckedZone(Preferences.GetText(CacheTimeZoneKey, TimeZone));
        return true;
    }

    private static void SaveCache()
    {
        _cachedSystemNow = Clock.LocalNow;
        Preferences.SetText(CacheEpochKey, _unixEpochCurrentTime.ToString(CultureInfo.InvariantCulture));
        Preferences.SetText(CacheLocalKey, OnDevice(_currentDateTime).UtcDateTime.ToString("O"));
        if (CountryCod.Length > 0) Preferences.SetText(CacheCountryKey, CountryCod);
        if (TimeZone.Length > 0) Preferences.SetText(CacheTimeZoneKey, TimeZone);
        Preferences.SetText(CacheTimestampKey, _lastSuccessfulSync!.Value.Ticks.ToString(CultureInfo.InvariantCulture));
        Preferences.SetText(CacheSystemNowKey, OnDevice(Clock.LocalNow).ToString("O"));
        Preferences.FlushSoon().LogFailure("[GlobalTime]");
    }

    private static DateTimeOffset? Moment(string key, DateTimeStyles style) =>
        DateTimeOffset.TryParse(Preferences.GetText(key), CultureInfo.InvariantCulture, style, out var moment) ? moment : null;
}
