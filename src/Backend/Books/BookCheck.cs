using Velmora.Backend.Bundles;
using Velmora.Backend.Talks;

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

            foreach (var companion in Companion.FindIn(LibraryBook.Read(folder)))
                output.WriteLine($"{companion.Person.Name} talks about {companion.Topics.Count(topic => topic.Kind == TopicKind.Ask)} things.");

            var missing = book.Nameless.Concat(BookPictures.FindMissing(book)).ToList();
            if (missing.Count == 0) return 0;
            if (isDraft)
            {
                output.WriteLine($"{missing.Count} pictures, sounds and names of answers are still missing.");
                return 0;
            }

            throw new BookException(missing);
        }
        catch (BookException exception)
        {
            output.WriteLine(exception.Message);
            return 1;
        }
    }
}
