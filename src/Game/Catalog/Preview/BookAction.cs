namespace Velmora.Game.Catalog.Preview;

/// <summary>A way into a book, as the preview offers it.</summary>
/// <param name="Chapter">Where the book then goes on, counted from 1; 0 for wherever the player stopped.</param>
/// <param name="Price">In <paramref name="Currency"/>; 0 for nothing.</param>
public sealed record BookAction(BookActionKind Kind, int Chapter = 0, int Price = 0, EShopSection Currency = EShopSection.Tickets)
{
    /// <summary>What the player can do with a book, the likeliest first.</summary>
    /// <param name="published">How many chapters there are.</param>
    /// <param name="chapterPrice">Tickets for a chapter, counted from 1.</param>
    /// <param name="restartPrice">Hearts for beginning anew.</param>
    public static IEnumerable<BookAction> For(BookLoadData record, int published, Func<int, int> chapterPrice, int restartPrice)
    {
        var opening = BookOpening.Of(record, published);
        yield return opening.Way switch
        {
            OpeningWay.NothingNew => new(BookActionKind.AwaitChapters),
            OpeningWay.GoOn => new(BookActionKind.Continue),
            OpeningWay.NewChapter when record.readingProgress != ReadingProgress.Locked => Paid(BookActionKind.NextChapter),
            _ => Paid(BookActionKind.Start),
        };
        if (record.readingProgress == ReadingProgress.Pause) yield return new(BookActionKind.Restart, 1, restartPrice, EShopSection.Hearts);

        BookAction Paid(BookActionKind kind) => new(kind, opening.Chapter, chapterPrice(opening.Chapter));
    }

    /// <summary>The finished chapters that can be read again. The only chapter of a book is read again by starting the book.</summary>
    /// <inheritdoc cref="For"/>
    public static IEnumerable<BookAction> Rereads(BookLoadData record, int published, Func<int, int> chapterPrice)
    {
        var finished = published < 2 ? 0 : Math.Min(record.StartedAndFinishedChapters.ElementAtOrDefault(1), published);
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
