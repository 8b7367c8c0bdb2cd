/*
 * Checks the calendar of daily presents, mostly by playing a game whose calendar StartWithWeek has
 * cut to seven days. The records in SLS.Data.Stats.CalendarTrakerList are the shared state: a
 * check of the calendar adds the record of a new day, and AddDailyBonus pays the present and marks
 * it as received. The rule that decides on a new record and on showing the calendar is also tested
 * alone, without a game.
 */
namespace Velmora.Features.Tests.Offers;

public sealed class CalendarTests
{
    private static readonly DateTime Today = new(2026, 12, 24);

    [Fact]
    public void The_present_of_the_day_waits_until_it_is_taken_and_is_paid_once()
    {
        using var game = StartWithWeek();
        Screens.Check(game.Stage, "calendar");
        var hearts = game.Hearts;
        game.Stage.Press(Key.Escape);
        game.Stage.Run(1);
        Assert.DoesNotContain("Take it", game.Stage.Texts);

        // Escape closed the calendar without taking the present, so the next check on the same day
        // has to offer it again.
        CalendarHandler.CheckAndInitializeBonusCalendar();
        game.Stage.Run(1);
        game.Stage.Tap("Take it");
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, "calendar_taken");
        game.Stage.Run(1.5f);
        // The tap has already paid the three hearts. This second call must add nothing, or the
        // total would be more than three above the count from before.
        CalendarHandler.AddDailyBonus(1);
        Assert.Equal(hearts + 3, game.Hearts);

        CalendarHandler.CheckAndInitializeBonusCalendar();
        game.Stage.Run(1);
        Assert.DoesNotContain("Take it", game.Stage.Texts);
        Assert.True(Assert.Single(SLS.Data.Stats.CalendarTrakerList).hasReceivedDailyBonus);
    }

    [Theory]
    [InlineData("ru")]
    [InlineData("de")]
    [InlineData("ja")]
    public void Each_day_opens_the_next_present_up_to_the_last(string language)
    {
        using var game = StartWithWeek(language);
        World.FindComponent<CalendarHandler>()!.OnCloseButtonClick();
        var days = SLS.Data.Stats.CalendarTrakerList;
        // At the top of a round the present opened in the round before is taken. Round 3 skips
        // this, so day 2 stays unreceived. Round 8 takes day 7, and rounds 8 and 9 must add no
        // eighth record.
        for (var day = 2; day <= 9; day++)
        {
            // The second day's present stays behind.
            if (day != 3) CalendarHandler.AddDailyBonus(1);
            // The records move back instead of the clock moving on. They have to move together, so
            // that they stay one day apart and only the newest decides whether a day has passed.
            foreach (var record in days) record.firstDate = record.firstDate.AddDays(-1);
            CalendarHandler.CheckAndInitializeBonusCalendar();
            game.Stage.Run(1);
            if (day == 6) Screens.Check(game.Stage, $"calendar_{language}");
            // Past the seventh day there may be no calendar to close, hence the null check.
            World.FindComponent<CalendarHandler>()?.OnCloseButtonClick();
            game.Stage.Run(1);
        }

        Assert.Equal([1, 2, 3, 4, 5, 6, 7], days.Select(day => day.calendarBonusConfig!.dayN));
        Assert.Equal(2, Assert.Single(days, day => !day.hasReceivedDailyBonus).calendarBonusConfig!.dayN);
    }

    /// <summary>
    /// The second value is the last record's distance from Today in days, or null when there is no
    /// record. The two results are independent: with day 7 taken yesterday a new entry is reported,
    /// yet nothing is shown, while an untaken present of today is shown without a new entry.
    /// </summary>
    [Theory]
    [InlineData(true, null, false, 0, true, true)]
    [InlineData(false, null, false, 0, true, false)]
    [InlineData(true, -1, false, 3, true, true)]
    [InlineData(true, 0, false, 3, false, true)]
    [InlineData(true, 0, true, 3, false, false)]
    [InlineData(true, -1, false, 7, true, true)]
    [InlineData(true, -1, true, 7, true, false)]
    // After a journey to the west, and after the clock was a month ahead.
    [InlineData(true, 1, false, 3, false, false)]
    [InlineData(true, 30, true, 3, true, true)]
    public void The_calendar_comes_when_there_is_a_present(bool isEnabled, int? lastVisit, bool isTaken, int day, bool isNewDay, bool isShown)
    {
        var calendar = new CalendarJsonData { ToEnableCalendar = isEnabled, MaxLimitDaysToShowCalendar = 7, CalendarBonusConfigList = [new()] };
        var last = lastVisit is { } days
            ? new CalendarTraker { firstDate = Today.AddDays(days), hasReceivedDailyBonus = isTaken, calendarBonusConfig = new() { dayN = day } }
            : null;

        Assert.Equal(isNewDay, CalendarHandler.NeedAddNewEntry(calendar, last, Today, out var toEnableCalendar));
        Assert.Equal(isShown, toEnableCalendar);
    }

    /// <summary>
    /// Halves go to the even neighbour: 5 × 1.5 = 7.5 pays 8, but 1 × 2.5 = 2.5 pays 2.
    /// </summary>
    [Theory]
    [InlineData(5, 1.5f, 8)]
    [InlineData(1, 2.5f, 2)]
    public void A_film_brings_more_hearts(int hearts, float factor, int expected)
    {
        using var game = StartWithWeek();
        var before = game.Hearts;
        SLS.Data.Stats.CalendarTrakerList[^1].calendarBonusConfig = new() { heartValue = hearts };

        CalendarHandler.AddDailyBonus(factor);

        Assert.Equal(before + expected, game.Hearts);
    }

    /// <summary>For servers without the calendar of a month.</summary>
    private static TestGame StartWithWeek(string language = "en")
    {
        var game = TestGame.Start(language);
        // Has to be registered before the menu is entered, so that the calendar is already cut
        // when it is first checked. The slice needs at least seven configured days and throws if
        // there are fewer.
        ServerManager.ServerStoriesJSONDataEvent.Add(index =>
        {
            var calendar = index.CalendarJsonData!;
            (calendar.VipCalendarEnabled, calendar.MaxLimitDaysToShowCalendar, calendar.CalendarBonusConfigList) = (false, 7, calendar.CalendarBonusConfigList![..7]);
        });
        game.EnterMenu(keepCalendar: true);
        return game;
    }
}
