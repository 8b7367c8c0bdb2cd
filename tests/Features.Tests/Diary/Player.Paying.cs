using Velmora.Backend.Server;
using Velmora.Game.Store.WebCheckout;

namespace Velmora.Features.Tests.Diary;

/// <summary>All ways to pay.</summary>
internal sealed partial class Player
{
    private const string PaymentPage = "https://content-ru.velmora.invalid/yookassa/index.php";

    /// <summary>Two letters. The game notices at its next start.</summary>
    public string Country { get; set; } = "US";

    /// <summary>In Russia, what the phone's second store doesn't sell is sold on the payment page.</summary>
    public bool HasSecondStore { get; set; } = true;

    /// <summary>What another register than that of the game's own servers tells each computer, from the next start on.</summary>
    public DateTime? ToldVipUntil { get; set; }

    public DateTime VipUntil => DateTime.UnixEpoch.AddSeconds(ShopInfo.GetVipUntilUnix());

    public void BuysOnThePage(string pack)
    {
        Orders(pack);
        PaysOnThePage(pack);
    }

    /// <summary>What the store calls "another way to pay".</summary>
    public void BuysInTheWebStore(string pack)
    {
        PaysInTheWebStore(pack);
        AIChatWebView.CloseCurrentChat();
        Stage.Run(5);
        GoesHome();
    }

    /// <summary>Asks somebody in the chat for something that costs hearts. Gives what it has cost.</summary>
    /// <param name="person">As in "harbor/Maud".</param>
    /// <param name="wish">By its name.</param>
    public int AsksInTheChat(string person, string wish)
    {
        EntersTheChat();
        Assert.Contains(ChatPage.Ask(_game, _browser, "tvlane/people")["people"]!.AsArray(), one => (string)one!["id"]! == person && (bool)one["isOpen"]!);
        var answer = ChatPage.Say(_game, _browser, person, wish, choice: wish);
        Assert.True((bool)answer["success"]!, $"{answer}");
        var price = (int)answer["spent"]!;
        if (price > 0) _browser.Say($$"""{"action":"spent","amount":{{price}},"bought":"{{answer["bought"]}}"}""");
        Stage.Run(1);
        GoesHome();
        return price;
    }

    /// <summary>The player doesn't come back to the game.</summary>
    public void PaysInTheWebStore(string pack)
    {
        AIChatWebView.ShowWebStore(null, null, "banner");
        Stage.Until(() => _browser.Address.Contains("/game_shop.php") && World.Find("WebPageCover") is null, what: "The web store");
        WebStore.Pay(_game, _browser.Address, pack, Guid.NewGuid());
    }

    /// <summary>The power fails between the payment and the reward, and the game is started again.</summary>
    public void BuysAndLosesPower(string pack)
    {
        Orders(pack);
        Stage.UntilText("Pay");
        var before = Payments();
        Stage.Tap("Pay");
        Stage.Until(() => Payments() > before, what: "The payment");
        LosesPower();
        StartsAgainLater();
        Stage.Run(5);
        GoesHome();

        int Payments() => Directory.EnumerateFiles(_game.PlayersFolder, "*.json").Sum(file => File.ReadAllText(file).Split("\"IsPaid\": true").Length - 1);
    }

    /// <summary>Looks at the price, and takes it.</summary>
    private void Orders(string pack)
    {
        Stage.Until(() => Purchaser.GetPriceByID(pack).Length > 0, what: "A price");
        ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(pack)!, PurchaseSourceEnum.ShopOrVIP);
    }

    private void PaysOnThePage(string pack)
    {
        Stage.Until(() => YookassaWebView.IsOpen && _browser.Html.Contains("name=\"product\""), what: "The payment page");
        _browser.Send(PaymentPage, $"product={pack}");
        Stage.Until(() => _browser.Html.Contains("name=\"order\""), what: "The order");
        Stage.Frames(5);
        _browser.Send(PaymentPage, $"order={_browser.Address.Split("orderId=")[1]}");
        Stage.UntilText("It’s all yours");
        Stage.Run(0.5f);
        Stage.Tap("OK");
        Stage.Run(1);
        GoesHome();
    }
}
