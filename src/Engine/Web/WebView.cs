using System.Text.RegularExpressions;
using SkiaSharp;
using Velmora.Engine.Drawing;
using Velmora.Engine.Net;
using Velmora.Engine.Routines;

namespace Velmora.Engine.Web;

/// <summary>
/// A web page as a part of the screen, shown by a browser that is installed on this machine and lives as long as the view. Put the
/// view into the live tree first, then open an address. After its browser has ended, the next address gets another.
/// </summary>
public sealed partial class WebView : Graphic
{
    /// <summary>Screen pixels for one pixel of the page, as on a phone.</summary>
    private const float Density = 2.75f;

    /// <summary>Real pixels for one pixel of the page, at most: drawing more takes the browser too long.</summary>
    private const float MostScale = 2;

    /// <summary>
    /// In seconds: a page without a new picture for so long is still, and may be filmed anew. Else a picture that is on its way would let
    /// the next one overtake.
    /// </summary>
    private const double Calm = 0.3;

    private IBrowser? _browser;
    private WebPage? _page;
    private bool _isCovered;
    private bool _isPaused;
    private (bool Music, bool Sounds) _hearing = (true, true);
    private SKSizeI _size;
    private SKImage? _picture;
    private SKImage? _next;
    private double? _filmAnewAt;

    /// <summary>False on a machine without a suitable browser.</summary>
    public static bool IsAvailable => Source is not null;

    /// <summary>What may be said of an address in a log or a report: what follows may hold a token. Empty for what is no address.</summary>
    public static string HostAndPath(string? url) => Uri.TryCreate(url, UriKind.Absolute, out var parsed) ? parsed.Host + parsed.AbsolutePath : "";

    /// <summary>Starts a browser. A stage puts its own here.</summary>
    internal static Func<IBrowser>? Source { get; set; } = InstalledBrowser.Start;

    /// <summary>An address that matches is reported by <see cref="Hooked"/> instead of opened.</summary>
    public Regex? Hook { get; init; }

    /// <summary>A page is about to load, also at each redirect; or something wants to open another program, which never happens by itself.</summary>
    public Signal<string> Started { get; } = new();

    /// <summary>Also after <see cref="Failed"/>, for the browser's own page that says so.</summary>
    public Signal<string> Loaded { get; } = new();

    public Signal<WebTrouble> Failed { get; } = new();

    /// <summary>The page has another address now without having been loaded again, such as for another place in it.</summary>
    public Signal<string> Moved { get; } = new();

    /// <summary>A server has refused the page or a part of it: status, host and path.</summary>
    public Signal<string> HttpFailed { get; } = new();

    public Signal<string> Hooked { get; } = new();

    public Signal<WebMessage> Said { get; } = new();

    /// <summary>Where nobody listens, the answer is no.</summary>
    public Signal<WebQuestion> Asked { get; } = new();

    /// <summary>The browser has ended. When none could start, <see cref="IsAvailable"/> is false from now on.</summary>
    public Signal Ended { get; } = new();

    /// <summary>Something lies over the page, which is told that nobody sees it.</summary>
    public bool IsCovered
    {
        get => _isCovered;
        set
        {
            if (_isCovered == value) return;
            _isCovered = value;
            Film();
        }
    }

    /// <summary>What may be heard of pages; both at first.</summary>
    public (bool Music, bool Sounds) Hearing
    {
        get => _hearing;
        set
        {
            if (_hearing == value) return;
            _hearing = value;
            _page?.LetHear(value.Music, value.Sounds);
        }
    }

    /// <summary>Deletes what pages have kept on this machine, as soon as none is open.</summary>
    public static void Forget() => InstalledBrowser.Profile.Forget();

    public void Open(string url)
    {
        if (_page is null && IsRunning) Connect();
        _page?.Go(url);
    }

    public void Run(string script) => _page?.Tell("Runtime.evaluate", new { expression = script });

    public bool CanGoBack => _page?.CanGoBack == true;

    public void Back() => _page?.Back();

    protected internal override void OnCreated()
    {
        TakesInput = true;
        Connect();
    }

    protected internal override void OnEnabled() => Film();

    protected internal override void OnDisabled()
    {
        Unfocus();
        Film();
    }

    protected internal override void OnAppPause(bool paused)
    {
        _isPaused = paused;
        Film();
    }

