/*
 * Logs the player in at the chat's website and leaves the outcome in the AuthAttemptResult that
 * the caller passes. AuthWithRetry sends the request, Judge sorts each answer into an AuthFailure,
 * and only Transport can lead to another attempt, within limits of number and time. A static
 * cooldown, shared between logins, forbids retries for a while after one has given up, though a
 * first attempt still goes out. ReportAuthIssue sends the same result to analytics.
 */
using System.Collections;

namespace Velmora.Game.Web;

/// <summary>The patient login of the chat and the web store: a connection that breaks gets a second and a third chance.</summary>
public sealed partial class AIChatWebView
{
    private const int AUTH_MAX_ATTEMPTS = 3;
    private const int AUTH_FIRST_TIMEOUT_S = 15;
    private const int AUTH_RETRY_TIMEOUT_S = 8;
    private const double AUTH_RETRY_BASE_DELAY_S = 2;
    private const double AUTH_TOTAL_BUDGET_S = 20;
    private const double AUTH_RETRY_COOLDOWN_S = 60;

    /// <summary>Until then a login that fails isn't tried again: the network has just proved to be down.</summary>
    private static double s_authRetryBlockedUntil;

    /// <summary>
    /// Transport means that no HTTP status came back, Http that the call failed with one. Refused
    /// and BadResponse are for calls that succeeded but whose answer denies the login or can't be
    /// used.
    /// </summary>
    public enum AuthFailure { None = 0, Transport = 1, Http = 2, Refused = 3, BadResponse = 4 }

    /// <summary>How a login has gone.</summary>
    public sealed class AuthAttemptResult
    {
        /// <summary>Null unless the login was accepted.</summary>
        public GameAuthResponse? Response;

        /// <summary>Of the last attempt.</summary>
        public AuthFailure Failure;
        public string Error = "";
        /// <summary>
        /// Keeps the first error text even if a later attempt succeeds, while Error is written anew
        /// each time.
        /// </summary>
        public string FirstError = "";
        /// <summary>
        /// Decides IsRefusal for an Http failure: 401 and 403 are refusals, while 400, 408, 429 and
        /// 500 aren't.
        /// </summary>
        public long HttpCode;
        public bool TimedOut;
        public bool CertError;
        public int Attempts;
        public int ElapsedMs;

        /// <summary>The website doesn't want this player, so a login from before is worth nothing either.</summary>
        public bool IsRefusal => Failure == AuthFailure.Refused || (Failure == AuthFailure.Http && HttpCode is > 400 and < 500 and not (408 or 429));
    }

    private static IEnumerator AuthWithRetry(GameAuthRequest authData, AuthAttemptResult result)
    {
        // Taken before the first wait, so that Confirm gets the server, player and generation with
        // which the login began, however long the attempts last.
        var (server, player, generation) = (GetChatUrl(), authData.game_player_id, WebAccountIdentity.Generation);
        var start = Clock.RealTime;
        authData.expected_user_id = WebAccountIdentity.ExpectedUserId(server, player);
        for (result.Attempts = 1; ; result.Attempts++)
        {
            // Each attempt is timed from its own start and signed anew, since the waits before it
            // may have taken many seconds.
            var (began, patience) = (Clock.RealTime, result.Attempts == 1 ? AUTH_FIRST_TIMEOUT_S : AUTH_RETRY_TIMEOUT_S);
            (authData.timestamp, authData.signature) = Signature.Now(player);
            using (var call = new ServerRequest("[AIChatWebView] auth", AUTH_API_URL, patience) { Json = WireJson.Write(authData) }.Send())
            {
                yield return call;
                Judge(call, result, answer => WebAccountIdentity.Confirm(server, player, answer.user_id, generation));
            }

            if (result.FirstError.Length == 0) result.FirstError = result.Error;
            // Success ends here too, as does any answer with a status: asking again is only for a
            // connection that broke.
            if (result.Failure != AuthFailure.Transport) break;

            // Judge knows a timeout by its error text. A failure that used nine tenths of its
            // patience counts as one too: 13.5 s of 15, or 7.2 s of 8.
            result.TimedOut |= Clock.RealTime - began >= 0.9 * patience;
            // Doubles with each attempt and varies by half either way: 1 to 3 s after the first, 2
            // to 6 s after the second.
            var pause = Chance.Range(0.5f, 1.5f) * Math.Pow(2, result.Attempts - 1) * AUTH_RETRY_BASE_DELAY_S;
            // The pause and a full retry must still fit the budget. After 9 s with a pause of 2.5
            // s, 9 + 2.5 + 8 = 19.5 fits into 20; after 10 s it no longer does.
            var mayTryAgain = result is { TimedOut: false, CertError: false, Attempts: < AUTH_MAX_ATTEMPTS }
                && Clock.RealTime - start + pause + AUTH_RETRY_TIMEOUT_S <= AUTH_TOTAL_BUDGET_S
                && Http.Network != NetworkState.NotReachable
                && Clock.RealTime >= s_authRetryBlockedUntil;
            if (!mayTryAgain)
            {
                // Set at every giving up, also when the cooldown itself forbade the retry, so
                // logins that keep failing push it further on.
                s_authRetryBlockedUntil = Clock.RealTime + AUTH_RETRY_COOLDOWN_S;
                break;
            }

            Log.Warning(FormattableString.Invariant($"[AIChatWebView] Auth attempt {result.Attempts} failed ({result.Error}), retry in {pause:0.0}s"));
            yield return Wait.RealSeconds((float)pause);
        }

        // An accepted login proves that the network works, so the cooldown ends early.
        if (result.Response is not null) s_authRetryBlockedUntil = 0;
        result.ElapsedMs = MsSince(start);
    }

