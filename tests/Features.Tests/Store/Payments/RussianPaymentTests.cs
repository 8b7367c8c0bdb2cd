/*
 * Plays whole purchases in a game that believes it is in Russia, through the phone's store
 * (InStore) and through the web payment page (OnPage), with test servers behind both. A test
 * starts with Buy, goes on with PayInStore or with OpenPage, Order and PayOnPage in that order,
 * and compares the hearts with _before. Faults on server addresses, Kill and Restart interrupt the
 * path at chosen points. What survives is read from three places: the preferences of the game, the
 * JSON files in the servers' players folder, and the texts on the screen.
 */
using System.Numerics;
using System.Text;
using Velmora.Backend.Server;
using Velmora.Game.Store.Native;
using Velmora.Game.Store.WebCheckout;

namespace Velmora.Features.Tests.Store.Payments;

/// <summary>Two packs are bought in Russia, one in the phone's second store, one on the payment page, and the game ends at the worst moments.</summary>
public sealed class RussianPaymentTests : IDisposable
{
    /// <summary>
    /// The first pack gives 20 hearts, the second 30; the sums in the tests are built from these
    /// two numbers.
    /// </summary>
    private const string InStore = "hearts_20", OnPage = "mixed_small";
    private const string Page = "https://content-ru.velmora.invalid/yookassa/index.php";

    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();
    /// <summary>
    /// The hearts when the test begins. It is not renewed after a restart, so later sums count all
    /// that the test has gained.
    /// </summary>
    private int _before;

