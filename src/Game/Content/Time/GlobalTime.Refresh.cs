using System.Collections;

namespace Velmora.Game.Content.Time;

public static partial class GlobalTime
{
    private const string EverRuKey = "EverRuRegion";
    private const int Timeout = 3;

    /// <summary>Always ends with a time, if need be the device's own.</summary>
    private static IEnumerator Refresh()
    {
        using (var place = Http.Get($"https://{Settings.GeolocationHost}/json", Timeout))
        {
            yield return place;
            if (Answer<IpInfoData>(place) is { } info) TakePlace(info);
        }

        DateTime? trusted = null;
        if (TimeZone.Length > 0)
        {
            using var time = Http.Get($"https://{Settings.TimeHost}/api/Time/current/zone?timeZone={Uri.EscapeDataString(TimeZone)}", Timeout);
            yield return time;
            trusted = Answer<TimeApiIoResponse>(time)?.ToDateTime();
        }

        if (TimeZone.Length > 0 && trusted is null)
        {
            using var time = Http.Get($"https://{Settings.SecondTimeHost}/api/timezone/{TimeZone}", Timeout);
            yield return time;
            if (DateTimeOffset.TryParse(Answer<WorldTimeApiResponse>(time)?.datetime, out var moment)) trusted = ToDevice(moment);
            else Log.Warning("[GlobalTime] No service tells the time; the device's own is taken.");
        }

        _currentDateTime = trusted ?? Clock.LocalNow;
        _unixEpochCurrentTime = OnDevice(_currentDateTime).ToUnixTimeSeconds();
        _lastSuccessfulSync = Clock.UtcNow;
        _wasInit = true;
        SaveCache();
    }

    private static void TakePlace(IpInfoData info)
    {
        CountryCod = info.country;
        TimeZone = CheckedZone(info.timezone);
        CountryIsFresh = true;
        if (CountryCod == "RU") Preferences.SetInt(EverRuKey, 1);
    }

    /// <summary>The answer's record, or null with a log line.</summary>
    private static T? Answer<T>(HttpCall call) where T : class, new()
    {
        if (!call.Succeeded)
        {
            Log.Warning($"[GlobalTime] {typeof(T).Name}: {call.Error}");
            return null;
        }

        try
        {
            return WireJson.Read<T>(call.Text);
        }
        catch (FormatException exception)
        {
            Log.Error($"[GlobalTime] {exception.Message}");
            return null;
        }
    }

    /// <summary>Zone names come from outside and become part of an address; anything that can't be one counts as none.</summary>
    private static string CheckedZone(string zone) =>
        zone.All(letter => char.IsAsciiLetterOrDigit(letter) || letter is '_' or '+' or '-' or '/') ? zone : "";
}
