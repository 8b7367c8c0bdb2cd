/*
 * Checks the books in the repository's content folder, and the examples in its guide, with the
 * code that compiles books and reads their talks. Book folders that hold a book.txt become the
 * cases of one theory. The guide's examples are written into a temporary folder as a new book,
 * which then goes through BookCheck as a draft.
 */
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;
using Velmora.Backend.Talks;

namespace Velmora.Game.Tests.Backend;

/// <summary>The books that ship with the game.</summary>
public sealed class ContentTests
{
    public static TheoryData<string> Books =>
        [.. Directory.EnumerateDirectories(Path.Combine(TestContent.Repository, "content", "books"))
            .Where(folder => File.Exists(Path.Combine(folder, "book.txt")))
            .Select(folder => Path.GetFileName(folder))];

    [Theory]
    [MemberData(nameof(Books))]
    public void Every_book_is_free_of_mistakes(string id)
    {
        var folder = Path.Combine(TestContent.Repository, "content", "books", id);
        Assert.Empty(CompiledBook.FromFolder(folder).Nameless);
        var mistakes = new List<Mistake>();
        Companion.FindIn(LibraryBook.Read(folder), mistakes);
        Assert.Empty(mistakes);
    }

    [Fact]
    public void Whoever_copies_the_guide_s_examples_has_a_book_without_mistakes()
    {
        // The guide is cut at its bare fences, so prose and examples lie mixed in one array, and
        // Write picks an example by its opening words.
        var examples = File.ReadAllText(Path.Combine(TestContent.Repository, "content", "README.md")).Split("```\n");
        var folder = Path.Combine(TemporaryFolders.Create(), "mine");
        Write("book.txt", "languages:");
        Write("chapters/1.story", "title:", "wardrobe\n");
        Write("talks/Tomas.talk", "status:");

        var output = new StringWriter();
        // The collected output is the failure message, so a failing run shows the mistakes
        // themselves.
        Assert.True(BookCheck.Run(folder, isDraft: true, output) == 0, $"{output}");
        Assert.Empty(CompiledBook.FromFolder(folder).Nameless);

        void Write(string file, params string[] beginnings)
        {
            file = Path.Combine(folder, file);
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // First throws when no example begins this way, so rewording the start of an example
            // in the guide breaks this test. The chapter is joined from two examples, in the order
            // given.
            File.WriteAllLines(file, beginnings.Select(beginning => examples.First(example => example.StartsWith(beginning, StringComparison.Ordinal))));
        }
    }
}
