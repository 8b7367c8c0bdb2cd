/*
 * Plays rewarded films from start to answer in a running test game, through the chapter's own
 * button or straight through AdController. Each test sets the faults of the first network, and
 * where needed of the second, before it enters the menu. It then asks for a film and looks at the
 * answer that comes back to the callback. Ask waits for that answer alone, while Watch also sees
 * the film to its end and takes the reward.
 */
using Velmora.Game.Services.Films;

namespace Velmora.Features.Tests.Services;

/// <summary>A player is offered a reward for watching a film.</summary>
public sealed class RewardedFilmTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_reward_of_a_chapter_is_doubled_once_for_a_film_that_was_watched_to_its_end()
    {
        _game.OpenBook("sampler", 1);
        _game.BeginAs("Wren");
        _game.ReadUntil("Chapter 1 complete");
        Stage.Run(2);
        // Read after the chapter is complete, so the comparisons below measure only what the film
        // adds.
        var hearts = _game.Hearts;

        Stage.Tap("Double the reward");
        Stage.UntilText("Reward in");
        // The first Escape brings up the question, the second puts it away again, and the third
        // brings it back so that the player can leave.
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.DoesNotContain("Keep watching", Stage.Texts);
        Stage.Press(Key.Escape);
        Stage.Tap("Leave without the reward");
        Stage.Run(1);
        Assert.Equal(hearts, _game.Hearts);

        // Leaving early pays nothing but does not use up the offer, so the same button starts a
        // second film.
        Stage.Tap("Double the reward");
        Stage.UntilText("Reward in");
        Stage.Tap(World.Find("Cinema")!.Child("Bar/Close"));
        Screens.Check(Stage, "film_question");
        var countdown = Stage.Texts.Single(text => text.StartsWith("Reward in"));
        // The countdown must stand still while the question is open: the text read before these
        // five seconds is still on the stage after them.
        Stage.Run(5);
        Assert.Contains(countdown, Stage.Texts);
        Stage.Tap("Keep watching");

        Stage.UntilText("The reward is yours!");
        Screens.Check(Stage, "film_end");
        Stage.Tap("Take the reward");
        Stage.Run(1);
        Assert.Equal(hearts + 5, _game.Hearts);
        // Two films were started, but only the one watched to its end counts.
        Assert.Equal(1, SLS.Data.Stats.TotalVideoAdCount);
        Stage.Tap("OK");
        Stage.Run(1);
        Assert.DoesNotContain("Double the reward", Stage.Texts);
    }

    [Fact]
    public void The_second_network_helps_when_the_first_has_nothing()
    {
        // The first network fails to load, so the film that Watch sees has to come from the
        // second.
        AdNetworks.Primary = new FilmNetwork { Fault = FilmFault.Loading };
        _game.EnterMenu();

        Assert.True(Watch());
        Assert.Equal("yandex_ads", AdController.LastShownNetwork);
    }

    [Theory]
    [InlineData(FilmFault.None)]
    [InlineData(FilmFault.Loading)]
    public void An_earned_reward_is_paid_when_the_window_is_closed_over_it(FilmFault firstNetwork)
    {
        AdNetworks.Primary = new FilmNetwork { Fault = firstNetwork };
        _game.EnterMenu();
        var answers = new List<bool>();
        AdController.CheckAdAndShowAdType(AdType.Rewarded, AdPlaycement.Calendar, answers.Add);
        Stage.UntilText("Reward in");
        // In the middle of the countdown a pause must not settle the matter, so no answer may have
        // come yet. Once the reward is on offer, the same pause pays it, and the list shows that
        // the callback was called exactly once.
        World.TellPause(true);
        Assert.Empty(answers);

        Stage.UntilText("Take the reward");
        World.TellPause(true);
        Assert.Equal([true], answers);
    }

    [Theory]
    [InlineData(FilmFault.Starting, "There is no video to watch right now")]
    [InlineData(FilmFault.Loading, "There is no video to watch right now")]
    [InlineData(FilmFault.Showing, null)]
    public void Whoever_asked_hears_that_there_is_no_film(FilmFault fault, string? message)
    {
        AdNetworks.Primary = new FilmNetwork { Fault = fault };
        // With Starting as the first network's fault, the second gets Loading, so neither has a
        // film; the other faults are given to both alike.
        AdNetworks.CreateFallbackLoader = () => new FilmLoader { Fault = fault == FilmFault.Starting ? FilmFault.Loading : fault };
        _game.EnterMenu();

        Assert.False(Ask());
        // A film that fails while showing is expected to answer false, and no message is checked
        // for it.
        if (message is not null) Stage.UntilText(message);
        Assert.False(AdController.RewardedVideoIsShowing);
    }

    [Theory]
    [InlineData(AdType.Rewarded, "connection")]
    [InlineData(AdType.Interstitial, "connection")]
    public void Whoever_asked_hears_that_there_is_no_connection(AdType type, string message)
    {
        _game.EnterMenu();
        // Cut only after the menu is reached, so that entering it does not depend on the network.
        Http.Network = NetworkState.NotReachable;

        Assert.False(Ask(type));
        Stage.UntilText(message);
    }

    private bool Ask(AdType type = AdType.Rewarded)
    {
        // Null means that nobody has answered yet, which keeps a refusal (false) apart from
        // silence.
        bool? answer = null;
        AdController.CheckAdAndShowAdType(type, AdPlaycement.Calendar, watched => answer = watched);
        Stage.Until(() => answer is not null, what: "The answer");
        return answer!.Value;
    }

    private bool Watch()
    {
        bool? answer = null;
        AdController.CheckAdAndShowAdType(AdType.Rewarded, AdPlaycement.Calendar, watched => answer = watched);
        Stage.UntilText("Take the reward");
        Stage.Tap("Take the reward");
        Stage.Until(() => answer is not null, what: "The answer");
        return answer!.Value;
    }
}
