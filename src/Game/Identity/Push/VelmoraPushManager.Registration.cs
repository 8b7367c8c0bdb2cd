/*
 * Registers the push token with the server, one run at a time. RegisterNewToken is called in every
 * frame, notices a changed token and starts RegisterWithServerIfNeeded, which waits for a player
 * id, skips what the preferences show as registered lately, and otherwise posts. Only a successful
 * answer is written to the preferences. _pendingRegistration asks for a run, _registrationInFlight
 * holds back a second one, and _identityRetryAfter delays the next try when no player was known.
 */
using System.Collections;
using System.Globalization;

namespace Velmora.Game.Identity.Push;

/// <summary>Tells the game's server which player a device's token belongs to.</summary>
public sealed partial class VelmoraPushManager
{
    private const string PREF_LAST_TOKEN = "vm_push_last_fcm_token";
    private const string PREF_LAST_REGISTERED_AT = "vm_push_last_registered_at";
    private const string PREF_LAST_REGISTERED_PLAYER = "vm_push_last_registered_player_id";
    private const double REGISTER_REFRESH_HOURS = 24;

    private const int Patience = 15;
    private const float IdentityTimeout = 20;
    private const float IdentityPause = 0.5f;

    /// <summary>Real seconds until the next try, while nobody knows yet who plays.</summary>
    private const double IdentityRetry = 15;

    private static readonly GameLogin Login = new(
        "[VMPush] game_auth", () => RU_CHAT_URL, (server, player) => GameLogin.Introduce(server, player, GetGameLanguage()), Patience);

    private string _currentPushToken = "";
    private bool _pendingRegistration;
    private bool _registrationInFlight;
    private double _identityRetryAfter;

    private void RegisterNewToken()
    {
        if (Service.Token != _currentPushToken)
        {
            _currentPushToken = Service.Token;
            // An empty token also cancels a run that is still pending.
            _pendingRegistration = _currentPushToken.Length > 0;
        }

        if (!_pendingRegistration || _registrationInFlight || Clock.RealTime < _identityRetryAfter) return;
        // Cleared before the run, so that a token changing meanwhile can set it again and get a
        // run of its own afterwards.
        _pendingRegistration = false;
        StartRoutine(RegisterWithServerIfNeeded());
    }

    private IEnumerator RegisterWithServerIfNeeded()
    {
        _registrationInFlight = true;
        try
        {
            // Up to 40 pauses of half a second. If there is still no id, the registration becomes
            // pending again and rests for 15 real seconds.
            for (var waited = 0f; GetCanonicalPlayerId() is null && waited < IdentityTimeout; waited += IdentityPause) yield return Wait.Seconds(IdentityPause);
            if (GetCanonicalPlayerId() is not { } player)
            {
                _identityRetryAfter = Clock.RealTime + IdentityRetry;
                _pendingRegistration = true;
                yield break;
            }

            if (!IsRegistered(_currentPushToken, player)) yield return PostPushRegistration(_currentPushToken, player);
        }
        finally
        {
            // Reached by the early yield break too; left true, the flag would hold back every
            // later run.
            _registrationInFlight = false;
        }
    }

    /// <summary>
    /// An id without the prefix "vm_" counts as not known yet, so the caller goes on waiting.
    /// </summary>
    private static string? GetCanonicalPlayerId() =>
        AIChatWebView.GetGamePlayerId(RU_CHAT_URL) is { } id && id.StartsWith("vm_", StringComparison.Ordinal) ? id : null;

    /// <summary>The server has heard of it less than a day ago.</summary>
    private static bool IsRegistered(string token, string player)
    {
        // Missing or unreadable text leaves last at 0, so the hours run from 1970, come out far
        // above 24, and the token is registered again.
        _ = long.TryParse(Preferences.GetText(PREF_LAST_REGISTERED_AT), CultureInfo.InvariantCulture, out var last);
        var hours = (ServerClock.UnixNow - last) / 3600.0;
        // A time in the future comes from a clock that was wrong.
        return Preferences.GetText(PREF_LAST_TOKEN) == token && Preferences.GetText(PREF_LAST_REGISTERED_PLAYER) == player && hours is >= 0 and < REGISTER_REFRESH_HOURS;
    }

    /// <param name="token">Another may take its place while the server is told of this one.</param>
    private static IEnumerator PostPushRegistration(string token, string player)
    {
        var request = new PushRegisterRequest
        {
            platform = $"unity_{PlatformProfile.Name}",
            fcm_token = token,
            device_info = new DeviceInfo { device_model = Device.Model, os_version = Device.OperatingSystem, app_version = Device.AppVersion, lang = GetGameLanguage() },
        };
        using var call = new ServerRequest("[VMPush] register-unity", $"{RU_CHAT_URL}/api/push/register-unity.php", Patience) { Json = WireJson.Write(request), Bearer = Login }.Send();
        yield return call;
        if (call.Read<PushRegisterResponse>() is not { success: true } answer) yield break;

        // Written only after success: a failed post leaves the old values, so a later launch does
        // not take this token for registered.
        Preferences.SetText(PREF_LAST_TOKEN, token);
        Preferences.SetText(PREF_LAST_REGISTERED_PLAYER, player);
        Preferences.SetText(PREF_LAST_REGISTERED_AT, ServerClock.UnixNow.ToString(CultureInfo.InvariantCulture));
        Log.Info($"[VMPush] register-unity OK (reassigned_from_others={answer.reassigned_from_others})");
    }

    private sealed class PushRegisterRequest
    {
        public string platform = "";
        public string fcm_token = "";
        public DeviceInfo device_info = new();
    }

    private sealed class DeviceInfo
    {
        public string device_model = "";
        public string os_version = "";
        public string app_version = "";
        public string lang = "";
    }

    /// <summary>
    /// An answer counts only when it says success; the number goes to the log and decides nothing.
    /// </summary>
    private sealed class PushRegisterResponse
    {
        public bool success = false;
        public int reassigned_from_others = 0;
    }
}
