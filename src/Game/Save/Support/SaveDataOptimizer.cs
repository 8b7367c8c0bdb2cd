/*
 * Shrinks a save document by measuring it, shortening four journals in its Stats, passing each
 * book to ThinSnapshots, then measuring again and logging the gain. The shortened lists are
 * assigned to the document that came in, and that same object is returned. Each measurement
 * serializes the whole document, so a run builds its JSON twice.
 */
namespace Velmora.Game.Save.Support;

/// <summary>Takes out of a save document what grows with play and says little about the player's state.</summary>
public static class SaveDataOptimizer
{
    private const int MAX_AD_JOURNAL_ENTRIES = 10;
    private const int MAX_SESSION_DAYS = 10;
    private const int CalendarDays = 7;

    /// <summary>Trims the document itself: hand over a copy of a document that is still played with.</summary>
    public static SaveLoadData? Optimize(SaveLoadData? data)
    {
        if (data is null) return null;
        var before = GetSaveSize(data);
        Log.Info($"[SaveDataOptimizer] Размер сейва до оптимизации: {before:F2} MB");

        var stats = data.Stats;
        if (stats.ReadingTrakerList is { Count: > 0 } read)
        {
            // One entry survives per Item1, the one with the largest Item3: ("a", 3), ("a", 7) and
            // ("b", 1) leave ("a", 7) and ("b", 1).
            stats.ReadingTrakerList = [.. read.GroupBy(entry => entry.Item1, StringComparer.Ordinal).Select(book => book.MaxBy(entry => entry.Item3)!)];
            Tell("ReadingTrackerList", read.Count, stats.ReadingTrakerList.Count);
        }

        if (stats.CalendarTrakerList is { Count: > 0 } days)
        {
            // The fallback of 7 applies only when some link of this chain is null.
            var kept = ServerManager.JsonData?.CalendarJsonData?.CalendarBonusConfigList?.Count ?? CalendarDays;
            // Sorted oldest first, so TakeLast keeps the latest days and leaves them ascending;
            // the two journals below end up newest first.
            stats.CalendarTrakerList = [.. days.OrderBy(day => day.firstDate).TakeLast(kept)];
            Tell("CalendarTrackerList", days.Count, stats.CalendarTrakerList.Count);
        }

        if (stats.adJournalList is { } ads)
        {
            stats.adJournalList = [.. ads.OrderByDescending(ad => ad.date).Take(MAX_AD_JOURNAL_ENTRIES)];
            Tell("AdJournalList", ads.Count, stats.adJournalList.Count);
        }

        if (stats.SessionJournalList is { Count: > 0 } sessions)
        {
            stats.SessionJournalList = [.. sessions.OrderByDescending(session => session.StartDateTime).Take(MAX_SESSION_DAYS)];
            Tell("SessionJournalList", sessions.Count, stats.SessionJournalList.Count);
        }

        foreach (var book in data.Books) ThinSnapshots(book);

        var after = GetSaveSize(data);
        Log.Info($"[SaveDataOptimizer] Размер сейва после оптимизации: {after:F2} MB");
        // GetSaveSize gives 0 when it fails, and dividing by that would log no usable number. From
        // 2 to 0.5 the line reports 75.0%.
        Log.Info($"[SaveDataOptimizer] Уменьшение размера: {(before > 0 ? (before - after) / before * 100 : 0):F1}%");
        return data;
    }

    /// <summary>Length of the document's text in millions of characters, which the logs call "MB".</summary>
    public static double GetSaveSize(SaveLoadData data)
    {
        try
        {
            return JsonMapper.Write(data).Length / 1048576d;
        }
        catch (Exception exception)
        {
            // A failed measurement costs only the figures in the log; the trimming goes on.
            Log.Error($"[SaveDataOptimizer] Ошибка при подсчете размера сейва: {exception.Message}");
            return 0;
        }
    }

    /// <summary>Keeps the furthest snapshot of each kind.</summary>
    private static void ThinSnapshots(BookLoadData book)
    {
        // A book without snapshots is left as it is, SnapshotsByChapters included.
        if (book.Snapshots is not { Count: > 0 } snapshots) return;
        // MaxBy yields null for a kind that has no snapshot, and OfType drops it, so at most three
        // remain, in the order of this array. Checkpoints at chapters 2 and 5 leave the one at 5.
        book.Snapshots =
        [
            .. new[] { ESnapshotType.LastDialogPhrase, ESnapshotType.LastCheckpoint, ESnapshotType.LastChapterStart }
                .Select(type => snapshots.Where(snapshot => snapshot.Type == type).MaxBy(snapshot => snapshot.CurrentChapterIndex))
                .OfType<StorySnapshot>(),
        ];
        Tell($"Book {book.ID} Snapshots", snapshots.Count, book.Snapshots.Count);

        if (book.SnapshotsByChapters is not { } byChapters) return;
        book.SnapshotsByChapters = null;
        Log.Info($"[SaveDataOptimizer] Book {book.ID} SnapshotsByChapters: {byChapters.Count} -> 0 записей (очищено)");
    }

    private static void Tell(string list, int before, int after) => Log.Info($"[SaveDataOptimizer] {list}: {before} -> {after} записей");
}
