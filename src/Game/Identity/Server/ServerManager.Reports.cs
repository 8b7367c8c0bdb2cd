using System.Collections;

namespace Velmora.Game.Identity.Server;

/// <summary>What the first server hears of the player's reading.</summary>
public sealed partial class ServerManager
{
    /// <summary>Adds to the server's statistics of a book; without a book's name all that is known is sent.</summary>
    public void SetStatistics(string bookName, int chapter, int book, int date, int card)
    {
        if (!IsConnection() || !LegacyApiAllowed) return;
        StartRoutine(bookName.Length == 0 ? SetAllStatisticsSequential() : SendStatistics(bookName, chapter, book, date, card, isFirst: false));
    }

    /// <summary>A story that was read to its end counts as a book, a date doesn't.</summary>
    public static void TellOfBook(ChapterFinished chapter)
    {
        if (chapter.EndsBook) Instance?.SetStatistics(chapter.Book, chapter: 0, book: BookInfo.IsDate(chapter.Book) ? 0 : 1, date: 0, card: 0);
    }

    private static IEnumerator SetAllStatisticsSequential()
    {
        var books = SLS.Data.Books.Where(book => book is { ID.Length: > 0 } && !BookSlots.IsSlotCopy(book.ID)).ToArray();
        if (books.Length == 0) yield return SendStatistics("-", 0, 0, 0, 0, isFirst: true);

        var cards = SLS.Data.cardsCollection.cardsState.Count;
        foreach (var book in books)
        {
            var finished = book.readingProgress == ReadingProgress.Finished ? 1 : 0;
            var chapters = book.GetSnapshot(ESnapshotType.LastDialogPhrase)?.CurrentChapterIndex ?? 0;
            yield return BookInfo.IsDate(book.ID)
                ? SendStatistics(book.ID, 0, 0, finished, cards, isFirst: true)
                : SendStatistics(book.ID, chapters, finished, 0, cards, isFirst: true);
        }
    }

    private static IEnumerator SendStatistics(string book, int chapters, int books, int dates, int cards, bool isFirst)
    {
        using var call = Ask(
            "statistics", GetUserID(),
            ("book_name", book), ("premium", ShopInfo.GetVIPSubscriptionState() ? 1 : 0),
            ("chapters", chapters), ("books", books), ("dates", dates), ("cards", cards), ("first", isFirst ? 1 : 0));
        yield return call;
    }
}
