using System.Text;
using System.Text.Json;
using Velmora.Engine.Web;

namespace Velmora.Engine.Testing;

/// <summary>
/// What a web view of a stage shows its pages with. It fetches documents as a browser does, from the game's own servers, but runs no
/// scripts: the test says what the page does.
/// </summary>
public sealed class StageBrowser
{
    private const string Session = "page";

    private readonly Lock _gate = new();
    private readonly List<string> _scripts = [];
    private readonly List<string> _commands = [];
    private Dictionary<string, string> _headers = [];
    private Run? _run;
    private string _loading = "";

    /// <summary>A view shows pages at present.</summary>
    public bool IsRunning => _run is { End.Task.IsCompleted: false };

    /// <summary>Of the page that is shown.</summary>
    public string Address { get; private set; } = "";

    /// <summary>The document that a server of the game has sent for it.</summary>
    public string Html { get; private set; } = "";

    /// <summary>One page gives way to the next, and the browser films neither.</summary>
    public bool IsBetweenPages { get; set; }

    /// <summary>What the game has run in the page since it was opened.</summary>
    public IReadOnlyList<string> Scripts
    {
        get { lock (_gate) return [.. _scripts]; }
    }

    /// <summary>Every command with its details, as "Input.insertText {…}".</summary>
    public IReadOnlyList<string> Commands
    {
        get { lock (_gate) return [.. _commands]; }
    }

    /// <summary>Follows a link, or does what a script or a server does to get to another page.</summary>
    public void Go(string url) => Go(url, new { url, method = "GET", headers = _headers });

    /// <summary>Sends a form of the page.</summary>
    /// <param name="fields">As in "name=value".</param>
    public void Send(string url, string fields) => Go(url, new
    {
        url,
        method = "POST",
        headers = new Dictionary<string, string>(_headers) { ["Content-Type"] = "application/x-www-form-urlencoded" },
        postDataEntries = new[] { new { bytes = Encoding.UTF8.GetBytes(fields) } },
    });

    /// <summary>A frame in the page can't be loaded.</summary>
    public void LoseFrame() => Fail("frame");

    /// <summary>A script of the page says something to the game.</summary>
    /// <param name="origin">Of another site's frame; null for the page's own.</param>
    public void Say(string text, string? origin = null)
    {
        BeginScripts(origin ?? new Uri(Address).GetLeftPart(UriPartial.Authority));
        Tell("Runtime.bindingCalled", new { name = PageScripts.Bridge, payload = text, executionContextId = 1 });
    }

    /// <summary>Asks as a page does with <c>confirm</c>, <c>alert</c> or <c>prompt</c>.</summary>
    public void Ask(string kind, string text) => Tell("Page.javascriptDialogOpening", new { type = kind, message = text });

    /// <summary>The page goes to another place in itself, as in "#end".</summary>
    public void Move(string place) => Tell("Page.navigatedWithinDocument", new { frameId = "frame", url = new Uri(new Uri(Address), place).AbsoluteUri });

    /// <summary>A server answers a request of the page with an error.</summary>
    public void Refuse(string path, int status) => Tell("Network.responseReceived", new { response = new { status, url = new Uri(new Uri(Address), "/" + path).AbsoluteUri } });

    /// <summary>The page wants to use the microphone.</summary>
    public void AskToHear() => Ask("prompt", PageScripts.Microphone);

    /// <summary>The browser dies.</summary>
    /// <param name="hasLived">False for one that could not even start, like all others on this machine.</param>
    public void Die(bool hasLived = true) => _run?.End.TrySetResult(hasLived);

    /// <summary>The page has stopped working, and its browser lives on.</summary>
    public void Crash() => Tell("Inspector.targetCrashed", new { });

    internal IBrowser Start()
    {
        (Address, Html) = ("", "");
        lock (_gate) _commands.Clear();
        return _run = new Run(this);
    }

