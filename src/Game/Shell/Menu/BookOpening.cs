namespace Velmora.Game.Shell.Menu;

/// <summary>What a request to open a book comes to, decided from the book's record before anything is loaded or changed.</summary>
/// <param name="Way">What happens to the record once the content is there.</param>
/// <param name="Chapter">The chapter to load, counted from 1.</param>
/// <param name="Continues">The chapter goes on at its saved line, and so in the version that it was begun in.</param>
public readonly record struct BookOpening(OpeningWay Way, int Chapter, bool Continues)
{
    /// <param name="published">How many chapters there are; 0 for an unknown book.</param>
    /// <param name="restartBook">The reader wants to begin the book anew.</param>
    /// <param name="restartChapter">The reader wants to begin the present chapter anew.</param>
    /// <param name="reread">A finished chapter to read again, counted from 1; 0 for none.</param>
    public static BookOpening Of(BookLoadData record, int published, bool restartBook = false, bool restartChapter = false, int reread = 0)
    {
        if (reread > 0) return At(OpeningWay.RestartChapter);
        if (restartBook || record.readingProgress == ReadingProgress.Finished) return new(OpeningWay.StartOver, 1, false);
        if (record.readingProgress == ReadingProgress.LastAvailableChapter)
            return published > 1 ? new(OpeningWay.NothingNew, 0, false) : new(OpeningWay.StartOver, 1, false);
        if (restartChapter) return At(OpeningWay.RestartChapter);
        if (BookInfo.IsNewChapterToStart(record)) return At(OpeningWay.NewChapter);

        var next = At(OpeningWay.GoOn);
        return next with { Continues = BookLoadingPolicy.ShouldContinue(record, next.Chapter, restart: false) };

        BookOpening At(OpeningWay way) =>
            new(way, ChapterToOpen.Of(record, published, reread, restart: way == OpeningWay.RestartChapter).Number, false);
    }

    /// <summary>Prepares the book's record for the story, which begins at once.</summary>
    public void ApplyTo(string book)
    {
        var record = BookInfo.GetBookLoadData(book);
        if (Way == OpeningWay.StartOver)
        {
            BookInfo.RemoveBookData(book);
            record = new BookLoadData(record.ID);
        }

        if (Way != OpeningWay.GoOn) record.WasCurrentChapterPaid = record.NeedToInitializeNewChapter = true;
        // A chapter that is read once more goes on where it was left, however far the reader has been before.
        if (Way == OpeningWay.RestartChapter || (Way == OpeningWay.NewChapter && Chapter <= record.StartedAndFinishedChapters[1])) record.SuppressCatchUpRedirect = true;
        BookInfo.SetBookData(book, record);
    }
}

public enum OpeningWay
{
    /// <summary>At the saved line.</summary>
    GoOn,

    /// <summary>The chapter after the last finished one.</summary>
    NewChapter,

    /// <summary>A chapter from its first line; what comes after it in the story will be decided again.</summary>
    RestartChapter,

    /// <summary>The book from its first line, with a new hero.</summary>
    StartOver,

    /// <summary>Everything that is published has been read, so the book stays closed.</summary>
    NothingNew,
}
