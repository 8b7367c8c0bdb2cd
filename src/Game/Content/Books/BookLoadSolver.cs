namespace Velmora.Game.Content.Books;

/// <summary>
/// Leads the reader on when a book's content isn't what the reader's record speaks of: back to the start of the chapter, in
/// the newest content.
/// </summary>
public static class BookLoadSolver
{
    private const float LeastInterval = 10;

    /// <summary>In seconds since the scene began; -1 before the first time.</summary>
    public static double LastRecoveringTime { get; private set; } = -1;

    public static void Activate(string bookId, LoadBookException exception)
    {
        if (LastRecoveringTime >= 0 && Clock.TimeInScene - LastRecoveringTime < LeastInterval) return;
        LastRecoveringTime = Clock.TimeInScene;

        var data = BookInfo.GetBookLoadData(bookId);
        if (!BookLoadingPolicy.TryRecoverySnapshot(data, ChapterOf(exception, data), BookInfo.GetAvailableChapters(bookId), out var start))
        {
            Log.Warning("[BookLoadSolver] No matching chapter snapshot; save preserved");
            // An opening that fails says so itself.
            if (UIManager.Instance is { IsOpeningBook: false }) UIManager.CreateInfoPopUp(new InfoConfig(Localiz.G("OpenBookFailedText"), Localiz.G("OpenBookFailedTitle")));
            return;
        }

        data.ClearAssetsGridAndDonloadedChapterInfo();
        data.NeedToInitializeNewChapter = true;
        if (start is not null) data.SetSnapshot(ESnapshotType.LastDialogPhrase, start);
        BookInfo.SetBookData(bookId, data);

        GameController.instance?.BookC.ClearLastBook();
        UIManager.Instance?.LoadMendedBook(bookId);
        if (SLS.Data.Stats.BookLoadSolverExistAtFirstInstall) AnalyticsC.SendBookLoadSolverEvent(exception);
    }

    /// <summary>The chapter that was asked for tells more than the one that the reporter was in.</summary>
    private static int ChapterOf(LoadBookException exception, BookLoadData data) =>
        exception.RequestedChapterN > 0 ? exception.RequestedChapterN
        : exception.ChapterN > 0 ? exception.ChapterN
        : data.GetSnapshot(ESnapshotType.LastDialogPhrase)?.CurrentChapterIndex + 1 ?? 1;
}
