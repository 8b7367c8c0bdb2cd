namespace Velmora.Backend.Books;

/// <summary>
/// By which names readers own what they have bought. An answer's own name outlives every change of the book. Saves from before
/// answers had one call them otherwise, which bought.txt remembers.
/// </summary>
internal sealed class OwnedAnswers(string book, string folder)
{
    private readonly List<SourceLine> _former = File.Exists(FileIn(folder)) ? [.. SourceLine.ReadFile(FileIn(folder))] : [];
    private readonly List<Answer> _answers = [];

    public static string FileIn(string folder) => Path.Combine(folder, "bought.txt");

    /// <returns>What a save may say of the answer once it is bought. The first is what it says from now on.</returns>
    /// <param name="otherwise">The name of an answer that its author has given none.</param>
    public IReadOnlyList<Receipt> Add(Answer answer, string otherwise)
    {
        if (answer.Name is { } name && _answers.Exists(other => other.Name == name))
            throw answer.Line.Mistake($"Two answers are called \"{name}\": whoever buys one would own both.");
        _answers.Add(answer);

        var former = _former.Where(line => BookFactsReader.Key(line) == answer.Name)
            .SelectMany(line => BookFactsReader.Value(line).Split(',', StringSplitOptions.TrimEntries).Select(text => ReadFormer(line, text)))
            .ToList();
        return former.Count > 0 ? former : [new(book, answer.Name ?? otherwise, 0)];
    }

    /// <summary>Answers without a name, and names without an answer.</summary>
    public IEnumerable<Mistake> FindNameless()
    {
        foreach (var answer in _answers.Where(answer => answer.Name is null))
            yield return new(answer.Line.File, answer.Line.Number, "Readers will own this answer by its name, so give it one that stays: [10 hearts as NAME].");
        foreach (var line in _former.Where(line => _answers.TrueForAll(answer => answer.Name != BookFactsReader.Key(line))))
            yield return new(line.File, line.Number, $"Readers own \"{BookFactsReader.Key(line)}\", but no answer is called so any more. If it is still there, give it back its name; if not, remove this line.");
    }

    private Receipt ReadFormer(SourceLine line, string text) =>
        text.Split('/') is [var root, var number] && int.TryParse(number, out var choice) ? new(book, root, choice) : throw line.Mistake($"\"{text}\" isn't what a save calls an answer.");
}

/// <summary>A bought answer in a reader's save.</summary>
/// <param name="RootID">The answer's name; earlier that of its question.</param>
/// <param name="Choice">Earlier the answer's position.</param>
internal sealed record Receipt(string BookID, string RootID, int Choice);
