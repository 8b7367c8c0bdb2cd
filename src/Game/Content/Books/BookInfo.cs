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
        CheckNewAvailableBookChapters();
    }

    /// <summary>Books that were read to the end of what was published go on when there is more, also when that was to be the end of the story.</summary>
    public static void CheckNewAvailableBookChapters()
    {
        foreach (var book in _saveLoadData?.Books ?? []) UpdateReadingProgress(book);
    }

    public static void UpdateReadingProgress(string bookName) => UpdateReadingProgress(GetBookLoadData(bookName));

    public static ReadingProgress GetReadingProgress(string bookName) => GetBookLoadData(bookName).readingProgress;

    public static bool IsNewChapterToStart(string bookName) => IsNewChapterToStart(GetBookLoadData(bookName));

    /// <summary>The last chapter that was started is also finished, and the player isn't in the middle of reading one again.</summary>
    public static bool IsNewChapterToStart(BookLoadData data) =>
        data.StartedAndFinishedChapters is [var started, var finished, ..] && started == finished
        && !(data.SuppressCatchUpRedirect && data.GetSnapshot(ESnapshotType.LastDialogPhrase)?.CurrentChapterIndex < finished);

    public static bool WasBookFinishedOrReadToLimit(string bookID)
    {
        var data = GetBookLoadData(bookID);
        return data.readingProgress == ReadingProgress.Finished || Finished(data) == GetAvailableChapters(bookID);
    }

    public static int GetFinishedChapters(string bookName) => Finished(GetBookLoadData(bookName));

    /// <summary>As in "3/12".</summary>
    public static string GetCurrentChapterAndTotal(string bookName) => $"{Finished(GetBookLoadData(bookName))}/{GetAvailableChapters(bookName)}";

    /// <summary>Null when the index doesn't hold it any more.</summary>
    public static string? GetLastOpenedBook() => Find(SLS.Data?.Stats?.LastOpenedStoryID)?.UniqueID;

    private static int Finished(BookLoadData data) => data.StartedAndFinishedChapters.ElementAtOrDefault(1);

    private static void UpdateReadingProgress(BookLoadData data)
    {
        if (data is not ({ readingProgress: ReadingProgress.LastAvailableChapter } or { readingProgress: ReadingProgress.Finished, HasEndedEarly: null })) return;
        if (Finished(data) >= GetAvailableChapters(data.ID)) return;
        data.readingProgress = ReadingProgress.Pause;
        SLS.Save();
    }
}
