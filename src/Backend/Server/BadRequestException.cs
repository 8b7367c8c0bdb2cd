namespace Velmora.Backend.Server;

/// <summary>The request makes no sense; whoever sent it has made a mistake, not the servers.</summary>
internal sealed class BadRequestException(string message) : Exception(message);
