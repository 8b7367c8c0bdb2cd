using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>"Tomas (happy): You came back."</summary>
internal sealed partial record Spoken(Person Speaker, Mood Mood, Wording Text, bool IsTimed = false)
{
    /// <summary>What the largest text plate holds.</summary>
    private const int MostLetters = 220;

    public static Spoken? TryRead(SourceLine line, string text, BookFacts book, Vocabulary words)
    {
        var match = Pattern().Match(text);
        if (!match.Success) return null;

        var name = match.Groups["name"].Value;
        if (book.People.All(person => person.Name != name)) return null;

        var mood = match.Groups["mood"] switch
        {
            { Success: false } => Mood.Calm,
            { Value: "angry" } => Mood.Angry,
            { Value: "happy" } => Mood.Happy,
            { Value: "sad" } => Mood.Sad,
            { Value: "surprised" } => Mood.Surprised,
            var other => throw line.Mistake($"\"{other.Value}\" is no mood. Moods are angry, happy, sad and surprised."),
        };
        var wording = Wording.Read(line, match.Groups["text"].Value, book.Languages.Count);
        if (wording.Texts.Any(shown => shown.Length > MostLetters)) throw line.Mistake($"This is longer than {MostLetters} letters: split it into two lines.");
        if (wording.DependsOnHero && !book.TwoHeroes) throw line.Mistake("Words in curly brackets need \"hero: woman or man\" in book.txt.");
        return new Spoken(words.Person(line, name), mood, wording);
    }

    public static Spoken ReadQuestion(SourceLine line, BookFacts book, Vocabulary words)
    {
        const string timed = "[timed]";
        var text = line.Text[1..].Trim();
        var isTimed = text.StartsWith(timed, StringComparison.Ordinal);
        var question = TryRead(line, isTimed ? text[timed.Length..].Trim() : text, book, words)
            ?? throw line.Mistake("After \"?\" stands who asks, a colon and the question. Without a name, the narrator asks.");
        return question with { IsTimed = isTimed };
    }

    [GeneratedRegex(@"^(?<name>[^:()|]*?)\s*(?:\((?<mood>[^)]*)\))?\s*:\s*(?<text>.*)$")]
    private static partial Regex Pattern();
}
