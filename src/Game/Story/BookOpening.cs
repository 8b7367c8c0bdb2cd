namespace Velmora.Game.Story;

/// <summary>
/// What comes of opening a book: which chapter, how it begins, and what that costs. Every screen that leads into a book asks here,
/// shows what it hears, and opens just that.
/// </summary>
/// <param name="Chapter">Counted from 1; 0 for none.</param>
/// <param name="Price">In <see cref="Currency"/>; 0 for nothing.</param>
public sealed record BookOpening(OpeningWay Way, int Chapter, int Price = 0)
{
    public EShopSection Currency => Way is OpeningWay.RestartBook or OpeningWay.RestartChapter ? EShopSection.Hearts : EShopSection.Tickets;

    /// <summary>A free save slot in which it happens, with all that the present playthrough knows; 0 for the slot in play.</summary>
    public int NewSlot { get; init; }

    /// <summary>How the book goes on for this player.</summary>
    public static BookOpening Next(string book) => Of(book);

    /// <summary>The book from its first line, although it isn't finished.</summary>
    public static BookOpening Restart(string book) => Of(book, restartBook: true);

    /// <summary>The present chapter from its first line.</summary>
    public static BookOpening RestartChapter(string book) => Of(book, restartChapter: true);

    /// <summary>This chapter from its first line, wherever the player is.</summary>
    public static BookOpening Reread(string book, int chapter) => Of(book, reread: chapter);

    /// <summary>The finished chapters that are still published. The only chapter of a book is read again by starting the book.</summary>
    public static IEnumerable<BookOpening> Rereads(string book)
    {
        var published = BookInfo.GetAvailableChapters(book);
        var finished = published < 2 ? 0 : Math.Min(BookInfo.GetFinishedChapters(book), published);
        return Enumerable.Range(1, Math.Max(finished, 0)).Select(chapter => Reread(book, chapter));
    }

    /// <summary>The same from the record alone, without its price.</summary>
    /// <param name="published">How many chapters there are; 0 for an unknown book.</param>
    /// <param name="reread">The chapter to read again; 0 for none.</param>
    public static BookOpening Of(BookLoadData record, int published, bool restartBook = false, bool restartChapter = false, int reread = 0)
    {
        if (reread > 0) return new(OpeningWay.Reread, ChapterToOpen.Of(record, published, reread).Number);
        if (restartBook) return new(OpeningWay.RestartBook, 1);
        if (record.readingProgress == ReadingProgress.Finished) return new(OpeningWay.StartOver, 1);
        if (record.readingProgress == ReadingProgress.LastAvailableChapter) return published > 1 ? new(OpeningWay.NothingNew, 0) : new(OpeningWay.StartOver, 1);

        var next = ChapterToOpen.Of(record, published, restart: restartChapter);
        if (restartChapter) return new(OpeningWay.RestartChapter, next.Number);
        if (!next.FromStart || !IsNew(record, next.Number)) return new(OpeningWay.GoOn, next.Number);
        return published > 0 && next.Number > published ? new(OpeningWay.NothingNew, 0) : new(OpeningWay.NewChapter, next.Number);
    }

    /// <summary>Prepares the book's record for the story, which begins at once.</summary>
    public void ApplyTo(string book)
    {
        if (NewSlot > 0) BookSlots.BranchInto(book, NewSlot);
        var record = BookInfo.GetBookLoadData(book);
        if (Way is OpeningWay.StartOver or OpeningWay.RestartBook)
        {
            BookInfo.RemoveBookData(book);
            record = new BookLoadData(record.ID);
        }

        if (Way != OpeningWay.GoOn) record.WasCurrentChapterPaid = record.NeedToInitializeNewChapter = true;
        // A chapter that is read once more goes on where it was left, however far the reader has been before.
        if (Way is OpeningWay.Reread or OpeningWay.RestartChapter || (Way == OpeningWay.NewChapter && Chapter <= record.StartedAndFinishedChapters[1])) record.SuppressCatchUpRedirect = true;
        BookInfo.SetBookData(book, record);
    }

    /// <summary>Nobody has paid for the chapter yet. Whoever left before its first line has.</summary>
    private static bool IsNew(BookLoadData record, int chapter)
    {
        var started = record.StartedAndFinishedChapters.ElementAtOrDefault(0);
        return started < chapter || (record.NeedToInitializeNewChapter && record.GetSnapshot(ESnapshotType.LastDialogPhrase) is not null);
    }

    private static BookOpening Of(string book, bool restartBook = false, bool restartChapter = false, int reread = 0)
    {
        var opening = Of(BookInfo.GetBookLoadData(book), BookInfo.GetAvailableChapters(book), restartBook, restartChapter, reread);
        return opening with { Price = StoryPrices.Of(book, opening) };
    }
}

public enum OpeningWay
{
    /// <summary>At the saved line, in the version in which the chapter was begun.</summary>
    GoOn,

    /// <summary>A chapter that hasn't been begun, the first or a later one.</summary>
    NewChapter,

    /// <summary>A finished chapter from its first line. The story then goes on from there.</summary>
    Reread,

    /// <summary>The chapter in which the reader is, from its first line.</summary>
    RestartChapter,

    /// <summary>A finished book from its first line, with a new hero.</summary>
    StartOver,

    /// <summary>The same although the book isn't finished. This playthrough is lost.</summary>
    RestartBook,

    /// <summary>Everything that is published has been read, so the book stays closed.</summary>
    NothingNew,
}
