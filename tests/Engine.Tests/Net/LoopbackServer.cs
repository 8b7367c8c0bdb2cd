using System.Net;
using System.Text;

namespace Velmora.Engine.Tests.Net;

/// <summary>A small server on this machine that answers as a test wants.</summary>
internal sealed class LoopbackServer : IDisposable
{
    private readonly HttpListener _listener;

    public LoopbackServer(Func<HttpListenerContext, Task> answer)
    {
        for (var port = 42100; ; port++)
        {
            // One that couldn't start is of no more use.
            _listener = new HttpListener();
            _listener.Prefixes.Add($"http://*:{port}/");
            try
            {
                _listener.Start();
                Address = new Uri($"http://127.0.0.1:{port}/");
                break;
            }
            catch (HttpListenerException) when (port < 42200)
            {
                // Somebody else has this port.
            }
        }

        _ = Serve(answer);
    }

    public Uri Address { get; }

    public static async Task Write(HttpListenerContext context, string text, int status = 200)
    {
        context.Response.StatusCode = status;
        // A kept connection could reach the next test's server on the same port.
        context.Response.KeepAlive = false;
        await context.Response.OutputStream.WriteAsync(Encoding.UTF8.GetBytes(text));
        context.Response.Close();
    }

    public void Dispose() => _listener.Close();

    private async Task Serve(Func<HttpListenerContext, Task> answer)
    {
        while (_listener.IsListening)
        {
            try
            {
                var context = await _listener.GetContextAsync();
                _ = Task.Run(() => answer(context));
            }
            catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
        }
    }
}
