using System.Collections.Concurrent;
using System.Globalization;
using System.Text;

namespace Velmora.Engine.Net;

using Headers = IReadOnlyDictionary<string, string>;

/// <summary>
/// Starts requests. A routine waits for one with <c>yield return</c>; disposing it, as a <c>using</c> in a stopped routine
/// does, cancels it. Time-outs are in seconds, 0 = none. An answer that becomes too large, also by being unpacked, fails.
/// </summary>
public static class Http
{
    /// <summary>What an answer may have, in bytes, when the caller doesn't say more.</summary>
    public const long LargestDocument = 16 << 20;

    public const long LargestPicture = 32 << 20;

    public const long LargestBundle = 1 << 30;

    private static readonly ConcurrentDictionary<string, Uri> Hosts = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>What the player reads, as in "uk", "ru" and "en", the favourite first. Every request says it, and every web page.</summary>
    public static IReadOnlyList<string> Languages { get; set; } = [];

    public static HttpCall Get(string url, int timeout = 0, Headers? headers = null, long most = LargestDocument) =>
        Send(HttpMethod.Get, url, null, timeout, headers, most);

    public static HttpCall Head(string url, int timeout = 0, Headers? headers = null) => Send(HttpMethod.Head, url, null, timeout, headers);

    public static HttpCall Post(string url, string body, string contentType = "application/json", int timeout = 0, Headers? headers = null) =>
        Post(url, Encoding.UTF8.GetBytes(body), contentType, timeout, headers);

    public static HttpCall Post(string url, byte[] body, string contentType, int timeout = 0, Headers? headers = null) =>
        Send(HttpMethod.Post, url, new HttpBody(body, contentType), timeout, headers);

    public static HttpCall PostForm(string url, IEnumerable<KeyValuePair<string, string>> fields, int timeout = 0, Headers? headers = null)
    {
        using var form = new FormUrlEncodedContent(fields);
        using var body = new MemoryStream();
        form.CopyTo(body, null, CancellationToken.None);
        return Post(url, body.ToArray(), "application/x-www-form-urlencoded", timeout, headers);
    }

    public static NetworkState Network { get; set; } = NetworkState.ReachableViaLocalAreaNetwork;

    /// <summary>
    /// Sends what is meant for an https host to another address, as to a server on this machine. Path, query and the Host
    /// header stay what they were.
    /// </summary>
    public static void MapHost(string host, Uri address) => Hosts[host] = address;

    public static void ClearHosts() => Hosts.Clear();

    /// <summary>As in "uk, ru;q=0.9, en;q=0.8".</summary>
    internal static string AcceptLanguage =>
        string.Join(", ", Languages.Select((language, place) => place == 0 ? language : string.Create(CultureInfo.InvariantCulture, $"{language};q={1 - place / 10f:0.0}")));

    internal static IEnumerable<string> MappedHosts => Hosts.Keys;

    /// <summary>Where a request really goes.</summary>
    internal static Uri Resolve(Uri url) =>
        url.Scheme == Uri.UriSchemeHttps && Hosts.TryGetValue(url.Host, out var address) ? new Uri(address, url.PathAndQuery) : url;

    private static HttpCall Send(HttpMethod method, string url, HttpBody? body, int timeout, Headers? headers, long most = LargestDocument)
    {
        var call = new HttpCall();
        call.Start(new HttpOrder(method, url, body, headers ?? new Dictionary<string, string>(), most), timeout);
        return call;
    }
}

public enum NetworkState { NotReachable, ReachableViaCarrierDataNetwork, ReachableViaLocalAreaNetwork }
