namespace Velmora.Game.Content.Books;

/// <summary>Tells how a book's content differs from what its reader needs. A report, not something to throw.</summary>
public sealed record LoadBookException(
    string BookID, int ChapterN, string ObjectName, LoadBookExceptionTypeE Type, string Message);
