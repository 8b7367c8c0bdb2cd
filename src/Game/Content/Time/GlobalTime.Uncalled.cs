namespace Velmora.Game.Content.Time;

public static partial class GlobalTime
{
    /// <summary>Forgets the time that was learned, so that the next update asks again.</summary>
    public static void ForceClearCache()
    {
        _refresh?.Stop();
        _lastSync = null;
        _wasInit = false;
        foreach (var key in new[] { CacheEpochKey, CacheLocalKey, CacheCountryKey, CacheTimeZoneKey, CacheTimestampKey, CacheRegionKey })
            Preferences.Delete(key);
    }
}
