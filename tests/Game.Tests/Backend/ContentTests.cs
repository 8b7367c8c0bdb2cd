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
        _ = Companion.FindIn(LibraryBook.Read(folder)).ToArray();
    }
}
