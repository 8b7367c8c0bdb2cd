/*
 * Asks the services, as a coroutine, first where the player is and then what time it is there. The
 * order matters, because the place supplies the TimeZone that both time requests need. The second
 * time service is asked only when the first gave nothing usable. Whatever was learned goes through
 * Settle, and SaveCache stores the result.
 */
using System.Collections;
using System.Globalization;

namespace Velmora.Game.Content.Time;

public static partial class GlobalTime
{
    private const string EverRuKey = "EverRuRegion";
    private const int Timeout = 3;

    /// <param name="mayTrustDevice">When no service tells the time, the device's own is taken. Else the known one is carried on.</param>
    private static IEnumerator Refresh(bool mayTrustDevice)
    {
        using (var place = new ServerRequest("[GlobalTime] place", $"{Settings.GeolocationHost}/json", Timeout).Send())
        {
            yield return place;
            if (place.Read(WireJson.Read<IpInfoData>) is { } info) TakePlace(info);
        }

        (DateTime Local, DateTime Utc)? trusted = null;
        // If the place request failed, a zone known from before still serves; with no zone,
        // neither time service is asked.
        if (TimeZone.Length > 0)
        {
            using var time = new ServerRequest("[GlobalTime] time", $"{Settings.TimeHost}/api/Time/current/zone", Timeout) { Query = [("timeZone", TimeZone)] }.Send();
            yield return time;
            // This service tells local time only, so UTC is worked out: 15:00 at +03:00 gives
            // 12:00.
            if (time.Read(WireJson.Read<TimeApiIoResponse>)?.ToDateTime() is { } local) trusted = (local, local - OffsetAt(local));
        }

        if (TimeZone.Length > 0 && trusted is null)
        {
            using var time = new ServerRequest("[GlobalTime] second time", $"{Settings.SecondTimeHost}/api/timezone/{TimeZone}", Timeout).Send();
            yield return time;
            if (DateTimeOffset.TryParse(time.Read(WireJson.Read<WorldTimeApiResponse>)?.datetime, CultureInfo.InvariantCulture, out var moment)) trusted = (ToDevice(moment), moment.UtcDateTime);
            else Log.Warning("[GlobalTime] No service tells the time.");
        }

        if (trusted is null && mayTrustDevice) trusted = (Clock.LocalNow, Clock.UtcNow);
        if (trusted is { } told) Settle(told.Local, told.Utc);
        // Set even when no service answered: SaveCache needs a value here, and AskAgainWhenNeeded
        // counts BetweenTries from it.
        _lastSync = Clock.UtcNow;
        _wasInit = true;
        SaveCache();
    }

    private static void TakePlace(IpInfoData info)
    {
        CountryCod = info.country;
        TimeZone = CheckedZone(info.timezone);
        CountryIsFresh = true;
        // IsInRussia falls back on this mark while the country isn't fresh; ForceClearCache leaves
        // it in place.
        if (CountryCod == "RU") Preferences.SetInt(EverRuKey, 1);
    }

    /// <summary>Zone names come from outside and become part of an address; anything that can't be one counts as none.</summary>
    private static string CheckedZone(string zone) =>
        zone.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '+' or '-' or '/') ? zone : "";
}
