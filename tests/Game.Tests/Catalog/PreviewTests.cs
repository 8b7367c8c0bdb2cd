/*
 * Checks what a book costs, when it opens and which playthrough it belongs to. The constructor
 * enters the menu, sets 3 tickets and 30 hearts and opens the preview, and the tests then work
 * through its buttons and compare the balances. Read writes progress straight into the record
 * instead of playing chapters, and UntilReading waits until a story is really open. The later
 * tests change playthroughs through BookSlots, and some close and restart the game to see what was
 * kept.
 */
using System.Text;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Catalog;

/// <summary>A player opens, leaves and opens again a book of two chapters, and looks at the balances.</summary>
public sealed class PreviewTests : IDisposable
{
    private const string Book = "sampler";

    private readonly TestGame _game = TestGame.Start();

    public PreviewTests()
    {
        // The tests count from the balances set here, before the preview opens: a chapter takes
        // one ticket, starting over 20 hearts.
        _game.EnterMenu();
        (Tickets, _game.Hearts) = (3, 30);
        Preview = PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!;
        Preview.SetValues(Book).Show();
        Stage.Run(1);
    }

    private TestStage Stage => _game.Stage;

    private BaseUnit Preview { get; }

    private int Tickets { get => SLS.ResourcesR3.TicketsR3.Value; set => SLS.ResourcesR3.TicketsR3.Value = value; }

    private static bool IsReading => UIManager.Instance!.currentMenuState == MenuStates.OnReadingStories;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_book_is_paid_for_once_and_goes_on_for_nothing()
    {
        // Two taps may take only one ticket: 3 becomes 2.
        TapTwice("Start reading");
        UntilReading();
        Assert.Equal(2, Tickets);
        Assert.DoesNotContain("The Sampler", Stage.Texts);

        _game.LeaveBook();
        Stage.Tap("Continue");
        UntilReading();
        _game.LeaveBook();
        Stage.Tap("Start over");
        Stage.Run(1);
        // Starting over asks first, so nothing is taken before "Yes". Then the hearts fall from 30
        // to 10 and the tickets stay at 2.
        Assert.Equal(30, _game.Hearts);
        Stage.Tap("Yes");
        UntilReading();
        Assert.Equal((2, 10), (Tickets, _game.Hearts));

        _game.LeaveBook();
        // The 10 hearts left are fewer than the 20 needed, so the book stays shut and both
        // balances stay as they were.
        Stage.Tap("Start over");
        Stage.UntilText("short of hearts", 3);
        Assert.False(IsReading);
        Assert.Equal((2, 10), (Tickets, _game.Hearts));
    }

    [Fact]
    public void A_second_tap_on_a_cover_opens_no_book_that_has_only_just_slid_in()
    {
        // Keeps the place and not the text, because a player's second tap lands on the same spot,
        // whatever has appeared there.
        var start = World.FindComponents<Label>().First(label => label.Text == "Start reading").Owner.Rect.ScreenPosition;
        Preview.Hide();
        Stage.Run(1);
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!.SetValues(Book).Show();
        // After 0.45 seconds the preview has only just arrived and must ignore the tap. Half a
        // second later the same tap opens the book.
        Stage.Run(0.45f);
        Stage.Tap(start);
        Stage.Run(0.5f);
        Assert.False(UIManager.Instance!.IsOpeningBook);
        Stage.Tap(start);
        UntilReading();
    }

    [Fact]
    public void A_book_that_does_not_open_costs_nothing()
    {
        // The chapter cannot be loaded, so the ticket must still be there after the message, and
        // the same button must work once the server is back.
        _game.Server.Faults["chapter1"] = new Fault.Close();
        Stage.Tap("Start reading");
        Stage.UntilText("No connection", 60);
        Stage.Tap("OK");
        Stage.Run(1);
        Assert.Equal(3, Tickets);

        _game.Server.Faults.Clear();
        Stage.Tap("Start reading");
        UntilReading();
        Assert.Equal(2, Tickets);
    }

