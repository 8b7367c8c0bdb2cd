using Velmora.Engine.Routines;

namespace Velmora.Engine.Net;

/// <summary>One request and, after its end, its answer. Everything here is read on the main thread.</summary>
public sealed class HttpCall : IWait, IDisposable
{
    public bool IsDone => throw new NotImplementedException();

    public HttpOutcome Outcome => throw new NotImplementedException();

    /// <summary>Answered with a status below 400.</summary>
    public bool Succeeded => Outcome == HttpOutcome.Success;

    /// <summary>0 when no answer came.</summary>
    public int Status => throw new NotImplementedException();

    /// <summary>Empty on success; holds "timeout" or "certificate" in those cases.</summary>
    public string Error => throw new NotImplementedException();

    /// <summary>The body, also of an error status.</summary>
    public string Text => throw new NotImplementedException();

    public byte[] Bytes => throw new NotImplementedException();

    /// <summary>Received share of the body; 0 while its length is unknown.</summary>
    public float Progress => throw new NotImplementedException();

    public long ReceivedBytes => throw new NotImplementedException();

    /// <summary>A header of the answer by name, in any letter case, or null.</summary>
    public string? Header(string name) => throw new NotImplementedException();

    public void Abort() => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}

public enum HttpOutcome { Running, Success, ConnectionFailure, HttpStatus, DataFailure }
