namespace Velmora.Game.Content.Books;

/// <summary>The books' records in the save.</summary>
public static partial class BookInfo
{
    /// <summary>The record of the slot in play, or an empty one that the save doesn't hold yet.</summary>
    public static BookLoadData GetBookLoadData(string bookName)
    {
        var id = BookSlots.ResolveActiveId(bookName);
        return _saveLoadData?.Books.Find(id) ?? new BookLoadData(id);
    }

    /// <summary>Puts a record into the save. An empty one never replaces one that holds progress.</summary>
    public static void SetBookData(string id, BookLoadData data)
    {
        if (_saveLoadData?.Books is not { } books) return;

        id = BookSlots.ResolveActiveId(id);
        var stored = books.Find(id);
        if (stored is null) books.Add(data);
        else if (stored != data)
        {
            if (HasReadingProgress(stored) && !HasReadingProgress(data))
            {
                Log.Error(
                    $"[BookInfo] blocked wipe of book progress: {id} started={stored.StartedAndFinishedChapters.ElementAtOrDefault(0)} " +
                    $"finished={Finished(stored)} snapshots={stored.Snapshots.Count}");
                return;
            }

            books[books.IndexOf(stored)] = data;
        }

        data.NoteChange(_saveLoadData);
        SLS.Save();
    }

    /// <summary>Puts a copy of a record back, whatever has been done to the book since.</summary>
    public static void RestoreBookData(BookLoadData copy)
    {
        if (_saveLoadData?.Books is not { } books) return;
        if (books.Find(copy.ID) is { } stored) books[books.IndexOf(stored)] = copy;
        else books.Add(copy);
        copy.NoteChange(_saveLoadData);
        SLS.Save();
    }

    public static void RemoveBookData(string id)
    {
        if (_saveLoadData?.Books is { } books && books.Find(BookSlots.ResolveActiveId(id)) is { } stored) books.Remove(stored);
        SLS.Save();
    }

    public static bool HasReadingProgress(BookLoadData? data) =>
        data is not null && (data.Snapshots.Count > 0 || !string.IsNullOrEmpty(data.PlayerName) || Finished(data) > 0);
}
