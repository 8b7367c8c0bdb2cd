namespace Velmora.Game.Save.Books;

/// <summary>What the player has done in one save slot of a book, and which content was downloaded for it.</summary>
public sealed partial class BookLoadData
{
    /// <summary>The book's id, or the id of a slot, see <see cref="BookSlots"/>. Stays as it was made.</summary>
    public string ID;

    /// <summary>At most one of each kind.</summary>
    public List<StorySnapshot> Snapshots = [];

    /// <summary>
    /// What the story knew when a chapter began, by the chapter's place from 0 on: only what had changed since the book's first line. Older
    /// versions wrote other snapshots there.
    /// </summary>
    public Dictionary<int, StorySnapshot>? SnapshotsByChapters;

    public ReadingProgress readingProgress;

    /// <summary>The last started and the last finished chapter, counted from 1.</summary>
    public int[] StartedAndFinishedChapters = [0, 0];

    public string? PlayerName;
    public int PlayerHairChoice;
    public int PlayerClothesChoice;
    public int PlayerRaceChoice;
    public int PlayerGenderChoice;
    public bool WasCurrentChapterPaid;
    public bool NeedToInitializeNewChapter;
    public bool SuppressCatchUpRedirect;

    /// <summary>The story has ended before the last chapter that was published then, so the next one can't follow. Null when it hasn't.</summary>
    public bool? HasEndedEarly;

    /// <summary>The slot in play. Kept only in the record of slot 1; below 2 means slot 1.</summary>
    public int ActiveSlot;

    /// <summary>Where the story goes on when nothing is begun in <see cref="ActiveSlot"/>; kept beside it.</summary>
    public int? SlotBefore;

    /// <summary>The computer on which the record was last changed, and the time from which on its saves have that, as in <see cref="SaveJournal.Computers"/>.</summary>
    public string? ChangedOn;

    public int? ChangedAt;

    /// <summary>Version of the book as downloaded; empty before the first download.</summary>
    public string? BinVersion;

    /// <summary>Version by chapter, counted from 1.</summary>
    public Dictionary<int, string>? DownloadedChaptersVersion;

    /// <summary>Written by older versions, not read.</summary>
    public AJGridAssetJSON? AssetsGrid;

    public AJGridAssetJSON? AssetsGridV2;

    public BookLoadData() : this("")
    {
    }

    public BookLoadData(string id) => ID = id;

    public bool isBookWasDownloaded() => !string.IsNullOrEmpty(BinVersion);

    public void InitFirstDownload(string binVersion)
    {
        BinVersion = binVersion;
        DownloadedChaptersVersion = [];
    }

    /// <summary>Forgets what was downloaded, so that all of it is fetched anew.</summary>
    public void ClearAssetsGridAndDonloadedChapterInfo()
    {
        AssetsGridV2 = null;
        InitFirstDownload("");
    }

    /// <summary>Takes over which content was downloaded.</summary>
    public void TakeVersions(BookLoadData from) =>
        (BinVersion, DownloadedChaptersVersion, AssetsGridV2) = (from.BinVersion, from.DownloadedChaptersVersion, from.AssetsGridV2);

    public string GetChapterVersion(int chapterN) => DownloadedChaptersVersion?.GetValueOrDefault(chapterN) ?? "";

    public void SetChapterVersion(int chapterN, string version) => (DownloadedChaptersVersion ??= [])[chapterN] = version;

    public void SetAssetsGridV2(AJGridAssetJSON grid) => AssetsGridV2 = grid.Copy();

    /// <summary>Adds the chapters that were published since; those already known stay as they were downloaded.</summary>
    public void CheckAssetsGridV2Size(AJGridAssetJSON newGrid)
    {
        if (AssetsGridV2 is null) return;
        foreach (var chapter in newGrid.Chapters.Skip(AssetsGridV2.Chapters.Count)) AssetsGridV2.Chapters.Add(chapter.Copy());
    }

    public void UpdateGridV2Info(int chapterN, AJGridAssetChapterJSON chapterInfo) =>
        AssetsGridV2!.Chapters[chapterN - 1] = chapterInfo;

    /// <summary>By this, one copy of the document knows that its record has come from the other's.</summary>
    public void NoteChange(SaveLoadData document) => (ChangedOn, ChangedAt) = (SaveJournal.Here, document.Journal.OfHere().Time + 1);

    public StorySnapshot? GetSnapshot(ESnapshotType type) => Snapshots?.Find(snapshot => snapshot?.Type == type);

    public void SetSnapshot(ESnapshotType type, StorySnapshot data)
    {
        ArgumentNullException.ThrowIfNull(data);
        if (data.Type != type) throw new ArgumentException("Snapshot type must match its slot", nameof(data));

        Snapshots ??= [];
        var place = Snapshots.FindIndex(snapshot => snapshot?.Type == type);
        if (place < 0)
        {
            Snapshots.Add(data);
            return;
        }

        Snapshots[place] = data;
        for (var later = Snapshots.Count - 1; later > place; later--)
        {
            if (Snapshots[later]?.Type == type) Snapshots.RemoveAt(later);
        }
    }

    /// <summary>What the story knows when a chapter begins, whatever has come later; null where an older version hasn't noted it.</summary>
    /// <param name="chapter">Counted from 1.</param>
    public StorySnapshot? GetChapterStart(int chapter)
    {
        // Nothing has happened before the first.
        if (chapter == 1) return new StorySnapshot();
        StorySnapshot?[] known = [GetSnapshot(ESnapshotType.LastChapterStart), SnapshotsByChapters?.GetValueOrDefault(chapter - 1)];
        return Array.Find(known, start => start is { Type: ESnapshotType.LastChapterStart } && start.CurrentChapterIndex == chapter - 1);
    }

    /// <summary>A record of its own with the same contents.</summary>
    public BookLoadData Copy()
    {
        var copy = (BookLoadData)MemberwiseClone();
        copy.Snapshots = [.. Snapshots];
        copy.SnapshotsByChapters = SnapshotsByChapters is { } starts ? new(starts) : null;
        copy.StartedAndFinishedChapters = [.. StartedAndFinishedChapters];
        copy.DownloadedChaptersVersion = DownloadedChaptersVersion is { } versions ? new(versions) : null;
        copy.AssetsGridV2 = AssetsGridV2?.Copy();
        return copy;
    }

    public override string ToString() => ID;
}
