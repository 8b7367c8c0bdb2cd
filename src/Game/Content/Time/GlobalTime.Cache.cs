/*
 * Keeps the learned time, country and zone in Preferences from one run to the next. Refresh calls
 * SaveCache at its end, and UpdateTimeAndIpInfo calls TryLoadCachedValues while _wasInit is false.
 * Loading moves the saved moments on by the time gone since and hands them to Settle, which makes
 * them the new reference.
 */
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
    private const string CacheRegionKey = CachePrefix + "DeviceRegion";

    private static bool TryLoadCachedValues()
    {
        if (!Preferences.Has(CacheTimestampKey)) return false;
        // The DateTime constructor throws on ticks outside this range, so a damaged number counts
        // as no cache.
        if (!long.TryParse(Preferences.GetText(CacheTimestampKey), out var ticks) || ticks < 0 || ticks > DateTime.MaxValue.Ticks)
        {
            Log.Warning("[GlobalTime.TryLoadCachedValues] Failed to parse timestamp");
            return false;
        }

        _lastSync = new DateTime(ticks, DateTimeKind.Utc);
        var local = Moment(CacheLocalKey) is { } known ? ToDevice(known) : _local;
        var utc = long.TryParse(Preferences.GetText(CacheEpochKey), out var epoch) ? DateTimeOffset.FromUnixTimeSeconds(epoch).UtcDateTime : _utc;
        // Between two runs there is only the device's clock to go by.
        var passed = Clock.UtcNow - _lastSync.Value;
        // A device clock set back since the save gives a negative span; the saved time then goes
        // on from where it stood.
        if (passed < TimeSpan.Zero) passed = TimeSpan.Zero;
        // Saved at 15:00 local and 12:00 UTC and loaded two hours later, this settles 17:00 and
        // 14:00.
        Settle(local + passed, utc + passed);
        CountryCod = Preferences.GetText(CacheCountryKey, CountryCod);
        TimeZone = CheckedZone(Preferences.GetText(CacheTimeZoneKey, TimeZone));
        return true;
    }

    private static void SaveCache()
    {
        Preferences.SetText(CacheEpochKey, IntUnixEpochCurrentTime.ToString(CultureInfo.InvariantCulture));
        // Stored as the moment at which the device's zone shows this wall-clock time: 15:00 in
        // +03:00 becomes 12:00 UTC, and ToDevice turns it back.
        Preferences.SetText(CacheLocalKey, OnDevice(CurrentLocalDateTime).UtcDateTime.ToString("O"));
        if (CountryCod.Length > 0) Preferences.SetText(CacheCountryKey, CountryCod);
        if (TimeZone.Length > 0) Preferences.SetText(CacheTimeZoneKey, TimeZone);
        // CacheExpired compares this with the present region, so it is written only together with
        // a country asked for in this run.
        if (CountryIsFresh) Preferences.SetText(CacheRegionKey, Device.Region);
        Preferences.SetText(CacheTimestampKey, _lastSync!.Value.Ticks.ToString(CultureInfo.InvariantCulture));
    }

    private static DateTimeOffset? Moment(string key) =>
        DateTimeOffset.TryParse(Preferences.GetText(key), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var moment) ? moment : null;

    /// <summary>Reads a date as the device's own time.</summary>
    private static DateTimeOffset OnDevice(DateTime local)
    {
        // DateTimeOffset throws when a UTC kind meets an offset other than zero, so the kind is
        // dropped first.
        local = DateTime.SpecifyKind(local, DateTimeKind.Unspecified);
        return new DateTimeOffset(local, Clock.Source.Zone.GetUtcOffset(local));
    }

    private static DateTime ToDevice(DateTimeOffset moment) => TimeZoneInfo.ConvertTime(moment, Clock.Source.Zone).DateTime;
}
