using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>One text in all languages of a book, in the book's order.</summary>
internal sealed partial record Wording(IReadOnlyList<string> Texts)
{
    /// <summary>Some word depends on whether the hero is a woman or a man: "{she|he}".</summary>
    public bool DependsOnHero => Texts.Any(text => Alternatives().IsMatch(text));

    public static Wording Read(SourceLine line, string text, int languages)
    {
        var texts = Separator().Split(text).Select(part => part.Trim()).ToArray();
        if (text.Length == 0) return new Wording([.. Enumerable.Repeat("", languages)]);
        if (texts.Length != languages)
            throw line.Mistake($"This text is given in {texts.Length} languages, but the book has {languages}. Separate them with \" | \".");
        if (texts.Any(string.IsNullOrEmpty))
            throw line.Mistake("A translation is missing.");
        if (texts.Any(part => Alternatives().Replace(part, "").AsSpan().ContainsAny('{', '}')))
            throw line.Mistake("Curly brackets hold two forms, hers and his, as in \"{she|he}\".");
        return new Wording(texts);
    }

    public Wording For(bool woman) =>
        new([.. Texts.Select(text => Alternatives().Replace(text, match => match.Groups[woman ? 1 : 2].Value))]);

    [GeneratedRegex(@"\{([^{}|]*)\|([^{}|]*)\}")]
    private static partial Regex Alternatives();

    /// <summary>A bar between languages; the bar inside of curly brackets belongs to the text.</summary>
    [GeneratedRegex(@"\|(?![^{}]*\})")]
    private static partial Regex Separator();
}
