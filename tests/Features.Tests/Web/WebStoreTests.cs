/*
 * Tests the web store as the game sees it: what its address tells the website, and how purchases
 * reach the player after it closes. Open shows the store and waits until its cover is gone. Pay
 * then plays the website's part, using the address the browser was given, so it has to come after
 * Open. Closing the store is what makes the game fetch what was paid for.
 */
using System.Web;

namespace Velmora.Features.Tests.Web;

public sealed class WebStoreTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();

    public WebStoreTests()
    {
        Stage.Browser = _browser;
        _game.EnterMenu();
    }

    public void Dispose() => _game.Dispose();

    private TestStage Stage => _game.Stage;

    [Theory]
    [InlineData(null)]
    [InlineData("vip")]
    public void The_page_knows_the_player_and_where_to_begin(string? section)
    {
        Open(section);
        var query = HttpUtility.ParseQueryString(new Uri(_browser.Address).Query);
        // The names are compared in their order. Without a section the name is left out
        // altogether, not sent empty, and the query then gives null for it.
        Assert.Equal("game_token device_id embedded" + (section is null ? "" : " section"), string.Join(" ", query.AllKeys));
        Assert.Equal(section, query["section"]);
    }

    [Fact]
    public void What_is_paid_for_comes_once_when_the_store_closes()
    {
        Open(null);
        var (hearts, order) = (_game.Hearts, Guid.NewGuid());
        Pay("hearts_60", order);
        // The same order number is reported twice, as a repeated notice of one payment. It must
        // bring 60 hearts, not 120, and the two seconds further down leave time for a second
        // helping to show itself.
        Pay("hearts_60", order);
        AIChatWebView.CloseCurrentChat();
        Stage.Until(() => _game.Hearts == hearts + 60, what: "The hearts");
        Stage.Run(2);
        Assert.Equal(hearts + 60, _game.Hearts);
    }

    [Fact]
    public void A_subscription_from_the_web_store_is_there_when_it_closes()
    {
        Open("vip");
        Pay(Purchaser.WeeklyVip, Guid.NewGuid());
        AIChatWebView.CloseCurrentChat();
        Stage.Until(ShopInfo.GetVIPSubscriptionState, what: "VIP");
    }

    [Fact]
    public void Escape_closes_what_lies_on_top()
    {
        UIManager.Instance!.OnClickStoreButton();
        Stage.Run(1);
        var store = UIManager.PagesList[^1];
        // First the web store is opened over the game's store: Escape closes only the web page,
        // and the store beneath stays.
        AIChatWebView.ShowWebStore(store.Owner, null, "shop_auto");
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.Null(AIChatWebView.CurrentInstance);
        Assert.Contains(store, UIManager.PagesList);

        // Takes the store away too, so that the second half can build the other order: a web page
        // below and the store on top. There Escape must close the store and leave the page.
        Stage.Press(Key.Escape);
        Stage.Run(1);
        AIChatWebView.OpenEmbeddedUrl(UIManager.Instance.createdPageParent, Settings.TermsUrl);
        Stage.Run(1);
        UIManager.Instance.OnClickStoreButton();
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.NotNull(AIChatWebView.CurrentInstance);
        Assert.Empty(UIManager.PagesList);
    }

    private void Open(string? section)
    {
        AIChatWebView.ShowWebStore(null, section, "banner");
        Stage.Until(() => _browser.Address.Contains("/game_shop.php") && World.Find("WebPageCover") is null, what: "The store");
    }

    private void Pay(string product, Guid order) => WebStore.Pay(_game, _browser.Address, product, order);
}
