using Velmora.Game.Story.Ending;

namespace Velmora.Game.Tests.Start;

/// <summary>Somebody has just been given this game and only wants to read.</summary>
public sealed class FirstDayTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void The_first_day_belongs_to_the_story()
    {
        ServerManager.ServerStoriesJSONDataEvent.Add(_ => Preferences.Delete(OnboardingTasteQuestion.PrefAnswer));
        _game.EnterMenu(keepCalendar: true, keepFreeStory: true, keepOffers: true, keepGoals: true);
        Stage.Tap("Later");
        StaysAlone();

        // A look into the book is no reason for questions.
        _game.OpenBook("sampler");
        _game.BeginAs("Ada");
        _game.ReadUntil("You came");
        Stage.Press(Key.Escape);
        StaysAlone();

        _game.OpenBook("sampler");
        Stage.UntilText("You came");
        Stage.Tap(World.Find("Hearts")!);
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.UntilText("You came");

        Stage.Pass(TimeSpan.FromMinutes(10));
        _game.ReadUntil("Chapter 1 complete");
        Assert.Empty(Windows());

        // The end of the book brings a present, and nothing is sold over it.
        SLS.Data.Stats.TotalChaptersCount = 2;
        Stage.Tap("Continue");
        Stage.Pass(TimeSpan.FromMinutes(10));
        _game.ReadUntil("The end of");
        Assert.Contains("A GIFT FOR YOU", Assert.Single(Windows()));
        Stage.Tap("To the menu");
        StaysAlone();
    }

    public void Dispose() => _game.Dispose();

    private void StaysAlone()
    {
        Stage.Run(5);
        Assert.True(Overlays.IsMenuFree, string.Join(", ", Stage.Texts));
    }

    /// <summary>What comes over the page at the end of a chapter, each closed at once.</summary>
    private List<string> Windows()
    {
        var seen = new List<string>();
        for (var second = 0; second < 10; second++)
        {
            Stage.Run(1);
            if (Overlays.Top is not { } window || window.Get<EndChapterHandler>() is not null) continue;
            seen.Add(string.Join(", ", Stage.Texts));
            Stage.Press(Key.Escape);
            Stage.Until(() => Overlays.Top != window, what: $"The end of {window.Name}");
        }

        return seen;
    }
}
