namespace Velmora.Game.Content.Books;

/// <summary>
/// Answers questions about a book from the save and the server's index. Where the player's progress counts, the save slot in
/// play is meant.
/// </summary>
public static partial class BookInfo
{
    private static SaveLoadData? _saveLoadData;

    /// <summary>Takes the save that was loaded.</summary>
    public static void Init(SaveLoadData saveLoadData)
    {
        _saveLoadData = saveLoadData;
        BookSlots.LeaveEmptySlots(saveLoadData.Books);
        CheckNewAvailableBookChapters();
    }

    /// <summary>Books that were read to the end of what was published go on when there is more, also when that was to be the end of the story.</summary>
    public static void CheckNewAvailableBookChapters()
    {
        foreach (var book in _saveLoadData?.Books ?? []) UpdateReadingProgress(book);
    }

    public static ReadingProgress GetReadingProgress(string bookName) => GetBookLoadData(bookName).readingProgress;

    public static bool WasBookFinishedOrReadToLimit(string bookID)
    {
        var data = GetBookLoadData(bookID);
        return data.readingProgress == ReadingProgress.Finished || Finished(data) == GetAvailableChapters(bookID);
    }

    public static int GetFinishedChapters(string bookName) => Finished(GetBookLoadData(bookName));

    /// <summary>As in "3/12".</summary>
    public static string GetCurrentChapterAndTotal(string bookName) => GetCurrentChapterAndTotal(GetBookLoadData(bookName));

    /// <summary>The same for one playthrough. A language may have fewer chapters than the player has read in another.</summary>
    public static string GetCurrentChapterAndTotal(BookLoadData data) => $"{Finished(data)}/{Math.Max(Finished(data), GetAvailableChapters(data.ID))}";

    /// <summary>Null when the index doesn't hold it any more.</summary>
    public static string? GetLastOpenedBook() => Find(SLS.Data?.Stats?.LastOpenedStoryID)?.UniqueID;

    private static int Finished(BookLoadData data) => data.StartedAndFinishedChapters.ElementAtOrDefault(1);

    private static void UpdateReadingProgress(BookLoadData data)
    {
        // The last chapter of the version that was read is no early end either, though more may have been published by then.
        var hasEnded = data.readingProgress == ReadingProgress.Finished && data.HasEndedEarly == true && Finished(data) != data.AssetsGridV2?.Chapters.Count;
        if (data.readingProgress is not (ReadingProgress.LastAvailableChapter or ReadingProgress.Finished) || hasEnded) return;
        if (Finished(data) >= GetAvailableChapters(data.ID)) return;
        (data.readingProgress, data.HasEndedEarly) = (ReadingProgress.Pause, null);
        SLS.Save();
    }
}
