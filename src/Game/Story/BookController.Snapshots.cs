namespace Velmora.Game.Story;

/// <summary>Places in the story to which the reader returns.</summary>
public sealed partial class BookController
{
    /// <inheritdoc cref="StorySnapshot.Lines"/>
    private int? _linesRead;

    public StorySnapshot? GetLastPointSnapshot() => LoadData.GetSnapshot(ESnapshotType.LastDialogPhrase);

    /// <summary>After a purchase: the wallet and the place in the story reach the disk together.</summary>
    public void ResaveSnapshotAfterPurchase()
    {
        if (FlowPlayer.CurrentObj is not null) SaveSnapshot(ESnapshotType.LastDialogPhrase);
    }

    /// <summary>Goes back to a choice, for the automatic reader.</summary>
    public void AIReaderLoadSnapshot(StorySnapshot snapshot)
    {
        LoadSnapshot(snapshot);
        UIC.SkipChangeLocationWaiting();
        FlowPlayer.Load(snapshot.EntryObjectID!);
    }

    private void SaveSnapshot(ESnapshotType type) => PersistSnapshot(PrepareStorySnapshot(type, FlowPlayer.GetCurrentObjectId()));

    /// <param name="entry">Where the story goes on; null for the first node of the chapter.</param>
    private StorySnapshot PrepareStorySnapshot(ESnapshotType type, string? entry) => new()
    {
        Type = type,
        GlobalVariables = FlowPlayer.CopyOfVariables(),
        EntryObjectID = entry,
        CurrentChapterIndex = CurrentChapterIndex,
        CurrentOverridedMainID = CurrentOverridedMainID,
        CurrentMusic = CurrentMusic,
        CurrentLocationAID = CurrentLocationAID,
        Lines = _linesRead,
    };

    private void PersistSnapshot(StorySnapshot snapshot)
    {
        LoadData.SetSnapshot(snapshot.Type, snapshot);
        if (!AIReader.Working) BookInfo.SetBookData(LoadData.ID, LoadData);
        if (snapshot.Type == ESnapshotType.LastDialogPhrase) SLS.Data.Stats.PlayerHasntStartedFirstStory = false;
    }

    /// <summary>Keeps what the next chapter begins with: it may be read again when more is known, or come after an earlier one has been.</summary>
    private void NoteNextChapter()
    {
        var next = CurrentChapterIndex + 1;
        if (LoadData.GetChapterStart(next + 1) is { } before) CarryOn(next, before);
        (LoadData.SnapshotsByChapters ??= [])[next] = PrepareStorySnapshot(ESnapshotType.LastChapterStart, entry: null) with
        {
            CurrentChapterIndex = next,
            Lines = 0,
            // All chapters of all books have such a note, so it must be small.
            GlobalVariables = FlowPlayer.ChangedVariables(),
        };
    }

    /// <summary>Whoever has been further finds there, too, what has gone otherwise this time.</summary>
    /// <param name="before">What the next chapter has begun with until now.</param>
    private void CarryOn(int next, StorySnapshot before)
    {
        var starts = LoadData.SnapshotsByChapters ??= [];
        foreach (var (chapter, later) in starts.Where(start => start.Key > next && start.Value is not null).ToArray())
            starts[chapter] = later with { GlobalVariables = FlowPlayer.Carry(before.GlobalVariables, later.GlobalVariables) };
    }

    /// <summary>Remembers the line that is about to be shown.</summary>
    private void KeepPlace()
    {
        var stats = SLS.Data.Stats;
        stats.LastOpenedStoryID = BundlesC.Meta?.UniqueID;
        stats.LastOpenedChapterN = GetCurrentChapterN();
        stats.LastPhraseTechId = Tech;
        SaveSnapshot(ESnapshotType.LastDialogPhrase);
    }

    /// <summary>Brings back all but the place itself, from which the caller goes on.</summary>
    private void LoadSnapshot(StorySnapshot snapshot)
    {
        CurrentChapterIndex = snapshot.CurrentChapterIndex;
        CurrentOverridedMainID = snapshot.CurrentOverridedMainID ?? "";
        CurrentSubchapterID = snapshot.CurrentSubchapterID ?? "";
        _linesRead = snapshot.Lines;
        if (!string.IsNullOrEmpty(snapshot.CurrentLocationAID)) ChangeLocation(snapshot.CurrentLocationAID);
        ChangeMusic(snapshot.CurrentMusic);
        FlowPlayer.UpdateBookVariables(snapshot.GlobalVariables, SLS.Instance!.GetSafeCurrencies());
        TellBookTheGender();
    }

    /// <summary>The hero failed and tries again from an earlier moment of this chapter.</summary>
    private void Return(ESnapshotType type, string noticeKey)
    {
        if (LoadData.GetSnapshot(type) is not { } earlier || earlier.CurrentChapterIndex != CurrentChapterIndex)
        {
            Log.Warning($"[BookController] {BookID} has no {type} in chapter {GetCurrentChapterN()} to return to.");
            return;
        }

        LoadSnapshot(earlier);
        UIC.SkipChangeLocationWaiting();
        UIC.ShowAdditionalInfo(Localiz.G(noticeKey));
    }
}
