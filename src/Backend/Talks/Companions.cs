using System.Collections.Concurrent;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;
using Velmora.Engine;

namespace Velmora.Backend.Talks;

/// <summary>All characters that talk outside of their books. A book is read anew when its talks have changed.</summary>
internal sealed class Companions(string booksFolder)
{
    private readonly ConcurrentDictionary<string, (string Stamp, IReadOnlyList<Companion> People)> _known = new();

    public IEnumerable<Companion> All => Directory.Exists(booksFolder) ? Directory.EnumerateDirectories(booksFolder).Order(StringComparer.Ordinal).SelectMany(In) : [];

    /// <param name="id">As in "harbor/Pip".</param>
    public Companion? Find(string id) => All.FirstOrDefault(companion => companion.Id == id);

    /// <summary>Nobody while a talk of the book holds a mistake.</summary>
    private IReadOnlyList<Companion> In(string folder)
    {
        var facts = Path.Combine(folder, "book.txt");
        var talks = FileStamp.FilesIn(Path.Combine(folder, "talks")).ToArray();
        if (talks.Length == 0 || !File.Exists(facts)) return [];
        var stamp = FileStamp.Of(folder, [facts, .. talks]);
        if (_known.TryGetValue(folder, out var known) && known.Stamp == stamp) return known.People;

        IReadOnlyList<Companion> people = [];
        try
        {
            people = [.. Companion.FindIn(LibraryBook.Read(folder))];
        }
        catch (BookException exception)
        {
            Log.Warning($"[Talks] {exception.Message}");
        }

        _known[folder] = (stamp, people);
        return people;
    }
}
