/*
 * Runs real HTTP calls against a LoopbackServer on this machine. The constructor maps the test's
 * host name to that server, and Answer picks the reply by path. A finished call shows its result
 * only when a frame runs, so Wait and WaitFor keep running World.Frame until the condition holds.
 * Dispose lets stalled answers go, then clears the mapping and closes the server.
 */
using System.Diagnostics;
using System.IO.Compression;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;
using Velmora.Engine.Net;
using Velmora.Engine.Routines;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Tests.Net;

public sealed class HttpTests : IDisposable
{
    /// <summary>
    /// Calls use an https address although the server speaks plain http. The mapping redirects
    /// them, and the server still sees this host name.
    /// </summary>
    private const string Host = "https://api.velmora.test";
    private readonly LoopbackServer _server;
    /// <summary>
    /// Keeps answers to /stall open until the test ends. Continuations run asynchronously, so that
    /// Dispose doesn't execute the rest of Answer itself.
    /// </summary>
    private readonly TaskCompletionSource _hold = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public HttpTests()
    {
        World.Reset();
        _server = new LoopbackServer(Answer);
        Http.MapHost("api.velmora.test", _server.Address);
    }

    public void Dispose()
    {
        _hold.TrySetResult();
        Http.ClearHosts();
        _server.Dispose();
        World.Reset();
    }

    [Fact]
    public void A_mapped_host_gets_path_query_headers_and_body()
    {
        // The server echoes what it got: method, host, raw address, key, content type and body.
        // The %20 must arrive still encoded, and the body must come as UTF-8.
        using var call = Http.Post($"{Host}/echo?a=1%202", "тело", "text/plain", headers: new Dictionary<string, string> { ["X-Key"] = "k" });
        Wait(call);
        Assert.Equal("POST api.velmora.test /echo?a=1%202 k text/plain тело", call.Text);
        Assert.Equal((true, 200, "", 1f), (call.Succeeded, call.Status, call.Error, call.Progress));
        // The server sends "X-Test", so this also checks that names are found regardless of case.
        Assert.Equal("yes", call.Header("x-test"));
    }

    [Fact]
    public void A_form_is_encoded()
    {
        using var call = Http.PostForm($"{Host}/echo", [new("a b", "1&2"), new("c", "ж")]);
        Wait(call);
        Assert.EndsWith("application/x-www-form-urlencoded a+b=1%262&c=%D0%B6", call.Text);
    }

    [Fact]
    public void An_error_status_keeps_its_body()
    {
        using var call = Http.Get($"{Host}/fail");
        Wait(call);
        Assert.Equal((HttpOutcome.HttpStatus, 500, "{\"error\":1}"), (call.Outcome, call.Status, call.Text));
    }

    /// <summary>
    /// Both paths give 100,000 zero bytes, but the packed ones are far fewer on the wire. The limit
    /// therefore has to count unpacked bytes. It is inclusive: exactly 100,000 passes, one less
    /// fails and leaves no bytes at all.
    /// </summary>
    [Theory]
    [InlineData("/zeros")]
    [InlineData("/packed")]
    public void An_answer_that_is_too_large_fails_also_when_it_becomes_so_by_unpacking(string path)
    {
        using var fits = Http.Get(Host + path, most: 100_000);
        Wait(fits);
        Assert.Equal((HttpOutcome.Success, 100_000), (fits.Outcome, fits.Bytes.Length));

        using var large = Http.Get(Host + path, most: 99_999);
        Wait(large);
        Assert.Equal((HttpOutcome.DataFailure, 0), (large.Outcome, large.Bytes.Length));
    }

    [Fact]
    public void An_answer_appears_with_the_next_frame_only()
    {
        using var call = Http.Get($"{Host}/echo");
        // WaitFor would run frames and so spoil the test. This waits for the background work to
        // post its result while the call still has to say Running.
        Assert.True(SpinWait.SpinUntil(() => MainThread.HasPosted, TimeSpan.FromSeconds(20)));
        Assert.Equal((false, HttpOutcome.Running), (call.IsDone, call.Outcome));
        World.Frame(0.02f);
        Assert.True(call.Succeeded);
    }

    [Fact]
    public void A_stalled_answer_shows_what_came_and_can_time_out_or_be_aborted()
    {
        using var slow = Http.Get($"{Host}/stall", timeout: 1);
        using var aborted = Http.Get($"{Host}/stall");
        // The server promises 1000 bytes and sends 250, hence a progress of 0.25.
        WaitFor(() => slow.ReceivedBytes == 250 && aborted.ReceivedBytes == 250);
        Assert.Equal(0.25f, aborted.Progress);

        // Aborting takes effect at once, without a frame. The timeout below arrives through frames
        // and reports status 0 although part of an answer had come.
        aborted.Abort();
        Assert.Equal((true, HttpOutcome.ConnectionFailure), (aborted.IsDone, aborted.Outcome));

        Wait(slow);
        Assert.Equal((HttpOutcome.ConnectionFailure, 0), (slow.Outcome, slow.Status));
        Assert.Contains("timeout", slow.Error);
    }

