/*
 * Checks the book in a folder and prints what it finds. Run collects mistakes from compiling the
 * book, from misnamed files and from the pictures, prints them after the chapter statistics and
 * turns them into an exit code. Read compiles the book and adds to the same list that Run holds,
 * so one run can report mistakes from several sources.
 */
using Velmora.Backend.Bundles;
using Velmora.Backend.Talks;

namespace Velmora.Backend.Books;

/// <summary>Tells a writer what is wrong with a book.</summary>
internal static class BookCheck
{
    public static int Run(string folder, bool isDraft, TextWriter output)
    {
        var mistakes = new List<Mistake>();
        mistakes.AddRange(Sources.FindMistakes(() => Read(folder, isDraft, mistakes, output)));
        mistakes.AddRange(FileStamp.FilesIn(folder).Where(IsMisnamed).Select(file => new Mistake(file, 1, "Nobody reads this file: some program has added \".txt\" to its name.")));
        mistakes.AddRange(BookPictures.FindBroken(folder));

        foreach (var mistake in mistakes) output.WriteLine(mistake);
        // The exit code is 0 only for an empty list; a chapter's slips count as much as errors do.
        return mistakes.Count == 0 ? 0 : 1;
    }

    /// <summary>As "1.story.txt" is, which many computers show as "1.story".</summary>
    private static bool IsMisnamed(string file) => file.EndsWith(".story.txt", StringComparison.Ordinal) || file.EndsWith(".talk.txt", StringComparison.Ordinal);

    private static void Read(string folder, bool isDraft, List<Mistake> mistakes, TextWriter output)
    {
        var book = CompiledBook.FromFolder(folder);
        foreach (var chapter in book.Chapters)
        {
            // Answers are nodes of the same kind as spoken lines, and one that is laid out for
            // several cases counts once for each.
            var lines = chapter.Nodes.Count(node => node.Kind == NodeKind.DialogueFragment);
            output.WriteLine($"Chapter {chapter.Number}: {lines} lines and answers, {chapter.Places.Count} places, {chapter.People.Count} people.");
            mistakes.AddRange(chapter.Slips);
        }

        var read = book.Chapters.Select(chapter => $"{chapter.Number}.story");
        // With chapters 1 and 2 compiled, a stray "4.story" is reported here, as its name matches
        // no chapter number.
        foreach (var file in Directory.GetFiles(Path.Combine(folder, "chapters"), "*.story").Where(file => !read.Contains(Path.GetFileName(file))))
            mistakes.Add(new Mistake(file, 1, "Nobody reads this file: chapters are called 1.story, 2.story and so on, without a gap."));

        foreach (var companion in Companion.FindIn(LibraryBook.Read(folder), mistakes))
            output.WriteLine($"Topics of {companion.Person.Name}: {companion.Topics.Count(topic => topic.Kind == TopicKind.Ask)}.");

        var missing = book.Nameless.Concat(BookPictures.FindMissing(book)).ToList();
        // A draft gets only the number of missing things, which leaves the exit code alone;
        // otherwise each becomes a mistake.
        if (!isDraft) mistakes.AddRange(missing);
        else if (missing.Count > 0) output.WriteLine($"Pictures, sounds and names of answers still missing: {missing.Count}.");
    }
}
