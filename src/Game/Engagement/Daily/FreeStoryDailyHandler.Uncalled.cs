namespace Velmora.Game.Engagement.Daily;

public static partial class FreeStoryDailyHandler
{
    /// <summary>The book holds today's free chapter, and the player may still take it.</summary>
    public static bool IsBookTodaysFree(string? bookId) => TryGetTodaysGrantChapter(bookId, out _);

    /// <summary>The chapter that the player has open is today's free one.</summary>
    public static bool IsCurrentChapterFree() => ZIRerarerir.OpenChapter is (var book, { } chapter) && IsFreeChapter(book, chapter);
}