    /// <summary>
    /// On the same host the X-Key header goes along; on another host it is dropped, which leaves
    /// the blanks at the end of the expected text. A step from https to http fails the call. The
    /// circle always points to itself, so the call ends by no longer following, as a success with
    /// an empty text.
    /// </summary>
    [Theory]
    [InlineData("/to/echo", HttpOutcome.Success, "GET api.velmora.test /echo k  ")]
    [InlineData("/to/elsewhere", HttpOutcome.Success, "GET other.velmora.test /echo   ")]
    [InlineData("/to/open", HttpOutcome.ConnectionFailure, "")]
    [InlineData("/to/circle", HttpOutcome.Success, "")]
    public void Redirects_are_followed_but_never_out_of_a_secure_connection(string path, HttpOutcome outcome, string text)
    {
        Http.MapHost("other.velmora.test", _server.Address);
        using var call = Http.Get(Host + path, headers: new Dictionary<string, string> { ["X-Key"] = "k" });
        Wait(call);
        Assert.Equal((outcome, text), (call.Outcome, call.Text));
    }

    /// <summary>
    /// A port where nobody is expected to listen, a scheme other than http and a text that is no
    /// address all end alike: Get returns a call that fails and doesn't throw.
    /// </summary>
    [Theory]
    [InlineData("http://127.0.0.1:1/")]
    [InlineData("file:///etc/passwd")]
    [InlineData("no address")]
    public void What_cannot_be_reached_is_a_connection_failure(string url)
    {
        using var call = Http.Get(url);
        Wait(call);
        Assert.Equal((HttpOutcome.ConnectionFailure, 0), (call.Outcome, call.Status));
        Assert.NotEmpty(call.Error);
    }

    [Fact]
    public void A_certificate_that_nobody_vouches_for_is_refused()
    {
        // Name and dates of the certificate fit, so what remains to object to is that it signed
        // itself.
        using var key = RSA.Create(2048);
        using var certificate = new CertificateRequest("CN=localhost", key, HashAlgorithmName.SHA256, RSASignaturePadding.Pkcs1)
            .CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        // Nobody awaits this task. When the client refuses the certificate, the handshake may fail
        // here too, without touching the test.
        _ = Task.Run(async () =>
        {
            using var client = await listener.AcceptTcpClientAsync();
            await using var secure = new SslStream(client.GetStream());
            await secure.AuthenticateAsServerAsync(certificate);
        });

        using var call = Http.Get($"https://localhost:{((IPEndPoint)listener.LocalEndpoint).Port}/");
        Wait(call);
        Assert.Equal(HttpOutcome.ConnectionFailure, call.Outcome);
        Assert.Contains("certificate", call.Error);
    }

    private async Task Answer(HttpListenerContext context)
    {
        var (request, response) = (context.Request, context.Response);
        switch (request.Url!.AbsolutePath)
        {
            case "/echo":
                var body = await new StreamReader(request.InputStream, Encoding.UTF8).ReadToEndAsync();
                response.AddHeader("X-Test", "yes");
                await LoopbackServer.Write(context, $"{request.HttpMethod} {request.UserHostName} {request.RawUrl} {request.Headers["X-Key"]} {request.ContentType} {body}");
                break;
            case "/fail":
                await LoopbackServer.Write(context, "{\"error\":1}", 500);
                break;
            case "/zeros":
                await response.OutputStream.WriteAsync(new byte[100_000]);
                response.Close();
                break;
            case "/packed":
                response.AddHeader("Content-Encoding", "gzip");
                // Disposing the packing stream before Close writes the end of the gzip data.
                await using (var packed = new GZipStream(response.OutputStream, CompressionLevel.Optimal)) await packed.WriteAsync(new byte[100_000]);
                response.Close();
                break;
            case "/stall":
                response.ContentLength64 = 1000;
                await response.OutputStream.WriteAsync(new byte[250]);
                // Without the flush the 250 bytes could stay in a buffer, and the test would wait
                // for them in vain.
                await response.OutputStream.FlushAsync();
                await _hold.Task;
                response.Abort();
                break;
            // Any other path is a redirect; "/to/echo" takes the default and goes to a relative
            // address.
            case var path:
                response.RedirectLocation = path switch
                {
                    "/to/elsewhere" => "https://other.velmora.test/echo",
                    "/to/open" => "http://api.velmora.test/echo",
                    "/to/circle" => "/to/circle",
                    _ => "/echo",
                };
                await LoopbackServer.Write(context, "", 302);
                break;
        }
    }

    private static void Wait(HttpCall call) => WaitFor(() => call.IsDone);

    /// <summary>
    /// The condition is checked before the first frame. The limit of 60 seconds turns a hang into a
    /// failure.
    /// </summary>
    private static void WaitFor(Func<bool> condition)
    {
        for (var watch = Stopwatch.StartNew(); !condition(); Thread.Sleep(5))
        {
            Assert.True(watch.Elapsed < TimeSpan.FromSeconds(60), "Waited in vain.");
            World.Frame(0.005f);
        }
    }
}
