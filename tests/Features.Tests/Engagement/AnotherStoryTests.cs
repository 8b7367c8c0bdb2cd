/*
 * Checks when the game suggests another book and what becomes of the suggestion. One way is
 * AntiBouncePopup, shown to somebody who leaves a book after few choices; the other is the
 * question at the end of a book, which Finish brings up. Each test starts from the menu, and the
 * suggestion is then accepted, declined or cut off by the end of the game.
 */
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Engagement;

/// <summary>Who has left a book is shown another.</summary>
public sealed class AnotherStoryTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start(withAllBooks: true);

    private TestStage Stage => _game.Stage;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Who_leaves_a_book_soon_is_shown_another_once_a_day()
    {
        _game.EnterMenu();
        Preferences.SetInt("VM_SessionNumber", 1);
        // Four choices are one too many, three are few enough. The refused attempt doesn't use up
        // the day, as the next call still shows the window.
        AntiBouncePopup.TryShow("teahouse", choicesMadeThisChapter: 4);
        Stage.Run(2);
        Assert.DoesNotContain("Not your story?", Stage.Texts);

        AntiBouncePopup.TryShow("teahouse", choicesMadeThisChapter: 3);
        Stage.UntilText("Not your story?");
        Stage.Run(1);
        Screens.Check(Stage, "another_story");
        Stage.Tap("Not now");
        Stage.Run(1);
        // With no choices at all the count can't be what holds the window back, so it has to be
        // the showing before.
        AntiBouncePopup.TryShow("teahouse", choicesMadeThisChapter: 0);
        Stage.Run(2);
        Assert.DoesNotContain("Not your story?", Stage.Texts);
    }

    [Fact]
    public void The_end_of_a_book_leads_to_the_next_one_that_the_reader_doesnt_know()
    {
        _game.EnterMenu();
        Finish("harbor");
        // As full of magic and romance as the book before.
        Assert.Contains("Tea Until the First Tram", Stage.Texts);
        Screens.Check(Stage, "next_story");
        Stage.Tap("Try it");
        Stage.Until(() => _game.Reader.BookID == "teahouse" && UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories, 600, "The next book");
        Stage.Run(2);
        Assert.DoesNotContain("What to read next?", Stage.Texts);

        Finish("teahouse");
        Assert.Contains("Hold the Cake!", Stage.Texts);
        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.DoesNotContain("What to read next?", Stage.Texts);
    }

    [Fact]
    public void The_suggested_book_opens_at_the_next_start_when_the_game_ends_before_it_is_open()
    {
        _game.EnterMenu();
        Finish("harbor");
        Stage.Tap("Try it");
        // The wish to open the book has to be written down before the game is killed, or the next
        // start would know nothing of it.
        Stage.Until(() => Preferences.Has("AntiBounce_OpenBookOnNextMenu"), 5);
        _game.Kill();
        _game.EnterMenu();
        Stage.Until(() => _game.Reader.BookID == "teahouse" && UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories, 60, "The next book");
    }

    [Fact]
    public void A_suggested_book_that_has_been_read_isnt_erased_by_one_tap()
    {
        _game.EnterMenu();
        // A finished playthrough is put in place without reading it. The hero's name serves below
        // as the sign that it is still there.
        BookInfo.SetBookData("harbor", new BookLoadData("harbor") { PlayerName = "Wren", readingProgress = ReadingProgress.Finished, StartedAndFinishedChapters = [4, 4] });
        _game.Server.Faults["recommend_next"] = new Fault.Instead("""{ "recommendation": { "book_id": "harbor", "complete_pct": 50 } }""");
        Preferences.SetInt("VM_SessionNumber", 1);
        AntiBouncePopup.TryShow("teahouse", choicesMadeThisChapter: 0);
        Stage.UntilText("Not your story?");
        Stage.Run(1);
        Stage.Tap("Try it");
        Stage.UntilText("This playthrough will be erased");
        Stage.Run(0.5f);
        Stage.Tap("No");
        // Leaves time for a book to open by mistake, before the check that nothing has happened.
        Stage.Run(3);
        Assert.Equal((MenuStates.Home, "Wren"), (UIManager.Instance!.currentMenuState, BookInfo.GetBookLoadData("harbor").PlayerName));
    }

    /// <summary>
    /// Ends the open chapter as if it were the book's last after a single tap, so the length of the
    /// book doesn't matter. It returns with the question about the next book still open, and the
    /// caller has to answer or close it.
    /// </summary>
    private void Finish(string book)
    {
        _game.OpenBook(book);
        _game.BeginAs("Wren");
        _game.Tap();
        _game.Reader.EndCurrentChapter(isEndBook: true);
        Stage.UntilText("To the menu");
        Stage.Run(3);
        Stage.Tap("To the menu");
        Stage.UntilText("What to read next?");
        Stage.Run(1);
    }
}
