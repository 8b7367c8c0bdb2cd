/*
 * Turns books, streaks and times into localized lines for the window and the strip. Most methods
 * choose a text key by the values at hand and let Fill put the numbers in.
 */
using System.Globalization;

namespace Velmora.Game.Engagement.Daily;

/// <summary>How the free story speaks of books, chapters and days.</summary>
internal static class FreeStoryTexts
{
    /// <summary>A text of the interface with its numbers.</summary>
    public static string Fill(string key, params int[] values)
    {
        var text = Localiz.G(key);
        // Value 0 replaces {0}, value 1 replaces {1}; a placeholder without a value stays in the
        // text.
        for (var i = 0; i < values.Length; i++) text = text.Replace($"{{{i}}}", values[i].ToString(CultureInfo.InvariantCulture));
        return text;
    }

    public static string Title(FreeStoryBook? book) => Title(book?.display_title, book?.book_id);

    /// <summary>
    /// Falls back from the given title to the localized name, then to the bare id.
    /// </summary>
    public static string Title(string? title, string? id) =>
        !string.IsNullOrEmpty(title) ? title
        : string.IsNullOrEmpty(id) ? ""
        : BookInfo.GetLocalizedBookName(id) is { Length: > 0 } name ? name : id;

    /// <summary>Which day brings the next reward, or how long the streak is.</summary>
    public static string Streak(FreeStoryTodayResponse today) =>
        today.NextTier is { } next ? Fill("FSD_StreakOf", today.Streak, next.tier)
        : today.Streak < 1 ? Localiz.G("FSD_StreakStart")
        : Fill("FSD_StreakDays", today.Streak);

    public static string Chapter(FreeStoryBook book, bool isContinued)
    {
        var chapter = Math.Max(1, book.chapter_num);
        // Stays 0 for a book not begun, which leads to the plain text. Chapter 3 of 8 available
        // names both numbers; with only 2 available, just the 3.
        var available = isContinued ? BookInfo.GetAvailableChapters(book.book_id) : 0;
        return available >= chapter ? Fill("FSD_ContinueChapterOf", chapter, available) : Fill("FSD_ChapterFreeAll", chapter);
    }

    /// <summary>
    /// 7500 seconds give 2 hours and 5 minutes; 3599 give 59 minutes and 59 seconds.
    /// </summary>
    public static string Countdown(long seconds) =>
        seconds <= 0 ? Localiz.G("FSD_NewChapterAvailable")
        : seconds >= 3600 ? Fill("FSD_NewChapterInHM", (int)(seconds / 3600), (int)(seconds % 3600 / 60))
        : Fill("FSD_NewChapterInMS", (int)(seconds / 60), (int)(seconds % 60));
}
