/*
 * Tests the web page that the game shows inside its window, with a StageBrowser in place of a real
 * one. The browser notes the address, the HTML and the commands it is given, and the tests compare
 * these with what the stage shows. It is handed to the stage before the menu is entered, and pages
 * are opened only after that. Trouble comes from two sides: the server's Faults spoil an answer,
 * and Die ends the browser.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Web;

public sealed class WebPageTests : IDisposable
{
    private const string Terms = "https://velmora.invalid/terms";

    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();

    public WebPageTests()
    {
        _game.Stage.Browser = _browser;
        _game.EnterMenu();
    }

    public void Dispose() => _game.Dispose();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_page_opens_between_the_bars_and_closes_with_the_cross_or_escape()
    {
        Open(Terms);
        Assert.Contains("<", _browser.Html);
        Screens.Check(Stage, "web_page");

        Stage.Tap(World.Find("AIChatWebView")!.FindBelow("Close")!);
        Stage.Run(0.5f);
        Assert.False(_browser.IsRunning);

        Open(Terms);
        Stage.Press(Key.Escape);
        Stage.Frames(2);
        Assert.Null(AIChatWebView.CurrentInstance);
    }

    public static TheoryData<Fault> Troubles => [new Fault.Close(), new Fault.Stall()];

    [Theory]
    [MemberData(nameof(Troubles))]
    public void A_page_out_of_reach_says_so_and_can_be_tried_again(Fault trouble)
    {
        // One trouble drops the connection and the other leaves it hanging. The second is only
        // noticed when a time limit runs out, hence the long wait for the message.
        _game.Server.Faults["terms"] = trouble;
        AIChatWebView.OpenEmbeddedUrl(UIManager.Instance!.createdPageParent, Terms);
        Stage.UntilText("No connection", 40);
        Stage.Run(1);
        Screens.Check(Stage, "web_page_unreachable");

        _game.Server.Faults.Clear();
        Stage.Tap("Try again");
        // The cover goes away only when the page is there, so the HTML is read after that.
        Stage.Until(() => World.Find("WebPageCover") is null);
        Assert.Contains("<", _browser.Html);
    }

    [Fact]
    public void A_page_that_the_website_refuses_is_no_lost_connection()
    {
        // The server is reached and answers, but has no such page. The player must read another
        // message than for a lost connection.
        AIChatWebView.OpenEmbeddedUrl(UIManager.Instance!.createdPageParent, "https://velmora.invalid/nowhere");
        Stage.UntilText("the website isn’t showing this page right now");
        Stage.Run(1);
        Screens.Check(Stage, "web_page_refused");
    }

    [Fact]
    public void Where_no_browser_can_start_pages_open_outside()
    {
        AIChatWebView.OpenEmbeddedUrl(UIManager.Instance!.createdPageParent, Terms);
        // A browser that dies without having lived counts as one that can't start. The address
        // then goes to the device's own browser, and no empty page stays behind in the game.
        _browser.Die(hasLived: false);
        Stage.UntilText("This page has opened in your browser.");
        Assert.Equal((Terms, null), (Device.LastAddress, AIChatWebView.CurrentInstance));
    }

    [Fact]
    public void What_was_bought_in_a_web_store_that_opened_outside_is_there_when_the_player_comes_back()
    {
        // The start's own look for presents is over.
        Stage.Run(10);
        // Counted only after the presents of the start, or they would be mistaken for the 20
        // hearts that were paid for.
        var hearts = _game.Hearts;
        AIChatWebView.ShowWebStore(null, null, "banner");
        Stage.Until(() => _browser.Address.Contains("/game_shop.php"), what: "The web store");
        _browser.Die(hasLived: false);
        Stage.UntilText("This page has opened in your browser.");
        World.TellFocus(false);
        Stage.Run(1);
        // Each pack gets an order number of its own, and both are paid at the address that was
        // opened outside, while the game is out of focus.
        foreach (var pack in (string[])["hearts_20", Purchaser.WeeklyVip]) WebStore.Pay(_game, Device.LastAddress, pack, Guid.NewGuid());

        // No page closes here that could make the game look for purchases. The returning focus is
        // the only sign it gets.
        World.TellFocus(true);
        Stage.Until(() => _game.Hearts == hearts + 20, what: "The hearts");
        Stage.Until(() => ShopInfo.GetVIPSubscriptionState(), what: "VIP");
    }

    [Fact]
    public void A_page_follows_the_switches_for_music_and_sounds_and_knows_when_it_is_hidden()
    {
        SLS.Data.Settings.MusicIsEnable = false;
        Open(Terms);
        Stage.Run(0.5f);
        // The first value is for music and the second for sounds, so music off and sounds on give
        // (false, true).
        Assert.Contains("letHear?.(false, true)", LastOf("Runtime.evaluate"));

        // The store lies over the page, so the browser's window is minimized. Sounds are switched
        // off meanwhile, and the page must know it once Escape brings the window back.
        UIManager.Instance!.OnClickStoreButton();
        Stage.Run(1);
        Assert.Contains("minimized", LastOf("Browser.setWindowBounds"));
        SLS.Data.Settings.SoundIsEnable = false;
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Contains("normal", LastOf("Browser.setWindowBounds"));
        Assert.Contains("letHear?.(false, false)", LastOf("Runtime.evaluate"));

        World.TellPause(true);
        Stage.Frames();
        Assert.Contains("minimized", LastOf("Browser.setWindowBounds"));
    }

    /// <summary>
    /// Last throws if no such command was ever sent, which fails the test as well.
    /// </summary>
    private string LastOf(string command) => _browser.Commands.Last(text => text.StartsWith(command));

    private void Open(string url)
    {
        AIChatWebView.OpenEmbeddedUrl(UIManager.Instance!.createdPageParent, url);
        // The address alone isn't enough, because the cover may still lie over the page. Tests of
        // pages that never load can't use this and open them directly.
        Stage.Until(() => _browser.Address == url && World.Find("WebPageCover") is null, what: $"The page {url}");
    }
}
