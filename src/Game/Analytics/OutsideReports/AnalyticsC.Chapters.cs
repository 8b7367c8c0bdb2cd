/*
 * Pairs a chapter's start with its end: StartChapterPassing keeps the time under the identifier,
 * FinishChapterPassing takes it out again, and the difference is the duration. ZIRerarerir and
 * PartnerProgram are told only when PlaceOf can split the identifier, MobileAnalytics in either
 * case. What SLS.Data.BaseResourceFlow has gathered is reported at the end and then replaced by an
 * empty object, so that the next chapter counts from zero.
 */
using System.Globalization;

namespace Velmora.Game.Analytics.OutsideReports;

/// <summary>Reports on chapters.</summary>
public static partial class AnalyticsC
{
    /// <summary>Where older versions counted the chapters.</summary>
    private const string levelUp = "LevelUp";

    // By the chapter's identifier, in the program's own time. A chapter that was begun in an earlier run has none.
    private static readonly Dictionary<string, double> ChapterStarts = [];

    public static void StartChapterPassing(ChapterAnalyticsData? data)
    {
        if (!Active || data?.Identifier is not { } identifier) return;
        ChapterStarts[identifier] = Clock.RealTime;
        if (PlaceOf(identifier) is var (book, chapter))
        {
            // An identifier like "harbor-x" has a book but no number: it is sent here as chapter
            // 0, and the partner isn't told of it at all.
            ZIRerarerir.TrackChapterStart(book, chapter ?? 0);
            if (chapter is not null) PartnerProgram.Tell(partner => partner.LevelStart(LevelOf(book, chapter.Value)));
        }

        MobileAnalytics.Report("ChapterStart", ("Identifier", identifier), ("UniqueID", data.UniqueID));
    }

    /// <param name="completed">Read to its end, rather than left for another book.</param>
    public static void FinishChapterPassing(ChapterAnalyticsData? data, bool completed)
    {
        // The flow is emptied further down even when data is null or the chapter was left, but the
        // two counters rise only for a completed one.
        if (!Active) return;
        var flow = SLS.Data.BaseResourceFlow ?? new BaseResourceFlow();
        if (data?.Identifier is { } identifier) ReportChapterEnd(identifier, data.UniqueID, completed, flow);
        SLS.Data.BaseResourceFlow = new BaseResourceFlow();
        if (!completed) return;
        SetLevelUp();
        Raise("Events_FinishChapter_Count");
    }

    private static void ReportChapterEnd(string identifier, string? uniqueId, bool completed, BaseResourceFlow flow)
    {
        // Remove also forgets the start, so a second end without a new start lasts 0 seconds, as
        // does a chapter with no start in this run. Max keeps the duration from going below zero.
        var seconds = ChapterStarts.Remove(identifier, out var start) ? Math.Max(0, Clock.RealTime - start) : 0;
        if (PlaceOf(identifier) is var (book, chapter))
        {
            if (completed)
            {
                ZIRerarerir.TrackChapterComplete(book, chapter ?? 0, flow.spentHearts, flow.premiumChoicesMade, flow.premiumChoicesTotal);
                Guard.Run("[BattlePass] finished chapter", BattlePassManager.TrackChapterCompleted);
            }

            if (chapter is not null) PartnerProgram.Tell(partner => partner.LevelEnd(LevelOf(book, chapter.Value), completed, stars: 0, (float)seconds));
        }

        MobileAnalytics.Report("ChapterEnd",
            ("Identifier", identifier),
            ("UniqueID", uniqueId),
            ("Completed", completed ? 1 : 0),
            ("Duration", (int)seconds),
            ("HeartsSpent", flow.spentHearts),
            ("HeartsEarned", flow.earnedHearts),
            ("TicketsSpent", flow.spentTickets),
            ("TicketsEarned", flow.earnedTickets));
    }

    /// <summary>Book and chapter in an identifier like "harbor-3-v12"; null when there is no such thing in it.</summary>
    private static (string Book, int? Chapter)? PlaceOf(string identifier) => identifier.Split('-') is [var book, var number, ..]
        ? (book, int.TryParse(number, NumberStyles.Integer, CultureInfo.InvariantCulture, out var chapter) ? chapter : null)
        : null;

    /// <summary>
    /// "Harbor" and 3 give "harbor:ch3". Start and end both build the name here, so the partner
    /// gets the same one for both.
    /// </summary>
    private static string LevelOf(string book, int chapter) => string.Create(CultureInfo.InvariantCulture, $"{book.ToLowerInvariant()}:ch{chapter}");

    /// <summary>
    /// Moves the old counter over before counting. With 7 in the preferences, SLS.Data.LevelUp
    /// becomes 7, the key is deleted, and the chapter makes it 8; if the key stayed, each later
    /// chapter would start from 7 again.
    /// </summary>
    private static void SetLevelUp()
    {
        if (Preferences.Has(levelUp))
        {
            SLS.Data.LevelUp = Preferences.GetInt(levelUp);
            Preferences.Delete(levelUp);
        }

        SLS.Data.LevelUp++;
    }
}
