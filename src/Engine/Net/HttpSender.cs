/*
 * Turns an order into exactly one answer. Send checks the address, SendAndFollow walks the
 * redirects to a final response, and ReadBody collects its body under a size limit while reporting
 * progress. RequestFor builds a new request for each hop, because a request message can't be sent
 * twice. One cancellation token, joined from the caller's and the time limit, runs through all
 * these steps, and Send turns what they throw into failed answers. The two clients are shared by
 * all calls and keep no cookies.
 */
using System.Net;
using System.Security.Authentication;

namespace Velmora.Engine.Net;

/// <summary>Carries requests out, on workers. Never throws: every failure is an answer too.</summary>
internal static class HttpSender
{
    /// <summary>
    /// Counts hops after the first request, so up to eleven requests go out; the eleventh response
    /// is returned even if it redirects again.
    /// </summary>
    private const int MostRedirects = 10;

    private static readonly HttpClient Outside = Client(useProxy: true);
    private static readonly HttpClient ThisMachine = Client(useProxy: false);

    public static async Task<HttpAnswer> Send(HttpOrder order, int timeout, Action<long, long> received, CancellationToken cancel)
    {
        // Fires on the caller's abort or on the time limit, which counts in seconds and spans all
        // redirects and the body. A timeout of 0 or less sets no limit.
        using var deadline = CancellationTokenSource.CreateLinkedTokenSource(cancel);
        if (timeout > 0) deadline.CancelAfter(TimeSpan.FromSeconds(timeout));
        try
        {
            if (!Uri.TryCreate(order.Url, UriKind.Absolute, out var url) || !IsWeb(url))
                return HttpAnswer.Failed(HttpOutcome.ConnectionFailure, $"\"{order.Url}\" is no web address.");

            using var response = await SendAndFollow(order, url, deadline.Token).ConfigureAwait(false);
            var body = await ReadBody(response.Content, order.MostBytes, received, deadline.Token).ConfigureAwait(false);
            var status = (int)response.StatusCode;
            return status < 400
                ? new HttpAnswer(HttpOutcome.Success, status, "", body, HeadersOf(response))
                : new HttpAnswer(HttpOutcome.HttpStatus, status, $"HTTP {status} {response.ReasonPhrase}", body, HeadersOf(response));
        }
        catch (OperationCanceledException)
        {
            // Both causes arrive as the same exception; only the caller's own token tells an abort
            // from a timeout.
            return HttpAnswer.Failed(HttpOutcome.ConnectionFailure, cancel.IsCancellationRequested ? "The request was aborted." : "Request timeout");
        }
        catch (InvalidDataException exception)
        {
            // ReadBody throws this when the body exceeds the order's limit.
            return HttpAnswer.Failed(HttpOutcome.DataFailure, exception.Message);
        }
        catch (Exception exception)
        {
            // What is wrong with a certificate stands in the inner error only.
            var cause = exception.InnerException is AuthenticationException inner ? inner : exception;
            return HttpAnswer.Failed(HttpOutcome.ConnectionFailure, cause.Message);
        }
    }

    /// <summary>Redirects are followed here and not by the client, so that mapped hosts are found on the way too.</summary>
    private static async Task<HttpResponseMessage> SendAndFollow(HttpOrder order, Uri url, CancellationToken cancel)
    {
        for (var redirects = 0; ; redirects++)
        {
            using var request = RequestFor(order, url);
            // Tested on the resolved address, so a host that is mapped to this machine also
            // bypasses the proxy.
            var client = request.RequestUri!.IsLoopback ? ThisMachine : Outside;
            // Returns once the headers are there, which leaves the body to ReadBody with its limit
            // and progress.
            var response = await client.SendAsync(request, HttpCompletionOption.ResponseHeadersRead, cancel).ConfigureAwait(false);
            if (RedirectOf(response, url) is not { } next || redirects == MostRedirects) return response;

            response.Dispose();
            // A step from https to http is refused before anything is sent to the new address;
            // Send reports it as a connection failure.
            if (url.Scheme == Uri.UriSchemeHttps && next.Scheme != Uri.UriSchemeHttps)
                throw new HttpRequestException($"The server at {url.Host} leads from a secure to an open connection.");
            // A 303, or a 301 or 302 after a POST, goes on as a GET without body; HEAD stays HEAD.
            // A 307 or 308 repeats method and body, so a POST stays a POST.
            if (response.StatusCode == HttpStatusCode.SeeOther || (order.Method == HttpMethod.Post && response.StatusCode is HttpStatusCode.Moved or HttpStatusCode.Found))
                order = order with { Method = order.Method == HttpMethod.Head ? HttpMethod.Head : HttpMethod.Get, Body = null };
            // Headers may hold keys that are meant for one host only.
            if (next.Host != url.Host) order = order with { Headers = new Dictionary<string, string>() };
            url = next;
        }
    }

