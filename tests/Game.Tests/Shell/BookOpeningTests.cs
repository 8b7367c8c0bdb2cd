/*
 * Checks first the decision alone: BookOpening.Of takes a reading record and the number of
 * published chapters and gives a way and a chapter. The other tests open the sample book in a
 * running TestGame through UIManager. Many of them bring the reader to the second line with
 * ReadTwoLines, then spoil the record, the cache or the server's answers, and open again with
 * Open, which runs frames until the callback has answered. Server faults stay in force until they
 * are cleared, so a test that goes on to a successful opening clears them first.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Shell;

/// <summary>What happens to a reader's place, record and tickets when a book opens, or doesn't.</summary>
public sealed class BookOpeningTests : IDisposable
{
    private const string Book = "sampler";
    private const string FirstLine = "The ferry leaves.";
    private const string SecondLine = "You came";

    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Looked up anew at each use, so after a restart it gives the record of the game that runs
    /// now. A reference kept from before could be out of date.
    /// </summary>
    private static BookLoadData Record => BookInfo.GetBookLoadData(Book);

    private static int Tickets { get => SLS.ResourcesR3.TicketsR3.Value; set => SLS.ResourcesR3.TicketsR3.Value = value; }

    public void Dispose() => _game.Dispose();

    /// <param name="place">"4" is in the middle of chapter 4, "4 begins" before its first line, "" a book in which nothing was read.</param>
    [Theory]
    [InlineData("never opened", ReadingProgress.Locked, 0, 0, "", 4, "NewChapter 1")]
    [InlineData("left before the hero had a name", ReadingProgress.Pause, 1, 0, "", 4, "GoOn 1")]
    [InlineData("in the middle", ReadingProgress.Pause, 2, 1, "2", 4, "GoOn 2")]
    [InlineData("between two chapters", ReadingProgress.Pause, 2, 2, "3 begins", 4, "NewChapter 3")]
    [InlineData("between two, has read the first again", ReadingProgress.Pause, 3, 3, "2 begins", 4, "NewChapter 4")]
    [InlineData("in the middle of 4, has read the first again", ReadingProgress.Pause, 4, 3, "2 begins", 4, "NewChapter 2")]
    [InlineData("has read all, and the first again", ReadingProgress.Pause, 4, 4, "2 begins", 4, "NewChapter 2")]
    [InlineData("all read", ReadingProgress.LastAvailableChapter, 4, 4, "5 begins", 4, "NothingNew 0")]
    [InlineData("its only chapter read", ReadingProgress.LastAvailableChapter, 1, 1, "2 begins", 1, "StartOver 1")]
    [InlineData("finished", ReadingProgress.Finished, 4, 4, "4", 4, "StartOver 1")]
    [InlineData("caught in what was the last chapter", ReadingProgress.Pause, 3, 3, "3", 4, "NewChapter 4")]
    [InlineData("in a chapter that isn't named today", ReadingProgress.Pause, 4, 3, "4", 3, "GoOn 4")]
    [InlineData("before a chapter that isn't named today", ReadingProgress.Pause, 3, 3, "4 begins", 3, "NothingNew 0")]
    public void A_book_goes_on_where_its_reader_is(string when, ReadingProgress progress, int started, int finished, string place, int published, string expected)
    {
        var record = RecordOf(progress, started, finished, place);

        var next = BookOpening.Of(record, published);

        // The name of the case stands on both sides only so that a failure shows which case it
        // was.
        Assert.Equal((when, expected), (when, $"{next.Way} {next.Chapter}"));
    }

    [Fact]
    public void Whoever_reads_a_chapter_again_goes_on_in_its_middle_for_nothing()
    {
        var record = RecordOf(ReadingProgress.Pause, 3, 3, "1");
        // The flag keeps the reader where they are, in the middle of chapter 1. Without it, a
        // reader who has finished every chapter they started can be led on to the next new one, as
        // in the case "caught in what was the last chapter".
        record.SuppressCatchUpRedirect = true;

        Assert.Equal(new BookOpening(OpeningWay.GoOn, 1), BookOpening.Of(record, published: 4));
    }

    [Fact]
    public void A_story_that_ended_early_goes_on_through_the_chapter_in_which_it_did()
    {
        var record = RecordOf(ReadingProgress.Pause, 2, 2, "2 begins");
        // Chapter 2 counts as finished, yet it is opened again because the story ended within it.
        // Without the flag, equal counts lead on to the chapter after them, as 3 and 3 lead to 4
        // above.
        record.HasEndedEarly = true;

        Assert.Equal(new BookOpening(OpeningWay.NewChapter, 2), BookOpening.Of(record, published: 4));
    }

    /// <summary>
    /// Builds a record from the short notation of the cases. "3 begins" gives chapter index 2, no
    /// entry object and NeedToInitializeNewChapter set; "3" gives the same index with an entry
    /// object. An empty place leaves the record without any snapshot. Only the first character is
    /// read as the number, so chapters above 9 can't be written this way.
    /// </summary>
    private static BookLoadData RecordOf(ReadingProgress progress, int started, int finished, string place)
    {
        var record = new BookLoadData("book") { readingProgress = progress, StartedAndFinishedChapters = [started, finished] };
        if (place.Length == 0) return record;
        record.NeedToInitializeNewChapter = place.EndsWith("begins", StringComparison.Ordinal);
        record.Snapshots.Add(new StorySnapshot { CurrentChapterIndex = place[0] - '1', EntryObjectID = record.NeedToInitializeNewChapter ? null : "line" });
        return record;
    }

    [Fact]
    public void A_reader_who_leaves_comes_back_to_the_same_line()
    {
        ReadTwoLines();
        Stage.Tap(World.Find("Back")!);
        Stage.Run(1);
        Assert.Equal(MenuStates.Home, UIManager.Instance!.currentMenuState);
        Assert.False(_game.Reader.IsOpeningRightNow);

        // Leaving alone would not show that the place was stored; after the restart the line and
        // the name must come from what was kept.
        _game.Restart();
        _game.OpenBook(Book);

        Assert.Contains(Stage.Texts, text => text.Contains(SecondLine, StringComparison.Ordinal));
        Assert.Equal("Ada", _game.Reader.PlayerName);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_to_be_begun_anew_is_kept_when_it_cant_be_loaded(bool wholeBook)
    {
        ReadTwoLines();
        _game.Restart();
        _game.EnterMenu();
        // Kept as an object, because the check further down uses Assert.Same: a failed restart
        // must leave this very snapshot in the record, not remove it and build another.
        var place = Record.GetSnapshot(ESnapshotType.LastDialogPhrase);
        // With an empty cache the chapter has to be fetched, and so the opening meets the server's
        // error.
        BundleCache.ClearAll();
        _game.Server.Faults["sampler_chapter"] = new Fault.Status(500);

        Assert.False(Open(restartBook: wholeBook, restartChapter: !wholeBook));
        Assert.Contains("The story didn’t open", Stage.Texts);
        Stage.Tap("OK");
        _game.Server.Faults.Clear();
        Stage.Run(1);

        Assert.Same(place, Record.GetSnapshot(ESnapshotType.LastDialogPhrase));
        Assert.True(Open());
        Stage.UntilText(SecondLine, 5);
    }

    [Fact]
    public void A_book_begun_anew_has_a_new_hero()
    {
        ReadTwoLines();
        Assert.True(Open(restartBook: true));
        Assert.False(_game.Reader.isIntroModeFinished);
        // The name "Ada" from the first reading must be gone, and the intro, in which a hero is
        // named, must be running again.
        Assert.Equal("", _game.Reader.PlayerName);
    }

    [Fact]
    public void The_next_chapter_is_paid_for_when_it_has_opened_and_only_then()
    {
        ReadTwoLines();
        _game.Reader.EndCurrentChapter();
        // One chapter started and one finished, so that going on means opening chapter 2 as a new
        // one, which costs tickets.
        Record.StartedAndFinishedChapters = [1, 1];
        UIManager.Instance!.ExitReadingState();
        Tickets = 3;

        _game.Server.Faults["sampler_chapter2"] = new Fault.Close();
        UIManager.Instance.ContinueReading();
        Stage.UntilText("No connection");
        // The connection broke off while the chapter was loading, so nothing may have been taken
        // yet.
        Assert.Equal(3, Tickets);

        Stage.Tap("OK");
        Stage.Run(1);
        _game.Server.Faults.Clear();
        UIManager.Instance.ContinueReading();
        Stage.Until(() => _game.Reader.IsOpeningRightNow);
        Stage.Run(1);
        // The price is taken once, although opening was tried twice.
        Assert.Equal((2, 3 - StoryPrices.Chapter), (_game.Reader.GetCurrentChapterN(), Tickets));
    }

    [Fact]
    public void One_book_opens_at_a_time()
    {
        _game.EnterMenu();
        var answers = new List<string>();
        UIManager.Instance!.LoadBook(Book, opened => answers.Add($"first {opened}"));
        UIManager.Instance.LoadBook(Book, opened => answers.Add($"second {opened}"));
        Stage.Until(() => answers.Count == 2);

        // The second request is turned down while the first is still loading, so its answer comes
        // first. The refusal must not disturb the first, and the book is noted as opened only
        // once.
        Assert.Equal(["second False", "first True"], answers);
        Assert.Equal([Book], SLS.Data.Stats.OpenedBooks);
    }

    [Fact]
    public void Who_has_waited_long_for_a_book_can_go_back_and_open_it_later()
    {
        _game.EnterMenu();
        // The server never answers this request, so only the player can end the wait.
        _game.Server.Faults["sampler_chapter1"] = new Fault.Stall();
        bool? isOpen = null;
        UIManager.Instance!.LoadBook(Book, opened => isOpen = opened);
        Stage.Run(1);
        Stage.Rush(7);
        Stage.Press(Key.Escape);
        Stage.Rush(5);
        // The first Escape came too early: the opening must still be waiting, which null shows.
        // Only the second, after a longer wait, ends it with false.
        Assert.Null(isOpen);
        Screens.Check(Stage, "book_on_its_way");

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.False(isOpen);
        // Going back must also clear the waiting screen away, or the menu couldn't be used and the
        // later opening couldn't begin.
        Assert.True(Overlays.IsMenuFree);
        _game.Server.Faults.Clear();
        Assert.True(Open());
    }

    /// <summary>
    /// Pairs a fault with the first words of the sentence that the player must read. The last one
    /// is an answer that arrives without an error but holds a web page where a chapter belongs.
    /// </summary>
    public static TheoryData<Fault, string> Reasons => new()
    {
        { new Fault.Close(), "We can’t reach the internet" },
        { new Fault.Status(500), "Our server can’t send it" },
        { new Fault.Status(404), "There’s a newer version" },
        { new Fault.Status(507), "There’s no room left on the disk" },
        { new Fault.Instead("<html>"), "Please open it once more" },
    };

    [Theory]
    [MemberData(nameof(Reasons))]
    public void Each_reason_why_a_book_stays_closed_has_its_sentence(Fault fault, string sentence)
    {
        _game.EnterMenu();
        _game.Server.Faults["sampler_chapter"] = fault;
        // A chapter left in the cache would open without asking the server, and the fault would
        // never be met.
        BundleCache.ClearAll();

        Assert.False(Open());

        Assert.Contains(Stage.Texts, text => text.StartsWith(sentence, StringComparison.Ordinal));
    }

    [Fact]
    public void A_chapter_whose_version_is_gone_goes_on_in_the_newest_one_and_says_so()
    {
        ReadTwoLines();
        UIManager.Instance!.ExitReadingState();
        // Both the book and its first chapter now name a version that the server doesn't have, so
        // the opening has to fall back to the newest one.
        Record.BinVersion = "old";
        Record.SetChapterVersion(1, "old");

        Assert.True(Open());
        Assert.Contains("A revised chapter", Stage.Texts);
        Stage.Tap("OK");
        // The reader's place must survive the change of version: the story goes on at the second
        // line, not at the first.
        Stage.UntilText(SecondLine, 5);
    }

    [Fact]
    public void A_reader_who_has_not_begun_hears_nothing_of_new_versions()
    {
        _game.OpenBook(Book);
        _game.LeaveBook();
        // The version is just as outdated as in the test before, but this reader left before
        // naming a hero or reading a line, so there is nothing a revision could change for them.
        Record.SetChapterVersion(1, "old");

        Assert.True(Open());
        Assert.DoesNotContain("A revised chapter", Stage.Texts);
    }

    [Fact]
    public void A_place_that_is_no_longer_in_the_book_leads_to_the_start_of_its_chapter()
    {
        ReadTwoLines();
        UIManager.Instance!.ExitReadingState();
        // The chapter itself still loads, but the line where the reader stopped can't be found in
        // it. The opening then has to use the snapshot of the chapter's start.
        LosePlace();

        Assert.True(Open());
        Assert.Contains(Stage.Texts, text => text.EndsWith("So it begins again from the start.", StringComparison.Ordinal));
        Stage.Tap("OK");
        Stage.UntilText(FirstLine, 5);
    }

    [Fact]
    public void Without_a_way_back_the_record_stays_and_the_player_is_told()
    {
        ReadTwoLines();
        UIManager.Instance!.ExitReadingState();
        // Takes away the chapter start to which a lost place would otherwise lead, so the opening
        // has nowhere left to go and must fail.
        Record.Snapshots.RemoveAll(snapshot => snapshot.Type == ESnapshotType.LastChapterStart);
        var lost = LosePlace();

        Assert.False(Open());
        Assert.Single(Stage.Texts, "The story didn’t open");
        Stage.Tap("OK");
        Stage.Run(1);

        // The failed opening must not overwrite or drop the place, even though it couldn't be
        // used.
        Assert.Equal(lost, Record.GetSnapshot(ESnapshotType.LastDialogPhrase));
        Assert.Equal(MenuStates.Home, UIManager.Instance.currentMenuState);
        // If this stayed true, later openings would be turned down as a second one at the same
        // time.
        Assert.False(UIManager.Instance.IsOpeningBook);
    }

    [Fact]
    public void A_book_that_is_left_while_the_menu_still_goes_leaves_nothing_over_the_menu()
    {
        _game.EnterMenu();
        UIManager.Instance!.LoadBook(Book, opened => Assert.True(opened));
        // Leaves the book in the very moment its loading succeeds, while the menu is still on its
        // way out. The loading screen must not stay behind over the menu that comes back.
        UIManager.Instance.OnEndSuccessfulLoadEvent.Add(UIManager.Instance.ExitReadingState);
        Stage.Until(() => _game.Reader.BookID == Book);
        Stage.Run(2);

        Assert.Null(World.Find("BookLoading"));
        Assert.Equal(MenuStates.Home, UIManager.Instance.currentMenuState);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_story_that_gets_stuck_says_so_and_can_be_begun_anew_or_left(bool hasConnection)
    {
        ReadTwoLines();
        var next = _game.Reader.FlowPlayer.CurrentObjBranches[0];
        // Without output pins the next piece of the story leads nowhere, so the tap below brings
        // the reader to a dead end.
        next.Properties!.OutputPins = [];

        Stage.Tap(TestGame.Anywhere);
        Stage.Run(1);
        Stage.UntilText("The story is stuck");
        Screens.Check(Stage, "story_stuck");
        // Set only after the story is stuck, so the fault meets the restart and not the first
        // opening.
        if (!hasConnection) _game.Server.Faults["/"] = new Fault.Close();
        Stage.Tap("Restart chapter");
        if (!hasConnection)
        {
            Stage.UntilText("No connection", 60);
            Stage.Tap("OK");
            Stage.Run(2);
            Assert.Equal(MenuStates.Home, UIManager.Instance!.currentMenuState);
            // A restart that fails must lead back to a menu from which the book can still be
            // continued, not leave the player in the stuck story.
            Assert.Contains("Continue reading", Stage.Texts);
            return;
        }

        // Waits for both, since the reader can be open while the menu still counts the book as
        // opening.
        Stage.Until(() => _game.Reader.IsOpeningRightNow && !UIManager.Instance!.IsOpeningBook);
        Stage.UntilText(FirstLine, 5);
        Assert.Equal(30, _game.Hearts);
    }

    [Fact]
    public void A_book_that_was_to_open_by_itself_and_has_been_read_meanwhile_stays_as_it_is()
    {
        ReadTwoLines();
        Record.readingProgress = ReadingProgress.Finished;
        // This preference asks the next menu to open the book by itself. The book is finished by
        // then, and a finished book would start over.
        Preferences.SetText("AntiBounce_OpenBookOnNextMenu", Book);
        Assert.True(Stage.Close());
        _game.Restart();

        _game.EnterMenu();
        Stage.Run(5);
        // The name would be gone if the book had been begun anew, so "Ada" shows that the record
        // was left alone.
        Assert.Equal((MenuStates.Home, "Ada"), (UIManager.Instance!.currentMenuState, Record.PlayerName));
        // The request is used up even though no book was opened; if it stayed, each later menu
        // would find it again.
        Assert.False(Preferences.Has("AntiBounce_OpenBookOnNextMenu"));
    }

    /// <summary>
    /// Points the reader's place at an object that the book doesn't have. The "with" expression
    /// makes a copy, so the snapshot that was there is not altered, and the copy is returned so
    /// that a test can check that it is still in the record.
    /// </summary>
    private static StorySnapshot LosePlace()
    {
        var lost = Record.GetSnapshot(ESnapshotType.LastDialogPhrase)! with { EntryObjectID = "gone" };
        Record.SetSnapshot(ESnapshotType.LastDialogPhrase, lost);
        return lost;
    }

    /// <summary>
    /// Brings a book to the state most tests need: a named hero and a place in the middle of
    /// chapter 1. The name must be given before reading on, because the intro comes first.
    /// </summary>
    private void ReadTwoLines()
    {
        _game.OpenBook(Book);
        _game.BeginAs("Ada");
        _game.ReadUntil(SecondLine);
    }

    private bool Open(bool restartBook = false, bool restartChapter = false)
    {
        // Null means that no answer has come yet, which sets a pending opening apart from a
        // refused one. The callback answers while frames run, and the further run after it gives
        // messages and screens time to appear before the test looks at them.
        bool? isOpen = null;
        UIManager.Instance!.StartBookLoad(Book, restartBook, restartChapter, 0, opened => isOpen = opened);
        Stage.Until(() => isOpen is not null);
        Stage.Run(1);
        return isOpen!.Value;
    }
}
