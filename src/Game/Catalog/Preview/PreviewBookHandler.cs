namespace Velmora.Game.Catalog.Preview;

/// <summary>What the player sees of a book before opening it, and the buttons that open it for a price.</summary>
public sealed partial class PreviewBookHandler : BaseUnit
{
    /// <summary>The book that the window is about.</summary>
    public string bookName { get; private set; } = "";

    /// <summary>Opens the preview of a book.</summary>
    public static void Open(string bookId) => PrefabFactory.CreateBaseUnit(UIUnitsNames.BookPreview, PrefabFactory.parentPreviewBook)?.SetValues(bookId).Show();

    /// <param name="data">The book's id.</param>
    public override Page SetValues(object? data)
    {
        bookName = data as string ?? throw new ArgumentException("A preview needs the id of a book.");
        return this;
    }

    /// <summary>Shows how far the book has been read by now, and what that makes possible.</summary>
    public void UpdateReadingProgress()
    {
    }
}
