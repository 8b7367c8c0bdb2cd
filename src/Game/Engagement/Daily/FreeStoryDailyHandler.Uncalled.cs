namespace Velmora.Game.Engagement.Daily;

public static partial class FreeStoryDailyHandler
{
    /// <summary>The chapter that the player has open is today's free one.</summary>
    public static bool IsCurrentChapterFree() => ZIRerarerir.OpenChapter is (var book, { } chapter) && IsFreeChapter(book, chapter);
}
