namespace Velmora.Engine.Net;

/// <summary>What a caller wants to be sent.</summary>
internal sealed record HttpOrder(HttpMethod Method, string Url, HttpBody? Body, IReadOnlyDictionary<string, string> Headers);

internal sealed record HttpBody(byte[] Data, string ContentType);
