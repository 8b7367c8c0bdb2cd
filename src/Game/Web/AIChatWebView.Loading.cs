using Velmora.Engine.Web;

namespace Velmora.Game.Web;

/// <summary>What becomes of a page on its way and later: it comes, it is refused, it stops.</summary>
public sealed partial class AIChatWebView
{
    /// <summary>In seconds. A page that stops is shown again by itself, but not again and again.</summary>
    private const double BetweenRecoveries = 60;

    private double _recoveredAt = double.NegativeInfinity;
    private bool _hasFailed;

    private void OnStarted(string url)
    {
        if (!IsWebAddress(url)) return;
        (_address, _place, _hasFailed) = (url, "", false);
        s_lastPageHostPath = WebView.HostAndPath(url);
        if (_loadPending && _pageStartedMs < 0) _pageStartedMs = MsSince(_loadStartedAt);
        Log.Info($"[AIChatWebView] Started: {s_lastPageHostPath}");
    }

    private void OnLoaded(string url)
    {
        Log.Info($"[AIChatWebView] Loaded: {WebView.HostAndPath(url)}");
        if (_loadPending) ReportPageLoad(_loadErr ? "error" : "ok", url);
        // The browser's own page about an error stays covered.
        if (!_hasFailed) _cover.Lift();
        _hasFailed = false;
        RunPageScripts();
    }

    private void OnFailed(WebTrouble trouble)
    {
        if (trouble == WebTrouble.Crashed && Recover()) return;
        _cover.ShowProblem(trouble);
        _hasFailed = true;
        if (!_loadPending) return;
        _loadErr = true;
        Log.Error($"[AIChatWebView] Error: {trouble}");
    }

    private void OnHttpFailed(string what)
    {
        // The page has been open for longer than its login holds. With a new one it goes on where it was.
        if (what.StartsWith("401 ", StringComparison.Ordinal) && Settings.IsOurPage($"https://{what[4..]}") && Clock.RealTime - _loadStartedAt > LeastLeftOfToken)
        {
            // Once, however many requests of the page are refused.
            _loadStartedAt = Clock.RealTime;
            TryAgain();
            return;
        }

        if (!_loadPending) return;
        _loadHttpErrs++;
        Log.Error($"[AIChatWebView] HTTP Error: {what} page={s_lastPageHostPath}");
    }

    private void OnBrowserEnded()
    {
        if (!IsAvailable())
        {
            // Without an address the page is still on its way, and finds out by itself.
            if (_address.Length > 0) ShowOutside(_address);
        }
        else if (!Recover()) _cover.ShowProblem(WebTrouble.Crashed);
    }

    /// <summary>Shows the page again that has stopped, where the player was.</summary>
    private bool Recover()
    {
        if (Clock.RealTime < _recoveredAt + BetweenRecoveries) return false;
        _recoveredAt = Clock.RealTime;
        if (_address.Length == 0) return true;
        _cover.Wait();
        _web.Open(_address + _place);
        return true;
    }

    private void TryAgain()
    {
        if (_isAiChat) ShowChat();
        else if (_isStore) ShowStore();
        else LogInAndShow(_address);
    }
}
