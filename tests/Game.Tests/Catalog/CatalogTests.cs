/*
 * Builds the home catalog from made-up shelves and compares what stands in the world with the
 * expected titles and book ids. The constructor loads a save, builds the home screen and makes the
 * smart shelf fail, so a test that wants recommendations must replace that fault. Bookshop.Open
 * sets the shelves and has to come before Build, which runs the coroutine for two seconds. Shelves
 * then reads the result from the world as text, such as "Mysteries: mystic1".
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Catalog;

/// <summary>Which shelves and books a player finds, and in which order.</summary>
public sealed class CatalogTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly SceneObject _shelves;

    public CatalogTests()
    {
        _game.LoadSave();
        _shelves = Bookshop.BuildHome();
        _game.Server.Faults["smart_shelf"] = new Fault.Status(500);
    }

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_book_stands_on_the_shelf_of_what_is_being_read_as_soon_as_the_reader_comes_back()
    {
        // This test goes through the real menu, so it starts a game of its own and leaves the
        // constructor's home screen alone.
        using var game = TestGame.Start();
        game.EnterMenu();
        Assert.DoesNotContain("Continue reading", game.Stage.Texts);

        game.OpenBook("sampler");
        game.BeginAs("Wren");
        game.Tap();
        // Nothing refreshes the catalog by hand here: leaving the book has to be enough to bring
        // the shelf.
        game.LeaveBook();
        game.Stage.UntilText("Continue reading", 3);
        game.Stage.UntilText("One of Everything", 3);
    }

    [Fact]
    public void What_was_begun_comes_first_the_last_opened_in_front()
    {
        Bookshop.Open(new ServerGenreData { ID = "Recent" }, Bookshop.Shelf("Mystic", 3));
        // Index 1 is the Mystic shelf. The placeholder added to it must not show up as a cover,
        // just as the empty "Recent" must not show up as a shelf.
        ServerManager.JsonData!.Genres![1].Books.Add("NewBookSoon");
        Pause("mystic0");
        Pause("mystic2");
        // Neither the record with "#s2" behind its id nor the one for "gone", which is on no
        // shelf, may add a cover.
        Pause("mystic2#s2");
        Pause("gone");
        SLS.Data.Stats.LastOpenedStoryID = "mystic2";

        Build();

        Assert.Equal(["Continue reading: mystic2 mystic0", "Mysteries: mystic1"], Shelves());

        // Now all three books are begun, so "Mysteries" has nothing left and disappears. Behind
        // the last opened book the others follow in the order of their records: mystic0, then
        // mystic2.
        Pause("mystic1");
        SLS.Data.Stats.LastOpenedStoryID = "mystic1";
        BookModulesHandler.Refresh(_shelves);
        _game.Stage.Frames();

        Assert.Equal(["Continue reading: mystic1 mystic0 mystic2"], Shelves());

        // The first record is that of mystic0. Once finished it leaves the upper shelf and returns
        // to "Mysteries".
        SLS.Data.Books[0].readingProgress = ReadingProgress.Finished;
        BookModulesHandler.Refresh(_shelves);
        _game.Stage.Frames();

        Assert.Equal(["Continue reading: mystic1 mystic2", "Mysteries: mystic0"], Shelves());
    }

    /// <summary>
    /// The answer also holds "gone" and an empty id, which do not count: three real books give no
    /// "For you", four do. Lifting Magic puts it right behind "For you", and an unknown name
    /// changes nothing.
    /// </summary>
    [Theory]
    [InlineData(3, "Mystic Romance Magic")]
    [InlineData(4, "For you Magic Mystic Romance", "Magic")]
    [InlineData(4, "For you Mystic Romance Magic", "NoSuchShelf")]
    public void The_server_recommends_four_books_or_none_and_may_lift_a_shelf(int books, string expected, string lift = "")
    {
        Bookshop.Open(Bookshop.Shelf("Mystic", 6), Bookshop.Shelf("Romance", 1), Bookshop.Shelf("Magic", 1));
        var ids = string.Join(',', Enumerable.Range(0, books).Select(i => $"\"mystic{i}\""));
        _game.Server.Faults["smart_shelf"] = new Fault.Instead($$"""{"canary":true,"books":[{{ids}},"gone",""],"genre_lift":"{{lift}}"}""");

        Build();

        var titles = Shelves().Select(shelf => shelf.Split(':')[0]);
        // The cases name shelves by their ids, while the world shows titles, so two of the names
        // are translated first.
        Assert.Equal(expected.Replace("Mystic", "Mysteries").Replace("Magic", "A touch of magic"), string.Join(' ', titles));
    }

    [Fact]
    public void The_catalog_stands_although_the_server_is_silent_and_the_player_leaves_meanwhile()
    {
        // This request gets no answer, so the build must not wait for it without limit.
        _game.Server.Faults["smart_shelf"] = new Fault.Stall();
        Bookshop.Open([.. Enumerable.Range(0, 8).Select(i => Bookshop.Shelf("Shelf" + i, 2))]);
        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(_shelves));
        _game.Stage.Run(0.5f);
        var home = World.Find("Home")!;
        // The home screen is hidden in the middle of the build. Afterwards all eight shelves must
        // exist and rest at X = 0, not stop halfway through their entrance.
        home.Active = false;
        _game.Stage.Rush(1);
        home.Active = true;
        _game.Stage.Rush(0.5f);

        Assert.Equal(8, Shelves().Length);
        Assert.All(World.FindComponents<BookModulesHandler>(), shelf => Assert.Equal(0, shelf.Rect.AnchoredPosition.X));
    }

    [Fact]
    public void A_newer_build_takes_the_place_of_an_older_one()
    {
        Bookshop.Open(Bookshop.Shelf("Mystic", 2), Bookshop.Shelf("Romance", 2), Bookshop.Shelf("Magic", 2));
        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(_shelves));
        // Only 0.2 seconds pass, so that the second build starts on top of the first.
        _game.Stage.Run(0.2f);

        Build();

        Assert.Equal(3, Shelves().Length);
        // Three shelves with two covers each make 6; covers left in the static list by the older
        // build would raise the number.
        Assert.Equal(6, CoverBookHandler.AllCoverBooks.Count);
    }

    [Fact]
    public void The_first_screen_stands_after_half_a_second()
    {
        Bookshop.Open([.. Enumerable.Range(0, 30).Select(i => Bookshop.Shelf("Shelf" + i, 10))]);
        // Takes away the constructor's fault, so the smart shelf gets the server's normal answer.
        _game.Server.Faults.Clear();

        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(_shelves));
        _game.Stage.Run(0.5f);

        Assert.True(_shelves.Rect.Height > Screen.Height);
        // Only the first four of the 30 shelves have to be at rest by now; later ones may still be
        // on their way.
        Assert.All(World.FindComponents<BookModulesHandler>().Take(4), shelf => Assert.Equal(0, shelf.Rect.AnchoredPosition.X));
    }

    [Fact]
    public void Two_quick_taps_open_one_preview()
    {
        Bookshop.Open(Bookshop.Shelf("Mystic", 2));
        Build();
        var cover = CoverBookHandler.AllCoverBooks[1].Owner;

        // No frame runs between the clicks, so the second must be refused by something the first
        // sets at once.
        cover.Need<Button>().Click();
        cover.Need<Button>().Click();
        _game.Stage.Run(1);

        Assert.Single(World.FindComponents<Page>(), page => page.unitName == UIUnitsNames.BookPreview);
    }

    private void Build()
    {
        UIManager.Instance!.StartRoutine(BookModulesHandler.InstallAllModulesCouratine(_shelves));
        _game.Stage.Run(2);
    }

    private static void Pause(string book) => SLS.Data.Books.Add(new BookLoadData(book) { readingProgress = ReadingProgress.Pause });

    /// <summary>
    /// Lists shelves and covers in the order in which the world returns them, so the comparisons
    /// check the order too.
    /// </summary>
    private static string[] Shelves() =>
        [.. World.FindComponents<BookModulesHandler>().Select(shelf => $"{shelf.genresNameText.Text}: {string.Join(' ', shelf.Owner.AllBelow<CoverBookHandler>().Select(cover => cover.BookId))}")];
}
