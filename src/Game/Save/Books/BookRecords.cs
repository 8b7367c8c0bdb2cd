using System.Collections.ObjectModel;

namespace Velmora.Game.Save.Books;

/// <summary>The book records of a save, found by id without a search.</summary>
public sealed class BookRecords : Collection<BookLoadData>
{
    private Dictionary<string, BookLoadData>? _byId;

    /// <summary>The first record with exactly this id, slot included.</summary>
    public BookLoadData? Find(string id)
    {
        if (_byId is null)
        {
            _byId = new Dictionary<string, BookLoadData>(Count);
            foreach (var book in this) Index(book);
        }

        return _byId.GetValueOrDefault(id);
    }

    protected override void InsertItem(int index, BookLoadData item)
    {
        var last = index == Count;
        base.InsertItem(index, item);
        if (last && _byId is not null) Index(item);
        else _byId = null;
    }

    protected override void SetItem(int index, BookLoadData item)
    {
        base.SetItem(index, item);
        _byId = null;
    }

    protected override void RemoveItem(int index)
    {
        base.RemoveItem(index);
        _byId = null;
    }

    protected override void ClearItems()
    {
        base.ClearItems();
        _byId = null;
    }

    // Damaged saves can hold empty entries until they have been validated.
    private void Index(BookLoadData? book)
    {
        if (book is not null) _byId!.TryAdd(book.ID, book);
    }
}