    private static HttpRequestMessage RequestFor(HttpOrder order, Uri url)
    {
        var request = new HttpRequestMessage(order.Method, Http.Resolve(url));
        // The connection goes to the resolved address, but the server is still told the host and
        // port of the unresolved one.
        request.Headers.Host = url.Authority;
        if (order.Body is { } body)
        {
            request.Content = new ByteArrayContent(body.Data);
            request.Content.Headers.TryAddWithoutValidation("Content-Type", body.ContentType);
        }

        foreach (var (name, value) in order.Headers)
        {
            // Content headers such as Content-Type are refused by the request's own collection.
            // They then replace the value on the body, or are dropped when there is no body.
            if (request.Headers.TryAddWithoutValidation(name, value) || request.Content is null) continue;
            request.Content.Headers.Remove(name);
            request.Content.Headers.TryAddWithoutValidation(name, value);
        }

        if (request.Headers.AcceptLanguage.Count == 0) request.Headers.TryAddWithoutValidation("Accept-Language", Http.AcceptLanguage);
        return request;
    }

    private static Uri? RedirectOf(HttpResponseMessage response, Uri url)
    {
        if ((int)response.StatusCode is not (301 or 302 or 303 or 307 or 308) || response.Headers.Location is not { } location) return null;
        var next = new Uri(url, location);
        return IsWeb(next) ? next : null;
    }

    private static async Task<byte[]> ReadBody(HttpContent content, long most, Action<long, long> received, CancellationToken cancel)
    {
        // 0 stands for an unknown length, in the progress reports too.
        var expected = content.Headers.ContentLength ?? 0;
        if (expected > most) throw new InvalidDataException($"An answer of {expected} bytes is too large.");
        await using var stream = await content.ReadAsStreamAsync(cancel).ConfigureAwait(false);
        // A stream that has to grow leaves three times as much behind.
        using var body = new MemoryStream((int)expected);
        var buffer = new byte[64 * 1024];
        received(0, expected);
        while (await stream.ReadAsync(buffer, cancel).ConfigureAwait(false) is var count and > 0)
        {
            body.Write(buffer, 0, count);
            // Checked again while reading, since the length may have been unknown.
            if (body.Length > most) throw new InvalidDataException($"An answer of more than {most} bytes is too large.");
            received(body.Length, expected);
        }

        // When the announced length was exact, the buffer is full and is handed out without a
        // copy; otherwise the copy cuts off its unused end.
        return body.Length == body.Capacity ? body.GetBuffer() : body.ToArray();
    }

    private static Dictionary<string, string> HeadersOf(HttpResponseMessage response)
    {
        var headers = new Dictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        // A header with several values becomes one text: "a" and "b" give "a, b".
        foreach (var (name, values) in response.Headers.Concat(response.Content.Headers)) headers[name] = string.Join(", ", values);
        return headers;
    }

    private static bool IsWeb(Uri url) => url.Scheme == Uri.UriSchemeHttps || url.Scheme == Uri.UriSchemeHttp;

    private static HttpClient Client(bool useProxy) => new(new SocketsHttpHandler
    {
        UseProxy = useProxy,
        UseCookies = false,
        AllowAutoRedirect = false,
        AutomaticDecompression = DecompressionMethods.All,
        PooledConnectionLifetime = TimeSpan.FromMinutes(5),
    })
    {
        // The deadline in Send limits the time instead, and it also covers reading the body.
        Timeout = Timeout.InfiniteTimeSpan,
    };
}
