/*
 * Steers what the page loads through the browser's Fetch commands. WatchRequests says which
 * requests the browser holds back; Paused then looks at a held one and lets it go on, stops it, or
 * hands it to Answer, which fetches from the game's servers. A held request hangs until a command
 * with its requestId settles it, so a new path through here must end in one. Addresses for other
 * programs, whether from Go or a Location header, end in Leave, which reports them to the view.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Velmora.Engine.Net;

namespace Velmora.Engine.Web;

/// <summary>What the page loads: documents are looked at first, and the game's own hosts are answered by its servers.</summary>
internal sealed partial class WebPage
{
    public void Go(string url)
    {
        if (IsForeign(url)) Leave(url);
        else if (Uri.TryCreate(url, UriKind.Absolute, out var parsed) && parsed.Scheme is "https" or "http")
        {
            if (!_showsPage) SetGround(_view.Color);
            Tell("Page.navigate", new { url });
        }
        else Log.Warning("[Web] What is no web address is not opened.");
    }

    private static bool IsForeign(string url) => Regex.IsMatch(url, PageScripts.Foreign, RegexOptions.IgnoreCase);

    private void WatchRequests()
    {
        // Documents are held twice, before they are sent and when their answer arrives, since a
        // redirect shows its Location only then.
        object[] patterns =
        [
            new { urlPattern = "*", resourceType = "Document" },
            new { urlPattern = "*", resourceType = "Document", requestStage = "Response" },
            .. Http.MappedHosts.Select(host => new { urlPattern = $"https://{host}/*" }),
        ];
        _browser.Tell("Fetch.enable", new { patterns, handleAuthRequests = true });
    }

    /// <summary>A document, or anything from a host that is mapped, is about to be loaded; or a document's answer has come.</summary>
    private void Paused(JsonElement details)
    {
        var requestId = details.GetProperty("requestId").GetString()!;
        var request = details.GetProperty("request");
        var url = new Uri(request.GetProperty("url").GetString()!);
        // A status code marks the second stop. The address was reported at the first.
        if (details.TryGetProperty("responseStatusCode", out _))
        {
            if (!LeadsAway(requestId, LocationIn(details.GetProperty("responseHeaders")))) Continue();
            return;
        }

        // A load that failed also comes back, without a status code. It must not be reported as
        // started again or sent to the game's servers.
        var hasFailed = details.TryGetProperty("responseErrorReason", out _);
        if (!hasFailed && details.GetProperty("resourceType").ValueEquals("Document") && details.GetProperty("frameId").ValueEquals(_mainFrame))
        {
            // Checked before _address changes, so a hooked address leaves the current one in
            // place.
            if (_view.Hook?.IsMatch(url.AbsoluteUri) == true)
            {
                Stop(requestId);
                _view.Report(_view.Hooked, url.AbsoluteUri);
                return;
            }

            _address = url.AbsoluteUri;
            // Frames in the page may fail without it.
            _document = details.TryGetProperty("networkId", out var id) ? id.GetString()! : "";
            _view.Report(_view.Started, _address);
        }

        var address = Http.Resolve(url);
        // The order is built before Answer first waits, because the event's details are gone after
        // the call. Answer itself isn't awaited, as that would hold up later events.
        if (hasFailed || address == url) Continue();
        else _ = Answer(requestId, HostAnswers.OrderFor(request, address));

        void Continue() => _browser.Tell("Fetch.continueRequest", new { requestId });
    }

    /// <summary>Fetches from the game's own servers what the page expects of a host on the web.</summary>
    private async Task Answer(string requestId, HttpRequestMessage order)
    {
        try
        {
            var answer = await HostAnswers.Get(order).ConfigureAwait(false);
            if (!LeadsAway(requestId, answer.Location))
                _browser.Tell("Fetch.fulfillRequest", new { requestId, responseCode = answer.Status, responseHeaders = answer.Headers, body = answer.Body });
        }
        catch (Exception exception)
        {
            Log.Warning($"[Web] {order.RequestUri!.AbsolutePath}: {exception.Message}");
            // Without this the page would wait forever for the request.
            _browser.Tell("Fetch.failRequest", new { requestId, errorReason = "ConnectionFailed" });
        }
    }

    private static string? LocationIn(JsonElement headers)
    {
        foreach (var header in headers.EnumerateArray())
            if (header.GetProperty("name").GetString()!.Equals("Location", StringComparison.OrdinalIgnoreCase)) return header.GetProperty("value").GetString();
        return null;
    }

    /// <summary>Servers lead to other programs too.</summary>
    private bool LeadsAway(string requestId, string? location)
    {
        if (location is null || !IsForeign(location)) return false;
        Stop(requestId);
        Leave(location);
        // Tells the caller that the request is already settled.
        return true;
    }

    /// <summary>The page that is shown stays.</summary>
    private void Stop(string requestId) => _browser.Tell("Fetch.failRequest", new { requestId, errorReason = "Aborted" });

    private void Leave(string url) => _view.Report(_view.Hook?.IsMatch(url) == true ? _view.Hooked : _view.Started, url);
}
