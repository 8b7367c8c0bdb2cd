namespace Velmora.Game.Engagement;

/// <summary>The chapter that is free today.</summary>
public static partial class FreeStoryDailyHandler
{
    /// <param name="chapterN">Counted from 1.</param>
    public static bool IsFreeChapter(string bookId, int chapterN) => false;
}
