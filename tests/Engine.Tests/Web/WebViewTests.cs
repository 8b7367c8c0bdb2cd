/*
 * Drives a WebView on a test stage, with a StageBrowser in place of a real browser. The
 * constructor turns the view's events into lines of _news, in the order in which they come. A test
 * opens an address or lets the browser do something, runs some frames so that the events can
 * arrive, and then compares the news or the commands that the browser was sent. Where pages come
 * from a server, Http.MapHost leads the game's host to one on this machine.
 */
using System.Numerics;
using System.Text.RegularExpressions;
using SkiaSharp;
using Velmora.Engine.Controls;
using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;
using Velmora.Engine.Net;
using Velmora.Engine.Scenes;
using Velmora.Engine.Testing;
using Velmora.Engine.Tests.Net;
using Velmora.Engine.Web;

namespace Velmora.Engine.Tests.Web;

public sealed class WebViewTests : IDisposable
{
    private readonly TestStage _stage = new();
    private readonly StageBrowser _browser = new();
    private readonly List<string> _news = [];
    /// <summary>
    /// Matches either the scheme at the start of an address or the bank's host anywhere in it.
    /// </summary>
    private readonly WebView _view = new() { Hook = new Regex("^bankapp:|bank\\.example") };
    private readonly SceneObject _item;

    public WebViewTests()
    {
        // The browser has to be in place before the view enters the world, since that is what
        // starts it.
        _stage.Browser = _browser;
        _view.Started.Add(url => _news.Add($"started {url}"));
        _view.Loaded.Add(url => _news.Add($"loaded {url}"));
        _view.Failed.Add(reason => _news.Add($"failed {reason}"));
        _view.HttpFailed.Add(what => _news.Add($"refused {what}"));
        _view.Hooked.Add(url => _news.Add($"hooked {url}"));
        _view.Said.Add(message => _news.Add($"{message.Origin} says {message.Text}"));
        _view.Ended.Add(() => _news.Add("ended"));
        World.Add(_item = new SceneObject("Web", Place.Stretch(left: 0, top: 182, right: 0, bottom: 168)) { _view });
    }

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// A hooked address is reported instead of shown, so it has no "started". The last two schemes
    /// are refused without any news.
    /// </summary>
    [Theory]
    [InlineData("https://web.example/a", "started https://web.example/a, loaded https://web.example/a")]
    [InlineData("https://pay.bank.example/3ds?card=1", "hooked https://pay.bank.example/3ds?card=1")]
    [InlineData("bankapp://pay?sum=5", "hooked bankapp://pay?sum=5")]
    [InlineData("velmora://done", "started velmora://done")]
    [InlineData("file:///etc/passwd", "")]
    [InlineData("javascript:alert(1)", "")]
    public void An_address_is_shown_reported_or_refused(string url, string expected)
    {
        _view.Open(url);
        _stage.Frames(2);
        Assert.Equal(expected, string.Join(", ", _news));
    }

    [Fact]
    public void The_games_own_hosts_are_answered_by_its_servers()
    {
        using var server = new LoopbackServer(context => context.Request.Url!.AbsolutePath switch
        {
            "/old" => Redirect(context, "/new?token=secret"),
            "/away" => Redirect(context, "bankapp://pay"),
            _ => LoopbackServer.Write(context, $"<p>{context.Request.UserHostName}</p>", 404),
        });
        // The page keeps its public name while the mapped server answers; the server writes back
        // the host that it was asked for, which the test compares below.
        Http.MapHost("game.example", server.Address);

        _view.Open("https://game.example/old");
        _stage.Until(() => _news.Count == 4);
        // A redirect starts the new address as well. A 404 is reported but its page is still
        // loaded, and the report names the address without its query, so the token stays out of
        // it.
        Assert.Equal(["started https://game.example/old", "started https://game.example/new?token=secret", "refused 404 game.example/new", "loaded https://game.example/new?token=secret"], _news);
        Assert.Equal("<p>game.example</p>", _browser.Html);

        _view.Open("https://game.example/away");
        _stage.Until(() => _news.Count == 6);
        Assert.Equal("hooked bankapp://pay", _news[^1]);
        // The hooked redirect leads nowhere in the browser, which stays on the page before.
        Assert.Equal("https://game.example/new?token=secret", _browser.Address);
    }

    [Fact]
    public void A_server_that_is_gone_fails_the_page()
    {
        // Nobody is expected to listen on port 1, so the connection fails at once.
        Http.MapHost("game.example", new Uri("http://127.0.0.1:1/"));
        _view.Open("https://game.example/");
        _stage.Until(() => _news.Count == 3);
        Assert.StartsWith("failed", _news[1]);
    }

    [Fact]
    public void A_frame_that_is_gone_leaves_the_page_whole()
    {
        _view.Open("https://web.example/");
        _browser.LoseFrame();
        _stage.Frames(2);
        Assert.DoesNotContain(_news, news => news.StartsWith("failed"));
    }

    [Fact]
    public void A_message_carries_the_origin_that_the_browser_knows()
    {
        _view.Open("https://chat.example/page?x=1");
        _browser.Say("hello");
        _browser.Say("give me hearts", origin: "https://evil.example");
        _stage.Frames();
        // The origin is scheme and host without path or query. The second message keeps the origin
        // of its sender rather than that of the page, so a listener can tell them apart.
        Assert.Equal(["https://chat.example says hello", "https://evil.example says give me hearts"], _news[^2..]);
    }

