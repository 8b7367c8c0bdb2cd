namespace Velmora.Game.Content.Books;

/// <summary>The document with what the catalog says about a book, in one language.</summary>
public sealed class PreviewBookData
{
    public BookData? Data;

    public sealed class BookData
    {
        public string? BookName;
        public string? BookDescription;
    }
}
