/*
 * Trims a save with overfull journals and repeated reading places, checks what remains and in what
 * order, and compares the written text after a second pass, which may change nothing.
 */
namespace Velmora.Game.Tests.Save;

public sealed class SaveDataOptimizerTests
{
    private static readonly DateTime Monday = new(2026, 12, 21, 8, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void Journals_keep_their_latest_entries_and_books_their_furthest_places()
    {
        var data = FreshSave.Create();
        data.Stats.ReadingTrakerList = [("a", 1, Monday), ("b", 1, Monday.AddDays(1)), ("a", 2, Monday.AddDays(2))];
        // Twelve days, latest first. The seven latest, days 5 to 11, must come back in ascending
        // order, so the list has to be sorted and not just cut.
        data.Stats.CalendarTrakerList = [.. Enumerable.Range(0, 12).Reverse().Select(day => new CalendarTraker { firstDate = Monday.AddDays(day) })];
        // Of 25 days 10 remain, and here the newest, day 24, comes first, the opposite order to
        // the calendar.
        data.Stats.adJournalList = [.. Enumerable.Range(0, 25).Select(day => new AdJournal { date = Monday.AddDays(day) })];
        // Chapter 5 wins over 3 within one snapshot type; the type with a single place keeps it.
        data.Books.Add(new BookLoadData
        {
            ID = "a",
            Snapshots = [At(ESnapshotType.LastDialogPhrase, 3), At(ESnapshotType.LastDialogPhrase, 5), At(ESnapshotType.LastChapterStart, 4)],
            SnapshotsByChapters = new() { [1] = At(ESnapshotType.LastChapterStart, 0) },
        });

        SaveDataOptimizer.Optimize(data);
        var once = JsonMapper.Write(data);
        SaveDataOptimizer.Optimize(data);

        Assert.Equal([("a", 2), ("b", 1)], data.Stats.ReadingTrakerList.Select(entry => (entry.BookID, entry.Chapter)));
        Assert.Equal(Enumerable.Range(5, 7).Select(day => Monday.AddDays(day)), data.Stats.CalendarTrakerList.Select(day => day.firstDate));
        Assert.Equal((10, Monday.AddDays(24)), (data.Stats.adJournalList.Count, data.Stats.adJournalList[0].date));
        Assert.Equal([(ESnapshotType.LastDialogPhrase, 5), (ESnapshotType.LastChapterStart, 4)], data.Books[0].Snapshots.Select(place => (place.Type, place.CurrentChapterIndex)));
        Assert.Null(data.Books[0].SnapshotsByChapters);
        Assert.Equal(once, JsonMapper.Write(data));
    }

    private static StorySnapshot At(ESnapshotType type, int chapter) => new() { Type = type, CurrentChapterIndex = chapter };
}
