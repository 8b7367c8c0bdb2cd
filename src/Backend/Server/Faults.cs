/*
 * Stands in the chain of request handlers and spoils the answers of chosen addresses. Faults are
 * set through the indexer while the server runs, and Apply looks for a fitting one at each
 * request. BackendServer puts Apply before routing, so a fault that doesn't call next keeps the
 * service from being asked at all; Slow and Cut do let it work.
 */
using System.Collections.Concurrent;

namespace Velmora.Backend.Server;

/// <summary>Which addresses fail at present, and how.</summary>
public sealed class Faults
{
    private readonly ConcurrentDictionary<string, Fault> _faults = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Lets every address whose path holds a text fail, until the fault is set to null.</summary>
    public Fault? this[string partOfPath]
    {
        set
        {
            if (value is null) _faults.TryRemove(partOfPath, out _);
            else _faults[partOfPath] = value;
        }
    }

    public void Clear() => _faults.Clear();

    internal async Task Apply(HttpContext context, RequestDelegate next)
    {
        var path = context.Request.Path.Value ?? "";
        // Where nothing fits, the default pair has a null Value and the request goes on as usual.
        // If several texts fit one path, the dictionary's order decides, which isn't fixed.
        switch (_faults.FirstOrDefault(fault => path.Contains(fault.Key, StringComparison.OrdinalIgnoreCase)).Value)
        {
            case null:
                await next(context);
                break;
            case Fault.Status(var code):
                context.Response.StatusCode = code;
                break;
            case Fault.Close:
                context.Abort();
                break;
            case Fault.Stall:
                // The wait ends only when the connection does. The empty continuation swallows the
                // cancellation, so that isn't reported as an error.
                await Task.Delay(Timeout.Infinite, context.RequestAborted).ContinueWith(_ => { }, TaskScheduler.Default);
                break;
            case Fault.Slow(var delay):
                await Task.Delay(delay, context.RequestAborted);
                await next(context);
                break;
            case Fault.Cut:
                await Cut(context, next);
                break;
            case Fault.Empty:
                context.Response.ContentLength = 0;
                break;
            case Fault.Instead(var text):
                await context.Response.WriteAsync(text, context.RequestAborted);
                break;
        }
    }

    private static async Task Cut(HttpContext context, RequestDelegate next)
    {
        // The service writes into memory first, because the full length must be known before half
        // of it is sent.
        var (wire, whole) = (context.Response.Body, new MemoryStream());
        context.Response.Body = whole;
        await next(context);
        context.Response.Body = wire;

        context.Response.ContentLength = whole.Length;
        // The buffer may be longer than what was written, hence the slice. Of 101 bytes 50 go out
        // while the header promises 101, so the reader notices the loss. Without the flush, Abort
        // could drop even these.
        await wire.WriteAsync(whole.GetBuffer().AsMemory(0, (int)whole.Length / 2), context.RequestAborted);
        await wire.FlushAsync(context.RequestAborted);
        context.Abort();
    }
}
