namespace Velmora.Game.Save.Books;

/// <summary>Decides from a book's record where a chapter begins and which version of its content is loaded.</summary>
public static class BookLoadingPolicy
{
    /// <summary>The version to load; empty for the newest.</summary>
    /// <param name="isDependency">The chapter is only loaded for the sake of a later one.</param>
    public static string SavedChapterVersion(BookLoadData? data, int chapterN, bool continuing, bool isDependency)
    {
        if (data is null) return "";
        var own = data.GetChapterVersion(chapterN);
        return continuing && data.isBookWasDownloaded() && (isDependency || own.Length == 0) ? data.BinVersion! : own;
    }

    /// <summary>Whether a chapter goes on at the saved phrase rather than at its start.</summary>
    public static bool ShouldContinue(BookLoadData? data, int chapterN, bool restart)
    {
        if (data is null || restart || chapterN <= 0 || data.NeedToInitializeNewChapter) return false;
        if (!data.isBookWasDownloaded() || data.DownloadedChaptersVersion is null) return false;
        return data.GetSnapshot(ESnapshotType.LastDialogPhrase) is { EntryObjectID.Length: > 0 } place
            && chapterN == place.CurrentChapterIndex + 1
            && data.GetChapterVersion(chapterN) == data.BinVersion;
    }

    /// <summary>The game was left between the end of one chapter and the first phrase of the next.</summary>
    public static bool IsInterruptedChapterEntry(BookLoadData? data, StorySnapshot? point, bool hasSavedNode)
    {
        if (data is null || hasSavedNode || data.SuppressCatchUpRedirect) return false;
        if (point is not { Type: ESnapshotType.LastDialogPhrase, CurrentChapterIndex: > 0 and var chapter }) return false;
        return data.StartedAndFinishedChapters is [var started, var finished, ..]
            && finished == chapter
            && (started == chapter || started == chapter + 1)
            && data.GetSnapshot(ESnapshotType.LastChapterStart)?.CurrentChapterIndex + 1 == chapter;
    }

    /// <summary>
    /// Rebuilds a lost starting point from the chapter's start. True without a snapshot means that the book begins anew.
    /// </summary>
    public static bool TryRecoverySnapshot(BookLoadData? data, int chapterN, int availableChapters, out StorySnapshot? snapshot)
    {
        snapshot = null;
        if (data is null || chapterN <= 0 || chapterN > availableChapters) return false;
        if (data.Snapshots is not { Count: > 0 }) return chapterN == 1;

        var start = data.Snapshots.Find(saved => saved is { Type: ESnapshotType.LastChapterStart } && saved.CurrentChapterIndex == chapterN - 1);
        if (start is null) return false;

        snapshot = new StorySnapshot
        {
            Type = ESnapshotType.LastDialogPhrase,
            GlobalVariables = start.GlobalVariables ?? new Dictionary<string, int>(),
            CurrentChapterIndex = chapterN - 1,
            CurrentSubchapterID = "",
            CurrentOverridedMainID = "",
            CurrentMusic = start.CurrentMusic,
            CurrentLocationAID = start.CurrentLocationAID,
        };
        return true;
    }
}
