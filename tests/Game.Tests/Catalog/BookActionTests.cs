/*
 * Tests which actions a book offers for a reader's record, and at what price. Record builds the
 * saved state from a few numbers, BookAction works out the actions, and Describe turns them into
 * text that can be compared at a glance. Prices come from the Price function here and a fixed
 * restart price of 20, so the expected texts depend on both.
 */
namespace Velmora.Game.Tests.Catalog;

public sealed class BookActionTests
{
    /// <summary>Chapter 2 is today's free one, any other costs 1 ticket.</summary>
    [Theory]
    [InlineData("never opened", ReadingProgress.Locked, 0, 0, 3, "Start 1 for 1 Tickets")]
    [InlineData("left in the middle", ReadingProgress.Pause, 2, 1, 3, "Continue 0 for 0 Tickets, Restart 1 for 20 Hearts")]
    [InlineData("left after chapter 1", ReadingProgress.Pause, 1, 1, 3, "NextChapter 2 for 0 Tickets, Restart 1 for 20 Hearts")]
    [InlineData("left after chapter 2", ReadingProgress.Pause, 2, 2, 3, "NextChapter 3 for 1 Tickets, Restart 1 for 20 Hearts")]
    [InlineData("everything published read", ReadingProgress.LastAvailableChapter, 3, 3, 3, "AwaitChapters 0 for 0 Tickets")]
    [InlineData("its only chapter read", ReadingProgress.LastAvailableChapter, 1, 1, 1, "Start 1 for 1 Tickets")]
    [InlineData("finished", ReadingProgress.Finished, 3, 3, 3, "Start 1 for 1 Tickets")]
    public void A_book_offers_what_its_record_allows(string state, ReadingProgress progress, int started, int finished, int published, string expected)
    {
        // The story is placed in the chapter after the last finished one. For "left in the
        // middle", with 2 started and 1 finished, that is chapter 2, so it is continued there.
        var actions = BookAction.For(Record(progress, started, finished, at: finished + 1), published, Price, restartPrice: 20);

        // The state is on both sides only so that a failure says which case it was.
        Assert.Equal((state, expected), (state, string.Join(", ", actions.Select(Describe))));
    }

    [Fact]
    public void A_chapter_that_is_being_read_again_goes_on_for_nothing()
    {
        // Chapters 1 and 2 are finished, but the story stands in chapter 1 again. With the flag
        // set this is continued, whereas a reader who stands in chapter 3 after the same two
        // chapters is offered NextChapter.
        var record = Record(ReadingProgress.Pause, started: 2, finished: 2, at: 1);
        record.SuppressCatchUpRedirect = true;

        Assert.Equal(BookActionKind.Continue, BookAction.For(record, 3, Price, 20).First().Kind);
    }

    /// <summary>
    /// The list ends at the last published chapter: 5 finished of 3 published gives three. A book
    /// whose only chapter is read offers no rereading here, as the main action already starts it
    /// again.
    /// </summary>
    [Theory]
    [InlineData(0, 3, "")]
    [InlineData(2, 3, "1 for 1, 2 for 0")]
    [InlineData(5, 3, "1 for 1, 2 for 0, 3 for 1")]
    [InlineData(1, 1, "")]
    public void Finished_chapters_that_are_still_published_can_be_read_again(int finished, int published, string expected)
    {
        var chapters = BookAction.Rereads(Record(ReadingProgress.Pause, finished, finished, finished + 1), published, Price);

        Assert.Equal(expected, string.Join(", ", chapters.Select(action => $"{action.Chapter} for {action.Price}")));
    }

    private static int Price(int chapter) => chapter == 2 ? 0 : 1;

    /// <summary>
    /// Actions that lead to no chapter of their own, such as Continue, show chapter 0.
    /// </summary>
    private static string Describe(BookAction action) => $"{action.Kind} {action.Chapter} for {action.Price} {action.Currency}";

    /// <param name="at">The chapter in which the story goes on.</param>
    private static BookLoadData Record(ReadingProgress progress, int started, int finished, int at)
    {
        var record = new BookLoadData("book") { readingProgress = progress, StartedAndFinishedChapters = [started, finished] };
        // The snapshot counts chapters from 0 and this method from 1, hence the subtraction. A
        // book that was never started gets no snapshot.
        if (started > 0) record.SetSnapshot(ESnapshotType.LastDialogPhrase, new StorySnapshot { Type = ESnapshotType.LastDialogPhrase, CurrentChapterIndex = at - 1 });
        return record;
    }
}
