namespace Velmora.Engine.Net;

using Headers = IReadOnlyDictionary<string, string>;

/// <summary>
/// Starts requests. A routine waits for one with <c>yield return</c>; disposing it, as a <c>using</c> in a stopped routine
/// does, cancels it. Time-outs are in seconds, 0 = none.
/// </summary>
public static class Http
{
    public static HttpCall Get(string url, int timeout = 0, Headers? headers = null) => throw new NotImplementedException();

    public static HttpCall Head(string url, int timeout = 0, Headers? headers = null) => throw new NotImplementedException();

    public static HttpCall Post(string url, string body, string contentType = "application/json", int timeout = 0, Headers? headers = null) =>
        throw new NotImplementedException();

    public static HttpCall Post(string url, byte[] body, string contentType, int timeout = 0, Headers? headers = null) =>
        throw new NotImplementedException();

    public static HttpCall PostForm(string url, IEnumerable<KeyValuePair<string, string>> fields, int timeout = 0, Headers? headers = null) =>
        throw new NotImplementedException();

    public static NetworkState Network { get; set; } = NetworkState.ReachableViaLocalAreaNetwork;

    /// <summary>Sends what is meant for an https host to another address, as to a server on this machine.</summary>
    public static void MapHost(string host, Uri address) => throw new NotImplementedException();

    public static void ClearHosts() => throw new NotImplementedException();
}

public enum NetworkState { NotReachable, ReachableViaCarrierDataNetwork, ReachableViaLocalAreaNetwork }
