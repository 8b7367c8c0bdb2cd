using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Talks;

/// <summary>A character of a book who also talks outside of it.</summary>
/// <param name="Status">What the character is doing at the moment.</param>
/// <param name="KnowsStrangers">Talks with players who haven't begun the book.</param>
/// <param name="After">How many chapters the others must have finished.</param>
internal sealed record Companion(LibraryBook Book, Person Person, Wording Status, bool KnowsStrangers, int After, IReadOnlyList<Topic> Topics)
{
    /// <summary>As in "harbor/Maud".</summary>
    public string Id => $"{Book.Facts.Id}/{Person.Name}";

    /// <summary>In the order in which book.txt names them.</summary>
    /// <param name="mistakes">Takes those of the talks. Whoever has one there is silent.</param>
    public static IReadOnlyList<Companion> FindIn(LibraryBook book, List<Mistake> mistakes)
    {
        var people = new List<Companion>();
        var folder = Path.Combine(book.Folder, "talks");
        foreach (var file in Directory.Exists(folder) ? Directory.GetFiles(folder, "*.talk") : [])
            mistakes.AddRange(Sources.FindMistakes(() => people.Add(TalkReader.Read(book, file))));
        return [.. people.OrderBy(companion => book.Facts.People.ToList().IndexOf(companion.Person))];
    }

    public Topic? Find(string? key) => WithReplies(Topics).FirstOrDefault(topic => topic.Key == key);

    /// <summary>The name by which a player owns what has been paid for, as in "harbor/Maud/secret".</summary>
    public string NameOf(Topic topic) => $"{Id}/{topic.Key}";

    public IEnumerable<string> BoughtIn(Talk talk) => WithReplies(Topics).Where(topic => topic.Price > 0 && talk.Heard.Contains(topic.Key)).Select(NameOf);

    /// <summary>Whoever has talked with the player goes on, also when all stories begin anew: what was paid for there has to stay in reach.</summary>
    /// <param name="reader">Null for a player who hasn't begun the book.</param>
    /// <param name="talk">Null when there was none yet.</param>
    public bool TalksWith(Reader? reader, Talk? talk) => KnowsStrangers || reader?.Finished >= After || talk is { Heard.Count: > 0 };

    private static IEnumerable<Topic> WithReplies(IEnumerable<Topic> topics) => topics.SelectMany(topic => WithReplies(topic.Replies).Prepend(topic));
}