    protected internal override void OnDestroyed() => End();

    protected internal override void OnAppQuit() => End();

    protected internal override void OnLateUpdate()
    {
        if (_size != RealSize) Resize();
        if (Clock.RealTime > _filmAnewAt)
        {
            _filmAnewAt = null;
            FilmAnew();
        }

        if (Interlocked.Exchange(ref _next, null) is not { } picture) return;
        if (_filmAnewAt is not null) _filmAnewAt = Clock.RealTime + Calm;
        _picture?.Dispose();
        _picture = picture;
        Screen.RequestDraw();
    }

    protected internal override void Draw(Painter painter)
    {
        if (_picture is null) painter.Fill(Rect.Local, Color);
        else painter.Draw(_picture, Rect.Local);
    }

    private void Connect()
    {
        if (Source is null) return;
        _browser = Source();
        _page = new WebPage(_browser, this);
        _page.Tell("Emulation.setTouchEmulationEnabled", new { enabled = true });
        if (Http.Languages.Count > 0) _page.Tell("Network.setExtraHTTPHeaders", new { headers = new Dictionary<string, string> { ["Accept-Language"] = Http.AcceptLanguage } });
        _page.LetHear(_hearing.Music, _hearing.Sounds);
        _size = default;
        if (IsRunning) Film();
        _ = WatchEnd(_browser);
    }

    /// <summary>Raises a signal in the next frame, unless the view has gone by then.</summary>
    internal void Report<T>(Signal<T> signal, T value) => MainThread.Post(() =>
    {
        if (_page is null) return;
        if (value is WebQuestion question && signal.Count == 0) question.Answer(false, null);
        else signal.Raise(value);
    });

    /// <summary>A new picture of the page, from the browser's thread. Only the newest is ever shown.</summary>
    internal void Take(byte[] jpeg)
    {
        using var bitmap = SKBitmap.Decode(jpeg);
        if (bitmap is null) return;
        bitmap.SetImmutable();
        Interlocked.Exchange(ref _next, SKImage.FromBitmap(bitmap))?.Dispose();
    }

    private bool IsSeen => IsRunning && !_isPaused && !_isCovered;

    private float Scale => Math.Min(Density * Screen.PixelScale, MostScale);

    private SKSizeI RealSize => new((int)MathF.Round(Rect.Width / Density * Scale), (int)MathF.Round(Rect.Height / Density * Scale));

    /// <summary>Width and height are the page's, as a phone has them; the scale makes the picture as sharp as the window.</summary>
    private void Resize()
    {
        _size = RealSize;
        if (_size.Width == 0 || _size.Height == 0) return;
        var (width, height) = ((int)MathF.Ceiling(_size.Width / Scale), (int)MathF.Ceiling(_size.Height / Scale));
        _page?.Tell("Emulation.setDeviceMetricsOverride", new { width, height, deviceScaleFactor = Scale, scale = Scale, mobile = true, dontSetVisibleSize = true });
        _page?.Tell("Emulation.setVisibleSize", new { width = _size.Width, height = _size.Height });
        // The browser may keep the picture in the new size to itself, until the film begins anew.
        _filmAnewAt = Clock.RealTime + Calm;
    }

    /// <summary>A page that nobody sees costs no pictures. Its scripts run on.</summary>
    private void Film()
    {
        _page?.Hide(!IsSeen);
        FilmAnew();
    }

    private void FilmAnew()
    {
        _page?.Tell("Page.stopScreencast");
        // One picture at a time: of several that the browser packs at once, an older one may come last, and stay.
        if (IsSeen) _page?.Tell("Page.startScreencast", new { format = "jpeg", quality = 90, maxFramesInFlight = 1, sendLastFrame = true }, TryLater);

        // The browser films neither page in the moment in which one gives way to the next.
        void TryLater() => MainThread.Post(() => _filmAnewAt = Clock.RealTime + Calm);
    }

    private async Task WatchEnd(IBrowser browser)
    {
        var hasLived = await browser.Ended;
        if (_browser != browser) return;
        if (!hasLived) Source = null;
        End();
        Ended.Raise();
    }

    private void End()
    {
        var browser = _browser;
        (_browser, _page) = (null, null);
        browser?.Dispose();
        _picture?.Dispose();
        _picture = null;
        Interlocked.Exchange(ref _next, null)?.Dispose();
    }
}
