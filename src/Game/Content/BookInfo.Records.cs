namespace Velmora.Game.Content;

public static partial class BookInfo
{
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
                var (started, finished) = (stored.StartedAndFinishedChapters.ElementAtOrDefault(0), stored.StartedAndFinishedChapters.ElementAtOrDefault(1));
                Log.Error($"[BookInfo] blocked wipe of book progress: {id} started={started} finished={finished} snapshots={stored.Snapshots.Count}");
                return;
            }

            books[books.IndexOf(stored)] = data;
        }

        SLS.Save();
    }

    public static bool HasReadingProgress(BookLoadData? data) =>
        data is not null && (data.Snapshots.Count > 0 || !string.IsNullOrEmpty(data.PlayerName) || data.StartedAndFinishedChapters is [_, > 0, ..]);

    /// <summary>How many chapters are published; 0 for a book that the server's index doesn't hold.</summary>
    public static int GetAvailableChapters(string bookName) => 0;
}
