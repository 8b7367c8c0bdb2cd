/*
 * Builds the home screen, installs a small shelf as a warm-up, then times the frames during which
 * 20 shelves of 25 books are installed by a coroutine. The same screen and books then serve the
 * scrolling figures and, after the stage has run on for a while, the figure for a still frame. The
 * order matters, since each phase measures what the one before has left standing.
 */
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>A catalog of 500 books: building it, scrolling through it and looking at it.</summary>
internal static class CatalogBench
{
    private const int Shelves = 20, BooksOnAShelf = 25;

    public static void Run()
    {
        using var stage = new TestStage(60);
        using var screen = new DrawnScreen();
        GameStart.Prepare();
        PlayedGame.ReadTexts();
        var home = Bookshop.BuildHome();
        // A menu stands already when the books come in.
        Bookshop.Open(Bookshop.Shelf("First", 5));
        Bookshop.Paint();
        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(home));
        for (var i = 0; i < 30; i++) screen.Frame();
        // Drops the 30 warm-up frames, so that the figure printed below covers just the 90 frames
        // after the second install starts.
        screen.Times.Forget();

        Bookshop.Open([.. Enumerable.Range(0, Shelves).Select(i => Bookshop.Shelf($"Shelf{i}", BooksOnAShelf))]);
        Bookshop.Paint();

        UIManager.Instance.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(home));
        for (var i = 0; i < 90; i++) screen.Frame();
        screen.Times.Print("catalog: frame while 500 books come in");
        // Runs 0 to 449 scroll by -1 and runs 450 to 899 by +1, as many one way as the other.
        Figure.Print("catalog: scrolling frame", 900, i => { Input.Scrolled(Screen.Size / 2, new(0, i < 450 ? -1 : 1)); screen.Frame(); });
        Figure.Print("catalog: scrolling frame along a shelf", 300, _ => { Input.Scrolled(Screen.Size / 2, new(1, 0)); screen.Frame(); });
        stage.Run(3);
        Figure.Print("catalog: still frame", 300, _ => screen.Frame());
    }
}
