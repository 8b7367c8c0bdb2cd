/*
 * Plays through the store in a running game. A test starts a TestGame, goes to the menu or into a
 * chapter, and then alternates between taps, stretches of stage time and looks at texts, cards and
 * balances. The order matters: Run and UntilText let windows open, fill and close before the next
 * tap or assertion depends on them. StoreHandler, SLS and GlobalTime are reached statically, so
 * state is set only after Start. xUnit builds a new instance for each case and disposes it
 * afterwards, which ends that case's game.
 */
using Velmora.Game.Store.Screens;
using Velmora.Game.Store.Uncalled;

namespace Velmora.Features.Tests.Store;

/// <summary>The store as a player walks through it.</summary>
public sealed class StoreTests : IDisposable
{
    /// <summary>
    /// Null until the test has called Start, which each test does itself because language and
    /// content differ. Dispose allows for null, in case Start has thrown.
    /// </summary>
    private TestGame? _game;

    [Theory]
    [InlineData("en", "GB", "£1.99")]
    [InlineData("ru", "RU", "199 руб.")]
    [InlineData("de", "DE", "1,99 €")]
    [InlineData("ja", "JP", "¥400")]
    public void The_store_shows_all_its_packs(string language, string country, string price)
    {
        _game = TestGame.Start(language);
        _game.EnterMenu();
        // The country decides the currency and the language only the words, so both are set
        // separately, and the country before the store opens.
        GlobalTime.CountryCod = country;
        _game.Stage.Tap(World.Find("Store")!);
        _game.Stage.Run(1.5f);
        Assert.Contains(price, _game.Stage.Texts);
        Screens.Check(_game.Stage, $"store_{language}");
        StoreHandler.Store!.ShowSection(EShopSection.Tickets);
        Screens.Check(_game.Stage, $"store_tickets_{language}");
        StoreHandler.Store.ShowSection(EShopSection.LivesCount);
        Screens.Check(_game.Stage, $"store_puzzle_{language}");
        // The full store gets a second to go away, so that the picture of the small window shows
        // that window without it.
        StoreHandler.Store.Hide();
        _game.Stage.Run(1);
        StoreHandler.CreateStorePopUp(EShopSection.Hearts, PurchaseSourceEnum.Home, 0);
        _game.Stage.Run(1);
        Screens.Check(_game.Stage, $"store_shortage_{language}");
    }

    [Theory]
    [InlineData("US", "$0.99", "Buy for $0.99?")]
    [InlineData("RU", "99 руб.", "Buy for 99 руб.?")]
    public void Who_is_short_of_hearts_in_a_chapter_buys_a_pack_and_takes_the_answer(string country, string price, string question)
    {
        _game = TestGame.Start();
        Device.Region = country;
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        _game.ReadUntil("Up, for hearts.");
        // The choice costs 10 hearts, so 3 are too few and choosing it opens the store instead of
        // going on.
        _game.Hearts = 3;
        _game.Choose("Up, for hearts.");
        _game.Stage.UntilText("short of hearts");
        _game.Stage.Run(1);
        Screens.Check(_game.Stage, "store_in_chapter");

        _game.Stage.Tap(price);
        _game.Stage.UntilText(question);
        Screens.Check(_game.Stage, "store_payment");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("Pay");
        _game.Stage.UntilText("Done!");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        // 3 hearts were there and the pack brought 20.
        Assert.Equal(23, _game.Hearts);
        // Buying doesn't make the choice. It has to be tapped again, and only then are its 10
        // hearts taken: 23 - 10 = 13.
        _game.Choose("Up, for hearts.");
        Assert.Equal(13, _game.Hearts);
        Assert.DoesNotContain("Up, for hearts.", _game.Stage.Texts);
    }

