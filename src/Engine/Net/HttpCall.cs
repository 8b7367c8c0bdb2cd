using System.Text;
using Velmora.Engine.Routines;

namespace Velmora.Engine.Net;

/// <summary>One request and, after its end, its answer. Everything here is read on the main thread.</summary>
public sealed class HttpCall : IWait, IWork, IDisposable
{
    private readonly CancellationTokenSource _cancel = new();
    private HttpAnswer? _answer;
    private long _received;
    private long _expected;

    internal HttpCall()
    {
    }

    public bool IsDone => _answer is not null;

    public HttpOutcome Outcome => _answer?.Outcome ?? HttpOutcome.Running;

    /// <summary>Answered with a status below 400.</summary>
    public bool Succeeded => Outcome == HttpOutcome.Success;

    /// <summary>0 when no answer came.</summary>
    public int Status => _answer?.Status ?? 0;

    /// <summary>Empty on success; holds "timeout" or "certificate" in those cases.</summary>
    public string Error => _answer?.Error ?? "";

    /// <summary>The body, also of an error status.</summary>
    public string Text => Encoding.UTF8.GetString(Bytes).TrimStart('\ufeff');

    public byte[] Bytes => _answer?.Body ?? [];

    /// <summary>Received share of the body; 0 while its length is unknown.</summary>
    public float Progress =>
        Succeeded ? 1 : Interlocked.Read(ref _expected) is var expected and > 0 ? Math.Min(1, ReceivedBytes / (float)expected) : 0;

    public long ReceivedBytes => Interlocked.Read(ref _received);

    /// <summary>A header of the answer by name, in any letter case, or null.</summary>
    public string? Header(string name) => _answer?.Headers.GetValueOrDefault(name);

    /// <summary>Ends the request now, as a connection failure; a routine that waits for it goes on.</summary>
    public void Abort()
    {
        _answer ??= HttpAnswer.Failed(HttpOutcome.ConnectionFailure, "The request was aborted.");
        _cancel.Cancel();
    }

    public void Dispose() => Abort();

    internal void Start(HttpOrder order, int timeout) => _ = Task.Run(async () =>
    {
        var answer = await HttpSender.Send(order, timeout, Received, _cancel.Token).ConfigureAwait(false);
        // An answer must not appear in the middle of a frame.
        MainThread.Post(() => _answer ??= answer);
    });

    private void Received(long bytes, long expected)
    {
        Interlocked.Exchange(ref _received, bytes);
        Interlocked.Exchange(ref _expected, expected);
    }
}

public enum HttpOutcome { Running, Success, ConnectionFailure, HttpStatus, DataFailure }
