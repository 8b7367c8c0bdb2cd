/*
 * Follows the first launch from the loading screen to its goal: straight into a book, to a picker
 * after a notice, or to the home menu. Launch puts start books of a chosen language and number
 * into the stories document and runs the real start until OnInit. The tests then read the menu
 * state, the loading screen and the texts. A separate test checks the percentage on the loading
 * bar without a start.
 */
namespace Velmora.Game.Tests.Start;

/// <summary>Where the loading screen leads a player who has never been here.</summary>
public sealed class FirstLaunchTests : IDisposable
{
    private const string Notice = "Your progress is kept on this device";

    private readonly TestGame _game = TestGame.Start();

    [Theory]
    [InlineData("en", 1, true)]
    [InlineData("de", 1, false)]
    [InlineData("en", 0, false)]
    public void One_start_book_in_the_players_language_opens_at_once(string language, int count, bool opens)
    {
        // The language goes into the tag of the start books, not into the game. "de" therefore
        // means a book for other players, and a count of 0 a matching tag without books; both lead
        // home.
        Launch(language, count);
        Assert.Equal(opens, GameloadingScreenHandler.FirstLaunchUsedStartBooks);
        Assert.DoesNotContain(_game.Stage.Texts, text => text.StartsWith(Notice, StringComparison.Ordinal));
        if (opens) _game.Stage.Until(() => GameController.instance!.BookC.BookID == "sampler", 20, "The book");
        else Assert.Equal(MenuStates.Home, UIManager.Instance!.currentMenuState);

        // The second launch leads into the menu.
        SLS.Instance!.SaveNow();
        _game.Restart();
        Launch(language, count);
        Assert.False(GameloadingScreenHandler.FirstLaunchUsedStartBooks);
    }

    [Fact]
    public void Whoever_comes_with_their_books_from_another_computer_keeps_them()
    {
        _game.EnterMenu();
        BookInfo.SetBookData("sampler", new BookLoadData("sampler") { PlayerName = "Ada", readingProgress = ReadingProgress.Finished, StartedAndFinishedChapters = [2, 2] });
        // The cloud must hold the save before the local folder is deleted. The second restart then
        // begins with no data on the disk, so Ada can only come back from the cloud.
        Assert.True(SLS.Instance!.SaveNow(forceOnCloud: true));
        Assert.True(_game.Stage.Close());
        _game.Restart();
        Directory.Delete(Folders.Data, recursive: true);
        _game.Restart();

        // One matching start book is offered here, which would open at once for a new player. The
        // returning one must land at home instead.
        Launch("en", 1);
        _game.Stage.Run(5);
        Assert.Equal((MenuStates.Home, "Ada"), (UIManager.Instance!.currentMenuState, BookInfo.GetBookLoadData("sampler").PlayerName));
    }

    [Fact]
    public void Of_several_start_books_the_player_picks_one_after_a_notice()
    {
        Launch("en", 2);
        _game.Stage.UntilText(Notice);
        // The loading screen stays behind the notice and must be gone once the picker is there.
        Assert.NotNull(GameloadingScreenHandler.LoadingScreen);
        _game.Stage.Tap("OK");
        _game.Stage.Until(() => World.FindComponent<FirstStoryHandler>() is not null, 5, "The picker");
        Assert.Null(GameloadingScreenHandler.LoadingScreen);
        _game.Stage.Run(3);
        Assert.DoesNotContain("Which stories are yours?", _game.Stage.Texts);
    }

    /// <summary>
    /// The figures fit a bar that begins at 15 and shares the other 85 among the covers: 15 + 85 ×
    /// 1/4 = 36.25, shown as 36%. No covers wanted must not upset the division, and five done of
    /// two wanted stop at 100%.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "15%")]
    [InlineData(4, 1, "36%")]
    [InlineData(2, 5, "100%")]
    public void The_bar_follows_the_covers(int wanted, int done, string shown)
    {
        World.Add(MainScene.BuildMenu());
        GameloadingScreenHandler.CreateGameLoadingScreen();
        GameloadingScreenHandler.UpdateLoadingProgress(wanted, done);
        Assert.Equal(shown, GameloadingScreenHandler.LoadingScreen!.percentText.Text);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Both handlers must be added before GameStart.Run, or the start could pass them by. The
    /// policy key is set so that no consent window holds the launch up, and the start books are
    /// replaced as the document arrives.
    /// </summary>
    private void Launch(string language, int count)
    {
        var isOpen = false;
        GameController.OnInit.Add(() => isOpen = true);
        ServerManager.ServerStoriesJSONDataEvent.Add(document =>
            document.StartBooks = [new StartBooksData { langTag = [language], books = [.. Enumerable.Repeat("sampler", count)] }]);
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        Preferences.Flush();
        GameStart.Run();
        _game.Stage.Until(() => isOpen, 20, "The end of the start");
    }
}
