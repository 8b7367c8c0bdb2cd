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
}
