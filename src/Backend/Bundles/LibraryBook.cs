using Velmora.Backend.Books;

namespace Velmora.Backend.Bundles;

/// <summary>What the catalog needs to know of a book, found without compiling its story.</summary>
internal sealed record LibraryBook(string Folder, BookFacts Facts, BookVersions Versions, int ChapterCount)
{
    public static LibraryBook Read(string folder)
    {
        var chapters = 0;
        while (File.Exists(Path.Combine(folder, "chapters", $"{chapters + 1}.story"))) chapters++;
        return new LibraryBook(folder, BookFactsReader.Read(folder), BookVersions.Of(new BookFolder(folder)), chapters);
    }
}