    private Task<JsonElement> Answer(string method, object? details, string? session)
    {
        var given = JsonSerializer.SerializeToElement(details ?? new { });
        lock (_gate) _commands.Add($"{method} {given}");
        switch (method)
        {
            case "Page.startScreencast" when IsBetweenPages:
                return Task.FromException<JsonElement>(new InvalidOperationException("Not attached to an active page"));
            case "Target.setAutoAttach" when session is null:
                Tell("Target.attachedToTarget", new { sessionId = Session, targetInfo = new { type = "page", targetId = "frame" } }, session: "");
                break;
            case "Network.setExtraHTTPHeaders":
                _headers = given.GetProperty("headers").Deserialize<Dictionary<string, string>>()!;
                break;
            case "Page.navigate":
                Go(given.GetProperty("url").GetString()!);
                break;
            case "Runtime.evaluate":
                lock (_gate) _scripts.Add(given.GetProperty("expression").GetString()!);
                break;
            case "Fetch.continueRequest":
                Show("");
                break;
            case "Fetch.fulfillRequest":
                Receive(given);
                break;
            case "Fetch.failRequest" when !given.GetProperty("errorReason").ValueEquals("Aborted"):
                Fail(_loading);
                Show("");
                break;
        }

        return Task.FromResult(JsonSerializer.SerializeToElement(new { result = new { }, entries = Array.Empty<object>(), currentIndex = 0, windowId = 1 }));
    }

    private void Go(string url, object request)
    {
        _loading = url;
        Tell("Fetch.requestPaused", new { requestId = url, networkId = url, frameId = "frame", resourceType = "Document", request });
    }

    private void Fail(string requestId, string errorText = "net::ERR_CONNECTION_FAILED") =>
        Tell("Network.loadingFailed", new { requestId, type = "Document", canceled = false, errorText });

    private void Receive(JsonElement answer)
    {
        var status = answer.GetProperty("responseCode").GetInt32();
        var location = answer.GetProperty("responseHeaders").EnumerateArray().FirstOrDefault(header => header.GetProperty("name").ValueEquals("Location"));
        if (location.ValueKind != JsonValueKind.Undefined)
        {
            Go(new Uri(new Uri(_loading), location.GetProperty("value").GetString()).AbsoluteUri);
            return;
        }

        var html = Encoding.UTF8.GetString(answer.GetProperty("body").GetBytesFromBase64());
        if (status >= 400) Tell("Network.responseReceived", new { response = new { status, url = _loading } });
        if (status >= 400 && html.Length == 0) Fail(_loading, "net::ERR_HTTP_RESPONSE_CODE_FAILURE");
        Show(html);
    }

    private void Show(string html)
    {
        (Address, Html) = (_loading, html);
        lock (_gate) _scripts.Clear();
        BeginScripts(new Uri(Address).GetLeftPart(UriPartial.Authority));
        Tell("Page.loadEventFired", new { });
    }

    private void BeginScripts(string origin) => Tell("Runtime.executionContextCreated", new { context = new { id = 1, origin } });

    private void Tell(string name, object details, string session = Session) => _run?.Raise(session, name, JsonSerializer.SerializeToElement(details));

    /// <summary>Each view has a browser of its own, and the next one may begin before the last has ended.</summary>
    private sealed class Run(StageBrowser stage) : IBrowser
    {
        public event Action<string, string, JsonElement>? Happened;

        public TaskCompletionSource<bool> End { get; } = new();

        Task<bool> IBrowser.Ended => End.Task;

        public void Raise(string session, string name, JsonElement details) => Happened?.Invoke(session, name, details);

        Task<JsonElement> IBrowser.Ask(string method, object? details, string? session) =>
            End.Task.IsCompleted || stage._run != this ? Task.FromException<JsonElement>(new IOException("The browser has ended.")) : stage.Answer(method, details, session);

        void IDisposable.Dispose() => End.TrySetResult(true);
    }
}
