/*
 * Covers two parts of the old menu: the gift calendar, filled from the days since registration,
 * and the panels for short stories. The first test needs only a bare scene and a fixed clock,
 * while the second enters the real menu, because tapping a panel has to open a preview there.
 */
using Velmora.Game.Shell.Uncalled.OldMenu;

namespace Velmora.Game.Tests.Shell;

public sealed class OldMenuTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    /// <summary>
    /// The days since registration repeat by the week: 3 days back give 3 received gifts, 9 days
    /// back give 9 - 7 = 2.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(-3, 3)]
    [InlineData(-9, 2)]
    public void The_week_of_gifts_shows_what_is_behind_the_player_and_counts_down_to_the_rest(int registered, int received)
    {
        // The clock starts at midnight in UTC and the zone is UTC too, so the next day is a full
        // 24 hours away. After two frames the timer reads 23:59:5 and some last digit.
        _game.Stage.UtcNow = Clock.UtcNow.Date;
        _game.Stage.Zone = TimeZoneInfo.Utc;
        var calendar = new SceneObject("Calendar");
        var menu = new UIMenuManager { calendarParent = calendar, dayRegister = registered };
        World.Add(new SceneObject("Menu") { menu, calendar });
        menu.CreateCalendarGifts();
        _game.Stage.Frames(2);

        var days = calendar.AllBelow<CalendarGiftsPanel>().ToArray();
        Assert.Equal(6, days.Length);
        Assert.Equal(received, days.Count(day => day.recievedGiftImage.Owner.Active));
        // The panel at index received is today's gift and has no timer; the ones after it count
        // down.
        Assert.False(days[received].timerTMP.Owner.Active);
        Assert.All(days[(received + 1)..], day => Assert.True(day.timerTMP.Owner.Active));
        if (registered == 0) Assert.StartsWith("23:59:5", days[1].timerTMP.Text);
    }

    [Fact]
    public void A_short_story_stands_on_the_old_home_page_and_opens_its_preview()
    {
        _game.EnterMenu();
        // Set before CreateDatesPanels, so that exactly one panel is made.
        Settings.DateStories = ["sampler"];
        var dates = new SceneObject("Dates", Place.Center(1000, 420));
        var menu = new UIMenuManager { datePanelsParent = dates };
        UIManager.Instance!.createdPageParent.Add(new SceneObject("Menu") { menu, dates });
        menu.CreateDatesPanels();
        Screens.Check(_game.Stage, "date_panel");
        var panel = dates.AllBelow<DateInfoPanel>().Single();
        Assert.Equal("title_1", panel.titleBG.Sprite!.Name);
        _game.Stage.Tap(panel.Owner);
        _game.Stage.Until(() => World.FindComponent<PreviewBookHandler>() is not null);
    }

    public void Dispose() => _game.Dispose();
}
