using System.Globalization;
using System.Net;
using System.Security.Cryptography;
using System.Text.Json;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;
using Velmora.Engine;

namespace Velmora.Backend.Server;

/// <summary>
/// The game's servers on the player's own machine. All of them answer at one address that only this machine can reach.
/// </summary>
public sealed partial class BackendServer : IDisposable
{
    private readonly WebApplication _app;
    private readonly Tokens _tokens;
    private readonly ServerCalendar _calendar;

    private BackendServer(WebApplication app, Faults faults, Tokens tokens, ServerCalendar calendar, string secret)
    {
        _app = app;
        _tokens = tokens;
        _calendar = calendar;
        Faults = faults;
        Secret = secret;
        Address = new Uri(app.Services.GetRequiredService<IServer>().Features.Get<IServerAddressesFeature>()!.Addresses.First());
    }

    /// <summary>The root of all services, such as "http://127.0.0.1:40123/".</summary>
    public Uri Address { get; }

    /// <summary>The game signs its requests with it. A new one for each run, so it never has to be kept anywhere.</summary>
    public string Secret { get; }

    /// <summary>Makes single addresses fail, for tests and for trying things out.</summary>
    public Faults Faults { get; }

    /// <param name="contentFolder">The sources: books and configuration.</param>
    /// <param name="cacheFolder">Where built bundles are kept between runs.</param>
    /// <param name="playersFolder">Where the servers keep what they know of the players.</param>
    /// <param name="port">0 for any free one.</param>
    /// <param name="workshop">Draws the books elsewhere.</param>
    /// <param name="reportsFolder">Where the game's reports are written down; by default beside the bundles. Only for one program at a time.</param>
    public static BackendServer Start(
        string contentFolder, string cacheFolder, string playersFolder, int port = 0, Workshop? workshop = null, string? reportsFolder = null)
    {
        // Drawing a book's pictures keeps as many workers busy as there are processors; answers must not wait behind them.
        ThreadPool.GetMinThreads(out var workers, out var ports);
        ThreadPool.SetMinThreads(Math.Max(workers, Environment.ProcessorCount * 4), ports);

        contentFolder = Path.GetFullPath(contentFolder);
        cacheFolder = Path.GetFullPath(cacheFolder);

        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options =>
        {
            options.Listen(IPAddress.Loopback, port);
            options.Limits.MaxRequestBodySize = RequestBody.MostBytes;
        });
        builder.Services.AddRoutingCore();

        var app = builder.Build();
        var faults = new Faults();
        var library = new BookLibrary(Path.Combine(contentFolder, "books"), cacheFolder, workshop);
        // The game's first question is which books there are, and all their files are read for the answer.
        _ = Task.Run(library.FindBooks);
        var secret = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        var players = new Players(Path.GetFullPath(playersFolder));
        var calendar = new ServerCalendar();
        var tokens = new Tokens(players, secret, calendar);
        var reports = Path.GetFullPath(reportsFolder ?? Path.Combine(cacheFolder, "reports"));

        app.Use((context, next) =>
        {
            context.Response.Headers.Date = calendar.Now.ToString("R", CultureInfo.InvariantCulture);
            return next(context);
        });
        app.Use(RefuseForeignPages);
        app.Use(faults.Apply);
        app.Use(TellMistakes);
        app.UseRouting();
        foreach (var service in Services(contentFolder, cacheFolder, reports, players, tokens, library, calendar, secret)) service.Map(app);
        RefuseSharedAddresses(app);
        app.Start();

        return new BackendServer(app, faults, tokens, calendar, secret);
    }

    /// <summary>An address of two services would fail only once somebody asks for it.</summary>
    private static void RefuseSharedAddresses(IEndpointRouteBuilder routes)
    {
        var shared = routes.DataSources.SelectMany(source => source.Endpoints).OfType<RouteEndpoint>()
            .GroupBy(route => $"{string.Join('/', route.Metadata.GetMetadata<HttpMethodMetadata>()?.HttpMethods ?? [])} {route.RoutePattern.RawText}")
            .FirstOrDefault(routes => routes.Count() > 1);
        if (shared is not null) throw new InvalidOperationException($"Two services answer {shared.Key}.");
    }

    /// <summary>Sets the servers' clock, to see what another day brings.</summary>
    public DateTimeOffset Now { set => _calendar.Now = value; }

    /// <summary>All logins end now, as they do after some time anyway.</summary>
    public void EndLogins() => _tokens.EndAll();

    /// <summary>
    /// Other websites in the player's browser reach this machine too. They may neither give it a name of theirs, which would let them
    /// read the answers, nor send anything here. Requests of the game name hosts that exist nowhere, or this machine itself.
    /// </summary>
    private static Task RefuseForeignPages(HttpContext context, RequestDelegate next)
    {
        if (!IsOurs(context.Request.Host.Host)) context.Response.StatusCode = StatusCodes.Status421MisdirectedRequest;
        else if (IsSentByAnotherSite(context.Request)) context.Response.StatusCode = StatusCodes.Status403Forbidden;
        else return next(context);
        return Task.CompletedTask;

        static bool IsOurs(string host) =>
            host.EndsWith(".invalid", StringComparison.OrdinalIgnoreCase) || host == "localhost" || (IPAddress.TryParse(host, out var address) && IPAddress.IsLoopback(address));
    }

    /// <summary>Browsers tell whose page sends something; the game itself tells nothing. Another port of this machine is another site.</summary>
    private static bool IsSentByAnotherSite(HttpRequest request)
    {
        if (HttpMethods.IsGet(request.Method) || HttpMethods.IsHead(request.Method)) return false;
        if (request.Headers["Sec-Fetch-Site"].ToString() is { Length: > 0 } sender) return sender is not ("same-origin" or "none");
        // Older browsers tell only this.
        return request.Headers.Origin.ToString() is { Length: > 0 } origin
            && !(Uri.TryCreate(origin, UriKind.Absolute, out var page) && page.Authority == request.Host.Value);
    }

    /// <summary>A request that fails here is a mistake of the sender, in the sources or in a service: say which.</summary>
    private static async Task TellMistakes(HttpContext context, RequestDelegate next)
    {
        try
        {
            await next(context);
        }
        catch (Exception exception) when (!context.RequestAborted.IsCancellationRequested)
        {
            var status = exception switch
            {
                BadHttpRequestException bad => bad.StatusCode,
                JsonException => StatusCodes.Status400BadRequest,
                _ => StatusCodes.Status500InternalServerError,
            };
            if (exception is BookException) Log.Error(exception.Message);
            else if (status < 500) Log.Warning($"[Backend] {context.Request.Path}: {exception.Message}");
            else Log.Exception(exception, $"[Backend] {context.Request.Path}");
            if (!context.Response.HasStarted) context.Response.StatusCode = status;
        }
    }

    public void Dispose()
    {
        // On a worker: the game's own thread runs no frames any more in which awaited code could go on.
        Task.Run(Stop).GetAwaiter().GetResult();
    }

    private async Task Stop()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromSeconds(1));
        await _app.StopAsync(patience.Token);
        await _app.DisposeAsync();
    }
}
