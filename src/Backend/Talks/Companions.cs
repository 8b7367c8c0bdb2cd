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

    /// <param name="id">As in "harbor/Maud".</param>
    public Companion? Find(string id) => All.FirstOrDefault(companion => companion.Id == id);

    /// <summary>What a player has paid for in all talks.</summary>
    public IEnumerable<string> BoughtIn(PlayerTalks all) => All.SelectMany(companion => all.Talks.TryGetValue(companion.Id, out var talk) ? companion.BoughtIn(talk) : []);

    /// <summary>Without those whose talk holds a mistake.</summary>
    private IReadOnlyList<Companion> In(string folder)
    {
        var facts = Path.Combine(folder, "book.txt");
        var talks = FileStamp.FilesIn(Path.Combine(folder, "talks")).ToArray();
        if (talks.Length == 0 || !File.Exists(facts)) return [];
        if (Sources.ReadOrNull(() => FileStamp.Of(folder, [facts, .. talks])) is not { } stamp) return [];
        if (_known.TryGetValue(folder, out var known) && known.Stamp == stamp) return known.People;

        var mistakes = new List<Mistake>();
        if (Sources.ReadOrNull(() => Companion.FindIn(LibraryBook.Read(folder), mistakes)) is not { } people) return [];
        foreach (var mistake in mistakes) Log.Error($"{mistake}");
        _known[folder] = (stamp, people);
        return people;
    }
}
