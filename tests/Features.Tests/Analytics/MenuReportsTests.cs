/*
 * Plays through the menu, the room, a lamp puzzle and an offer by tapping as a player would, and
 * compares the lines that were sent with the expected ones. Amounts and durations in those lines
 * follow from the coins set and the seconds run in each test, so changing a wait can change an
 * expected number. Sent picks the lines of one test by how their names begin.
 */
namespace Velmora.Features.Tests.Analytics;

/// <summary>What is reported of somebody who does everything but read.</summary>
public sealed class MenuReportsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_cover_that_is_tapped_names_its_shelf()
    {
        _game.EnterMenu();
        Stage.Tap(World.FindComponent<CoverBookHandler>()!.Owner);
        Stage.Run(1);
        Assert.Equal(["preview_opened {book_id:sampler}", "ftue_first_preview {boot_n:1,book_id:sampler}"], Sent("preview_opened", "ftue_first_preview"));
        // The shelf's name is left open by the pattern, while slot 0 is fixed.
        Assert.Matches("^catalog_open {book_id:sampler,shelf:[A-Za-z]+,slot:0}$", Assert.Single(Sent("catalog_open")));
    }

    [Fact]
    public void A_visit_to_the_room_is_told_of_with_what_was_bought()
    {
        _game.EnterMenu();
        // A known balance makes the sums certain: 1000 - 360 = 640 in both the purchase and the
        // currency change.
        SLS.ResourcesR3.PuzzleCoinsR3.Value = 1000;
        Stage.Tap("Room");
        Stage.Run(1);
        Stage.Tap("Rug");
        Stage.Run(0.6f);
        Stage.Tap("360");
        Stage.Tap("Buy");
        // Together with the short waits this makes a visit of a little over two minutes, which is
        // reported as duration_minutes 2.
        Stage.Run(125);
        Stage.Tap(World.Find("BottomMenuPanel")!.Child("Home"));
        Stage.Run(1);
        Assert.Equal(
            [
                "decor_session_start {}",
                "decor_purchase {category:Carpet,set_id:1,color_id:0,currency_type:puzzle_coins,cost:360,balance_after:640}",
                "currency_change {currency_type:puzzle_coins,amount:-360,balance_after:640,source:decor_purchase,source_details:Carpet_set1}",
                "decor_session_end {duration_minutes:2,items_purchased:1,hearts_spent:0,puzzle_coins_spent:360}",
            ],
            Sent("decor_", "currency_change"));
    }

    [Fact]
    public void A_level_of_the_lamps_is_told_of_from_start_to_end()
    {
        _game.EnterMenu();
        // No lessons.
        foreach (var lesson in new[] { "SwapTutorial", "RotateTutorial" }) Preferences.SetText(lesson, "");
        Stage.Tap(World.Find("Puzzle")!);
        // The scheme can only be collected once the level is ready, hence the wait before the
        // routine starts.
        Stage.Until(() => CogmereRunner.Installed!._level.IsReady);
        GameController.instance!.StartRoutine(CogmereRunner.CollectScheme());
        Stage.Until(() => Stage.Texts.Contains("Continue"));
        Assert.Equal(
            [
                "puzzle_start {level:1}",
                "puzzle_complete {level:1,puzzle_coins_reward:100,hearts_reward:1,tickets_reward:0,lives_spent:0,prompts_spent:0}",
                "currency_change {currency_type:hearts,amount:1,balance_after:0,source:puzzle_reward,source_details:level_1}",
            ],
            Sent("puzzle_", "currency_change"));
    }

    [Fact]
    public void An_offer_is_told_of_when_it_is_shown_closed_and_bought()
    {
        // The offers have to be kept here, since the test starts one itself through
        // TryActivateOffer.
        _game.EnterMenu(keepOffers: true);
        SLS.Data.Stats.TotalChaptersCount = 2;
        Assert.True(OfferController.TryActivateOffer(TriggerEvent.MainMenu));
        // The 3.5 seconds until Escape are reported as seconds_viewed 3, so the fraction is cut
        // off and not rounded up.
        Stage.Run(3.5f);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        // The closed offer is opened again from its banner, which is why offer_shown is expected
        // twice. The second viewing has a count of its own: 2.5 seconds give seconds_to_decision
        // 2.
        Stage.Tap(UIManager.Instance!.offerBannersParent.Owner);
        Stage.Run(2.5f);
        Stage.Tap(World.FindComponent<OfferPopUpHandler>()!.priceText.Owner);
        Stage.Run(1);
        const string offer = "offer_id:offer_first,offer_type:Conversion";
        var sent = Sent("offer_").ToList();
        Assert.Equal(["offer_shown", "offer_closed", "offer_shown", "offer_purchased"], sent.Select(line => line.Split(' ')[0]));
        Assert.All(sent, line => Assert.Contains(offer, line));
        Assert.EndsWith("seconds_viewed:3}", sent[1]);
        Assert.EndsWith("seconds_to_decision:2}", sent[3]);
    }

    /// <summary>
    /// Matches by beginning, so "decor_" takes in the start, the purchase and the end of a visit.
    /// Lines about the starter balance are dropped, or they would mix with the currency changes a
    /// test has caused.
    /// </summary>
    private IEnumerable<string> Sent(params string[] names) =>
        Reports.Sent(_game, "sec_since_open").Where(line => names.Any(line.StartsWith) && !line.Contains("starter_balance"));
}
