/*
 * Parses a spoken line into speaker, person seen, mood and wording. TryRead returns null when the
 * text has no such form or its name belongs to nobody in the book; once the name is known, errors
 * are thrown as mistakes at the line. ReadQuestion strips the marks, hands the rest to TryRead and
 * turns its null into a mistake.
 */
using System.Text.RegularExpressions;

namespace Velmora.Backend.Books;

/// <summary>"Tomas (happy): You came back.", or "(Tomas, happy): He takes my bag.", which is told while we look at him.</summary>
/// <param name="Seen">Whom a told line says that we see; the narrator for nobody, null for whoever is there.</param>
/// <param name="Mood">Null where the line names none.</param>
internal sealed partial record Spoken(Person Speaker, Person? Seen, Mood? Mood, Wording Text, bool IsTimed = false)
{
    /// <summary>What the largest text plate holds.</summary>
    private const int MostLetters = 220;

    public static Spoken? TryRead(SourceLine line, string text, BookFacts book, Vocabulary words)
    {
        var match = Pattern().Match(text);
        if (!match.Success) return null;

        var name = match.Groups["name"].Value;
        if (book.People.All(person => person.Name != name)) return null;

        var speaker = words.Person(line, name);
        var brackets = match.Groups["brackets"].Value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).ToList();
        // A speaker with a picture keeps all brackets for the mood. Otherwise "nobody" yields the
        // speaker itself and a person's name that person; any other word yields null and stays in
        // the list as a mood.
        var seen = speaker.HasPicture || brackets.Count == 0 ? null
            : brackets[0] == "nobody" ? speaker
            : book.People.FirstOrDefault(person => person.Name == brackets[0]);
        if (seen is not null) brackets.RemoveAt(0);
        var wording = Wording.Read(line, match.Groups["text"].Value, book.Languages.Count);
        if (wording.Texts.Any(shown => shown.Length > MostLetters)) throw line.Mistake($"This is longer than {MostLetters} letters: split it into two lines.");
        if (wording.DependsOnHero && !book.TwoHeroes) throw line.Mistake("Words in curly brackets need \"hero: woman or man\" in book.txt.");
        // What is left is joined again, so "happy, sad" reaches ReadMood as one word and is
        // refused instead of losing a part.
        return new Spoken(speaker, seen, brackets.Count > 0 ? ReadMood(line, string.Join(", ", brackets)) : null, wording);
    }

    public static Spoken ReadQuestion(SourceLine line, BookFacts book, Vocabulary words)
    {
        const string timed = "[timed]";
        // Drops the first character unchecked, so the caller must have seen the question mark
        // there.
        var text = line.Text[1..].Trim();
        var isTimed = text.StartsWith(timed, StringComparison.Ordinal);
        if (isTimed) text = text[timed.Length..].Trim();
        var question = TryRead(line, text, book, words)
            ?? throw (text.Contains(':') ? Vocabulary.Nobody(line, text) : line.Mistake("After \"?\" stands who asks, a colon and the question. Without a name, the narrator asks."));
        return question with { IsTimed = isTimed };
    }

    private static Mood ReadMood(SourceLine line, string word) => word switch
    {
        "angry" => Books.Mood.Angry,
        "happy" => Books.Mood.Happy,
        "sad" => Books.Mood.Sad,
        "surprised" => Books.Mood.Surprised,
        "calm" => Books.Mood.Calm,
        _ => throw line.Mistake($"\"{word}\" is no mood. Moods are angry, happy, sad, surprised and calm."),
    };

    /// <summary>
    /// The name can't hold a colon, so the first colon outside the brackets ends it and later ones
    /// belong to the text.
    /// </summary>
    [GeneratedRegex(@"^(?<name>[^:()|]*?)\s*(?:\((?<brackets>[^)]*)\))?\s*:\s*(?<text>.*)$")]
    private static partial Regex Pattern();
}