    /// <summary>
    /// Overwrites what the attempt before left in the error, status and flags. Response is set only
    /// when Failure becomes None.
    /// </summary>
    private static void Judge(ServerCall call, AuthAttemptResult result, Func<GameAuthResponse, bool> isSameAccount)
    {
        (result.Error, result.HttpCode) = (call.Error, call.Status);
        result.TimedOut = call.Error.Contains("timeout", StringComparison.OrdinalIgnoreCase);
        result.CertError = call.Error.Contains("certificate", StringComparison.OrdinalIgnoreCase);
        if (!call.Succeeded)
        {
            result.Failure = call.Status == 0 ? AuthFailure.Transport : AuthFailure.Http;
            if (TryReadServerError(call.Text) is { } reason) result.Error += $" ({reason})";
            return;
        }

        // The order counts: isSameAccount is asked only about an answer that isn't a denial and
        // has a token. Without a token, or when it says no, the login ends as Refused.
        var answer = call.Read(GameAuthResponseReader.Read<GameAuthResponse>);
        (result.Failure, result.Error) = answer switch
        {
            null => (AuthFailure.BadResponse, "Invalid account identity response"),
            { success: false } => (AuthFailure.Refused, answer.error ?? "unknown"),
            { token.Length: > 0 } when isSameAccount(answer) => (AuthFailure.None, ""),
            _ => (AuthFailure.Refused, "account_identity_changed"),
        };
        if (result.Failure == AuthFailure.None) result.Response = answer;
    }

    private static string? TryReadServerError(string body)
    {
        // A body that isn't a JSON object, such as an HTML error page, never reaches the reader.
        // Null leaves Judge with the plain error.
        if (!body.TrimStart().StartsWith('{')) return null;
        try
        {
            return ClipForAnalytics(JsonMapper.Read<GameAuthResponse>(body)?.error) is { Length: > 0 } error ? error : null;
        }
        catch (FormatException)
        {
            return null;
        }
    }

    /// <summary>
    /// Null becomes an empty text, and longer ones keep their first 80 characters.
    /// </summary>
    private static string ClipForAnalytics(string? text) => text is null ? "" : text[..Math.Min(text.Length, 80)];

    /// <param name="flow">"chat" or "store".</param>
    private static void ReportAuthIssue(string flow, string outcome, AuthAttemptResult result) => ZIRerarerir.TrackEvent(
        "chat_auth_issue",
        "chat",
        ("flow", flow),
        ("outcome", outcome),
        ("attempts", result.Attempts),
        ("first_error", ClipForAnalytics(result.FirstError)),
        ("error", ClipForAnalytics(result.Error)),
        ("http_code", result.HttpCode),
        ("wait_ms", result.ElapsedMs),
        ("reachability", Http.Network.ToString()));
}
