namespace Velmora.Game.Content.Books;

/// <summary>Leads the reader out of a book that can't go on.</summary>
public static class BookLoadSolver
{
    public static void Activate(string bookId, LoadBookException exception)
    {
    }
}
