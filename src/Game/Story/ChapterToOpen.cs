namespace Velmora.Game.Story;

/// <summary>Where a book goes on.</summary>
/// <param name="Number">Counted from 1.</param>
/// <param name="FromStart">At the chapter's first node, not at the saved line.</param>
public readonly record struct ChapterToOpen(int Number, bool FromStart)
{
    /// <summary>
    /// Decides it from the book's record. Whoever loads a chapter's content and whoever reads it must both ask here.
    /// </summary>
    /// <param name="offered">How many chapters are published.</param>
    /// <param name="reread">The chapter that the reader wants to read again; 0 for none.</param>
    /// <param name="restart">The reader wants to begin the present chapter anew.</param>
    public static ChapterToOpen Of(BookLoadData record, int offered, int reread = 0, bool restart = false)
    {
        if (record.GetSnapshot(ESnapshotType.LastDialogPhrase) is not { } place) return new(1, FromStart: true);
        if (reread > 0) return new(reread, FromStart: true);

        var reached = place.CurrentChapterIndex + 1;
        if (!record.SuppressCatchUpRedirect && record.HasEndedEarly != true && !restart
            && record.StartedAndFinishedChapters is [var started, var finished, ..]
            && started == finished && finished >= reached && finished < offered) return new(finished + 1, FromStart: true);

        // Also where the server names fewer chapters today: tomorrow it may name them all again.
        return new(reached, restart || record.NeedToInitializeNewChapter || string.IsNullOrEmpty(place.EntryObjectID));
    }
}
