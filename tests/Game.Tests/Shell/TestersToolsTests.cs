/*
 * Uses the testers' panel behind the TEST button to set the hearts and end a chapter, and checks
 * that the button is missing for players.
 */
namespace Velmora.Game.Tests.Shell;

public sealed class TestersToolsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Testers_fill_their_wallet_and_end_a_chapter_at_once()
    {
        // Set before the menu is entered. The flag is static, and the players' test depends on
        // finding it false.
        GameController.BuildForTesters = true;
        _game.EnterMenu();
        _game.Stage.Tap("TEST");
        // Emptying first makes the sum certain: 0 + 999 = 999, whatever the game began with.
        _game.Stage.Tap("Hearts: none");
        _game.Stage.Run(0.5f);
        Assert.Equal(0, SLS.ResourcesR3.HeartsR3.Value);
        _game.Stage.Tap("Hearts: +999");
        _game.Stage.Run(0.5f);
        Assert.Equal(999, SLS.ResourcesR3.HeartsR3.Value);
        Screens.Check(_game.Stage, "testers_tools");

        _game.OpenBook("sampler", 1);
        _game.Stage.Tap("End the chapter");
        _game.Stage.Until(() => World.FindComponent<Game.Story.Ending.EndChapterHandler>() is not null);
    }

    [Fact]
    public void Players_never_see_the_tools()
    {
        _game.EnterMenu();
        Assert.DoesNotContain("TEST", _game.Stage.Texts);
    }
}
