/*
 * Checks that a reader's place in a book survives rereading, a second playthrough, and a server
 * that comes to hold more, fewer or translated chapters. Publish writes a small book into the
 * content folder that the game was started with, Begin opens it and fills the purse, and
 * FinishChapter, GoToMenu and OpenPreview move the reader about. Tests that publish a second time
 * call StartAgain before they read on. Tickets and the book's record belong to the running game,
 * so results are compared with values taken earlier in the same test.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Story;

/// <summary>One place in a book, which every screen names and nothing takes away: not reading again, and not the author, who goes on writing.</summary>
public sealed class GrowingBookTests : IDisposable
{
    private const string Book = "sampler";

    /// <summary>
    /// Has to exist before the constructor starts the game on it; Publish later rewrites the files
    /// in its folder while the game goes on.
    /// </summary>
    private readonly TestContent _books = new();
    private readonly TestGame _game;

    public GrowingBookTests() => _game = TestGame.Start(own: _books);

    private TestStage Stage => _game.Stage;

    private static int Tickets { get => SLS.ResourcesR3.TicketsR3.Value; set => SLS.ResourcesR3.TicketsR3.Value = value; }

    private static BookLoadData Record => BookInfo.GetBookLoadData(Book);

    private int Chapter => _game.Reader.GetCurrentChapterN();

    public void Dispose() => _game.Dispose();

    [Fact]
    public void Whoever_reads_an_old_chapter_between_two_comes_back_to_the_next_one_for_the_price_that_every_door_names()
    {
        Publish(chapters: 4);
        Begin();
        // Chapters 1 and 2 lead on to the next, but chapter 3 stops at its end screen, so the
        // reader stands between 3 and 4 when chapter 1 is opened again.
        for (var chapter = 1; chapter <= 3; chapter++) FinishChapter(goOn: chapter < 3);
        GoToMenu();
        OpenPreview();
        Tap("Ch. 1");
        Tap("Yes");
        UntilReading(1);

        FinishChapter(goOn: false);
        Assert.Contains(Stage.Texts, text => text.Contains("Ch. 4 · Chapter 4", StringComparison.Ordinal));
        Screens.Check(Stage, "end_of_chapter_read_again");
        GoToMenu();
        Assert.Contains("Ch. 4", Stage.Texts);

        // Counted only after the rereading, so that the difference of one is the price of chapter
        // 4 alone.
        var tickets = Tickets;
        Tap("Next chapter");
        UntilReading(4);
        Assert.Equal(tickets - 1, Tickets);
    }

    /// <summary>
    /// The three answers part after the question: "No" keeps the place and costs nothing, "Yes"
    /// moves this playthrough back to chapter 1, and the third leaves it alone in its slot and
    /// begins another.
    /// </summary>
    [Theory]
    [InlineData("No")]
    [InlineData("Yes")]
    [InlineData("In a new playthrough")]
    public void Nobody_loses_a_place_in_the_middle_of_a_chapter_without_being_asked(string answer)
    {
        Publish(chapters: 4);
        Begin();
        for (var chapter = 1; chapter <= 3; chapter++) FinishChapter(goOn: true);
        _game.ReadUntil("Second line of 4.");
        _game.LeaveBook();
        // Keeps the snapshot object itself, because the last answer is checked by identity: a new
        // snapshot with equal contents would fail.
        var (place, tickets) = (Record.GetSnapshot(ESnapshotType.LastDialogPhrase), Tickets);

        OpenPreview();
        Tap("Ch. 1");
        Stage.UntilText("You’re in the middle of chapter 4.");
        Screens.Check(Stage, "leave_chapter_question");
        Assert.Equal(tickets, Tickets);
        Tap(answer);

        if (answer == "No")
        {
            Tap("Continue");
            _game.ReadUntil("Second line of 4.");
            Assert.Equal(tickets, Tickets);
            return;
        }

        UntilReading(1);
        Assert.Equal(tickets - 1, Tickets);
        if (answer == "Yes")
        {
            FinishChapter(goOn: false);
            GoToMenu();
            // After "Yes" the next chapter follows the one just reread, so it is 2 and no longer
            // 4. One ticket went for chapter 1 and one for chapter 2, which makes two in all.
            Assert.Contains("Ch. 2", Stage.Texts);
            Tap("Next chapter");
            UntilReading(2);
            Assert.Equal(tickets - 2, Tickets);
        }
        else
        {
            // The new playthrough takes over the hero's name without asking; going back to the
            // first slot must then find the old place in chapter 4.
            Assert.Equal("Ada", _game.Reader.PlayerName);
            _game.LeaveBook();
            Stage.Tap(World.Find("Slot1")!);
            Stage.Run(1);
            Assert.Same(place, Record.GetSnapshot(ESnapshotType.LastDialogPhrase));
            Tap("Continue");
            _game.ReadUntil("Second line of 4.");
        }
    }

    [Fact]
    public void A_finished_playthrough_can_stay_beside_the_one_that_begins()
    {
        Publish(chapters: 1);
        Begin();
        FinishChapter(goOn: false);
        GoToMenu();
        // Holds the record of the finished playthrough before a new one becomes the active one;
        // afterwards it must still be the very object that the slots keep for the book.
        var (finished, tickets) = (Record, Tickets);

        OpenPreview();
        Tap("Start reading");
        Stage.UntilText("This playthrough will be erased");
        Tap("In a new playthrough");
        UntilReading(1);

        Assert.False(_game.Reader.isIntroModeFinished);
        Assert.Equal(tickets - 1, Tickets);
        Assert.Same(finished, BookSlots.FindRaw(Book));
        Assert.Equal((ReadingProgress.Finished, "Ada"), (finished.readingProgress, finished.PlayerName));
    }

    /// <summary>
    /// Covers a reader in the middle of the last chapter and one who has already finished it. The
    /// first still has to read to the end of chapter 3, the second finds "Next chapter" in the
    /// preview at once.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_last_chapter_goes_on_when_another_is_published_meanwhile(bool alreadyCaught)
    {
        Publish(chapters: 3);
        Begin();
        for (var chapter = 1; chapter <= 2; chapter++) FinishChapter(goOn: true);
        _game.ReadUntil("Second line of 3.");
        if (alreadyCaught)
        {
            // As it was written when the end of the old version counted as an early end of the story.
            FinishChapter(goOn: false);
            Record.HasEndedEarly = true;
        }

        Publish(chapters: 4);
        StartAgain();
        if (!alreadyCaught)
        {
            _game.OpenBook(Book);
            Assert.Contains("Second line of 3.", Stage.Texts);
            FinishChapter(goOn: false);
            // Chapter 3 was the last when it was begun, yet it now has to end as a chapter and not
            // as the book.
            Assert.Contains("Chapter 3 complete", Stage.Texts);
            GoToMenu();
        }

        OpenPreview();
        Tap("Next chapter");
        UntilReading(4);
    }

    [Fact]
    public void A_begun_chapter_goes_on_in_a_language_that_its_version_has()
    {
        // The device asks for Russian while the book has only English, so chapter 1 is begun in
        // English.
        Publish(chapters: 2, languages: "English");
        Device.Language = "ru";
        _game.Restart();
        Begin();
        _game.ReadUntil("Second line of 1.");

        Publish(chapters: 2, languages: "English, Russian");
        StartAgain();
        _game.OpenBook(Book);
        // The line where the reader stopped stays English although Russian has been published
        // since. The end screen and chapter 2 below are Russian.
        Assert.Contains("Second line of 1.", Stage.Texts);

        _game.ReadUntil("Глава 1 пройдена");
        Stage.Run(2);
        Tap("Продолжить");
        _game.ReadUntil("Первая строка 2.");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_chapter_that_the_server_doesnt_name_for_a_day_keeps_its_readers_place(bool isOnDisk)
    {
        Publish(chapters: 3);
        Begin();
        for (var chapter = 1; chapter <= 2; chapter++) FinishChapter(goOn: true);
        _game.ReadUntil("Second line of 3.");

        Publish(chapters: 2);
        StartAgain();
        // With chapter 3 gone from the server and the cache emptied, there is nowhere left to load
        // it from, so a message has to come instead of the chapter.
        if (!isOnDisk) BundleCache.ClearAll();
        OpenPreview();
        Tap("Continue");
        if (isOnDisk)
        {
            UntilReading(3);
            Assert.Contains("Second line of 3.", Stage.Texts);
            return;
        }

        Stage.UntilText("This chapter isn’t available at the moment.", 60);
        // The missing chapter comes back, and the reader must stand at the same line: the failed
        // attempt may not have moved the place.
        Publish(chapters: 3);
        StartAgain();
        _game.OpenBook(Book);
        Assert.Contains("Second line of 3.", Stage.Texts);
    }

    /// <summary>Puts a book with so many chapters on the server; the last of them ends the story.</summary>
    private void Publish(int chapters, string languages = "English, Russian")
    {
        var isTranslated = languages.Contains("Russian", StringComparison.Ordinal);
        var book = Path.Combine(_books.Folder, "books", Book);
        var facts = Path.Combine(book, "book.txt");
        // Starts from the sampler's own facts and not from what was last published, so repeated
        // calls don't build on one another.
        var source = File.ReadAllLines(Path.Combine(Sampler.Folder, "book.txt")).Select(line => line.StartsWith("languages:", StringComparison.Ordinal) ? $"languages: {languages}" : Said(line));
        File.WriteAllLines(facts, source);
        // Takes away chapters of an earlier, longer version: going from 3 to 2 must leave no third
        // file behind.
        Directory.Delete(Path.Combine(book, "chapters"), recursive: true);
        Directory.CreateDirectory(Path.Combine(book, "chapters"));
        for (var number = 1; number <= chapters; number++)
        {
            string[] story =
            [
                $"title: Chapter {number} | Глава {number}",
                $"next: Next comes {number + 1}. | Дальше {number + 1}.",
                "scene quay",
                $": First line of {number}. | Первая строка {number}.",
                $": Second line of {number}. | Вторая строка {number}.",
                $": Last line of {number}. | Последняя строка {number}.",
                number == chapters ? "end book" : "",
            ];
            File.WriteAllLines(Path.Combine(book, "chapters", $"{number}.story"), story.Select(Said));
        }

        // Without Russian only the part before the first bar is kept, so "Chapter 1 | Глава 1"
        // becomes "Chapter 1"; a line without a bar stays whole.
        string Said(string line) => isTranslated ? line : line.Split(" | ")[0];
    }

    private void Begin()
    {
        _game.OpenBook(Book);
        _game.BeginAs("Ada");
        Stage.Run(1);
        // Set after the book has been opened, so whatever the opening cost doesn't count and there
        // is enough for the chapters that follow.
        Tickets = 20;
        SLS.Data.Stats.RateGiftReceived = true;
    }

    private void StartAgain()
    {
        Assert.True(Stage.Close());
        _game.Restart();
        _game.EnterMenu();
    }

    private void FinishChapter(bool goOn)
    {
        // Remembered before "Continue" is tapped, since the reader's chapter number changes with
        // it.
        var chapter = Chapter;
        _game.ReadUntil($"Last line of {chapter}.");
        _game.Tap();
        Stage.Until(() => Stage.Texts.Contains("To the menu"));
        Stage.Run(2);
        if (!goOn) return;
        Tap("Continue");
        UntilReading(chapter + 1);
    }

    private void UntilReading(int chapter)
    {
        // The number alone isn't enough, because it doesn't tell whether the opening is over; the
        // manager must have finished as well. Gives up after 60 seconds.
        Stage.Until(() => _game.Reader.IsOpeningRightNow && !UIManager.Instance!.IsOpeningBook && Chapter == chapter, 60, $"Chapter {chapter}");
        Stage.Run(1.5f);
    }

    private void GoToMenu()
    {
        Tap("To the menu");
        Stage.Run(1);
        // Somebody may have invited the reader.
        UIManager.Instance!.popUpParent.DestroyChildren();
        Stage.Run(1);
    }

    private void OpenPreview()
    {
        // Builds the preview directly, so it opens the same way whatever the menu shows.
        PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)!.SetValues(Book).Show();
        Stage.Run(1);
    }

    private void Tap(string text)
    {
        Stage.Tap(text);
        Stage.Run(1);
    }
}
