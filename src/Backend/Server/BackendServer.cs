using System.Net;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Hosting;
using Microsoft.AspNetCore.Hosting.Server;
using Microsoft.AspNetCore.Hosting.Server.Features;
using Microsoft.AspNetCore.Http;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.Hosting;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;
using Velmora.Engine;

namespace Velmora.Backend.Server;

/// <summary>
/// The game's servers on the player's own machine. All of them answer at one address that only this machine can reach.
/// </summary>
public sealed class BackendServer : IDisposable
{
    /// <summary>By then the game shows its first pictures, which need all processors themselves.</summary>
    private static readonly TimeSpan BeforePreparation = TimeSpan.FromSeconds(1);

    private readonly WebApplication _app;
    private readonly CancellationTokenSource _end = new();
    private readonly Task _preparation;

    private BackendServer(WebApplication app, Faults faults, BookLibrary library, string secret)
    {
        _app = app;
        _preparation = Prepare(library);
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
    /// <param name="port">0 for any free one.</param>
    public static BackendServer Start(string contentFolder, string cacheFolder, int port = 0)
    {
        // Drawing a book's pictures keeps as many workers busy as there are processors; answers must not wait behind them.
        ThreadPool.GetMinThreads(out var workers, out var ports);
        ThreadPool.SetMinThreads(Math.Max(workers, Environment.ProcessorCount * 4), ports);

        contentFolder = Path.GetFullPath(contentFolder);
        cacheFolder = Path.GetFullPath(cacheFolder);

        var builder = WebApplication.CreateEmptyBuilder(new WebApplicationOptions());
        builder.WebHost.UseKestrelCore().ConfigureKestrel(options => options.Listen(IPAddress.Loopback, port));
        builder.Services.AddRoutingCore();

        var app = builder.Build();
        var faults = new Faults();
        var library = new BookLibrary(Path.Combine(contentFolder, "books"), cacheFolder);
        var secret = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        var configuration = new Configuration(Path.Combine(contentFolder, "config"), library);

        app.Use(faults.Apply);
        app.Use(TellMistakes);
        app.UseRouting();
        ContentApi.Map(app, configuration, library, new GenreBundle(configuration, contentFolder, cacheFolder));
        new PictureApi(contentFolder, cacheFolder).Map(app);
        CatalogApi.Map(app, configuration);
        PricesApi.Map(app, configuration, secret);
        WorldApi.Map(app);
        var (mailbox, signature) = (new Mailbox(Path.Combine(cacheFolder, "mailbox.json")), new RequestSignature(secret));
        new SupportApi(mailbox, signature, configuration).Map(app);
        AccountApi.Map(app, mailbox, signature);
        SheetsApi.Map(app, Path.Combine(contentFolder, "sheets"));
        new PagesApi(Path.Combine(contentFolder, "pages")).Map(app);
        app.Start();

        return new BackendServer(app, faults, library, secret);
    }

    private async Task Prepare(BookLibrary library)
    {
        await Task.Delay(BeforePreparation, _end.Token).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        if (!_end.IsCancellationRequested) library.Prepare(_end.Token);
    }

    /// <summary>A request that fails here is a mistake in the sources or in a service: say which.</summary>
    private static async Task TellMistakes(HttpContext context, RequestDelegate next)
    {
        try
        {
            await next(context);
        }
        catch (Exception exception) when (!context.RequestAborted.IsCancellationRequested)
        {
            if (exception is BookException) Log.Error(exception.Message);
            else Log.Exception(exception, $"[Backend] {context.Request.Path}");
            if (!context.Response.HasStarted) context.Response.StatusCode = StatusCodes.Status500InternalServerError;
        }
    }

    public void Dispose()
    {
        _end.Cancel();
        _preparation.Wait(TimeSpan.FromSeconds(1));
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