    [Fact]
    public void The_page_gets_fingers_and_text_and_leaves_escape_to_the_game()
    {
        _view.Open("https://web.example/");
        _stage.Run(1);
        // The view's upper left corner lies 182 pixels below the screen's; at this size a page's pixel has two of the picture's.
        _stage.Tap(new Vector2(275, 1920 - 182 - 550));
        // The tap lies 275 to the right of and 550 below the view's corner. Divided by 1.375 that
        // gives 200 and 400, counted from the top as pages do.
        Assert.Contains("Input.dispatchTouchEvent {\"type\":\"touchStart\",\"touchPoints\":[{\"x\":200,\"y\":400}]}", _browser.Commands);

        _stage.Type("Привет, 世界");
        // The first 17 characters are the command's name and a space. The rest is parsed, because
        // JSON may write these letters as escapes.
        Assert.Contains(_browser.Commands, command => command.StartsWith("Input.insertText") && System.Text.Json.JsonDocument.Parse(command[17..]).RootElement.GetProperty("text").ValueEquals("Привет, 世界"));

        var escaped = false;
        // A key counts as pressed for a short time only, so each frame is asked and |= keeps the
        // one yes.
        World.Add(new SceneObject("Game") { new EveryFrame(() => escaped |= Input.WasPressed(Key.Escape)) });
        _stage.Press(Key.Escape);
        Assert.True(escaped);
    }

    [Fact]
    public void The_page_hears_nothing_of_a_double_click_that_was_meant_for_what_lay_over_it()
    {
        _view.Open("https://web.example/");
        var button = new Button();
        var window = new SceneObject("Window", Place.Stretch()) { new Picture(), button };
        button.Clicked.Add(window.Destroy);
        World.Add(window);
        _stage.Run(1);
        // The first tap destroys the window, so the second one lands on the bare page and still
        // must not reach it.
        for (var tap = 0; tap < 2; tap++) _stage.Tap(Screen.Size / 2);
        Assert.DoesNotContain(_browser.Commands, command => command.Contains("touchStart"));
        // After this pause a tap no longer counts as part of the double click.
        _stage.Run(0.6f);
        _stage.Tap(Screen.Size / 2);
        Assert.Contains(_browser.Commands, command => command.Contains("touchStart"));
    }

    [Fact]
    public void After_a_change_of_size_a_page_is_filmed_anew_once_it_stands_still()
    {
        using var bitmap = new SKBitmap(8, 8);
        var picture = bitmap.Encode(SKEncodedImageFormat.Jpeg, 90).ToArray();
        _view.Open("https://web.example/");
        _stage.Run(3);
        var films = Films();

        _item.Rect.SizeDelta = default;
        for (var moving = 0; moving < 10; moving++)
        {
            // Pictures that keep coming mean that the page is still moving, so for this second no
            // new film may start.
            _view.Take(picture);
            _stage.Run(0.1f);
        }

        Assert.Equal(films, Films());
        _stage.Run(1);
        // A second without pictures is the standstill: the page is filmed anew, once, and the
        // picture after it doesn't set off another film.
        Assert.Equal(films + 1, Films());
        _view.Take(picture);
        _stage.Run(3);
        Assert.Equal(films + 1, Films());

        int Films() => _browser.Commands.Count(command => command.StartsWith("Page.startScreencast"));
    }

    [Fact]
    public void A_page_is_filmed_as_soon_as_the_browser_can()
    {
        _browser.IsBetweenPages = true;
        _view.Open("https://web.example/");
        _stage.Run(1);
        _browser.IsBetweenPages = false;
        // The view has been trying in vain up to here. One more try succeeds and must be the last,
        // even though two seconds pass.
        var tries = Tries();
        _stage.Run(2);
        Assert.Equal(tries + 1, Tries());

        int Tries() => _browser.Commands.Count(command => command.StartsWith("Page.startScreencast"));
    }

    [Fact]
    public void A_question_that_nobody_hears_is_declined()
    {
        _view.Open("https://web.example/");
        _browser.Ask("confirm", "Sure?");
        _stage.Frames();
        // A dialog holds up the page until it is answered, so without a listener the view itself
        // says no.
        Assert.Contains("Page.handleJavaScriptDialog {\"accept\":false,\"promptText\":null}", _browser.Commands);
    }

    [Fact]
    public void A_dead_browser_is_reported_once_and_a_closed_view_ends_its_browser_silently()
    {
        // Destroying the item stops the browser, but an end that the game wanted is not news.
        _item.Destroy();
        _stage.Frames(2);
        Assert.False(_browser.IsRunning);
        Assert.Empty(_news);

        var other = new WebView();
        World.Add(new SceneObject("Other") { other });
        other.Ended.Add(() => _news.Add("ended"));
        // The second view starts the same browser again, this time so that it can die by itself.
        Assert.True(_browser.IsRunning);
        _browser.Die();
        _stage.Frames(2);
        // Opening an address after the death must not report the end a second time.
        other.Open("https://web.example/");
        _stage.Frames(2);
        Assert.Equal(["ended"], _news);
    }

    private static async Task Redirect(System.Net.HttpListenerContext context, string to)
    {
        context.Response.AddHeader("Location", to);
        await LoopbackServer.Write(context, "", 302);
    }

    /// <summary>
    /// Lets a test run a lambda in each frame as part of the world, where it sees the input as the
    /// game would.
    /// </summary>
    private sealed class EveryFrame(Action action) : Component
    {
        protected internal override void OnUpdate() => action();
    }
}
