using System.Collections.Concurrent;
using System.Text.Json;

namespace Velmora.Engine.Web;

/// <summary>The one page that a browser shows to a view: where it goes, what it says, what it asks.</summary>
internal sealed partial class WebPage
{
    /// <summary>Our own scripts run where those of the page can't reach them.</summary>
    private const string HiddenWorld = "game";

    private readonly IBrowser _browser;
    private readonly WebView _view;
    private readonly ConcurrentDictionary<(string Session, int Context), string> _origins = new();
    private readonly List<(string Method, object? Details)> _early = [];
    private string _session = "";
    private string _mainFrame = "";
    private string _address = "";
    private string _document = "";
    private int? _entryBefore;

    public WebPage(IBrowser browser, WebView view)
    {
        (_browser, _view) = (browser, view);
        browser.Happened += Handle;
        WatchRequests();
        // Else they lie in the player's own folder, and nobody has asked him.
        browser.Tell("Browser.setDownloadBehavior", new { behavior = "deny" });
        Attach(null, "page");
    }

    public bool CanGoBack => _entryBefore is not null;

    public void Back()
    {
        if (_entryBefore is { } entryId) Tell("Page.navigateToHistoryEntry", new { entryId });
        // Once only, until the page has moved: one that hangs never will.
        _entryBefore = null;
    }

    /// <summary>Sends a command to the page, or as soon as there is one.</summary>
    public void Tell(string method, object? details = null)
    {
        lock (_early)
        {
            if (_session.Length > 0) _browser.Tell(method, details, _session);
            else _early.Add((method, details));
        }
    }

    /// <summary>What a script gives, as text.</summary>
    public async Task<string> Read(string script)
    {
        var answer = await _browser.Ask("Runtime.evaluate", new { expression = script, returnByValue = true }, _session);
        return answer.GetProperty("result").TryGetProperty("value", out var value) ? value.ToString() : "";
    }

    private void Handle(string session, string name, JsonElement details)
    {
        string Text(string member) => details.GetProperty(member).GetString()!;
        var isPage = session == _session;
        switch (name)
        {
            case "Target.attachedToTarget":
                Attached(Text("sessionId"), details.GetProperty("targetInfo"));
                break;
            case "Fetch.requestPaused":
                Paused(details);
                break;
            case "Fetch.authRequired":
                // The browser would ask for a name and a password in a window that nobody sees.
                _browser.Tell("Fetch.continueWithAuth", new { requestId = Text("requestId"), authChallengeResponse = new { response = "CancelAuth" } });
                break;
            case "Page.screencastFrame":
                // At once: a browser that waits for this drops pictures, and one of them may be the last.
                Tell("Page.screencastFrameAck", new { sessionId = details.GetProperty("sessionId").GetInt32() });
                _view.Take(details.GetProperty("data").GetBytesFromBase64());
                break;
            case "Page.javascriptDialogOpening":
                _view.Report(_view.Asked, new WebQuestion(Text("type"), Text("message"), (accept, promptText) =>
                    _browser.Tell("Page.handleJavaScriptDialog", new { accept, promptText }, session)));
                break;
            case "Page.windowOpen":
                // The window itself is closed as soon as it attaches.
                Go(Text("url"));
                break;
            case "Page.frameStoppedLoading" or "Page.navigatedWithinDocument" when isPage:
                _ = ReadHistory();
                break;
            case "Page.loadEventFired" when isPage && _address.Length > 0:
                // Earlier it lets many pages crash while they load.
                Tell("Emulation.setFocusEmulationEnabled", new { enabled = true });
                _view.Report(_view.Loaded, _address);
                break;
            case "Network.requestWillBeSent" when IsForeign(Text("documentURL")):
                _browser.Tell("Runtime.evaluate", new { expression = PageScripts.DropFrames }, session);
                Leave(Text("documentURL"));
                break;
            case "Network.loadingFailed" when isPage && Text("type") == "Document" && (_document.Length == 0 || Text("requestId") == _document) && !details.GetProperty("canceled").GetBoolean():
                _view.Report(_view.Failed, Text("errorText"));
                break;
            case "Network.responseReceived" when details.GetProperty("response") is var response && response.GetProperty("status").GetInt32() is >= 400 and var status:
                _view.Report(_view.HttpFailed, $"{status} {WebView.HostAndPath(response.GetProperty("url").GetString()!)}");
                break;
            case "Inspector.targetCrashed" when isPage:
                _view.Report(_view.Failed, "The page has crashed.");
                break;
            case "Runtime.executionContextCreated" when details.GetProperty("context") is var context:
                _origins[(session, context.GetProperty("id").GetInt32())] = context.GetProperty("origin").GetString()!;
                break;
            case "Runtime.bindingCalled" when Text("name") == PageScripts.Bridge:
                var origin = _origins.GetValueOrDefault((session, details.GetProperty("executionContextId").GetInt32()), "");
                _view.Report(_view.Said, new WebMessage(Text("payload"), origin));
                break;
            case "Runtime.bindingCalled":
                Leave(Text("payload"));
                break;
        }
    }

    private async Task ReadHistory()
    {
        try
        {
            var history = await _browser.Ask("Page.getNavigationHistory", null, _session).ConfigureAwait(false);
            var entry = history.GetProperty("entries").EnumerateArray().ElementAtOrDefault(history.GetProperty("currentIndex").GetInt32() - 1);
            // The browser has begun with an empty page.
            var hasOne = entry.ValueKind != JsonValueKind.Undefined && !entry.GetProperty("url").ValueEquals("about:blank");
            _entryBefore = hasOne ? entry.GetProperty("id").GetInt32() : null;
        }
        catch (Exception exception) when (exception is InvalidOperationException or IOException)
        {
            // Already on the way to the next page, after which it is read again.
        }
    }

    /// <summary>The page itself, a frame of another site, which has a process of its own, or a window that got past the script.</summary>
    private void Attached(string session, JsonElement target)
    {
        var isPage = target.GetProperty("type").ValueEquals("page");
        if (isPage && _session.Length > 0)
        {
            _browser.Tell("Target.closeTarget", new { targetId = target.GetProperty("targetId").GetString() });
            return;
        }

        foreach (var domain in new[] { "Page", "Runtime", "Network" }) _browser.Tell($"{domain}.enable", null, session);
        _browser.Tell("Runtime.addBinding", new { name = PageScripts.Bridge }, session);
        _browser.Tell("Runtime.addBinding", new { name = PageScripts.Leave, executionContextName = HiddenWorld }, session);
        _browser.Tell("Page.addScriptToEvaluateOnNewDocument", new { source = PageScripts.Links, worldName = HiddenWorld }, session);
        _browser.Tell("Page.addScriptToEvaluateOnNewDocument", new { source = PageScripts.OneWindow }, session);
        Attach(session, "iframe");
        _browser.Tell("Runtime.runIfWaitingForDebugger", null, session);
        if (!isPage) return;

        lock (_early)
        {
            (_session, _mainFrame) = (session, target.GetProperty("targetId").GetString()!);
            foreach (var (method, details) in _early) _browser.Tell(method, details, session);
            _early.Clear();
        }
    }

    private void Attach(string? session, string type) =>
        _browser.Tell("Target.setAutoAttach", new { autoAttach = true, waitForDebuggerOnStart = true, flatten = true, filter = new[] { new { type } } }, session);
}
