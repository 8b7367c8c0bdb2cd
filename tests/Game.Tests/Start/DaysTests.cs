namespace Velmora.Game.Tests.Start;

/// <summary>Somebody comes back day after day: what greets them, and what doesn't.</summary>
public sealed class DaysTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void Nothing_greets_a_player_twice_on_a_day_or_with_another_window()
    {
        for (var day = 1; day <= 9; day++)
        {
            var seen = new List<string>();
            for (var start = 1; start <= 2; start++)
            {
                _game.EnterMenu(keepCalendar: true, keepFreeStory: true, keepOffers: true);
                for (var second = 0; second < 15; second++)
                {
                    Stage.Run(1);
                    if (Overlays.Top is not { } window) continue;
                    Assert.True(UIManager.Instance!.popUpParent.Children.Count(child => child.IsActiveInTree) <= 1, $"Two windows on day {day}: {string.Join(", ", Stage.Texts)}");
                    seen.Add(window.Name);
                    if (Stage.Texts.Contains("Take it")) Stage.Tap("Take it");
                    else Stage.Press(Key.Escape);
                    Stage.Until(() => Overlays.Top != window, what: $"The end of {window.Name}");
                }

                if (start == 1) SLS.Data.Stats.ReadingTrakerList.Add(("lights", day, GlobalTime.CurrentLocalDateTime));
                World.TellQuit();
                _game.Restart();
            }

            Assert.True(seen.Distinct().Count() == seen.Count, $"Day {day}: {string.Join(", ", seen)}");
            _game.Server.DaysAhead = day;
            Stage.Pass(TimeSpan.FromDays(1));
        }
    }

    public void Dispose() => _game.Dispose();
}
