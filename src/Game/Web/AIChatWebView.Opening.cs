using System.Collections;

namespace Velmora.Game.Web;

/// <summary>The way into the chat: who the player is, a login, the page.</summary>
public sealed partial class AIChatWebView
{
    private const string Source = "android";

    /// <summary>How long the page waits for what it goes by, once the player is logged in.</summary>
    private const double Patience = 2;

    /// <summary>Opens the chat.</summary>
    public static void CreateAndShow(SceneObject parent) => Open(parent, new AIChatWebView(isAiChat: true)).ShowChat();

    /// <summary>Logs in and shows the chat's page, also when this view has failed to before.</summary>
    public void ShowChat()
    {
        _cover.Wait();
        StartRoutine(EnterChat());
    }

    private IEnumerator EnterChat()
    {
        _openedAt = Clock.RealTime;
        // Who is in the chat depends on what the player has read.
        var telling = StartRoutine(SaveVaultClient.BringUpToDate());
        var route = ResolveRoute();
        if (GetPlayerId() is not { Length: > 0 } player)
        {
            ShowIdentityUnavailable();
            yield break;
        }

        Log.Info($"[AIChatWebView] Using server: {route.Url} (route={route.Origin}, hearts={route.HeartsBridge}, country={ChatRouting.EffectiveCountry()})");
        var result = new AuthAttemptResult();
        try
        {
            yield return AuthWithRetry(BuildAuthRequest(player, GetPlayerName(), null, Source, GetCurrentHearts()), result);
        }
        finally
        {
            // Closed before there was an answer, it took no time worth telling.
            _authenticationWaitMs = result.ElapsedMs;
            TrackEntryPhase("authentication", result.ElapsedMs, result.Response is not null ? "ok" : result.ElapsedMs > 0 ? "error" : "aborted");
        }

        if (TakeLogin(player, result, "chat") is not { } login)
        {
            ShowIdentityUnavailable();
            yield break;
        }

        // The page asks at once who is there, and may sell something. The browser isn't ready any sooner.
        var balance = StartRoutine(StartBalanceSession(player));
        for (var end = Clock.RealTime + Patience; !(balance.IsDone && telling.IsDone) && Clock.RealTime < end;) yield return null;
        var isLate = !telling.IsDone;
        ShowPage(string.IsNullOrEmpty(login.chat_url) ? $"{GetChatUrl()}/tvlane/mobile.php?game_token={Uri.EscapeDataString(login.token!)}&embedded=1&source={Source}" : login.chat_url);
        if (!isLate) yield break;
        // It has asked too early, and does so again.
        yield return telling;
        if (IsOurPage) _web.Run("if (window.onUnitySaved) window.onUnitySaved();");
    }

    /// <summary>What opens the pages: the new login, or the last good one while the website can't be reached. Null without either.</summary>
    private static CachedAuth? TakeLogin(string player, AuthAttemptResult result, string flow)
    {
        if (result.Response is { } response)
        {
            Guard.Run("[AIChatWebView] auth cache save", () => RememberAuth(player, response));
            if (result.Attempts > 1) ReportAuthIssue(flow, "recovered", result);
            Log.Info($"[AIChatWebView] Auth successful, token received{(result.Attempts > 1 ? $" (attempt {result.Attempts})" : "")}");
            return new CachedAuth { token = response.token, chat_url = response.chat_url };
        }

        Log.Error($"[AIChatWebView] {flow} auth failed ({result.Failure}): {result.Error}");
        var known = GetFallbackAuth(player, result);
        ReportAuthIssue(flow, known is not null ? "cached_token" : result.IsRefusal ? "refused" : "no_token", result);
        return known;
    }

    private void ShowIdentityUnavailable()
    {
        Log.Warning("[AIChatWebView] Account identity is not ready or conflicts with the saved binding");
        HideChat();
        UIManager.Say(Localiz.G("ChatIdentityUnavailable"));
    }
}
