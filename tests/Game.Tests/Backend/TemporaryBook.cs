using Velmora.Backend.Books;

namespace Velmora.Game.Tests.Backend;

/// <summary>A book with one chapter and one language.</summary>
internal sealed class TemporaryBook
{
    private readonly string _root = TemporaryFolders.Create();

    public string Folder => Path.Combine(_root, "tale");

    public CompiledBook Compile(string story)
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
            """);
        File.WriteAllText(Path.Combine(Folder, "chapters", "1.story"), story);
        return CompiledBook.FromFolder(Folder);
    }
}
