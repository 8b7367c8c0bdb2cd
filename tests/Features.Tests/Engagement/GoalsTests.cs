/*
 * Checks that goals reached by reading pay out once, one by one from the hub or together at the
 * start, and that currencies are named in the right plural. ReadChapters writes into the reading
 * statistics that goals are counted from, so no book has to be opened. The tests then compare the
 * hearts before and after, also across a new start of the game.
 */
using Velmora.Game.Identity.Social;

namespace Velmora.Features.Tests.Engagement;

public sealed class GoalsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_goal_that_was_reached_brings_its_reward_once()
    {
        _game.EnterMenu(keepGoals: true);
        ReadChapters(1);
        var hearts = SLS.ResourcesR3.HeartsR3.Value;
        VezHubButton.Widget.Open();
        Stage.Run(0.6f);
        Screens.Check(Stage, "goals");
        Stage.Tap("+5");
        Assert.Equal(hearts + 5, SLS.ResourcesR3.HeartsR3.Value);
        Stage.Run(1.5f);
        Screens.Check(Stage, "goal_reached");
        Assert.Contains("+5", Stage.Texts);
        Stage.Tap("Lovely!");

        // The game is killed rather than closed, so the reward must already have been kept when it
        // was taken.
        _game.Kill();
        _game.EnterMenu(keepGoals: true);
        Stage.Run(3);
        Assert.Equal(hearts + 5, SLS.ResourcesR3.HeartsR3.Value);
        Assert.DoesNotContain("Lovely!", Stage.Texts);
    }

    [Fact]
    public void What_waits_at_the_start_is_handed_over_together()
    {
        _game.EnterMenu(keepGoals: true);
        ReadChapters(6);
        // Saved before the restart, so that the six chapters are there when the next start looks
        // for goals that were reached.
        SLS.Save();
        var hearts = SLS.ResourcesR3.HeartsR3.Value;
        _game.Restart();
        _game.EnterMenu(keepGoals: true);
        Stage.UntilText("Goals reached");
        Stage.Run(1.5f);
        Screens.Check(Stage, "goals_reached");
        // The 20 hearts are the sum of what was waiting, paid without a tap on a single goal.
        Assert.Equal(hearts + 20, SLS.ResourcesR3.HeartsR3.Value);
        Assert.Contains("The title “Night Owl” is yours now", Stage.Texts);

        Stage.Tap("Lovely!");
        Social_Module.Instance!.UIController.ShowProfileUI();
        Stage.UntilText("Night Owl");
    }

    /// <summary>
    /// In Russian and Polish the last digits decide: 22 takes the form for a few, while 12 and 112
    /// take the one for many. English uses the plural for 0.
    /// </summary>
    [Theory]
    [InlineData("Russian", 1, "билет")]
    [InlineData("Russian", 3, "билета")]
    [InlineData("Russian", 112, "билетов")]
    [InlineData("Polish", 22, "bilety")]
    [InlineData("Polish", 12, "biletów")]
    [InlineData("English", 0, "tickets")]
    public void Amounts_are_named_as_the_language_wants_it(string language, int count, string word)
    {
        LocalizController.SetLanguage(Enum.Parse<Language>(language));
        _game.Restart();
        Assert.Equal(word, VezHubRewardCelebration.CurrencyWord(EShopSection.Tickets, count));
    }

    public void Dispose() => _game.Dispose();

    private static void ReadChapters(int count)
    {
        for (var chapter = 1; chapter <= count; chapter++) SLS.Data.Stats.ReadingTrakerList.Add(("book", chapter, Clock.LocalNow));
    }
}
