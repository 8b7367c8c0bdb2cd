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
    private readonly List<Action> _early = [];
    private string _session = "";
    private string _mainFrame = "";
    private string _address = "";
    private string _document = "";
    private int? _entryBefore;
    private int _window;
    private bool _isHidden;
    private string _hearing = "";

    /// <summary>False while the browser shows nothing yet, or its own words about an error: both are white, and would flash before the next page.</summary>
    private bool _showsPage;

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
    public void Tell(string method, object? details = null, Action? refused = null)
    {
        lock (_early)
        {
            if (_session.Length > 0) Send();
            else _early.Add(Send);
        }

        void Send() => _browser.Tell(method, details, _session, refused);
    }

    /// <summary>Tells the page in the browser's own way whether anybody sees it.</summary>
    public void Hide(bool isHidden)
    {
        _isHidden = isHidden;
        if (_window == 0) return;
        Tell("Emulation.setFocusEmulationEnabled", new { enabled = !isHidden });
        _browser.Tell("Browser.setWindowBounds", new { windowId = _window, bounds = new { windowState = isHidden ? "minimized" : "normal" } });
    }

    /// <summary>What pages may play, these and those to come.</summary>
    public void LetHear(bool music, bool sounds)
    {
        _hearing = PageScripts.LetHear(music, sounds);
        foreach (var (session, context) in _origins.Keys) LetHear(session, context);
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
                if (_showsPage) _view.Take(details.GetProperty("data").GetBytesFromBase64());
                break;
            case "Page.frameNavigated" when details.GetProperty("frame") is var frame && frame.GetProperty("id").ValueEquals(_mainFrame):
                _showsPage = _address.Length > 0 && !frame.TryGetProperty("unreachableUrl", out _);
                break;
            case "Page.lifecycleEvent" when _showsPage && Text("name") == "firstPaint" && Text("frameId") == _mainFrame:
                // Many pages count on a white one.
                SetGround(Color.White);
                break;
            case "Page.javascriptDialogOpening" when Text("message") == PageScripts.Microphone:
                AskForMicrophone(session);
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
                if (name == "Page.navigatedWithinDocument" && Text("frameId") == _mainFrame) _view.Report(_view.Moved, Text("url"));
                _ = ReadHistory();
                break;
            case "Page.loadEventFired" when isPage && _address.Length > 0:
                // A page that holds nothing but frames paints nothing itself.
                SetGround(Color.White);
                // Earlier it lets many pages crash while they load.
                Tell("Emulation.setFocusEmulationEnabled", new { enabled = !_isHidden });
                _view.Report(_view.Loaded, _address);
                break;
            case "Network.requestWillBeSent" when IsForeign(Text("documentURL")):
                _browser.Tell("Runtime.evaluate", new { expression = PageScripts.DropFrames }, session);
                Leave(Text("documentURL"));
                break;
            case "Network.loadingFailed" when isPage && Text("type") == "Document" && (_document.Length == 0 || Text("requestId") == _document) && !details.GetProperty("canceled").GetBoolean():
                Log.Warning($"[Web] {WebView.HostAndPath(_address)}: {Text("errorText")}");
                _view.Report(_view.Failed, Text("errorText") == "net::ERR_HTTP_RESPONSE_CODE_FAILURE" ? WebTrouble.Refused : WebTrouble.NoConnection);
                break;
            case "Network.responseReceived" when details.GetProperty("response") is var response && response.GetProperty("status").GetInt32() is >= 400 and var status:
                _view.Report(_view.HttpFailed, $"{status} {WebView.HostAndPath(response.GetProperty("url").GetString()!)}");
                break;
            case "Inspector.targetCrashed" when isPage:
                _view.Report(_view.Failed, WebTrouble.Crashed);
                break;
            case "Runtime.executionContextCreated" when details.GetProperty("context") is var context:
                _origins[(session, context.GetProperty("id").GetInt32())] = context.GetProperty("origin").GetString()!;
                LetHear(session, context.GetProperty("id").GetInt32());
                break;
            case "Runtime.executionContextDestroyed":
                _origins.TryRemove((session, details.GetProperty("executionContextId").GetInt32()), out _);
                break;
            case "Runtime.executionContextsCleared":
                foreach (var context in _origins.Keys.Where(context => context.Session == session)) _origins.TryRemove(context, out _);
                break;
            case "Runtime.bindingCalled" when Text("name") == PageScripts.Bridge:
                var speaker = _origins.GetValueOrDefault((session, details.GetProperty("executionContextId").GetInt32()), "");
                _view.Report(_view.Said, new WebMessage(Text("payload"), speaker));
                break;
            case "Runtime.bindingCalled":
                Leave(Text("payload"));
                break;
        }
    }

    private void AskForMicrophone(string session)
    {
        var origin = new Uri(_address).GetLeftPart(UriPartial.Authority);
        _view.Report(_view.Asked, new WebQuestion(WebQuestion.Microphone, "", (accept, _) =>
        {
            if (accept) _browser.Tell("Browser.setPermission", new { permission = new { name = "microphone" }, setting = "granted", origin });
            _browser.Tell("Page.handleJavaScriptDialog", new { accept }, session);
        }));
    }

    /// <summary>What is to be seen where a page paints nothing, or nothing yet.</summary>
    private void SetGround(Color color)
    {
        Tell("Emulation.setDefaultBackgroundColorOverride", new { color = new { r = Byte(color.R), g = Byte(color.G), b = Byte(color.B) } });

        static int Byte(float part) => (int)MathF.Round(part * 255);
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
        if (isPage && _mainFrame.Length > 0)
        {
            _browser.Tell("Target.closeTarget", new { targetId = target.GetProperty("targetId").GetString() });
            return;
        }

        foreach (var domain in new[] { "Page", "Runtime", "Network" }) _browser.Tell($"{domain}.enable", null, session);
        _browser.Tell("Runtime.addBinding", new { name = PageScripts.Bridge }, session);
        _browser.Tell("Runtime.addBinding", new { name = PageScripts.Leave, executionContextName = HiddenWorld }, session);
        var scripts = new object[] { new { source = PageScripts.Links, worldName = HiddenWorld }, new { source = PageScripts.InPage } }
            .Select(script => _browser.Ask("Page.addScriptToEvaluateOnNewDocument", script, session)).ToArray();
        Attach(session, "iframe");
        _browser.Tell("Runtime.runIfWaitingForDebugger", null, session);
        if (!isPage) return;
        _mainFrame = target.GetProperty("targetId").GetString()!;
        _browser.Tell("Page.setLifecycleEventsEnabled", new { enabled = true }, session);
        _ = Begin(session, Task.WhenAll(scripts));
    }

    /// <summary>A first page that is opened before the scripts have arrived would never get them.</summary>
    private async Task Begin(string session, Task scripts)
    {
        try
        {
            await scripts.ConfigureAwait(false);
            var window = await _browser.Ask("Browser.getWindowForTarget", null, session).ConfigureAwait(false);
            _window = window.TryGetProperty("windowId", out var id) ? id.GetInt32() : 0;
        }
        catch (Exception exception) when (exception is InvalidOperationException or IOException)
        {
            Log.Warning($"[Web] {exception.Message}");
        }

        lock (_early)
        {
            _session = session;
            foreach (var send in _early) send();
            _early.Clear();
        }

        if (_isHidden) Hide(true);
    }

    private void LetHear(string session, int contextId)
    {
        if (_hearing.Length > 0) _browser.Tell("Runtime.evaluate", new { expression = _hearing, contextId }, session);
    }

    private void Attach(string? session, string type) =>
        _browser.Tell("Target.setAutoAttach", new { autoAttach = true, waitForDebuggerOnStart = true, flatten = true, filter = new[] { new { type } } }, session);
}
