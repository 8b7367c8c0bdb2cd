namespace Velmora.Game.Story;

public sealed partial class BookController
{
    private ChapterVisit? _visit;

    /// <summary>The open chapter was read to its end.</summary>
    public bool CurrentChapterHasBeenFinished { get; private set; }

    private bool IsLastPublished => GetCurrentChapterN() >= BookInfo.GetAvailableChapters(BookID);

    /// <summary>The story has left the chapter, or the reader skips the rest of it. However it comes about, a chapter ends once.</summary>
    /// <param name="isEndBook">The story is over.</param>
    public void EndCurrentChapter(bool isEndBook = false)
    {
        if (!AIReader.Working)
        {
            if (CurrentChapterHasBeenFinished) return;
            CurrentChapterHasBeenFinished = true;
        }

        // The story may have gone on since this version of it came out.
        if (GetCurrentChapterN() == BundlesC.Meta?.ChaptersEntryPoints.Count && !IsLastPublished) isEndBook = false;
        if (_visit is not null) _visit.IsFinished = true;
        StandStill();
        // After an early end no chapter follows: those that were read before keep what had led to them.
        if (!isEndBook || IsLastPublished) NoteNextChapter();
        UIC.ShowEndChapterWindow(isEndBook);
        if (isEndBook) return;
        if (!AIReader.Working) IncCurrentChapter();
        AnalyticsC.UpdateAnalyticsSegmentation();
    }

    /// <summary>The reader goes on to where the chapter leads, and what its rest has led to before counts. A story that is over stays so.</summary>
    public void SkipChapter()
    {
        var chapter = GetCurrentChapterN();
        FlowPlayer.TakeRest(LoadData.GetChapterStart(chapter), LoadData.GetChapterStart(chapter + 1));
        // Hearts and tickets are still those of the wallet.
        SyncCurrenciesValues();
        EndCurrentChapter(isEndBook: StoryGraph.EndsBook(FlowPlayer.ObjectsList, EntryPoint(CurrentChapterIndex)));
    }

    /// <summary>Lets the book go on with the next chapter when it is opened again.</summary>
    public void IncCurrentChapter()
    {
        CurrentChapterIndex++;
        _linesRead = 0;
        CurrentOverridedMainID = "";
        LoadData.WasCurrentChapterPaid = false;
        LoadData.NeedToInitializeNewChapter = true;
        PersistSnapshot(PrepareStorySnapshot(ESnapshotType.LastDialogPhrase, entry: null));
    }

    /// <summary>Counts a chapter as read.</summary>
    public void FinishCurrentChapter()
    {
        var save = SLS.Data;
        if (save.ChapterAnalytics is { } chapter)
        {
            AnalyticsC.FinishChapterPassing(chapter.Copy(), completed: true);
            if (GameController.BuildForTesters)
            {
                AnalyticsC.TesterFinishedChapter(
                    chapter.UniqueID ?? "", GetCurrentChapterN(), (int)MathF.Round(chapter.Duration), save.Stats.TotalChaptersCount + 1);
            }
        }

        save.IsActiveChapter = false;
        save.ChapterAnalytics = null;
        save.Stats.TotalChaptersCount++;
        SLS.Instance!.Save(forceOnCloud: true);
    }

    public void FinishBook()
    {
        LoadData.readingProgress = ReadingProgress.Finished;
        LoadData.HasEndedEarly = IsLastPublished ? null : true;
        Social_Module.OnPassStory();
    }

    /// <summary>What is to be told when the reader has gone.</summary>
    public BookLeft Farewell(bool staysInMenu) => new(
        BookID, _visit?.Chapter ?? GetCurrentChapterN(), _visit is { IsFinished: true }, _choicesMadeThisChapter, staysInMenu);

    private void KeepChapterRecord(AJObj node)
    {
        var save = SLS.Data;
        if (save.ChapterAnalytics is not { UniqueID.Length: > 0 })
        {
            save.ChapterAnalytics = new ChapterAnalyticsData(BundlesC.Meta?.UniqueID ?? BookID, "v1", GetCurrentChapterN(), [.. CurrencyVariables]);
            if (node.EType == AJType.FlowFragment && !AfterJumpToChapterStart && !save.IsActiveChapter)
            {
                AnalyticsC.StartChapterPassing(save.ChapterAnalytics.Copy());
                _choicesMadeThisChapter = 0;
            }
        }

        save.IsActiveChapter = true;
    }

    private void NoteNodeForExitTracking(AJObj node)
    {
        if (_visit?.Chapter != GetCurrentChapterN())
        {
            // Some stand there a second time, under an id of earlier versions.
            var lines = FlowPlayer.ObjectsList.Count(known => known.Value.EType == AJType.DialogueFragment && known.Key == known.Value.Properties!.Id);
            _visit = new ChapterVisit(GetCurrentChapterN(), lines, isResumed: node.EType != AJType.FlowFragment);
        }

        _visit.LastNode = node.Properties!.TechnicalName ?? "";
        if (node.EType == AJType.DialogueFragment) _visit.SeenLines.Add(node.Properties!.Id!);
    }

    private void TrackChapterExitNow(string reason) => ZIRerarerir.TrackChapterExit(
        BookID,
        _visit?.Chapter ?? GetCurrentChapterN(),
        _visit?.Progress ?? -1,
        Hearts,
        SLS.ResourcesR3?.TicketsR3.Value ?? 0,
        reason,
        ("last_node", _visit?.LastNode ?? ""),
        ("fragments_seen", _visit?.SeenLines.Count ?? 0),
        ("fragments_total", _visit?.Lines ?? 0),
        ("choices_made", _choicesMadeThisChapter),
        ("sec_in_chapter", _visit?.Seconds ?? -1),
        ("resumed", _visit?.IsResumed ?? false),
        ("chapter_finished", _visit?.IsFinished ?? false));
}