    public RussianPaymentTests()
    {
        // The answer about the country must be in place before the first menu, or the game would
        // not start as a Russian one.
        _game.Server.Faults["/json"] = new Fault.Instead("""{ "country": "RU", "timezone": "Europe/Moscow" }""");
        Begin();
        _before = _game.Hearts;
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_pack_and_offer_that_costs_money_can_be_bought_in_roubles()
    {
        _game.Restart();
        Begin(keepOffers: true);
        // Leaves out what is paid with the game's own currency, what can be had for watching ads,
        // and free offers.
        var paid = Purchaser.Purchases.Where(product => product is { typeCurrency: TypeCurrency.Hard, IsAvailableForAds: false } && product.GetOfferType() != OfferType.Free).ToArray();
        // Makes sure that offers are among the products; without them the check below would pass
        // while looking at packs alone.
        Assert.Contains(paid, product => product.GetOfferType() is not null);
        // The store writes its prices with the sign, the page with the abbreviation. The id is
        // part of the text so that a failure names the product, and an empty price matches
        // neither.
        Assert.All(paid, product => Assert.Matches("₽|руб", $"{product.marketID} {Purchaser.GetPriceByID(product.marketID!)}"));
    }

    [Fact]
    public void An_offer_is_paid_on_the_page_and_ends_with_that()
    {
        _game.Restart();
        Begin(keepOffers: true);
        SLS.Data.Stats.TotalChaptersCount = 2;
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        _game.Stage.Run(1);
        _game.Stage.Tap("99 руб.");
        OpenPage();
        // The same spot is tapped twice. Right after the opening the tap must not reach the page,
        // so that a finger still busy with the shop presses nothing there; a second later it must.
        foreach (var isRead in (bool[])[false, true])
        {
            _game.Stage.Tap(new Vector2(540, 400));
            Assert.Equal(isRead, _browser.Commands.Any(command => command.Contains("touchStart")));
            _game.Stage.Run(1);
        }

        Order("offer_first");
        PayOnPage();
        _game.Stage.UntilText("It’s all yours");
        Assert.Equal(_before + 60, _game.Hearts);
        Assert.False(UIManager.Instance!.offerBannersParent.Owner.Active);
    }

    /// <summary>What has just reached a disk, here or on the servers, when the game is killed; and whether the player has paid by then.</summary>
    [Theory]
    [InlineData("the order in the journal", false)]
    [InlineData("the order on the server", false)]
    [InlineData("the opened payment", false)]
    [InlineData("the payment", true)]
    [InlineData("the reward", true)]
    [InlineData("the delivery", true)]
    [InlineData("the store's receipt", true)]
    public void A_purchase_in_the_store_is_killed_after(string moment, bool isPaid)
    {
        Buy(InStore);
        if (isPaid) PayInStore();
        // Stops at the first moment the condition holds. Going on for longer could let the next
        // step reach a disk as well, and two rows would then test the same thing.
        _game.Stage.Until(() => moment switch
        {
            "the order in the journal" => Journal.Length > 0,
            "the order on the server" => ServersKnow("\"Id\": \"gp1-"),
            "the opened payment" => _game.Stage.Texts.Contains("Pay"),
            "the payment" => ServersKnow("\"IsPaid\": true"),
            "the reward" => _game.Hearts > _before,
            "the delivery" => ServersKnow("\"IsDelivered\": true"),
            _ => ServersKnow("\"IsAcknowledged\": true"),
        }, what: moment);
        _game.Kill();

        Begin();
        // An unpaid order has no reward to wait for, so the end is read from the journal: no entry
        // may still be marked as started.
        _game.Stage.Until(() => !Journal.Contains("\"started\":true"), what: "The end of the order");
        // A paid order must give its 20 hearts once, even where they had been given before the
        // kill, and must then be acknowledged to the store. An unpaid one gives nothing and is not
        // acknowledged.
        Assert.Equal((_before + (isPaid ? 20 : 0), isPaid), (_game.Hearts, ServersKnow("\"IsAcknowledged\": true")));

        // Nothing of it stands in the way of the next purchase.
        Buy(InStore);
        PayInStore();
        _game.Stage.Until(() => Journal.Length == 0, what: "The end of the next order");
        // After a paid first order this makes 20 + 20 = 40, otherwise 20. A reward given twice or
        // lost would show here too.
        Assert.Equal(_before + (isPaid ? 40 : 20), _game.Hearts);
    }

    /// <summary>The same on the payment page, where the game may also end without having heard how the payment went.</summary>
    [Theory]
    [InlineData("the page", false)]
    [InlineData("the order", false)]
    [InlineData("the payment", true)]
    [InlineData("the reward", true)]
    public void A_purchase_on_the_page_is_killed_after(string moment, bool isPaid)
    {
        Buy(OnPage);
        OpenPage();
        // For "the page" the game dies with the form open and no order made, so there is nothing
        // to follow up.
        if (moment != "the page") Order();
        if (isPaid)
        {
            // The page closes, but the servers' word takes its time.
            if (moment == "the payment") _game.Server.Faults["web_payment"] = new Fault.Stall();
            PayOnPage();
            // With the answer stalled the hearts cannot tell that the payment has arrived, so the
            // servers' files are asked instead.
            _game.Stage.Until(() => moment == "the payment" ? ServersKnow("\"IsPaid\": true") : _game.Hearts > _before);
        }

        _game.Kill();
        // The stall is lifted after the kill; otherwise the game could still hear the answer in
        // its first life.
        _game.Server.Faults["web_payment"] = null;
        Begin();
        // Time for the new start to ask about open payments. It is a fixed span because in the
        // unpaid rows nothing happens that could be waited for.
        _game.Stage.Run(12);
        Assert.Equal(_before + (isPaid ? 30 : 0), _game.Hearts);

        Buy(OnPage);
        OpenPage();
        Order();
        PayOnPage();
        _game.Stage.Until(() => _game.Hearts == _before + (isPaid ? 60 : 30), what: "The reward of the next purchase");
    }

    [Fact]
    public void The_next_player_on_a_computer_can_buy_at_once()
    {
        AccountDeletion.AskAndDelete();
        _game.Stage.Run(1);
        _game.Stage.Tap("Delete for good");
        _game.Stage.UntilText("have been deleted");
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        // This helper measures from the balance it finds, which matters here because the deletion
        // has begun a new game and _before no longer applies.
        BuysInStore();
    }

    [Fact]
    public void A_game_that_is_joined_with_that_of_another_player_can_buy_and_goes_on_to()
    {
        var other = SaveSystems.EmptyDocument();
        other.OwnerUserId = "g_somebody_else";
        (other.TimeSave, other.Stats.TotalChaptersCount) = (int.MaxValue / 2, 50);
        // A receipt of the other player, under another account and owner. It stays in the joined
        // save, and the purchases below must get past it.
        other.AppliedNativePayments = [new() { Account = "ru:1", OwnerUserId = other.OwnerUserId, Environment = "production", InvoiceId = "1", PurchaseId = "p", OrderId = "o", Fingerprint = new string('a', 64) }];
        _game.Restart();
        GameServices.SavedGames.Write("regularsave", Encoding.UTF8.GetBytes(SaveText.Write(other)));
        Begin();
        // Proves that the other save was really taken over; without that the purchases below would
        // say nothing about joined games.
        Assert.Equal(50, SLS.Data.Stats.TotalChaptersCount);
        BuysInStore();
        // Buying again after a restart shows that the save written with both owners' receipts can
        // be read back and added to.
        _game.Restart();
        Begin();
        BuysInStore();
    }

    /// <summary>
    /// The rows are made in a static member, before there is a test object, so each action receives
    /// the test it is to act on. Those that don't need it change static state.
    /// </summary>
    public static TheoryData<string, Action<RussianPaymentTests>> Refusals => new()
    {
        { "The payment was cancelled", it => it._game.Stage.Tap("Cancel") },
        { "The price has changed", _ => NativeGpPaymentsService.NoteLegacyPrice(InStore) },
        { "This offer has changed", _ => Purchaser.GetItemDataByMarketID(InStore)!.saleItemSet!.heartsAmount++ },
        { "couldn’t be saved", it => it._game.Stage.DiskRefuses = _ => true },
        { "couldn’t be opened", it => it._game.Server.Faults["native-payments"] = new Fault.Status(500) },
    };

    /// <summary>Before any money is taken the player learns why, and can go on playing.</summary>
    [Theory]
    [MemberData(nameof(Refusals))]
    public void A_purchase_in_the_store_ends_with(string sentence, Action<RussianPaymentTests> reason)
    {
        // The player can cancel just when the store asks for the money. The other reasons must be
        // there before Buy, because they have to stop the purchase before that question.
        var isPlayers = sentence.Contains("cancelled");
        if (!isPlayers) reason(this);
        Buy(InStore);
        if (isPlayers)
        {
            _game.Stage.UntilText("Pay");
            reason(this);
        }

        _game.Stage.UntilText(sentence);
        Assert.False(ShopInfo.IsPurchaseInProgress);
        // On a full disk the saved game may have its own word to say.
        for (var messages = 0; messages < 2 && !Overlays.IsMenuFree; messages++)
        {
            _game.Stage.Tap("OK");
            _game.Stage.Run(1);
        }

        Assert.True(Overlays.IsMenuFree);
        Assert.Equal((_before, false), (_game.Hearts, ServersKnow("\"IsPaid\": true")));
    }

    [Theory]
    [InlineData("cross")]
    [InlineData("Cancel")]
    [InlineData("the browser dies")]
    public void Whoever_leaves_the_page_without_paying_can_buy_something_else(string way)
    {
        Buy(OnPage);
        OpenPage();
        // Nobody but the page and the banks may name a payment or end it.
        _browser.Go("https://elsewhere.example/?orderId=6ba7b810-9dad-11d1-80b4-00c04fd430c8&pay_success=1");
        _game.Stage.Run(1);
        Assert.True(YookassaWebView.IsOpen && ShopInfo.IsPurchaseInProgress);

        if (way == "cross") _game.Stage.Tap(World.Find("YookassaWebView")!.FindBelow(CloseButton.Name)!);
        else if (way == "Cancel") _browser.Go($"{Page}?pay_error=1");
        else _browser.Die();
        _game.Stage.Run(1);
        Assert.False(YookassaWebView.IsOpen || ShopInfo.IsPurchaseInProgress);
        Assert.True(Overlays.IsMenuFree);
        // No payment may remain on the list of open ones, neither the foreign number from above
        // nor one of this visit.
        Assert.Equal("", Preferences.GetText("YookassaTransactions"));
    }

    [Fact]
    public void A_page_that_the_servers_refuse_says_so_and_can_be_tried_again()
    {
        _game.Server.Faults["/yookassa/"] = new Fault.Status(500);
        Buy(OnPage);
        _game.Stage.UntilText("Try again");
        _game.Stage.Run(1);
        // The fault is lifted while the message is still shown, so the second attempt comes from
        // the button and not from a retry in the background.
        _game.Server.Faults["/yookassa/"] = null;
        _game.Stage.Tap("Try again");
        OpenPage();
        _game.Stage.Run(1);
        Assert.DoesNotContain("Try again", _game.Stage.Texts);
    }

    [Fact]
    public void When_the_servers_are_slow_to_hear_of_a_payment_the_player_is_told_and_gets_it_later()
    {
        _game.Server.Faults["web_payment"] = new Fault.Status(500);
        Buy(OnPage);
        OpenPage();
        Order();
        PayOnPage();
        _game.Stage.UntilText("Your payment went through");
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        Assert.True(Overlays.IsMenuFree);
        // The message promises the pack but must not give it: the hearts wait until the servers
        // have confirmed the payment.
        Assert.Equal(_before, _game.Hearts);

        _game.Server.Faults["web_payment"] = null;
        _game.Stage.UntilText("It’s all yours");
        Assert.Equal(_before + 30, _game.Hearts);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_was_paid_in_the_store_comes_by_itself_once_the_servers_can_be_asked_again(bool afterRestart)
    {
        Buy(InStore);
        _game.Stage.UntilText("Pay");
        // Set once the store asks for the money, when the order has already been opened on the
        // servers. Earlier it would end the purchase with "couldn’t be opened" before anything was
        // paid.
        _game.Server.Faults["native-payments"] = new Fault.Status(500);
        PayInStore();
        _game.Stage.UntilText("being checked");
        _game.Stage.Tap("OK");
        if (afterRestart)
        {
            _game.Restart();
            // Begin would also wait for the store's price, and the servers still refuse here, so
            // the menu is entered without that wait.
            _game.EnterMenu();
            _game.Stage.Run(10);
        }

        _game.Server.Faults["native-payments"] = null;
        _game.Stage.UntilText("An earlier purchase", 60);
        Assert.Equal(_before + 20, _game.Hearts);
    }

    [Fact]
    public void What_the_store_confirms_late_comes_by_itself()
    {
        Buy(InStore);
        // The store's own payment call fails, so the game can't know whether money was taken and
        // has to promise the pack for later.
        _game.Server.Faults["store-billing/pay"] = new Fault.Status(500);
        PayInStore();
        _game.Stage.UntilText("will arrive by itself");
        _game.Stage.Tap("OK");

        // Single demands that exactly one player's file holds the order; a second one would make
        // the edit below ambiguous.
        var orders = Directory.EnumerateFiles(_game.PlayersFolder, "*.json").Single(file => File.ReadAllText(file).Contains("\"Id\": \"gp1-"));
        // Plays the late confirmation by changing the servers' file directly. Nothing tells the
        // game, which has to find out by asking again.
        File.WriteAllText(orders, File.ReadAllText(orders).Replace("\"IsPaid\": false", "\"IsPaid\": true"));
        _game.Stage.UntilText("An earlier purchase", 60);
        Assert.Equal(_before + 20, _game.Hearts);
    }

    [Fact]
    public void A_bank_takes_the_card_in_the_players_own_browser_and_names_the_payment()
    {
        Settings.BankPages = ["bank.example"];
        Settings.PaymentSchemes = ["mybank"];
        Buy(OnPage);
        OpenPage();
        // The setting names bank.example and the page is on pay.bank.example, so subdomains count.
        // The number is kept as written, capitals included, and is tied to the pack being bought.
        _browser.Go("https://pay.bank.example/order?orderId=6BA7B810-9dad-11d1-80b4-00c04fd430c8");
        _game.Stage.Frames(2);
        Assert.Equal($"6BA7B810-9dad-11d1-80b4-00c04fd430c8={OnPage}", Preferences.GetText("YookassaTransactions"));

        foreach (var link in (string[])["mybank://pay/1", "otherbank://pay/1", "https://pay.bank.example/checkout/1"])
        {
            _browser.Go(link);
            _game.Stage.Frames(2);
            // The known scheme and the bank's checkout address are handed to the device; the
            // unknown scheme is not, so the last address stays that of the link before.
            Assert.Equal(!link.StartsWith("other"), Device.LastAddress == link);
        }

        // Back from the browser: the servers know of no such payment.
        Assert.True(YookassaWebView.IsOpen);
        // Coming back into focus makes the game ask about the payment. The number was made up
        // above, so the page closes and the shop is free again.
        World.TellFocus(true);
        _game.Stage.Run(1);
        Assert.False(YookassaWebView.IsOpen || ShopInfo.IsPurchaseInProgress);
    }

    [Fact]
    public void A_subscription_begins_with_the_payment_and_a_second_tap_buys_nothing()
    {
        Assert.Equal("399 ₽", Purchaser.GetPriceByID(Purchaser.MonthlyVip));
        Buy(Purchaser.MonthlyVip);
        // Comes before the first purchase has moved on, so it must be dropped. The single journal
        // entry at the end proves that no second one was begun.
        Buy(Purchaser.MonthlyVip);
        PayInStore();
        _game.Stage.Until(() => ShopInfo.GetVIPSubscriptionState(), what: "VIP");
        _game.Stage.Until(() => Journal.Length == 0);
        Assert.Single(PurchaseJournalManager.PurchaseEntries);
    }

    [Fact]
    public void An_open_offer_of_the_subscription_says_how_it_is_paid_as_soon_as_that_is_known()
    {
        _game.Server.Faults["native-payments"] = new Fault.Status(500);
        _game.Restart();
        _game.EnterMenu();
        VipOfferModal.Show("store");
        _game.Stage.Run(1);
        Assert.DoesNotContain("Restore", _game.Stage.Texts);

        _game.Server.Faults["native-payments"] = null;
        _game.Stage.Run(10);
        // The offer has been open since before the servers answered. Asking for the purchases
        // again brings the answer, and the open window must change its texts without being shown
        // anew.
        NativeGpPaymentsService.RestorePurchases();
        _game.Stage.UntilText("Restore");
        // Neither way takes money by itself.
        Assert.Contains(_game.Stage.Texts, text => text.Contains("No auto-renewal"));
    }

    /// <summary>The order is made, nobody knows yet whether it is paid, and the player would rather have something else.</summary>
    [Fact]
    public void Whoever_closes_the_page_with_an_open_order_can_buy_at_once_and_still_gets_what_is_paid_later()
    {
        Buy(OnPage);
        OpenPage();
        Order();
        // Kept now because the order number is needed after the page has been closed, when the
        // browser's address can no longer be relied on.
        var order = _browser.Address;
        _game.Stage.Tap(World.Find("YookassaWebView")!.FindBelow(CloseButton.Name)!);
        _game.Stage.UntilText("being checked");
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        Buy(InStore);
        _game.Stage.UntilText("Pay");

        // Meanwhile the money for the first one comes, by a bank's program.
        _browser.Send(Page, $"order={order.Split("orderId=")[1]}");
        _game.Stage.Until(() => _game.Hearts == _before + 30, what: "The pack from the page");
        // The pack from the page has arrived while the store is still asking for the other
        // payment. Its delivery must not end that purchase.
        Assert.True(ShopInfo.IsPurchaseInProgress);
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        _game.Stage.Tap("Pay");
        // 30 hearts from the page and 20 from the store.
        _game.Stage.Until(() => _game.Hearts == _before + 50, what: "The pack from the store");
        _game.Stage.Run(5);
        // Leaves time for the background check to run again; it must not announce either pack a
        // second time as an earlier purchase.
        Assert.DoesNotContain(_game.Stage.Texts, text => text.Contains("earlier purchase"));
    }

    [Fact]
    public void An_order_that_was_left_open_is_no_reason_to_doubt_the_next_one()
    {
        Buy(OnPage);
        OpenPage();
        Order();
        _game.Stage.Tap(World.Find("YookassaWebView")!.FindBelow(CloseButton.Name)!);
        _game.Stage.UntilText("being checked");
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);

        Buy(OnPage);
        OpenPage();
        Order();
        PayOnPage();
        _game.Stage.UntilText("It’s all yours");
        _game.Stage.Run(1);
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        // One OK has to be enough. A further message about the first, unpaid order would keep the
        // menu covered.
        Assert.True(Overlays.IsMenuFree);
    }

    /// <summary>The player is on the payment page when an update takes the pack out of the catalogue, or makes it smaller.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_sold_is_delivered_whatever_has_become_of_it(bool isWithdrawn)
    {
        PayAndLosePower();
        // Added between the kill and the next start, so that the catalogue is already changed when
        // the new game reads it.
        ServerManager.ServerStoriesJSONDataEvent.Add(index =>
        {
            // With isWithdrawn false the condition matches nothing and the list stays as it is;
            // the pack then just shrinks to 1 heart. In both cases the 30 hearts that were sold
            // must arrive.
            index.YookassaProducts!.RemoveAll(product => isWithdrawn && product.id == OnPage);
            var pack = index.storePackSet!.Single(pack => pack.marketID == OnPage);
            if (isWithdrawn) pack.toExcludePackFromStore = true;
            else pack.heartsAmount = 1;
        });
        Begin();
        _game.Stage.Run(12);
        Assert.Equal(_before + 30, _game.Hearts);
    }

    /// <summary>Payments of older versions have only the pack's name.</summary>
    [Fact]
    public void A_payment_for_a_pack_that_nobody_knows_waits_until_it_is_back()
    {
        PayAndLosePower();
        // Removes the record of what was sold. The open payment then has nothing but the pack's
        // name, which has to be looked up in the catalogue.
        Preferences.Delete("YookassaSales");
        ServerManager.ServerStoriesJSONDataEvent.Add(index => index.YookassaProducts!.RemoveAll(product => product.id == OnPage));
        Begin();
        // Long enough for repeated checks: the payment must neither be delivered as something else
        // nor be dropped.
        _game.Stage.Run(130);
        Assert.Equal(_before, _game.Hearts);

        // The test counts on the change to the catalogue not outliving this kill, so that the pack
        // is known again at the next start.
        _game.Kill();
        Begin();
        _game.Stage.Run(6);
        Assert.Equal(_before + 30, _game.Hearts);
    }

    /// <summary>
    /// The game's own list of store orders as raw text. It fills when an order is noted and is
    /// empty again once nothing is left to do.
    /// </summary>
    private static string Journal => Preferences.GetText(NativeGpPaymentsService.OutboxKey);

    /// <summary>
    /// Calls the shop's handler directly, without a tap, and returns before the purchase has got
    /// anywhere; the caller has to wait for the next step.
    /// </summary>
    private static void Buy(string id) => ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID(id)!, PurchaseSourceEnum.ShopOrVIP);

