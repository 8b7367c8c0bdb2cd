namespace Velmora.Backend.Books;

/// <summary>What book.txt says about a book.</summary>
internal sealed record BookFacts
{
    public const string Hero = "Main";
    public const string Narrator = "Teller";

    public required string Id { get; init; }
    public required IReadOnlyList<Language> Languages { get; init; }
    public required Wording Title { get; init; }
    public required Wording About { get; init; }
    public required Wording Author { get; init; }
    public IReadOnlyList<string> Tags { get; init; } = [];

    public bool TwoHeroes { get; init; }
    public required Wording HeroName { get; init; }
    public IReadOnlyList<string> Skins { get; init; } = [];
    public int Hairs { get; init; }

    public required IReadOnlyList<Person> People { get; init; }
    public required IReadOnlyList<Place> Places { get; init; }
    public required Place Intro { get; init; }

    public IReadOnlyList<Counter> Currencies { get; init; } = [];
    public Karma? Karma { get; init; }
    public IReadOnlyList<Counter> Numbers { get; init; } = [];

    public bool IsNew { get; init; }
    public bool IsFullFigure { get; init; }
    public bool HasBuiltInLook { get; init; }

    /// <summary>Settings of the reading screen that the book changes, by their technical names.</summary>
    public IReadOnlyList<SourceLine> Screws { get; init; } = [];

    /// <summary>Which of a wording's texts somebody reads; the first where the book lacks their languages.</summary>
    /// <param name="codes">As in "uk", "ru", "en", the favourite first.</param>
    public int LanguageFor(params IReadOnlyList<string> codes)
    {
        var ours = Languages.Select(language => language.Code).ToList();
        return codes.Select(code => ours.IndexOf(code)).FirstOrDefault(place => place >= 0);
    }
}

/// <param name="Name">How the story's sources call the person.</param>
/// <param name="Key">The name of the pictures, which several people may share: a stranger who is recognised later.</param>
/// <param name="Line">Where the person is declared, to tell about missing pictures.</param>
internal sealed record Person(string Name, string Key, Wording ShownName, SourceLine Line)
{
    /// <summary>Is only seen, without a name, while the narrator tells.</summary>
    public bool IsSilent { get; init; }

    public string NodeId => (IsSilent ? "seen." : "person.") + (HasPicture ? Name : Key);
    public bool HasPicture => Key != BookFacts.Narrator;
    public bool IsSinglePicture => Key.StartsWith("Sec_", StringComparison.Ordinal);
}

/// <param name="Number">Counted from 1, in the order of book.txt.</param>
/// <param name="Sound">What is heard there; empty for silence.</param>
/// <param name="Line">Where the place is declared, to tell about a missing picture.</param>
internal sealed record Place(int Number, string Name, string Sound, SourceLine Line)
{
    public string NodeId => "place." + Name;
}

internal sealed record Counter(string Name, int Start);

internal sealed record Karma(string Name, int Start, int Top, int BadBelow, int GoodAbove);
