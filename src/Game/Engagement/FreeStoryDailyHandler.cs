namespace Velmora.Game.Engagement;

/// <summary>The chapter that is free today.</summary>
public static partial class FreeStoryDailyHandler
{
    /// <param name="chapterN">Counted from 1.</param>
    public static bool IsFreeChapter(string bookId, int chapterN) => false;

    /// <summary>The book holds today's free chapter, which may have been begun but not finished.</summary>
    public static bool IsBookTodaysFree(string bookId) => false;

    /// <summary>The player takes a chapter as today's free one.</summary>
    public static void MarkStarted(string bookId, int chapterN)
    {
    }

    /// <summary>The chapter of a book that was given for free today.</summary>
    public static bool TryGetTodaysGrantChapter(string bookId, out int chapterN)
    {
        chapterN = 0;
        return false;
    }

    /// <summary>Offers today's free chapter when it is time to.</summary>
    public static void CheckAndShow()
    {
    }

    /// <summary>A chapter has been read: today's free one, or a later one than that.</summary>
    public static void Complete(ChapterFinished finished)
    {
        var chapter = finished.Chapter;
        var isFree = IsFreeChapter(finished.Book, chapter) || (TryGetTodaysGrantChapter(finished.Book, out chapter) && chapter <= finished.Chapter);
        if (isFree) MarkCompleted(finished.Book, chapter, heartsSkipped: 0, ticketsSkipped: 0);
    }

    /// <summary>Gives a free chapter back that could not be opened.</summary>
    public static void CancelActiveGrantIfMatches(string bookId, string reason)
    {
    }

    /// <summary>The free chapter has been read.</summary>
    /// <param name="heartsSkipped">What the player would have paid in it otherwise.</param>
    public static void MarkCompleted(string bookId, int chapterN, int heartsSkipped, int ticketsSkipped)
    {
    }
}