    [Fact]
    public void Nobody_pays_more_than_the_button_says()
    {
        // The price rises while the open preview still shows the old one. The first tap therefore
        // opens nothing; the second accepts the new price, and 3 - 2 leaves 1.
        ServerManager.JsonData!.valuesBox!.chapterCostInTickets = 2;
        Stage.Tap("Start reading");
        Stage.Run(1);
        Assert.False(IsReading);

        Stage.Tap("Start reading");
        UntilReading();
        Assert.Equal(1, Tickets);
    }

    [Fact]
    public void A_finished_chapter_is_read_again_for_a_ticket()
    {
        Read(chapters: 1);
        Stage.Tap("Ch. 1");
        Stage.UntilText("Chapter 2 is next. If you begin chapter 1 now, you’ll have to finish that one first.");
        Stage.Run(1);
        Screens.Check(Stage, "chapter_that_has_to_wait");
        // Refusing must cost nothing and open nothing.
        Stage.Tap("No");
        Stage.Run(1);
        Assert.Equal((false, 3), (IsReading, Tickets));

        Stage.Tap("Ch. 1");
        Stage.Run(1);
        Stage.Tap("Yes");
        UntilReading();
        // Agreeing takes one ticket, from 3 to 2, and opens chapter 1 although chapter 2 was next.
        Assert.Equal((2, 1), (Tickets, GameController.instance!.BookC.GetCurrentChapterN()));

        _game.LeaveBook();
        Assert.Contains("Continue", Stage.Texts);
    }

    [Fact]
    public void What_is_read_again_when_nothing_else_waits_begins_at_once()
    {
        // Both chapters are read and the book is finished, so no chapter is waiting and the tap on
        // "Ch. 2" opens it without a question.
        Read(chapters: 2);
        BookInfo.GetBookLoadData(Book).readingProgress = ReadingProgress.Finished;
        Stage.Tap("Ch. 2");
        UntilReading();
        Assert.Equal((2, 2), (Tickets, GameController.instance!.BookC.GetCurrentChapterN()));
    }

    [Fact]
    public void Each_playthrough_has_a_place_of_its_own()
    {
        Read(chapters: 1);
        Assert.Contains("Next chapter", Stage.Texts);
        // Opens an empty playthrough, which offers "Start reading"; going back to the first must
        // find its progress unchanged.
        Stage.Tap("+");
        Stage.Run(0.5f);
        Assert.Contains("Start reading", Stage.Texts);

        Stage.Tap(Preview.Owner.FindBelow("Slot1")!);
        Stage.Run(0.5f);
        Assert.Contains("Next chapter", Stage.Texts);
        Stage.Tap("VIP");
        Stage.Run(0.5f);
        Assert.True(VipOfferModal.IsBusy);
    }

    [Fact]
    public void Who_only_looks_at_an_empty_playthrough_stays_in_the_story()
    {
        Read(chapters: 1);
        Stage.Tap("+");
        Stage.Run(0.5f);
        // While the empty playthrough is looked at, the book counts as not begun. Hiding the
        // preview without reading must bring back the old playthrough and its place on the shelf.
        Assert.Equal((0, 0), (BookInfo.GetFinishedChapters(Book), ContinueReadingShelf.CollectPausedBooks().Count));
        Preview.Hide();
        Assert.Equal(1, BookInfo.GetFinishedChapters(Book));
        Assert.Equal([Book], ContinueReadingShelf.CollectPausedBooks());
    }

    [Fact]
    public void A_playthrough_that_is_chosen_again_brings_its_book_back_to_the_shelf_of_begun_stories()
    {
        Read(chapters: 1);
        BookSlots.BranchInto(Book, 2);
        // The second playthrough is the active one after the branch, so only its record becomes
        // finished; the first is still paused.
        BookInfo.GetBookLoadData(Book).readingProgress = ReadingProgress.Finished;
        UIManager.UpdatePreviewBookInfo();
        Stage.Run(0.5f);
        Stage.Tap(Preview.Owner.FindBelow("Slot1")!);
        // The shelf has to come back by hiding the preview alone, without a refresh from the test.
        Preview.Hide();
        Stage.Run(1);
        Assert.Contains("Continue reading", Stage.Texts);
    }

