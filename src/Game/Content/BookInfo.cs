namespace Velmora.Game.Content;

/// <summary>Answers questions about a book from the save and the server's index.</summary>
public static partial class BookInfo
{
    private static SaveLoadData? _saveLoadData;

    public static void Init(SaveLoadData saveLoadData) => _saveLoadData = saveLoadData;

    /// <summary>The record of the slot in play, or an empty one that the save doesn't hold yet.</summary>
    public static BookLoadData GetBookLoadData(string bookName)
    {
        var id = BookSlots.ResolveActiveId(bookName);
        return _saveLoadData?.Books.Find(id) ?? new BookLoadData(id);
    }

    public static ReadingProgress GetReadingProgress(string bookName) => GetBookLoadData(bookName).readingProgress;
}
