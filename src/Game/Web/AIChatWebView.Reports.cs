/*
 * Times each page load and reports how it ended, and reports parts of pages that couldn't be
 * loaded. ShowPage calls BeginPageLoadTiming just before the browser opens the address, which
 * clears the view's counters and marks the load as pending. ReportPageLoad sends the one report
 * for it and clears the mark, so that closing the view adds a "closed" report only while a load is
 * still pending. The static fields outlive a view and are shared by the pages of a run.
 */
using Velmora.Engine.Web;

namespace Velmora.Game.Web;

/// <summary>How pages load, for the reports.</summary>
public sealed partial class AIChatWebView
{
    private const int RES_ERR_CAP = 25;

    private static readonly HashSet<string> s_resourceErrors = [];
    private static string s_lastPageHostPath = "";
    /// <summary>
    /// Counts reports, not openings: a load that was closed early takes a number too.
    /// </summary>
    private static int s_pageLoadsThisRun;

    private double _loadStartedAt;
    /// <summary>
    /// Milliseconds from the start of the load; -1 as long as the page hasn't started.
    /// </summary>
    private int _pageStartedMs;
    private bool _loadPending;
    private bool _loadErr;
    private int _loadHttpErrs;
    private bool _loadWentBackground;
    private string _loadFirstPage = "";
    private string _loadSrc = "";

    /// <summary>When the chat was asked for; negative for any other page.</summary>
    private double _openedAt = -1;

    /// <summary>
    /// EnterChat sets it when its login attempt ends, even without an answer; WebStoreAuthAndOpen
    /// doesn't.
    /// </summary>
    private int _authenticationWaitMs;

    private static int MsSince(double time) => (int)Math.Round((Clock.RealTime - time) * 1000);

    private void BeginPageLoadTiming(string url, string source)
    {
        (_loadStartedAt, _pageStartedMs, _loadHttpErrs) = (Clock.RealTime, -1, 0);
        (_loadPending, _loadErr, _loadWentBackground) = (true, false, false);
        (_loadFirstPage, _loadSrc) = (WebView.HostAndPath(url), source);
    }

    /// <summary>
    /// Has to run while the load's fields still belong to the page that is closing. Does nothing
    /// once the load has been reported.
    /// </summary>
    private void ReportClosedLoad()
    {
        if (_loadPending) ReportPageLoad("closed", null);
    }

    /// <summary>
    /// Without a finished address the report names the last known page instead. The time before the
    /// load is -1 unless the chat was asked for: opened at 10.0 and loading from 12.5 gives 2500.
    /// </summary>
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
        // Only the first bar divides, so an address may contain more of them. Without a bar the
        // whole text is the address and the tag is empty.
        var cut = text.IndexOf('|');
        var (tag, url) = cut < 0 ? ("", text) : (text[..cut], text[(cut + 1)..]);
        // The cap counts different addresses over the whole run: with 25 noted, a 26th is dropped
        // without a log line.
        if (url.Length == 0 || s_resourceErrors.Count >= RES_ERR_CAP) return;

        var (host, path) = Uri.TryCreate(url, UriKind.Absolute, out var parsed) ? (parsed.Host, parsed.AbsolutePath) : ("", url.Split('?')[0]);
        if (!s_resourceErrors.Add(host + path)) return;
        Log.Warning($"[AIChatWebView] resource error: {host}{path} ({tag})");
        ZIRerarerir.TrackEvent("webview_resource_error", "chat", ("host", host), ("path", path), ("tag", tag));
    }
}
