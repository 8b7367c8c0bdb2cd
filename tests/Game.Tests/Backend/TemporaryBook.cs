/*
 * Writes a small book into a temporary folder and compiles it, for tests that only want to supply
 * the text of chapters. The book has fixed people, places and numbers, so chapters can refer to
 * Tomas, quay and roof without declaring them.
 */
using Velmora.Backend.Books;

namespace Velmora.Game.Tests.Backend;

/// <summary>A book with one chapter and one language.</summary>
internal sealed class TemporaryBook
{
    private readonly string _root = TemporaryFolders.Create();

    public string Folder => Path.Combine(_root, "tale");

    /// <summary>
    /// The chapters are numbered from 1 in the order given. A second call overwrites files of the
    /// same number but removes none, so fewer chapters than before leave the later ones in place.
    /// </summary>
    public CompiledBook Compile(params string[] chapters)
    {
        Directory.CreateDirectory(Path.Combine(Folder, "chapters"));
        File.WriteAllText(Path.Combine(Folder, "book.txt"), """
            languages: English
            title: A Tale
            about: Short.
            hero: woman or man
            people:
              Tomas: Tomas
            places:
              quay:
              roof:
            numbers:
              Tomas: 0
            """);
        foreach (var (place, chapter) in chapters.Index()) File.WriteAllText(Path.Combine(Folder, "chapters", $"{place + 1}.story"), chapter);
        return CompiledBook.FromFolder(Folder);
    }
}
