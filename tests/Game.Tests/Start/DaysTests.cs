/*
 * Plays several days in a row and checks which windows open by themselves, how many and when.
 * Start enters the menu with calendar, free story, offers and goals left on, and Greetings closes
 * and names what appears. NextDay moves the clocks between starts. Tests that stay within one day
 * enter the menu themselves and look for single texts.
 */
namespace Velmora.Game.Tests.Start;

/// <summary>Somebody comes back day after day: what greets them, and what doesn't.</summary>
public sealed class DaysTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void One_window_greets_a_player_who_starts_the_game_and_none_comes_twice_on_a_day()
    {
        for (var day = 1; day <= 9; day++)
        {
            var seen = new List<string>();
            for (var start = 1; start <= 2; start++)
            {
                var greetings = Start();
                Assert.True(greetings.Count <= 1, $"Day {day}: {string.Join(", ", greetings)}");
                seen.AddRange(greetings);
                // Reading is noted after the first start of each day only, so the second start
                // meets a player who has read today.
                if (start == 1) SLS.Data.Stats.ReadingTrakerList.Add(("lights", day, GlobalTime.CurrentLocalDateTime));
                World.TellQuit();
                _game.Restart();
            }

            // Each start may show one window, and the two starts of a day must not show the same
            // one. The same window on another day is allowed, as seen begins empty each day.
            Assert.True(seen.Distinct().Count() == seen.Count, $"Day {day}: {string.Join(", ", seen)}");
            NextDay(day);
        }
    }

    [Fact]
    public void What_had_to_wait_comes_after_a_story_and_not_after_a_look_at_another_tab()
    {
        Start();
        World.TellQuit();
        _game.Restart();
        NextDay(1);
        Assert.Equal("VipCalendar", Assert.Single(Start()));

        // A visit to the collection and back must bring nothing within three seconds. Four minutes
        // in a book, below, must bring exactly one window.
        TriggerMediator.Instance!.OnCollectionCardButtonClicked();
        Stage.Run(1);
        TriggerMediator.Instance.OnHomeButtonClicked();
        Assert.Empty(Greetings(3));

        _game.OpenBook("sampler");
        Stage.Pass(TimeSpan.FromMinutes(4));
        UIManager.Instance!.ExitReadingState();
        Assert.Single(Greetings(10));
    }

    [Fact]
    public void A_new_player_is_asked_one_thing_and_finds_the_present_after_a_story()
    {
        // The answer is deleted when the stories document arrives during the start, so the
        // question counts as unanswered by the time the menu opens.
        ServerManager.ServerStoriesJSONDataEvent.Add(_ => Preferences.Delete(OnboardingTasteQuestion.PrefAnswer));
        _game.EnterMenu(keepCalendar: true);
        Assert.NotNull(World.Find("OnboardingTasteCanvas"));
        Stage.Tap("Later");
        Stage.Run(5);
        Assert.True(Overlays.IsMenuFree);

        _game.OpenBook("sampler");
        Stage.Pass(TimeSpan.FromMinutes(4));
        UIManager.Instance!.ExitReadingState();
        Stage.UntilText("Take it");
    }

    [Fact]
    public void A_present_that_nobody_was_there_to_take_comes_again_after_a_story()
    {
        // With the VIP calendar off, the present with "Take it" is what greets the player. Nobody
        // touches it for 25 seconds, and it must have gone by itself without counting as taken.
        ServerManager.ServerStoriesJSONDataEvent.Add(index => index.CalendarJsonData!.VipCalendarEnabled = false);
        _game.EnterMenu(keepCalendar: true);
        Stage.UntilText("Take it");
        Stage.Run(25);
        Assert.True(Overlays.IsMenuFree);

        _game.OpenBook("sampler");
        Stage.Pass(TimeSpan.FromMinutes(4));
        UIManager.Instance!.ExitReadingState();
        Stage.UntilText("Take it");
    }

    public void Dispose() => _game.Dispose();

    private List<string> Start()
    {
        _game.EnterMenu(keepCalendar: true, keepFreeStory: true, keepOffers: true, keepGoals: true);
        return Greetings(15);
    }

    /// <summary>
    /// The server's time is set from a fixed day, while the stage's clock moves on by one. The two
    /// keep step only if day grows by one from call to call.
    /// </summary>
    private void NextDay(int day)
    {
        _game.Server.Now = TestGame.Day.AddDays(day);
        Stage.Pass(TimeSpan.FromDays(1));
    }

    /// <summary>The windows that open by themselves, each of which is closed at once.</summary>
    private List<string> Greetings(int seconds)
    {
        var seen = new List<string>();
        for (var second = 0; second < seconds; second++)
        {
            Stage.Run(1);
            if (Overlays.Top is not { } window) continue;
            // Counts the active children of the pop-up parent, so a second window hidden behind
            // the top one is found too.
            Assert.True(UIManager.Instance!.popUpParent.Children.Count(child => child.IsActiveInTree) <= 1, $"Two windows: {string.Join(", ", Stage.Texts)}");
            seen.Add(window.Name);
            // A present is taken, other windows are closed with Escape. The wait that follows runs
            // on top of the counted seconds, so a call can last longer than its argument says.
            if (Stage.Texts.Contains("Take it")) Stage.Tap("Take it");
            else Stage.Press(Key.Escape);
            Stage.Until(() => Overlays.Top != window, what: $"The end of {window.Name}");
        }

        return seen;
    }
}
