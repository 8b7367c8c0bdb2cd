namespace Velmora.Engine.Net;

/// <summary>What a caller wants to be sent.</summary>
/// <param name="MostBytes">What the answer may have.</param>
internal sealed record HttpOrder(HttpMethod Method, string Url, HttpBody? Body, IReadOnlyDictionary<string, string> Headers, long MostBytes);

internal sealed record HttpBody(byte[] Data, string ContentType);
