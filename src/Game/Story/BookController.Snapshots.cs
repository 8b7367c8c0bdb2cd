namespace Velmora.Game.Story;

/// <summary>Places in the story to which the reader returns.</summary>
public sealed partial class BookController
{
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
        Lines = LinesBefore(entry),
        CurrentOverridedMainID = CurrentOverridedMainID,
        CurrentMusic = CurrentMusic,
        CurrentLocationAID = CurrentLocationAID,
    };

    private int? LinesBefore(string? entry)
    {
        if (GetLastPointSnapshot() is not { } last || last.CurrentChapterIndex != CurrentChapterIndex) return 0;
        return last.EntryObjectID == entry ? last.Lines : last.Lines + 1;
    }

    private void PersistSnapshot(StorySnapshot snapshot)
    {
        LoadData.SetSnapshot(snapshot.Type, snapshot);
        if (snapshot.Type == ESnapshotType.LastChapterStart) NoteChapterStart(snapshot);
        if (!AIReader.Working) BookInfo.SetBookData(LoadData.ID, LoadData);
        if (snapshot.Type == ESnapshotType.LastDialogPhrase) SLS.Data.Stats.PlayerHasntStartedFirstStory = false;
    }

    /// <summary>Each chapter of each book has such a note, so what is still as at the first line of all is left out.</summary>
    private void NoteChapterStart(StorySnapshot start) => LoadData.NoteChapterStart(start with { GlobalVariables = FlowPlayer.ChangedVariables() });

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
        if (!string.IsNullOrEmpty(snapshot.CurrentLocationAID)) ChangeLocation(snapshot.CurrentLocationAID);
        ChangeMusic(snapshot.CurrentMusic);
        FlowPlayer.UpdateBookVariables(snapshot.GlobalVariables, SLS.Instance!.GetSafeCurrencies());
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
