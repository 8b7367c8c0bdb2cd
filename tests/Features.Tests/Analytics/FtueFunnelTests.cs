/*
 * Follows the first steps of a new player through a real start of the game and checks that they
 * are reported once and in order, to the game's own reports and to the partner. The log of steps
 * outlives a restart and is dropped when the first chapter is complete. A second test marks the
 * player as an old one before the start and expects no steps.
 */
namespace Velmora.Features.Tests.Analytics;

/// <summary>How far new players come.</summary>
public sealed class FtueFunnelTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Every_first_step_is_told_once_until_the_first_chapter_is_read()
    {
        (PartnerProgram.Service, var partner) = Recorder.Of<IPartnerProgram>();
        GameStart.Run();
        _game.Stage.UntilText("Accept and come in");
        _game.Stage.Run(1);
        _game.Stage.Tap("Accept and come in");
        _game.Stage.Until(() => World.FindComponent<CoverBookHandler>() is not null);
        _game.Stage.Run(3);
        string[] start = ["app_open", "policy_shown", "policy_accepted", "spinner_start", "loading_start", "loading_end", "catalog_shown"];
        Assert.Equal(start.Select(step => $"ftue_{step}"), Steps());
        // The partner's numbers don't rise with the order of events: the fourth call carries 2.
        Assert.Equal([1, 3, 4, 2, 5, 6, 7], partner.Where(call => call.StartsWith("TutorialStep")).Select(call => int.Parse(call.Split(' ')[1])));

        _game.Stage.Pass(TimeSpan.FromMinutes(5));
        World.TellQuit();
        _game.Restart();
        _game.EnterMenu();
        FtueFunnel.Step("first_preview", "sampler");
        // The second preview names another book, yet the step counts as taken, so only the sampler
        // line is expected, with boot_n 2 after the restart.
        FtueFunnel.Step("first_preview", "harbor");
        Assert.Contains(Reports.Sent(_game, "sec_since_open"), line => line == "ftue_first_preview {boot_n:2,book_id:sampler}");

        FtueFunnel.Step("first_chapter_complete", "sampler");
        // Comes after the last step of the funnel and must leave no trace.
        FtueFunnel.Step("catalog_scroll");
        string[] later = ["first_preview", "first_chapter_complete"];
        // Cuts the five characters of "ftue_" off each name.
        Assert.Equal([.. start, .. later], Steps().Select(step => step[5..]));
        Assert.False(Preferences.Has("FTUE_LOG"));
    }

    [Fact]
    public void Whoever_has_played_before_takes_no_part()
    {
        Preferences.SetInt(InitStart.FirstLoadKey, 1);
        _game.EnterMenu();
        FtueFunnel.Step("first_preview", "sampler");
        Assert.Empty(Steps());
        Assert.False(FtueFunnel.IsFirstBootOfFreshInstall);
    }

    private IEnumerable<string> Steps() => Reports.Sent(_game).Select(line => line.Split(' ')[0]).Where(name => name.StartsWith("ftue_"));
}
