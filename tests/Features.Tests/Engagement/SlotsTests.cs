/*
 * Checks the slot machine from the page down to its table: that a spin is paid once, that the
 * drawn shares match the promised ones, and that faulty lines of the table are left out. The win
 * is fixed in OpenSlotWin as soon as a spin begins, and the reels only show it afterwards. That is
 * why a test can work out the expected hearts early and then close the page or kill the game. Open
 * waits for the table before it shows the page.
 */
namespace Velmora.Features.Tests.Engagement;

public sealed class SlotsTests : IDisposable
{
    private const int Games = 100_000;

    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_win_is_paid_once_whatever_happens_to_the_page_or_the_game()
    {
        Open();
        Screens.Check(Stage, "slots");
        var hearts = _game.Hearts = 500;
        for (var round = 0; round < 4; round++)
        {
            Stage.Tap("Spin");
            Stage.Run(0.5f);
            // So far only the price of 5 has been taken; the win is already known but not yet in
            // the balance.
            Assert.Equal(hearts - 5, _game.Hearts);
            var win = SLS.Data.OpenSlotWin!.Hearts;
            hearts += win - 5;
            // A second press, while the reels turn.
            Stage.Tap(World.Find("Buttons")!.Children[0].Rect.ScreenPosition);
            // Round 0 waits for the reels, round 1 closes the page, round 2 kills the game, and
            // round 3 goes on with nothing but the second press.
            switch (round)
            {
                case 0: Stage.Run(4); break;
                case 1: UIManager.PagesList[^1].Hide(); break;
                case 2:
                    // By then the payment is on the disk, and the reels still turn.
                    for (var wait = 0; wait < 3; wait++)
                    {
                        Stage.Run(0.1f);
                        Stage.FinishWrites();
                    }

                    _game.Kill();
                    _game.EnterMenu();
                    Assert.Equal(hearts, _game.Hearts);
                    // The menu has just been entered, so Open must not do it again.
                    Open(again: false);
                    break;
            }

            Stage.Run(4);
            if (round == 1) Open(again: false);
            Assert.Equal(hearts, _game.Hearts);
            if (World.Find("Reward") is { IsActiveInTree: true })
            {
                Screens.Check(Stage, "slots_win");
                Stage.Tap("Take it");
                Stage.Run(2);
            }

            // "Take it" only closes the display; the hearts were paid before and must not rise a
            // second time.
            Assert.Equal(hearts, _game.Hearts);
        }
    }

    [Fact]
    public void Many_games_pay_what_the_table_promises()
    {
        Open();
        var table = CSVLoader.Table!;
        // A fixed seed gives the same draws in each run, so the shares can't fail by chance.
        Chance.Source = new Random(5);
        var counts = Enumerable.Range(0, Games).Select(_ => table.Draw()).GroupBy(symbols => string.Join(' ', symbols)).ToDictionary(group => group.Key, group => group.Count() / (double)Games);
        Assert.Equal(0.02, counts["Joker Joker Joker"], 0.005);
        Assert.Equal(0.04, counts["Ticket Ticket Ticket"], 0.005);
        Assert.Equal(0.04, counts["Heart Heart Heart"], 0.005);
        // Three symbols on three reels make 27 lines, 24 of them mixed. The three triples take
        // 0.02 + 0.04 + 0.04, so the mixed ones share 0.9, or 0.0375 each.
        Assert.All(counts.Where(symbols => symbols.Key.Split(' ').Distinct().Count() > 1), symbols => Assert.Equal(0.9 / 24, symbols.Value, 0.005));
        Assert.Equal(new SlotWin(250, 10), table.Pay([SlotSymbol.Joker, SlotSymbol.Joker, SlotSymbol.Joker], SpeenButton.SpeenX5));
    }

    [Fact]
    public void A_line_that_cant_be_read_counts_for_nothing()
    {
        const string head = "N,Slot3,Slot2,Slot1,HeartX5,TicketX5,HeartX1,TicketX1\nRangeData,7-10,3-6,1-2,,25-Hearts,5-Hearts,\n";
        var table = SlotTable.Read(head + "1,Ticket,Heart,Heart,10,,2,\n2,heart,Heart,Heart,10,0,2,0\n3,Joker,Joker,Joker,x,0,2,0\nEnd\n4,Joker,Joker,Joker,1,1,1,1")!;
        Assert.Equal(new SpeenPrice(EShopSection.Hearts, 5), table.Range.speenPriceX1);
        // The columns run from Slot3 to Slot1, so "Ticket,Heart,Heart" in the table is Heart,
        // Heart, Ticket when drawn.
        Assert.Equal(new SlotWin(2, 0), table.Pay([SlotSymbol.Heart, SlotSymbol.Heart, SlotSymbol.Ticket], SpeenButton.SpeenX1));
        Assert.Single(table.Rows);
        Assert.Null(SlotTable.Read("End\n" + head));
        // A bad price spoils the whole table, unlike a bad line, which is only skipped.
        Assert.Null(SlotTable.Read(head.Replace("5-Hearts", "5-Wishes") + "1,Ticket,Heart,Heart,10,0,2,0"));
    }

    /// <summary>
    /// The rings add up to the count and the largest comes first: 20 coins are 10 + 6 + 4.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 1 })]
    [InlineData(10, new[] { 6, 4 })]
    [InlineData(20, new[] { 10, 6, 4 })]
    public void Coins_spill_in_rings(int count, int[] rings) => Assert.Equal(rings, DiamondsLauncher.Rings(count));

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Pass false when the game is already in the menu, as after a closed page.
    /// </summary>
    private void Open(bool again = true)
    {
        if (again) _game.EnterMenu();
        Stage.Until(() => CSVLoader.Table is not null, 10, "The table");
        SlotsManager.Open();
        Stage.Run(1);
    }
}
