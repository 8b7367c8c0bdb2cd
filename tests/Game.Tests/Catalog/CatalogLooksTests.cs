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
        Bookshop.Open(
            Bookshop.Shelf("Mystic", books),
            new ServerGenreData { ID = "Romance", Books = ["mystic0"] },
            Bookshop.Shelf("Magic", Math.Min(books, 4)),
            Bookshop.Shelf("Adventure", books));
        Bookshop.Paint();
        SetProgress("mystic0", ReadingProgress.Pause, 3);
        SetProgress("magic1", ReadingProgress.Finished, 12);
        SetProgress("magic2", ReadingProgress.LastAvailableChapter, 12);

        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(shelves));
        game.Stage.Run(2);
        Screens.Check(game.Stage, $"catalog_{language}_{books}");

        var question = OnboardingTasteQuestion.CheckAndShow();
        Screens.Check(game.Stage, $"taste_{language}");
        question!.Destroy();

        BannerWindowZRK.CreateBannerWindowZRK()!.SetValues(null).Show();
        game.Stage.Run(0.5f);
        Screens.Check(game.Stage, $"partner_game_{language}");
    }

    private static void SetProgress(string book, ReadingProgress progress, int finished) =>
        SLS.Data.Books.Add(new BookLoadData(book) { readingProgress = progress, StartedAndFinishedChapters = [finished, finished] });
}
