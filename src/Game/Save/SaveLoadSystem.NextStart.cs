namespace Velmora.Game.Save;

public sealed partial class SaveLoadSystem
{
    /// <summary>The next start begins with another document. What is in memory belongs to the old one, and is saved no more.</summary>
    private bool _isHandedOver;

    /// <summary>
    /// Puts a document from outside in the present one's place. To the end of the run nothing more is saved, so the game should end
    /// soon. False, with everything as before, when the text can't be read whole or the disk refuses.
    /// </summary>
    public bool LeaveForNextStart(string text)
    {
        if (!CanTakeDeliveries) return false;
        if (SaveText.Read(text, out var isWhole) is not { Stats: not null, Currencies: not null } document || !isWhole) return false;

        ValidateData(document);
        StampOwner(document);
        // Other computers, too, learn of it as of something that has happened here.
        document.TimeSave = SaveJournal.TimeAfter(Data.TimeSave);
        Data.Journal.NoteNews();
        // The balances stay as they come, whatever the old document has earned and spent since.
        document.Journal = document.Journal.Join(Data.Journal);
        var written = SaveText.Write(document);
        if (!TryWrite(written, "[Save] The document for the next start was not written")) return false;

        FavoriteBooks.KeepBesideSave(document.FavoriteBooksList ?? []);
        // The cloud's copy of the old document may be further, and would be preferred at the next start.
        _cloudSaveController?.Replace(written);
        _isHandedOver = true;
        _asked?.SetResult(false);
        _asked = null;
        return true;
    }
}
