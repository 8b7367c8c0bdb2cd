/*
 * Lets the testers' automatic reader go through a chapter and checks that it has shown every
 * expected branch, opened the next chapter and ended at home.
 */
namespace Velmora.Game.Tests.Story;

public sealed class AIReaderTests
{
    [Fact]
    public void It_reads_a_chapter_along_every_branch_and_opens_the_next()
    {
        using var game = TestGame.Start();
        GameController.BuildForTesters = true;
        game.OpenBook("sampler");
        game.BeginAs("Wren");
        game.ReadUntil("Well?");
        game.Stage.Tap("TEST");
        game.Stage.Tap("Read by itself");
        game.Stage.Tap("TEST");

        var seen = new HashSet<string>();
        game.Stage.Until(() =>
        {
            // Texts are gathered at every check because each soon gives way to the next; looking
            // only at the end would miss the branches.
            seen.UnionWith(game.Stage.Texts);
            return game.Reader.CurrentChapterIndex == 1;
        }, 600, "The end of the chapter");

        Assert.Superset(new HashSet<string> { "You made it.", "Up it is!", "It is dark." }, seen);
        Assert.Equal(MenuStates.Home, UIManager.Instance!.currentMenuState);
    }
}
