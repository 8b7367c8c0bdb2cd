using Velmora.Engine.Web;

namespace Velmora.Game.Web;

/// <summary>How pages load, for the reports.</summary>
public sealed partial class AIChatWebView
{
    private const int RES_ERR_CAP = 25;

    private static readonly HashSet<string> s_resourceErrors = [];
    private static string s_lastPageHostPath = "";
    private static int s_pageLoadsThisRun;

    private double _loadStartedAt;
    private int _pageStartedMs;
    private bool _loadPending;
    private bool _loadErr;
    private bool _hasFailed;
    private int _loadHttpErrs;
    private bool _loadWentBackground;
    private string _loadFirstPage = "";
    private string _loadSrc = "";

    /// <summary>When the chat was asked for; negative for any other page.</summary>
    private double _openedAt = -1;

    private int _authenticationWaitMs;

    private static int MsSince(double time) => (int)Math.Round((Clock.RealTime - time) * 1000);

    private void BeginPageLoadTiming(string url, string source)
    {
        (_loadStartedAt, _pageStartedMs, _loadHttpErrs) = (Clock.RealTime, -1, 0);
        (_loadPending, _loadErr, _loadWentBackground) = (true, false, false);
        (_loadFirstPage, _loadSrc) = (WebView.HostAndPath(url), source);
    }

    private void OnStarted(string url)
    {
        if (!IsWebAddress(url)) return;
        (_address, _place, _hasFailed) = (url, "", false);
        s_lastPageHostPath = WebView.HostAndPath(url);
        if (_loadPending && _pageStartedMs < 0) _pageStartedMs = MsSince(_loadStartedAt);
        Log.Info($"[AIChatWebView] Started: {s_lastPageHostPath}");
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

    private void OnLoaded(string url)
    {
        Log.Info($"[AIChatWebView] Loaded: {WebView.HostAndPath(url)}");
        if (_loadPending) ReportPageLoad(_loadErr ? "error" : "ok", url);
        // The browser's own page about an error stays covered.
        if (!_hasFailed) _cover.Lift();
        _hasFailed = false;
        RunPageScripts();
    }

    private void ReportClosedLoad()
    {
        if (_loadPending) ReportPageLoad("closed", null);
    }

    private void ReportPageLoad(string outcome, string? finishedUrl)
    {
        _loadPending = false;
        ZIRerarerir.TrackEvent(
            "chat_page_load",
            "chat",
            ("outcome", outcome),
            ("ms", MsSince(_loadStartedAt)),
            ("start_ms", _pageStartedMs),
            ("pre_ms", _openedAt < 0 ? -1 : (int)Math.Round((_loadStartedAt - _openedAt) * 1000)),
            // The player is asked when a page wants to hear, so the page is there by then.
            ("microphone_ms", 0),
            ("authentication_ms", _authenticationWaitMs),
            ("page", finishedUrl is null ? s_lastPageHostPath : WebView.HostAndPath(finishedUrl)),
            ("first_page", _loadFirstPage),
            ("ai", _isAiChat),
            ("src", _loadSrc),
            ("http_errs", _loadHttpErrs),
            ("bg", _loadWentBackground),
            ("nth", ++s_pageLoadsThisRun),
            ("net", Http.Network switch
            {
                NetworkState.ReachableViaLocalAreaNetwork => "wifi",
                NetworkState.ReachableViaCarrierDataNetwork => "cell",
                _ => "none",
            }));
    }

    private void TrackEntryPhase(string phase, int ms, string outcome) =>
        ZIRerarerir.TrackEvent("chat_entry_phase", "chat", ("phase", phase), ("ms", ms), ("outcome", outcome), ("src", _isAiChat ? "chat" : "other"));

    /// <summary>A part of a page could not be loaded; each is reported once in a run.</summary>
    /// <param name="text">The element's tag and the address, as in "img|https://chat.example/a.png".</param>
    private static void TrackResourceError(string text)
    {
        var cut = text.IndexOf('|');
        var (tag, url) = cut < 0 ? ("", text) : (text[..cut], text[(cut + 1)..]);
        if (url.Length == 0 || s_resourceErrors.Count >= RES_ERR_CAP) return;

        var (host, path) = Uri.TryCreate(url, UriKind.Absolute, out var parsed) ? (parsed.Host, parsed.AbsolutePath) : ("", url.Split('?')[0]);
        if (!s_resourceErrors.Add(host + path)) return;
        Log.Warning($"[AIChatWebView] resource error: {host}{path} ({tag})");
        ZIRerarerir.TrackEvent("webview_resource_error", "chat", ("host", host), ("path", path), ("tag", tag));
    }
}
