namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>Moves a book to the front of those opened last. The caller saves.</summary>
    public void AddThisBookToRecent(string uid)
    {
        Data.RecentBooks ??= [];
        Data.RecentBooks.Remove(uid);
        Data.RecentBooks.Insert(0, uid);
    }

    /// <summary>The shelf of books that the player has opened and not finished; empty before the save is loaded.</summary>
    public ServerGenreData GetRecentBooks() =>
        new() { ID = "Recent", Books = [.. (Data?.RecentBooks ?? []).Where(id => !IsBookFinished(id))] };

    public bool IsBookFinished(string id) => BookInfo.GetBookLoadData(id).readingProgress == ReadingProgress.Finished;

    public void FinishTutorial()
    {
        Data.IsTutorialActive = "";
        Save();
    }

    public SafeCurrenciesData GetSafeCurrencies() => new() { Tickets = ResourcesR3.TicketsR3.Value, Hearts = ResourcesR3.HeartsR3.Value };

    /// <summary>Stores which cards the player hides. False, with everything as before, when the disk refuses.</summary>
    public bool TrySaveCardGallery(IEnumerable<CardVisibility> preferences)
    {
        if (!Initialized) return false;

        var before = Data.CardGalleryVisibility;
        Data.CardGalleryVisibility = CardGalleryPreferences.Merge(preferences, null);
        if (SaveNow(forceOnCloud: true)) return true;

        Data.CardGalleryVisibility = before;
        Log.Warning("[CardGallery] Could not save visibility: the document was not written.");
        return false;
    }
}
