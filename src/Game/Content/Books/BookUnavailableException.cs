namespace Velmora.Game.Content.Books;

/// <summary>A chapter can't be read now.</summary>
public sealed class BookUnavailableException(BookTrouble trouble, string message, Exception? inner = null) : Exception(message, inner)
{
    public BookTrouble Trouble => trouble;
}