    /// <summary>
    /// With 5 hearts missing, the film's 2 are too few and the pack of 20 is the smallest card.
    /// With 30 missing, 20 falls out as well, which leaves 60, 150 and 400.
    /// </summary>
    [Theory]
    [InlineData(5, 20, "$0.99")]
    [InlineData(30, 60, "$2.49")]
    public void Packs_that_would_not_be_enough_are_left_out(int needed, int smallest, string price)
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        _game.Hearts = 0;
        StoreHandler.CreateStorePopUp(EShopSection.Hearts, PurchaseSourceEnum.Home, needed);
        // The same shortage is reported twice on purpose. There must still be three cards, not
        // six, and the statistic must name Hearts once.
        StoreHandler.CreateStorePopUp(EShopSection.Hearts, PurchaseSourceEnum.Home, needed);
        _game.Stage.Run(1);
        var cards = World.FindComponents<StorePacksHandler>().ToArray();
        Assert.Equal((3, smallest), (cards.Length, cards.Min(card => card.inAppData.GetCurrencyAmount())));
        Assert.Contains(price, _game.Stage.Texts);
        Assert.Equal([EShopSection.Hearts], SLS.Data.Stats.PurchaseCurrencyShortage.MissingCurrencies);
    }

    /// <summary>
    /// In the first row the pack of 60 has a misspelt amount, so it would bring nothing and isn't
    /// sold. In the second the pack of 400 turns into another hearts_60 with 1000 hearts; the first
    /// of that name stays, and the second is dropped.
    /// </summary>
    [Theory]
    [InlineData("\"heartsAmount\": 60", "\"heartAmount\": 60", "20, 150, 400")]
    [InlineData("\"hearts_400\", \"heartsAmount\": 400", "\"hearts_60\", \"heartsAmount\": 1000", "20, 60, 150")]
    public void Nobody_pays_for_what_a_slip_would_keep_back(string was, string slip, string sold)
    {
        var own = new TestContent();
        var store = Path.Combine(own.Folder, "config", "store.json");
        // The slip goes into this test's own content folder, and before Start, which reads it. If
        // the text to replace weren't found, all four packs would be sold and the assertion would
        // fail.
        File.WriteAllText(store, File.ReadAllText(store).Replace(was, slip));
        _game = TestGame.Start(own: own);
        _game.EnterMenu();
        // The pack that is paid for with a film is left out, as only what costs money is compared.
        Assert.Equal(sold, string.Join(", ", Purchaser.GetSold(EShopSection.Hearts).Where(pack => !pack.IsAvailableForAds).Select(pack => pack.GetCurrencyAmount())));
    }

    [Fact]
    public void Who_has_no_ticket_left_learns_when_the_next_one_comes_and_may_wait_for_it()
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        SLS.ResourcesR3.TicketsR3.Value = 0;
        _game.Stage.Run(1);
        StoreHandler.CreateStorePopUp(EShopSection.Tickets, PurchaseSourceEnum.Home, 1);
        _game.Stage.UntilText("by itself in 2h 00m");
        // 119 of the 120 minutes pass. What is left is written in whole minutes, hence 0m.
        _game.Stage.Pass(TimeSpan.FromMinutes(119));
        _game.Stage.UntilText("by itself in 0m");
        _game.Stage.Pass(TimeSpan.FromMinutes(1));
        // Nobody taps here: the window has to close by itself once the ticket has come.
        _game.Stage.Until(() => Overlays.Top is null, what: "The end of the window");
    }

    [Fact]
    public void A_store_that_stays_closed_offers_only_what_needs_no_money()
    {
        _game = TestGame.Start();
        ((PretendStore)StoreBilling.Service).Fault = StoreFault.Closed;
        _game.EnterMenu(keepOffers: true);
        // With the same two chapters an offer does appear when the store is open, as the test
        // about another country shows. So it is the closed store that holds it back here.
        SLS.Data.Stats.TotalChaptersCount = 2;
        Assert.False(OfferController.TryActivateOffer(TriggerEvent.MainMenu) || VipOfferModal.IsEnabled());
        _game.Stage.Tap(World.Find("Hearts")!);
        _game.Stage.Run(1.5f);
        // What remains is either paid for with a film or with soft currency.
        Assert.All(World.FindComponents<StorePacksHandler>(), card => Assert.True(card.inAppData is { IsAvailableForAds: true } or { typeCurrency: TypeCurrency.Soft }));
    }

    /// <summary>A laptop wakes in Russia, where one pack and one offer have no price.</summary>
    [Fact]
    public void Whoever_comes_to_another_country_sees_what_is_sold_there_and_no_other_price()
    {
        _game = TestGame.Start();
        _game.EnterMenu(keepOffers: true);
        SLS.Data.Stats.TotalChaptersCount = 2;
        // The offer has to be active before the journey, otherwise its banner couldn't disappear
        // because of it.
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        _game.Stage.Run(1);
        // Closes the offer's own window, which would otherwise lie over the menu.
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(1);
        _game.Stage.Tap(World.Find("Store")!);
        _game.Stage.Run(1.5f);
        Assert.Contains("$1.99", _game.Stage.Texts);
        var banner = UIManager.Instance!.offerBannersParent.Owner;
        Assert.True(banner.Active);

        // The Russian price list loses one pack and the offer before the country changes, so the
        // store never sees them with a price there.
        ServerManager.JsonData!.YookassaProducts!.RemoveAll(product => product.id is "mixed_large" or "offer_first");
        GlobalTime.CountryCod = "RU";
        // Nothing is tapped after the change. The open store has to notice the new country and
        // fill itself again.
        _game.Stage.Run(1.5f);
        Assert.Contains("199 руб.", _game.Stage.Texts);
        Assert.DoesNotContain(_game.Stage.Texts, text => text.Contains('$'));
        Assert.DoesNotContain("mixed_large", World.FindComponents<StorePacksHandler>().Select(card => card.inAppData.marketID));
        Assert.False(banner.Active);
    }

    [Fact]
    public void Who_has_no_coins_for_a_hint_is_offered_coins()
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        // The hints cost 200 coins, so with 50 the purchase must lead on to the packs of coins.
        SLS.ResourcesR3.PuzzleCoinsR3.Value = 50;
        StoreHandler.CreateStorePopUp(EShopSection.PromptsCount, PurchaseSourceEnum.Puzzle, 0);
        _game.Stage.Run(1);
        _game.Stage.Tap("200");
        _game.Stage.UntilText("short of coins");
        _game.Stage.Run(1);
        // The count covers the whole world, so cards left behind by the window with the hints
        // would be found here too.
        Assert.Equal(2, World.FindComponents<StorePacksHandler>().Count());
    }

    [Fact]
    public void A_balance_leads_to_its_packs_and_the_menu_comes_back_unharmed()
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        _game.Stage.Tap(World.Find("Coins")!);
        _game.Stage.Run(1.5f);
        Assert.Contains("Hints", _game.Stage.Texts);
        // Its cards were still on their way when the other tab came.
        _game.Stage.Tap("For stories");
        _game.Stage.Run(0.5f);
        Assert.Contains("$1.99", _game.Stage.Texts);
        _game.Stage.Tap("For the lamps");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("200");
        _game.Stage.UntilText("Done!");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("OK");
        // The hints cost 200 of 1000 coins, which leaves 800, and there are 8 hints afterwards.
        Assert.Equal((800, 8), (SLS.ResourcesR3.PuzzleCoinsR3.Value, SLS.ResourcesR3.PromptR3.Value));
        _game.Stage.Run(0.5f);
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(1);
        // The menu's text has to be back and the store's gone. Checking one of them alone would
        // miss a store that stays on top.
        Assert.Contains("For you", _game.Stage.Texts);
        Assert.DoesNotContain("Hints", _game.Stage.Texts);
    }

    /// <summary>An offer for these days, and the subscription with the time that is left of it.</summary>
    [Theory]
    [InlineData("en", "Christmas")]
    [InlineData("ru", "Рождество")]
    [InlineData("de", "Weihnachten")]
    [InlineData("ja", "クリスマス")]
    public void The_store_begins_with_what_is_on_now(string language, string title)
    {
        _game = TestGame.Start(language);
        _game.EnterMenu(keepOffers: true);
        var offer = Purchaser.GetInAppDataByShopSection(EShopSection.Offers).First(offer => offer.GetOfferMetaData()!.OfferName == OfferName.MerryXmas);
        // Without scheduled events the offer doesn't depend on the calendar, and a fixed duration
        // of 29.5 hours gives the pictures the same time left.
        var configuration = offer.saleItemSet!.OfferConfiguration!;
        (configuration.ScheduledEvents, configuration.BasicOfferInfo!.Duration) = (null, TimeSpan.FromHours(29.5));
        OfferController.ShowNewOffer(offer);
        SLS.Data.VIPSubscriptionState = true;
        // The subscription ends 25 hours from the game's own time, so its banner has more than a
        // day to show.
        SLS.Data.VipUntilUnix = GlobalTime.IntUnixEpochCurrentTime + 25 * 3600;
        _game.Stage.Run(1);
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(1);
        _game.Stage.Tap(World.Find("Store")!);
        _game.Stage.Run(1.5f);
        Screens.Check(_game.Stage, $"store_banners_{language}");
        Assert.Contains(_game.Stage.Texts, text => text.Contains(title));
        // The banner has to open the offer's window again, which was closed with Escape above.
        _game.Stage.Tap(World.Find("ScheduledOfferBanner")!.FindBelow("Banner")!);
        _game.Stage.Run(1);
        Assert.NotEmpty(World.FindComponents<OfferPopUpHandler>());
    }

    [Fact]
    public void A_film_brings_its_hearts_and_the_next_one_has_to_wait()
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        _game.Stage.Tap(World.Find("Hearts")!);
        _game.Stage.Run(1.5f);
        var before = _game.Hearts;
        var card = World.FindComponents<StorePacksHandler>().First(card => card.inAppData.marketID == "hearts_ad");
        Assert.Equal("Free", card.priceValueTMP.Text);
        _game.Stage.Tap(card.Owner);
        _game.Stage.UntilText("Take the reward");
        _game.Stage.Tap("Take the reward");
        _game.Stage.UntilText("Done!");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("OK");
        _game.Stage.Run(0.5f);
        Assert.Equal(before + 2, _game.Hearts);
        // The wait is five minutes and some seconds of it have passed, so the card shows 4 minutes
        // and something.
        Assert.StartsWith("4:", card.priceValueTMP.Text);
        StoreHandler.Store!.Hide();
        _game.Stage.Run(1);
        _game.Stage.Tap(World.Find("Hearts")!);
        _game.Stage.Run(1.5f);
        // The card is looked up again because the store was closed in between. The wait belongs to
        // the player, not to the card, and must have gone on.
        card = World.FindComponents<StorePacksHandler>().First(card => card.inAppData.marketID == "hearts_ad");
        Assert.StartsWith("4:", card.priceValueTMP.Text);
        // Somebody who watches five a day must not carry a megabyte of them after a year.
        Assert.InRange(JsonMapper.Write(SLS.Data.Stats.PurchaseHistory).Length, 0, 300);

        _game.Stage.Tap(card.Owner);
        _game.Stage.Run(1);
        // A tap during the wait must open neither a film nor a window.
        Assert.Null(Overlays.Top);
        _game.Stage.Pass(TimeSpan.FromMinutes(5));
        _game.Stage.Run(1.5f);
        // After the wait the card shows how many of the day's films are used up: one of five.
        Assert.Equal("1 / 5", card.priceValueTMP.Text);
        _game.Stage.Tap(card.Owner);
        _game.Stage.UntilText("Take the reward");
    }

    [Fact]
    public void A_store_that_is_filled_anew_forgets_its_old_cards()
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        _game.Stage.Tap(World.Find("Store")!);
        _game.Stage.Run(1.5f);
        // The number of listeners with one set of cards is the measure. Each UpdateStore makes new
        // cards, so if the old ones stayed subscribed the number would grow with each of the three
        // rounds.
        var listeners = StoreHandler.Changed.Count;
        for (var purchase = 0; purchase < 3; purchase++)
        {
            UIManager.Instance!.UpdateStore();
            _game.Stage.Run(0.5f);
        }

        Assert.Equal(listeners, StoreHandler.Changed.Count);
    }

    [Fact]
    public void The_blocks_that_the_store_keeps_in_reserve_can_be_used()
    {
        _game = TestGame.Start();
        _game.EnterMenu();
        _game.Stage.Tap(World.Find("Store")!);
        _game.Stage.Run(1);
        var content = StoreHandler.Store!._storiesParentPacks;
        // The store's usual cards are cleared away first, so that the picture and the taps meet
        // only the blocks built here.
        content.DestroyAllChild();
        StoreVipPanelHandler.CreateVipPanel(content).unit!.SetValues(null).Show();
        var module = GibridStoreModule.ToCreateModule(EShopSection.Hearts, content);
        _game.Stage.Run(1.5f);
        Screens.Check(_game.Stage, "store_reserve");
        // The module has to show its page for money and hide the one for films.
        Assert.True(module.moneyGridPage.Owner.Active && !module.adsGridPage.Owner.Active);

        // The panel must also sell: the subscription goes through the usual question and payment
        // and is active afterwards.
        _game.Stage.Tap("A month · $7.99");
        _game.Stage.UntilText("Buy for $7.99?");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("Pay");
        _game.Stage.UntilText("Done!");
        Assert.True(ShopInfo.GetVIPSubscriptionState());
    }

    public void Dispose() => _game?.Dispose();
}
