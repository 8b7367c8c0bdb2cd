namespace Velmora.Game.Catalog.Preview;

/// <summary>A way into a book, as the preview offers it.</summary>
/// <param name="Chapter">Where the book then goes on, counted from 1; 0 for wherever the player stopped.</param>
/// <param name="Price">In <paramref name="Currency"/>; 0 for nothing.</param>
public sealed record BookAction(BookActionKind Kind, int Chapter = 0, int Price = 0, EShopSection Currency = EShopSection.Tickets)
{
    /// <summary>What the player can do with a book, the likeliest first.</summary>
    /// <param name="offered">How many chapters are published.</param>
    /// <param name="chapterPrice">Tickets for a chapter, counted from 1.</param>
    /// <param name="restartPrice">Hearts for beginning anew.</param>
    public static IReadOnlyList<BookAction> For(BookLoadData record, int offered, Func<int, int> chapterPrice, int restartPrice)
    {
        var restart = new BookAction(BookActionKind.Restart, 1, restartPrice, EShopSection.Hearts);
        return record.readingProgress switch
        {
            ReadingProgress.Pause when BookInfo.IsNewChapterToStart(record) => [At(BookActionKind.NextChapter, ChapterToOpen.Of(record, offered).Number), restart],
            ReadingProgress.Pause => [new(BookActionKind.Continue), restart],
            ReadingProgress.LastAvailableChapter when offered > 1 => [new(BookActionKind.AwaitChapters)],
            _ => [At(BookActionKind.Start, 1)],
        };

        BookAction At(BookActionKind kind, int chapter) => new(kind, chapter, chapterPrice(chapter));
    }

    /// <summary>The finished chapters that can be read again. The only chapter of a book is read again by starting the book.</summary>
    /// <inheritdoc cref="For"/>
    public static IEnumerable<BookAction> Rereads(BookLoadData record, int offered, Func<int, int> chapterPrice)
    {
        var finished = offered < 2 ? 0 : Math.Min(record.StartedAndFinishedChapters.ElementAtOrDefault(1), offered);
        return Enumerable.Range(1, Math.Max(finished, 0)).Select(chapter => new BookAction(BookActionKind.Reread, chapter, chapterPrice(chapter)));
    }
}

public enum BookActionKind
{
    /// <summary>From the first chapter, for the first time or after the end.</summary>
    Start,

    NextChapter,

    /// <summary>At the line where the player stopped.</summary>
    Continue,

    /// <summary>From the first chapter, though the book isn't finished. This playthrough is lost.</summary>
    Restart,

    /// <summary>A finished chapter once more.</summary>
    Reread,

    /// <summary>Everything published has been read: opens nothing, and says so.</summary>
    AwaitChapters,
}
