namespace Velmora.Features.Tests.Offers;

public sealed class VipCalendarTests
{
    [Theory]
    [InlineData("en")]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Todays_presents_wait_behind_a_button_and_subscribers_get_both(string language)
    {
        using var game = StartWithCalendar(language);
        game.EnterMenu();
        game.Stage.Run(1);
        Screens.Check(game.Stage, $"vip_calendar_{language}");
        game.Stage.Press(Key.Escape);
        game.Stage.Run(2);
        var button = World.Find("CalendarMenuButton")!;
        Assert.True(button.Child("Badge").Active);
        var hearts = game.Hearts;

        game.Stage.Tap(button);
        game.Stage.Run(2);
        game.Stage.Tap(Localiz.G("CalendarClaim"));
        game.Stage.Run(2);
        Assert.Equal(hearts + 3, game.Hearts);
        Assert.False(button.Child("Badge").Active);

        game.Stage.Tap(button);
        game.Stage.Run(2);
        game.Stage.Tap(Localiz.G("VipCalTomorrow"));
        game.Stage.Run(2);
        Assert.Equal(hearts + 3, game.Hearts);

        SLS.Data.VipUntilUnix = int.MaxValue;
        game.Stage.Tap(button);
        game.Stage.Run(2);
        Screens.Check(game.Stage, $"vip_calendar_vip_{language}");
        game.Stage.Tap(Localiz.G("CalendarClaim"));
        game.Stage.Run(2);
        Assert.Equal(hearts + 3 + 6, game.Hearts);
    }

    [Fact]
    public void After_the_last_day_the_first_one_comes_again()
    {
        using var game = StartWithCalendar("en");
        game.EnterMenu();
        var days = SLS.Data.Stats.VipCalendarTrakerList;
        var seen = new List<int>();
        for (var day = 1; day <= 9; day++)
        {
            VipCalendarHandler.EnsureTodayEntry();
            VipCalendarHandler.EnsureTodayEntry();
            seen.Add(days[^1].calendarBonusConfig!.dayN);
            foreach (var record in days) record.firstDate = record.firstDate.AddDays(-1);
        }

        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 1, 2], seen);
        Assert.Equal(2, days.Count);
    }

    private static TestGame StartWithCalendar(string language)
    {
        var game = TestGame.Start(language);
        ServerManager.ServerStoriesJSONDataEvent.Add(index => index.CalendarJsonData!.VipCalendarEnabled = true);
        return game;
    }
}
