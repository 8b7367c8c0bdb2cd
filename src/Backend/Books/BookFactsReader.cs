/*
 * Reads book.txt into BookFacts and stops at the first mistake. The constructor files each top
 * line under its key, and ReadFacts then takes the known keys out one by one. Whatever is left
 * must look like a setting of the reading screen, or it is reported as unknown. The languages are
 * read first, because every wording needs one text for each of them.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>Reads book.txt.</summary>
internal sealed partial class BookFactsReader
{
    /// <summary>
    /// Holds the lines nobody has taken yet. Case doesn't matter, so "Title:" and "title:" count as
    /// the same key twice.
    /// </summary>
    private readonly Dictionary<string, SourceLine> _lines = new(StringComparer.OrdinalIgnoreCase);
    /// <summary>
    /// Stands in for the place of a mistake that has no line of its own, such as a missing key, and
    /// of people who aren't declared in the file.
    /// </summary>
    private readonly SourceLine _top;
    /// <summary>
    /// Empty until ReadFacts has read the languages; Nothing, Text and ReadPeople depend on its
    /// count.
    /// </summary>
    private IReadOnlyList<Language> _languages = [];

    private BookFactsReader(string file, IReadOnlyList<SourceLine> lines)
    {
        _top = new SourceLine(file, 1, "");
        foreach (var line in lines)
        {
            if (!line.Text.Contains(':')) throw line.Mistake("A line here is a name, a colon and a value.");
            if (!_lines.TryAdd(Key(line), line)) throw line.Mistake($"\"{Key(line)}\" stands here twice.");
        }
    }

    /// <summary>
    /// The folder's name becomes the book's id. A separator at the end is cut off first, since
    /// "ember/" would otherwise give an empty name.
    /// </summary>
    public static BookFacts Read(string folder)
    {
        var id = Path.GetFileName(Path.TrimEndingDirectorySeparator(folder));
        var file = Path.Combine(folder, "book.txt");
        if (!File.Exists(file)) throw new BookException(new Mistake(file, 1, "A book needs this file."));
        if (!BookId().IsMatch(id)) throw new BookException(new Mistake(file, 1, $"The folder's name \"{id}\" may only hold small letters, digits and \"_\"."));
        return new BookFactsReader(file, SourceLine.ReadFile(file)).ReadFacts(id);
    }

    private BookFacts ReadFacts(string id)
    {
        var languagesLine = Take("languages") ?? throw _top.Mistake("\"languages\" is missing.");
        _languages = [.. Names(languagesLine).Select(name =>
            Language.Find(name) ?? throw languagesLine.Mistake($"There is no language \"{name}\". Known are {string.Join(", ", Language.All.Select(language => language.EnglishName))}."))];
        // An empty value gives no languages, and a language named twice would need two texts for
        // the same readers.
        if (_languages.Count == 0 || _languages.Distinct().Count() < _languages.Count) throw languagesLine.Mistake("Name each language of the book once.");

        // Places come before the other facts because the intro is looked up among them. ReadPlaces
        // gives at least one, so the first can serve when there is no intro line.
        var places = ReadPlaces();
        var intro = Take("intro");
        // Each known key must be taken somewhere before the check below. A new key that isn't
        // taken here would be reported as unknown, or pass for a setting if it began with a
        // capital letter.
        var facts = new BookFacts
        {
            Id = id,
            Languages = _languages,
            Title = NeededText("title"),
            About = NeededText("about"),
            Author = Text("author") ?? Nothing,
            Tags = Names(Take("tags")),
            TwoHeroes = ReadHero(),
            HeroName = Text("hero name") ?? Nothing,
            Skins = Names(Take("skins")),
            Hairs = Number(Take("hairs"), 0),
            People = ReadPeople(),
            Places = places,
            Intro = intro is null
                ? places[0]
                : places.FirstOrDefault(place => place.Name == Value(intro)) ?? throw intro.Mistake($"\"{Value(intro)}\" is none of the places."),
            Currencies = ReadCounters("currencies"),
            Karma = ReadKarma(),
            Numbers = ReadCounters("numbers"),
            IsNew = IsYes("new"),
            IsFullFigure = IsYes("full figure"),
            HasBuiltInLook = IsYes("built-in look"),
        };

        // Technical names begin with a capital letter and hold no blank; all other keys are used up by now.
        var unknown = _lines.Values.FirstOrDefault(line => !char.IsAsciiLetterUpper(line.Text[0]) || Key(line).Contains(' '));
        if (unknown is not null) throw unknown.Mistake($"\"{Key(unknown)}\" is not known here.");
        // The lines that are left, such as "UITextBlockFontSize: 40", go on unread; the writer of
        // the documents checks their names and values.
        return facts with { Screws = [.. _lines.Values] };
    }

    /// <summary>
    /// One empty text for each language, so that an absent wording can be indexed like any other.
    /// </summary>
    private Wording Nothing => new([.. Enumerable.Repeat("", _languages.Count)]);

    private bool ReadHero()
    {
        var line = Take("hero");
        if (line is null) return false;
        return Value(line) == "woman or man" ? true : throw line.Mistake("Write \"hero: woman or man\", or leave the line out.");
    }

    /// <summary>
    /// The hero and the narrator are always there and come first. As their names are already in the
    /// list, a declared person called "Hero" is refused as a duplicate.
    /// </summary>
    private IReadOnlyList<Person> ReadPeople()
    {
        var people = new List<Person>
        {
            new("Hero", BookFacts.Hero, Nothing, _top),
            new("", BookFacts.Narrator, Nothing, _top),
        };
        foreach (var line in Take("people")?.Children ?? [])
        {
            var match = PersonLine().Match(line.Text);
            if (!match.Success) throw line.Mistake("Write a person as \"Name: shown name\", or \"Name (pictures): shown name\".");
            var name = match.Groups["name"].Value;
            if (people.Any(person => person.Name == name)) throw line.Mistake($"There are two people called \"{name}\".");
            // "Stranger (Tomas): A stranger" uses the pictures of Tomas; without brackets the name
            // itself must do as the name of the pictures. Names must differ, keys may repeat.
            var key = match.Groups["key"].Success ? match.Groups["key"].Value : name;
            if (!Vocabulary.IsName(key)) throw line.Mistake($"The pictures of \"{name}\" need a name of Latin letters, digits and \"_\": write it in brackets.");
            people.Add(new Person(name, key, Wording.Read(line, match.Groups["shown"].Value, _languages.Count), line));
        }

        return people;
    }

    /// <summary>
    /// Each line is a name and, after the colon, a sound. "cellar:" is a place in silence, which is
    /// why an empty word skips the check.
    /// </summary>
    private List<Place> ReadPlaces()
    {
        var lines = Take("places")?.Children ?? [];
        if (lines.Count == 0) throw _top.Mistake("A book needs at least one of \"places\".");
        return [.. lines.Select((line, i) =>
        {
            var name = Key(line);
            var sound = Value(line);
            foreach (var word in (string[])[name, sound])
            {
                if (word.Length > 0 && !Vocabulary.IsName(word))
                    throw line.Mistake($"\"{word}\" is the name of a file: use Latin letters, digits and \"_\".");
            }

            return new Place(i + 1, name, sound, line);
        })];
    }

    /// <summary>
    /// A line without a value starts at 0. The key tells CheckName whether the names are those of
    /// currencies or of plain numbers.
    /// </summary>
    private IReadOnlyList<Counter> ReadCounters(string key) =>
        [.. (Take(key)?.Children ?? []).Select(line => new Counter(Vocabulary.CheckName(line, Key(line), isCurrency: key == "currencies"), Number(line, 0)))];

    /// <summary>
    /// Without the line there is no karma at all. With only a name it starts at 0, ends at 10, and
    /// is bad below 3 and good above 7. Unknown children are refused, so a misspelt one can't
    /// quietly leave a default in place.
    /// </summary>
    private Karma? ReadKarma()
    {
        var line = Take("karma");
        if (line is null) return null;
        var name = Vocabulary.CheckName(line, Value(line), isCurrency: true);
        if (name.Length <= 4) throw line.Mistake("The name of the karma needs more than four letters.");

        var unknown = line.Children.FirstOrDefault(child => Key(child) is not ("start" or "top" or "bad below" or "good above"));
        if (unknown is not null) throw unknown.Mistake("What belongs to the karma is \"start:\", \"top:\", \"bad below:\" and \"good above:\".");

        int Part(string key, int otherwise) => Number(line.Children.FirstOrDefault(child => Key(child) == key), otherwise);
        return new Karma(name, Part("start", 0), Part("top", 10), Part("bad below", 3), Part("good above", 7));
    }

    /// <summary>
    /// Taking removes the line, so a key can be read only once: a second call finds nothing.
    /// </summary>
    private SourceLine? Take(string key) => _lines.Remove(key, out var line) ? line : null;

    private Wording? Text(string key) => Take(key) is { } line ? Wording.Read(line, Value(line), _languages.Count) : null;

    /// <summary>
    /// Only the text of the first language must be there; an empty one is reported like a missing
    /// line.
    /// </summary>
    private Wording NeededText(string key) => Text(key) is { } text && text.Texts[0].Length > 0 ? text : throw _top.Mistake($"\"{key}\" is missing.");

    /// <summary>
    /// A missing line means no, and anything but the two exact words is a mistake.
    /// </summary>
    private bool IsYes(string key)
    {
        var line = Take(key);
        return line is not null && Value(line) switch
        {
            "yes" => true,
            "no" => false,
            _ => throw line.Mistake("Write \"yes\" or \"no\"."),
        };
    }

    /// <summary>
    /// A missing line and an empty value both give the default; text that is no whole number, or
    /// too large for an int, is a mistake.
    /// </summary>
    private static int Number(SourceLine? line, int otherwise)
    {
        if (line is null || Value(line).Length == 0) return otherwise;
        return int.TryParse(Value(line), NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw line.Mistake($"\"{Value(line)}\" is not a number.");
    }

    /// <summary>
    /// Empty parts are dropped: "a, , b" gives two names, and an empty value gives none.
    /// </summary>
    private static IReadOnlyList<string> Names(SourceLine? line) =>
        line is null ? [] : Value(line).Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    internal static string Key(SourceLine line) => line.Text.Split(':', 2)[0].Trim();

    /// <summary>
    /// Only the first colon divides, so "title: Night: part two" keeps "Night: part two". A line
    /// without a colon has an empty value.
    /// </summary>
    internal static string Value(SourceLine line) => line.Text.Split(':', 2) is [_, var value] ? value.Trim() : "";

    [GeneratedRegex("^[a-z0-9_]+$")]
    private static partial Regex BookId();

    /// <summary>
    /// The brackets may be missing, but something must follow the colon. The name stops before a
    /// bracket, a colon or a bar.
    /// </summary>
    [GeneratedRegex(@"^(?<name>[^:()|]+?)\s*(\((?<key>[^)]+)\))?\s*:\s*(?<shown>.+)$")]
    private static partial Regex PersonLine();
}
