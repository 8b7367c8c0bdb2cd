/*
 * Builds the home catalog in several languages and shelf sizes, hands each state to Screens.Check,
 * and measures whether the last cover can be scrolled clear of the dusk. Each test starts its own
 * game and keeps one order: load the save, build the home screen, open the shelves, paint, then
 * run the build coroutine for two seconds.
 */
namespace Velmora.Game.Tests.Catalog;

/// <summary>The catalog as players see it, with everything that a cover can say; pictures go to "artifacts/screens".</summary>
public sealed class CatalogLooksTests
{
    [Theory]
    [InlineData("ru", 4)]
    [InlineData("en", 40)]
    [InlineData("de", 1)]
    [InlineData("ja", 4)]
    public void Texts_of_the_catalog_fit(string language, int books)
    {
        using var game = TestGame.Start(language);
        game.LoadSave();
        var shelves = Bookshop.BuildHome();
        // Mystic and Adventure take the full number of books while Magic stops at four, so the
        // case of 40 mixes long and short shelves. Romance repeats mystic0, which puts one book on
        // two shelves.
        Bookshop.Open(
            Bookshop.Shelf("Mystic", books),
            new ServerGenreData { ID = "Romance", Books = ["mystic0"] },
            Bookshop.Shelf("Magic", Math.Min(books, 4)),
            Bookshop.Shelf("Adventure", books));
        Bookshop.Paint();
        // Progress is recorded before the build, so that the covers are made with it: one paused
        // book, one finished, one at its last available chapter.
        SetProgress("mystic0", ReadingProgress.Pause, 3);
        SetProgress("magic1", ReadingProgress.Finished, 12);
        SetProgress("magic2", ReadingProgress.LastAvailableChapter, 12);

        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(shelves));
        game.Stage.Run(2);
        Screens.Check(game.Stage, $"catalog_{language}_{books}");

        var question = OnboardingTasteQuestion.CheckAndShow();
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, $"taste_{language}");
        // The question has to go before the banner opens, or it would be in the next picture. If
        // none had been shown, the test would fail here.
        question!.Destroy();

        BannerWindowZRK.CreateBannerWindowZRK()!.SetValues(null).Show();
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, $"partner_game_{language}");
    }

    [Fact]
    public void The_last_shelf_can_be_scrolled_out_of_the_dusk_above_the_dock()
    {
        using var game = TestGame.Start();
        game.LoadSave();
        var shelves = Bookshop.BuildHome();
        Bookshop.Open(Bookshop.Shelf("Mystic", 4), Bookshop.Shelf("Magic", 4), Bookshop.Shelf("Adventure", 4), Bookshop.Shelf("Romance", 4));
        Bookshop.Paint();
        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(shelves));
        game.Stage.Run(2);

        game.Stage.Scroll(Screen.Size / 2, -50);
        game.Stage.Run(1);
        Screens.Check(game.Stage, "catalog_end");
        var (cover, dusk) = (World.FindComponents<CoverBookHandler>().Last().Rect, World.Find("Dusk")!.Rect);
        // Each rectangle is given in its own local space, so both are brought to screen
        // coordinates before they are compared.
        Assert.False(cover.Local.Through(cover.ToScreen).Overlaps(dusk.Local.Through(dusk.ToScreen)));
    }

    /// <summary>
    /// Adds a record without looking for an older one, so call it once for each book. The number is
    /// used for both the started and the finished chapter, which leaves no chapter half read.
    /// </summary>
    private static void SetProgress(string book, ReadingProgress progress, int finished) =>
        SLS.Data.Books.Add(new BookLoadData(book) { readingProgress = progress, StartedAndFinishedChapters = [finished, finished] });
}