    [Fact]
    public void Who_ends_the_game_while_looking_at_an_empty_playthrough_stays_in_the_story()
    {
        Read(chapters: 1);
        Stage.Tap("+");
        Stage.Run(0.5f);
        // The game ends while the empty playthrough is still chosen, so closing has to do what
        // hiding the preview does elsewhere.
        Assert.True(Stage.Close());
        _game.Restart();
        _game.EnterMenu();
        Assert.Equal([Book], ContinueReadingShelf.CollectPausedBooks());
    }

    [Fact]
    public void Who_looks_at_an_empty_playthrough_stays_in_the_one_that_was_in_play()
    {
        Read(chapters: 1);
        BookSlots.BranchInto(Book, 2);
        // Saves while playthrough 2 is in play. The third is only chosen and never begun, so
        // closing must not keep it.
        Assert.True(SLS.Instance!.SaveNow());
        BookSlots.SetActiveSlot(Book, 3);
        Assert.True(Stage.Close());
        _game.Restart();
        _game.EnterMenu();
        Assert.Equal(2, BookSlots.GetActiveSlot(Book));
    }

    [Fact]
    public void What_comes_from_another_computer_while_a_new_playthrough_opens_leaves_the_old_one_alone()
    {
        Read(chapters: 1);
        // Puts the save into the cloud, so that there is a copy to read and change.
        Assert.True(SLS.Instance!.SaveNow(forceOnCloud: true));
        Stage.Run(1);
        var other = SaveText.Read(Encoding.UTF8.GetString(GameServices.SavedGames.Read("regularsave")!), out _)!;
        // An entry for a second computer makes the copy look as if it had been saved there.
        other.Journal.Computers["laptop"] = new WalletEntry { Time = GlobalTime.IntUnixEpochCurrentTime };
        GameServices.SavedGames.Write("regularsave", Encoding.UTF8.GetBytes(SaveText.Write(other)));
        // The slow chapter leaves a second in which the book is still opening, and the focus can
        // return just then.
        _game.Server.Faults["chapter1"] = new Fault.Slow(TimeSpan.FromSeconds(1));

        Stage.Tap("+");
        Stage.Run(0.5f);
        Stage.Tap("Start reading");
        Stage.Until(() => UIManager.Instance!.IsOpeningBook);
        World.TellFocus(true);
        UntilReading();

        // The new playthrough is active, and the first still has its one finished chapter: the
        // news must not mix the two.
        Assert.Equal((2, 1), (BookSlots.GetActiveSlot(Book), BookSlots.FindRaw(Book)!.StartedAndFinishedChapters[1]));
        _game.LeaveBook();
        // The news was only put off: with the book closed, the next focus has to bring it in.
        World.TellFocus(true);
        Stage.Until(() => SLS.Data.Journal.Computers.ContainsKey("laptop"), what: "The other computer's news");
    }

    /// <summary>
    /// Changes the record of the active playthrough. The number is used for the started and the
    /// finished chapter and for the snapshot, so Read(1) leaves a book that offers "Next chapter".
    /// The preview is already open and has to be told to show the change.
    /// </summary>
    private void Read(int chapters)
    {
        var record = BookInfo.GetBookLoadData(Book);
        record.readingProgress = ReadingProgress.Pause;
        record.StartedAndFinishedChapters = [chapters, chapters];
        record.SetSnapshot(ESnapshotType.LastDialogPhrase, new StorySnapshot { Type = ESnapshotType.LastDialogPhrase, CurrentChapterIndex = chapters });
        BookInfo.SetBookData(Book, record);
        UIManager.UpdatePreviewBookInfo();
        Stage.Run(0.5f);
    }

    private void TapTwice(string text)
    {
        Stage.Tap(text);
        Stage.Tap(text);
    }

    private void UntilReading()
    {
        // Opening a book loads its chapter over the network, hence up to 60 seconds. One more
        // second lets the opening settle before balances and texts are checked.
        Stage.Until(() => IsReading, 60, "The open book");
        Stage.Run(1);
    }
}
