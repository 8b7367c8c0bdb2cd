using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>The names that a book's story may use, and the game's variables behind them.</summary>
internal sealed partial class Vocabulary
{
    public const string Gender = "General.Gender";

    /// <summary>The player's own money, as the game's variable below "Currency." is called.</summary>
    public const string Hearts = "Premium";

    /// <summary>The game finds these words anywhere in a statement, so no name may hold one.</summary>
    private static readonly string[] Reserved =
        ["Checkpoint", "Restart", "END", "pname", "Actions", "Currency", "Remember", "Cards", "Location", "Music", "Premium", "Keys"];

    private readonly BookFacts _book;
    private readonly Dictionary<string, Variable> _byName = [];
    private readonly List<Variable> _silent = [];

    public Vocabulary(BookFacts book)
    {
        _book = book;
        Name("tickets", new("Currency", "Keys", 0));
        Name("hearts", new("Currency", Hearts, 0));
        foreach (var currency in book.Currencies) Name(currency.Name, new("Currency", Capital(currency.Name), currency.Start));
        if (book.Karma is { } karma) Name(karma.Name, new("Currency", Capital(karma.Name), karma.Start));
        foreach (var number in book.Numbers) Name(number.Name, new("Numbers", number.Name, number.Start));

        _silent.Add(new("General", "Gender", 0));
        _silent.Add(new("Location", "loc", 0));
        _silent.Add(new("Actions", "OpenWardrobe", 0, IsTruth: true));
        _silent.Add(new("Remember", "Notice", 0, IsTruth: true));
        foreach (var music in (string[])["Adventure", "Romance", "Drama", "Battle", "Fear", "Silence"])
            _silent.Add(new("Music", music, 0, IsTruth: true));
        foreach (var key in book.People.Where(person => person.HasPicture && !person.IsSinglePicture).Select(person => person.Key).Distinct())
            _silent.Add(new("Clothes", key, 0));
    }

    public IEnumerable<Variable> Variables => _byName.Values.Concat(_silent);

    /// <summary>Facts and cards are declared by the lines that make them true, anywhere in the book.</summary>
    public void Learn(IEnumerable<SourceLine> lines)
    {
        foreach (var line in lines)
        {
            if (line.FirstWord is "remember" or "note" && !_byName.ContainsKey(line.AfterFirstWord))
            {
                // The game looks for the karma's name in conditions, to tell readers that it had a say.
                if (_book.Karma is { } karma && line.AfterFirstWord.Contains(karma.Name, StringComparison.OrdinalIgnoreCase))
                    throw line.Mistake($"The name of a fact can't hold the name of the karma, \"{karma.Name}\".");
                Name(CheckName(line, line.AfterFirstWord), new("Facts", line.AfterFirstWord, 0, IsTruth: true));
            }
            else if (line.FirstWord == "card" && IsName(line.AfterFirstWord) && _silent.All(variable => variable.FullName != Card(_book.Id, line.AfterFirstWord)))
                _silent.Add(new("Cards", CardName(_book.Id, line.AfterFirstWord), 0, IsTruth: true));
            Learn(line.Children);
        }
    }

    public Variable Find(SourceLine line, string name) => _byName.TryGetValue(name, out var variable)
        ? variable
        : throw line.Mistake($"Nothing is called \"{name}\". Numbers and currencies are declared in book.txt, facts by \"remember\" or \"note\".");

    /// <summary>The name by which answers call a currency in their price or condition.</summary>
    public string Currency(SourceLine line, string name)
    {
        var variable = Find(line, name);
        return variable.Namespace == "Currency" ? variable.Name : throw line.Mistake($"\"{name}\" is no currency of the book.");
    }

    public Person Person(SourceLine line, string name) => _book.People.FirstOrDefault(person => person.Name == name) ?? throw Nobody(line, name);

    /// <param name="text">The name, or a line that begins with it.</param>
    public static BookException Nobody(SourceLine line, string text) =>
        line.Mistake($"Nobody is called \"{text.Split(':', '(')[0].Trim()}\". People are declared in book.txt.");

    public Place Place(SourceLine line, string name) => _book.Places.FirstOrDefault(place => place.Name == name)
        ?? throw line.Mistake($"There is no place \"{name}\". Places are declared in book.txt.");

    /// <summary>The key of a card. It holds the book's id, since the player's collection has cards of all books.</summary>
    public static string Card(string bookId, string name) => $"Cards.{CardName(bookId, name)}";

    public static bool IsName(string name) => NamePattern().IsMatch(name);

    /// <param name="isCurrency">The game writes it with a capital.</param>
    public static string CheckName(SourceLine line, string name, bool isCurrency = false)
    {
        if (!IsName(name)) throw line.Mistake($"\"{name}\" can't be a name: use Latin letters, digits and \"_\", beginning with a letter.");
        var reserved = Array.Find(Reserved, word => (isCurrency ? Capital(name) : name).Contains(word, StringComparison.Ordinal));
        return reserved is null ? name : throw line.Mistake($"\"{name}\" holds the word \"{reserved}\", which has a meaning of its own.");
    }

    private void Name(string name, Variable variable) => _byName[name] = variable;

    private static string CardName(string bookId, string name) => $"{bookId}_{name}";

    private static string Capital(string name) => char.ToUpperInvariant(name[0]) + name[1..];

    [GeneratedRegex("^[A-Za-z][A-Za-z0-9_]*$")]
    private static partial Regex NamePattern();
}

/// <summary>A variable of the story; a truth is 1 or 0.</summary>
internal sealed record Variable(string Namespace, string Name, int Start, bool IsTruth = false)
{
    public string FullName => $"{Namespace}.{Name}";

    /// <summary>Not the story's, but what the player has in the whole game.</summary>
    public bool IsPlayers => FullName is "Currency.Keys" or $"Currency.{Vocabulary.Hearts}";
}
