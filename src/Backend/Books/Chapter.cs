namespace Velmora.Backend.Books;

/// <summary>A compiled chapter, and whom and what it shows.</summary>
internal sealed record Chapter(int Number, StoryNode Start, StringTable Strings)
{
    public Wording? Title { get; set; }

    /// <summary>What the page at the chapter's end says of the next one.</summary>
    public Wording? Next { get; set; }

    public List<StoryNode> Nodes { get; } = [];
    public HashSet<Person> People { get; } = [];
    public HashSet<Place> Places { get; } = [];

    /// <summary>Cards by name, with the line that hands them out.</summary>
    public Dictionary<string, SourceLine> Cards { get; } = [];

    /// <summary>What its author should mend, though the chapter can be read.</summary>
    public List<Mistake> Slips { get; } = [];
}
