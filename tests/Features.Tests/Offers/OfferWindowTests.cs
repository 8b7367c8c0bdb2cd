/*
 * Drives special offers through the started game: a trigger or a direct call activates one, the
 * pop-up and the banner strip show it, and a purchase, the passing of time or a subscription ends
 * it. The tests enter the menu first, then change the statistics, the server's data or the offer's
 * own settings, and then cause the event that asks for an offer. The stage has to run after that,
 * because windows, banners and prices are read from what it shows. Offers, balances and journal
 * are reached through static members, so the checks see the same state as the game.
 */
using Velmora.Game.Store.Screens;
using Velmora.Game.Story.Switching;

namespace Velmora.Features.Tests.Offers;

/// <summary>What a player does with an offer, and what it does to prices.</summary>
public sealed class OfferWindowTests : IDisposable
{
    /// <summary>
    /// The test framework builds a new instance of the class for each test case, so this field
    /// gives each case its own started game, and Dispose ends it.
    /// </summary>
    private readonly TestGame _game = TestGame.Start();

    /// <summary>
    /// Looked up anew at each use, so it follows UIManager.Instance and holds no object from an
    /// earlier start.
    /// </summary>
    private static SceneObject Strip => UIManager.Instance!.offerBannersParent.Owner;

    private static int Tickets => SLS.ResourcesR3.TicketsR3.Value;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_bought_offer_gives_what_it_showed_and_ends()
    {
        _game.EnterMenu(keepOffers: true);
        // The bonus is set before the offer is activated, so the 90 and the 9 looked for below are
        // amounts shown with the bonus in force.
        ServerManager.JsonData!._personalization = new() { offer_bonus_percent = 50 };
        SLS.Data.Stats.TotalChaptersCount = 2;
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        _game.Stage.Run(1);
        foreach (var text in new[] { "90", "9", "$0.99" }) Assert.Contains(text, _game.Stage.Texts);

        // Closed by accident: the banner leads back.
        _game.Stage.Press(Key.Escape);
        _game.Stage.Run(1);
        _game.Stage.Tap(Strip);
        _game.Stage.Run(1);
        // The balances are taken just before paying, so the comparison below counts what the
        // purchase adds: 90 hearts and 9 tickets, the same numbers that the pop-up showed.
        var (hearts, tickets) = (_game.Hearts, Tickets);
        // The tap goes to the pop-up's own price element and not to a caption, since a banner can
        // carry the same price text.
        _game.Stage.Tap(World.FindComponent<OfferPopUpHandler>()!.priceText.Owner);
        _game.Stage.Run(1);
        _game.Stage.Tap("Pay");
        _game.Stage.Run(2);

        Assert.Equal((hearts + 90, tickets + 9), (_game.Hearts, Tickets));
        // Single also fails if reopening the offer from the banner had written a second entry into
        // the journal.
        Assert.Equal(OfferState.Purchased, OfferJournalManager.OfferEntries.Single().OfferState);
        Assert.False(Strip.Active);
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        Assert.True(Overlays.IsMenuFree);
        // The statistics and the trigger are those that brought the offer at the start, so the
        // refusal here shows that a bought offer doesn't come again.
        Assert.False(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
    }

    [Fact]
    public void A_banner_that_came_before_the_store_opened_has_its_price()
    {
        _game.EnterMenu(keepOffers: true);
        SLS.Data.Stats.TotalChaptersCount = 2;
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        // The activated offer has to outlive the restart, so the game is told of the quit before
        // it starts again.
        World.TellQuit();
        _game.Restart();
        _game.EnterMenu(keepOffers: true);
        // No offer is triggered after the restart. The banner comes from the kept offer, and its
        // price must be there as soon as the menu is entered, without further running of the
        // stage.
        Assert.Equal("$0.99", World.FindComponent<OfferBannerHandler>()!.priceTMP.Text);
    }

    [Fact]
    public void Who_reads_for_free_is_offered_no_tickets()
    {
        _game.EnterMenu(keepOffers: true);
        var tickets = Purchaser.GetItemDataByMarketID("offer_friday")!;
        // Shown directly and not through a trigger, so the test decides which offer is on the
        // strip.
        OfferController.ShowNewOffer(tickets);
        _game.Stage.Run(1);
        Assert.True(Strip.Active);
        // An end 1000 seconds ahead makes the player a subscriber. UpdateStore then has to
        // withdraw the offer that no longer suits.
        SLS.Data.VipUntilUnix = GlobalTime.IntUnixEpochCurrentTime + 1000;
        UIManager.Instance!.UpdateStore();
        _game.Stage.Run(1);
        Assert.Null(World.FindComponent<OfferPopUpHandler>());
        // The strip and the ticket offer are gone while offer_first is still on offer, so a
        // subscription doesn't simply switch off all offers.
        Assert.Equal((false, false, true), (Strip.Active, OfferController.IsOffered(tickets), OfferController.IsOffered(Purchaser.GetItemDataByMarketID("offer_first"))));
    }

    /// <summary>A feast day's offer suits every moment.</summary>
    [Theory]
    [InlineData(EShopSection.Hearts, true)]
    [InlineData(EShopSection.PromptsCount, false)]
    public void Who_is_short_of_something_is_offered_nothing_else(EShopSection missing, bool comes)
    {
        _game.EnterMenu(keepOffers: true);
        _game.Stage.Pass(TimeSpan.FromDays(2));
        StoreHandler.CreateStorePopUp(missing, PurchaseSourceEnum.Puzzle, 0);
        // Exactly one of the two windows may come. Missing hearts give (true, false), the offer in
        // place of the store's page, and missing hints give (false, true).
        Assert.Equal((comes, !comes), (World.FindComponent<OfferPopUpHandler>() is not null, World.FindComponent<PopUpPage>() is not null));
    }

    [Fact]
    public void The_server_can_keep_offers_away_from_the_end_of_a_book()
    {
        _game.EnterMenu(keepOffers: true);
        ServerManager.JsonData!._personalization = new() { offer_triggers = new() { disabled = ["BookComplete"] } };
        SLS.Data.Stats.TotalChaptersCount = 2;
        // The disabled trigger is asked first, while no offer is active yet. The second call, with
        // the same statistics, shows that the list silences the trigger it names and leaves
        // ChapterComplete alone.
        Assert.False(OfferController.TryActivateOffer(TriggerEvent.BookComplete));
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.ChapterComplete));
    }

    [Fact]
    public void During_happy_hours_every_button_asks_the_same_and_so_does_the_wallet()
    {
        _game.EnterMenu(keepOffers: true);
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        _game.ReadUntil("Up, for hearts.");
        // Five hearts are too few for the full price of 10 and exactly enough for half of it, so
        // the same choice can fail first and succeed later.
        _game.Hearts = 5;
        Assert.Contains("10", _game.Stage.Texts);

        RunShortForWeeks();
        // The choice can't be paid, and this shortage is what brings the offer. Nothing may be
        // taken from the wallet, so the five hearts are still there.
        _game.Choose("Up, for hearts.");
        _game.Stage.Run(1);
        Assert.Equal(5, _game.Hearts);
        _game.Stage.Tap("Wonderful");
        _game.Stage.Run(1);
        Assert.Contains("5", _game.Stage.Texts);
        _game.Choose("Up, for hearts.");
        // The wallet has to be charged the reduced price that the button shows: 5 - 5 = 0.
        Assert.Equal(0, _game.Hearts);
        _game.ReadUntil("Chapter 1 complete");
        Screens.Check(_game.Stage, "happy_hour_end_of_chapter");

        var tickets = Tickets;
        _game.Stage.Tap("Continue");
        _game.ReadUntil("Still here?");
        // Going on to the next chapter has taken no ticket during the happy hours.
        Assert.Equal(tickets, Tickets);
        // Half of the usual 15 is 7.5, and the panel shows 8.
        Assert.Equal("8", World.FindComponent<ChapterSwitcherPanel>()!._restartChapterCostValue.Text);

        // An hour later the happy hours are over. The panel that is already open has to change its
        // price by itself, from 8 back to 15.
        _game.Stage.Pass(TimeSpan.FromHours(1));
        _game.Stage.Run(1);
        Assert.Equal("15", World.FindComponent<ChapterSwitcherPanel>()!._restartChapterCostValue.Text);
        Assert.Equal(1, StoryPrices.Chapter);
    }

    [Fact]
    public void A_better_offer_goes_first_and_the_other_one_comes_back()
    {
        _game.EnterMenu(keepOffers: true);
        SLS.Data.Stats.TotalChaptersCount = 2;
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        _game.Stage.Pass(TimeSpan.FromHours(1));
        RunShortForWeeks();
        // The shortage can interrupt an offer that is still running. The first one is paused and
        // not ended, and the journal keeps the order in which the offers began.
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.NotEnoughHearts));
        Assert.Equal([OfferState.Paused, OfferState.Active], OfferJournalManager.OfferEntries.Select(entry => entry.OfferState));

        _game.Stage.Pass(TimeSpan.FromHours(1));
        _game.Stage.Run(1);
        Assert.False(Strip.Active);
        // False means that no new offer was started. The call still has an effect: the expired
        // offer makes room, and the paused one is active again in the next check.
        Assert.False(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        Assert.Equal([OfferState.Active, OfferState.Expired], OfferJournalManager.OfferEntries.Select(entry => entry.OfferState));
        _game.Stage.Run(1);
        // Two hours have passed since the first offer began, and its label now stands just below
        // 22 hours.
        Assert.Contains("21h 59m", _game.Stage.Texts);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void An_offer_after_a_chapter_lets_the_player_look_first_and_comes_over_nothing_else(bool hasMessage, bool comes)
    {
        _game.EnterMenu(keepOffers: true);
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        (SLS.Data.Stats.TotalChaptersCount, SLS.Data.Stats.RateGiftReceived) = (5, true);
        _game.ReadUntil("Chapter 1 complete");
        // Directly after the chapter there is no pop-up yet, whether or not a message follows.
        Assert.Null(World.FindComponent<OfferPopUpHandler>());
        if (hasMessage) UIManager.CreateInfoPopUp(new InfoConfig("A present for you"));

        // Four seconds are enough for the offer to come when nothing is in its way. With the
        // message still open the same wait must bring nothing.
        _game.Stage.Run(4);
        Assert.Equal(comes, World.FindComponent<OfferPopUpHandler>() is not null);
    }

    [Fact]
    public void An_offer_for_after_a_purchase_waits_until_its_turn_whatever_happens_meanwhile()
    {
        _game.EnterMenu(keepOffers: true);
        // The game's own configuration object is changed in place: a successful purchase becomes
        // the one trigger and the further criteria are dropped, so the purchase alone decides.
        var offer = Purchaser.GetItemDataByMarketID("offer_choices")!.saleItemSet!.OfferConfiguration!;
        (offer.BasicOfferInfo!.TriggerEvents, offer.CompositeCriteria!.AffectingOfferCriteria) = ([TriggerEvent.AfterSuccessfulPurchase], null);
        ShopInfo.ActivatePurchaseHandler(Purchaser.GetItemDataByMarketID("hearts_20")!, PurchaseSourceEnum.ShopOrVIP);
        _game.Stage.UntilText("Pay");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("Pay");
        _game.Stage.UntilText("OK");
        _game.Stage.Run(0.5f);
        _game.Stage.Tap("OK");
        _game.Stage.Run(1);
        // The purchase has succeeded, but the offer must not follow on its heels.
        Assert.Null(World.FindComponent<OfferPopUpHandler>());

        // The player is on another tab while the waiting time runs out. The offer has to keep its
        // turn and appear after the return to the stories.
        _game.Stage.Tap("Cards");
        _game.Stage.Pass(TimeSpan.FromMinutes(4));
        _game.Stage.Run(1);
        _game.Stage.Tap("Stories");
        _game.Stage.Run(2);
        Assert.Equal("UnlimitedChoice", $"{OfferJournalManager.GetActiveOffer()?.OfferMetaData?.OfferName}");
        Assert.NotNull(World.FindComponent<OfferPopUpHandler>());
    }

    /// <summary>
    /// Turns the player into one who began 30 days ago and has run short of hearts and of tickets
    /// six times each, twelve entries in all. It changes statistics and activates nothing, so the
    /// caller still has to cause a trigger. The first session must already be in the journal, or
    /// the index fails.
    /// </summary>
    private static void RunShortForWeeks()
    {
        var stats = SLS.Data.Stats;
        stats.SessionJournalList[0].StartDateTime = GlobalTime.CurrentLocalDateTime.AddDays(-30);
        for (var i = 0; i < 6; i++) stats.PurchaseCurrencyShortage.MissingCurrencies.AddRange([EShopSection.Hearts, EShopSection.Tickets]);
    }
}
