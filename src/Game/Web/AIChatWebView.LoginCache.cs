using System.Globalization;

namespace Velmora.Game.Web;

/// <summary>The last good login, which opens the chat for a day while the website's login can't be reached.</summary>
public sealed partial class AIChatWebView
{
    private const long AUTH_CACHE_MAX_AGE_S = 86400;
    private const long LeastLeftOfToken = 3600;

    private static readonly TimeSpan ZoneOfServers = TimeSpan.FromHours(3);

    public sealed class CachedAuth
    {
        public string? player_id;
        public string? server;
        public string? token;
        public string? chat_url;
        public long issued_at;

        /// <summary>0 when the website didn't say.</summary>
        public long expires_at;
    }

    /// <summary>The end of a login in seconds since 1970, from seconds or from a date; 0 when the text is neither.</summary>
    public static long ParseUnixTime(string? text)
    {
        text = text?.Trim() ?? "";
        if (long.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var seconds) && seconds > 1_000_000_000) return seconds;
        if (!DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out var date)) return 0;
        // A time without a zone is the servers' own.
        var sinceStart = date.Kind == DateTimeKind.Unspecified ? date - DateTime.UnixEpoch - ZoneOfServers : date.ToUniversalTime() - DateTime.UnixEpoch;
        return Math.Max(0, (long)sinceStart.TotalSeconds);
    }

    private static void RememberAuth(string playerId, GameAuthResponse response)
    {
        if (string.IsNullOrEmpty(response.token) || !WebAccountIdentity.Confirm(GetChatUrl(), playerId, response.user_id)) return;
        Preferences.SetText(WebAccountIdentity.ChatLoginKey, JsonMapper.Write(new CachedAuth
        {
            player_id = playerId,
            server = GetChatUrl(),
            token = response.token,
            chat_url = response.chat_url,
            issued_at = ServerClock.UnixNow,
            expires_at = response.Ends(),
        }));
    }

    /// <summary>The login that may stand in for one that has failed; null when there is none.</summary>
    private static CachedAuth? GetFallbackAuth(string playerId, AuthAttemptResult result)
    {
        if (result.IsRefusal)
        {
            Preferences.Delete(WebAccountIdentity.ChatLoginKey);
            return null;
        }

        var known = JsonMapper.ReadOrNull<CachedAuth>(Preferences.GetText(WebAccountIdentity.ChatLoginKey), "[AIChatWebView] last login");
        var now = ServerClock.UnixNow;
        return known is { token.Length: > 0 } && known.player_id == playerId && known.server == GetChatUrl()
            && now - known.issued_at <= AUTH_CACHE_MAX_AGE_S
            && (known.expires_at <= 0 || known.expires_at - LeastLeftOfToken >= now)
                ? known
                : null;
    }
}
