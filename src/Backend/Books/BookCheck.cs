namespace Velmora.Backend.Books;

/// <summary>Tells a writer what is wrong with a book.</summary>
internal static class BookCheck
{
    public static int Run(string folder, bool isDraft, TextWriter output)
    {
        try
        {
            var book = CompiledBook.FromFolder(folder);
            foreach (var chapter in book.Chapters)
            {
                var lines = chapter.Nodes.Count(node => node.Kind == NodeKind.DialogueFragment);
                output.WriteLine($"Chapter {chapter.Number}: {lines} lines and answers, {chapter.Places.Count} places, {chapter.People.Count} people.");
            }

            return 0;
        }
        catch (BookException exception)
        {
            output.WriteLine(exception.Message);
            return 1;
        }
    }
}
