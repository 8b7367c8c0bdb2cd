/*
 * Tests how tickets come back with time, first as a plain calculation and then in the menu.
 * TicketRecovery.At gets the current time, the start of the wait and the tickets, and returns how
 * many are granted, when the next wait begins and how many seconds it has left.
 */
namespace Velmora.Features.Tests.Store;

public sealed class TicketRecoveryTests
{
    private static readonly DateTime Now = new(2026, 3, 1, 12, 0, 0);

    /// <summary>
    /// 3900 seconds are two periods of 1800 and 300 more: two tickets come, the new wait began 300
    /// seconds ago and 1500 are left. After 5400 seconds three would be due, but 4 of 5 leave room
    /// for one, and the wait ends. A start in the future begins again from now.
    /// </summary>
    [Theory]
    [InlineData("the first look", null, 2, 5, 0, 0, 1800)]
    [InlineData("two periods and 5 minutes", -3900, 2, 5, 2, -300, 1500)]
    [InlineData("two whole periods", -3600, 2, 5, 2, 0, 1800)]
    [InlineData("more than there is room for", -5400, 4, 5, 1, null, 0)]
    [InlineData("enough tickets", -5400, 12, 5, 0, null, 0)]
    [InlineData("a clock that was set back", 9000, 2, 5, 0, 0, 1800)]
    public void Tickets_come_back_with_time(string state, int? began, int tickets, int most, int granted, int? begins, int secondsLeft)
    {
        var recovery = TicketRecovery.At(Now, At(began), tickets, most, period: 1800);

        // The state takes part in the comparison only so that a failure names its case.
        Assert.Equal((state, new TicketRecovery(granted, At(begins), secondsLeft)), (state, recovery));
    }

    [Fact]
    public void The_menu_counts_down_to_the_next_ticket()
    {
        using var game = TestGame.Start();
        game.LoadSave();
        PopUpLayer.Build();
        ServerManager.JsonData = new ServerStoriesJSONData { valuesBox = new ValuesBox { maxAmountTicketToRecovery = 3, oneTicketRecoveryTimeInSeconds = 7200 } };
        SLS.ResourcesR3.TicketsR3.Value = 3;
        // Spending 2 of 3 tickets falls below the maximum and starts the countdown of 7200
        // seconds.
        StoreHandler.UseCurrencies(EShopSection.Tickets, -2);
        UIManager.Instance!.safeArea.Owner.Need<FadeGroup>().Opacity = 1;

        game.Stage.Run(2.1f);
        Assert.Equal("1/3  1:59:58", UIManager.Instance!.TicketsAmount.Text);
        Screens.Check(game.Stage, "ticket_countdown");

        // Moving the start back by a whole period has the same effect as waiting for two hours:
        // one ticket comes, 1 + 1 = 2.
        SLS.Data.Currencies.LastStartedTicketRecoveryTime -= TimeSpan.FromHours(2);
        game.Stage.Run(2);
        Assert.Equal(2, SLS.ResourcesR3.TicketsR3.Value);
    }

    /// <summary>
    /// Null stands for no running wait, which the game keeps as the default DateTime.
    /// </summary>
    private static DateTime At(int? seconds) => seconds is { } given ? Now.AddSeconds(given) : default;
}