    private void PayInStore()
    {
        _game.Stage.UntilText("Pay");
        _game.Stage.Tap("Pay");
    }

    /// <summary>
    /// Waits for the form as well as for the window, because Order can't send anything before the
    /// form is there.
    /// </summary>
    private void OpenPage() => _game.Stage.Until(() => YookassaWebView.IsOpen && _browser.Html.Contains("name=\"product\""), what: "The payment page");

    private void BuysInStore()
    {
        var before = _game.Hearts;
        Buy(InStore);
        PayInStore();
        _game.Stage.Until(() => _game.Hearts == before + 20, what: "The hearts");
        _game.Stage.UntilText("OK");
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
    }

    /// <summary>
    /// Choosing the product makes the page answer with a second form, whose order number PayOnPage
    /// needs.
    /// </summary>
    private void Order(string pack = OnPage)
    {
        _browser.Send(Page, $"product={pack}");
        _game.Stage.Until(() => _browser.Html.Contains("name=\"order\""), what: "The order");
        // The page, too, waits a moment before it pays.
        _game.Stage.Frames(5);
    }

    /// <summary>Before the servers' word of the payment has come.</summary>
    private void PayAndLosePower()
    {
        // The fault is set after the order and stays until the game is dead. The money is taken,
        // but this life of the game never hears the confirmation, so the next one has to fetch it.
        Buy(OnPage);
        OpenPage();
        Order();
        _game.Server.Faults["web_payment"] = new Fault.Status(500);
        PayOnPage();
        _game.Stage.UntilText("Your payment went through");
        _game.Kill();

        _game.Server.Faults["web_payment"] = null;
    }

    /// <summary>
    /// Reads the order number from the browser's address, so Order must have been called first;
    /// without orderId= in the address the index would be out of range.
    /// </summary>
    private void PayOnPage() => _browser.Send(Page, $"order={_browser.Address.Split("orderId=")[1]}");

    /// <summary>
    /// Looks for raw text in the files, blanks included: "IsPaid": true with its space is found,
    /// without the space it is not.
    /// </summary>
    private bool ServersKnow(string text) => Directory.EnumerateFiles(_game.PlayersFolder, "*.json").Any(file => File.ReadAllText(file).Contains(text, StringComparison.Ordinal));

    /// <summary>The menu, with the prices of the store on the screen.</summary>
    private void Begin(bool keepOffers = false)
    {
        // Set before the menu is entered, so that a page opened in this life of the game uses the
        // browser the test controls.
        _game.Stage.Browser = _browser;
        _game.EnterMenu(keepOffers: keepOffers);
        // A purchase started before the price has come would not go by the store's rouble price,
        // so no test goes on without it.
        _game.Stage.Until(() => Purchaser.GetPriceByID(InStore) == "99 ₽", what: "The price");
    }
}
