using System.Globalization;
using System.Text.RegularExpressions;
using Velmora.Backend.Books;

namespace Velmora.Backend.Services.Sections;

/// <summary>
/// A series in which people of the books speak. It plays on over its author's slips: a line that makes no sense is left out, and who has
/// no pictures is only heard.
/// </summary>
/// <param name="People">By name: the book, the person and what they wear, or one picture for a small part.</param>
/// <param name="Slips">What its author should mend.</param>
internal sealed partial record WebSeries(IReadOnlyDictionary<string, string[]> People, IReadOnlyList<WebSeries.Episode> Episodes, IReadOnlyList<Mistake> Slips)
{
    /// <exception cref="BookException">There is nothing to play.</exception>
    public static WebSeries Read(SiteText text)
    {
        var (people, episodes, slips) = (new Dictionary<string, string[]>(), new List<Episode>(), new List<Mistake>());
        foreach (var person in text["cast"].Split(',', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            if (CastPerson().Match(person) is { Success: true } known) people[known.Groups["name"].Value] = known.Groups["pictures"].Value.Split('/');
            else Note(text.Mistake("cast", $"Write who speaks as \"Name BOOK/PERSON/OUTFIT\", not as \"{person}\"."));
        }

        var lines = text.Body.Split('\n');
        if (Array.FindIndex(lines, line => line.Length > 0) is >= 0 and var first && !IsTitle(lines[first])) Note(text.Mistake(first, "A series begins with \"# Episode\"."));
        foreach (var (number, line) in lines.Index())
        {
            if (IsTitle(line)) episodes.Add(new Episode(WebPages.KeepTogether(line[2..]), []));
            else if (line.Length == 0 || episodes.Count == 0) continue;
            else if (SceneLine().Match(line) is { Success: true } scene) episodes[^1].Lines.Add(new Line(Scene: scene.Groups["scene"].Value.Split(' ')));
            else if (SpokenLine().Match(line) is { Success: true } spoken) Speak(number, spoken.Groups["name"].Value, spoken.Groups["mood"].Value, spoken.Groups["words"].Value);
            else Note(text.Mistake(number, "A line is \"Name (mood): text\", \": told\", \"scene BOOK/PLACE SOUND MUSIC\" or \"# Episode\"."));
        }

        if (episodes.Exists(episode => episode.Lines.Count > 0)) return new WebSeries(people, episodes, slips);
        Note(text.Mistake(0, "There is no line that can be played."));
        throw new BookException(slips);

        void Note(BookException slip) => slips.AddRange(slip.Mistakes);

        void Speak(int number, string name, string mood, string words)
        {
            if (name.Length > 0 && !people.ContainsKey(name)) Note(text.Mistake(number, $"\"cast\" names nobody called \"{name}\". Moods are angry, happy, sad and surprised."));
            episodes[^1].Lines.Add(new Line(name, mood.Length > 0 ? CultureInfo.InvariantCulture.TextInfo.ToTitleCase(mood.ToLowerInvariant()) : "Standart", WebPages.KeepTogether(words)));
        }
    }

    private static bool IsTitle(string line) => line.StartsWith("# ", StringComparison.Ordinal);

    [GeneratedRegex(@"^(?<name>[^/:]+) (?<pictures>[^\s/]+/[^\s;]+)$")]
    private static partial Regex CastPerson();

    [GeneratedRegex(@"^scene (?<scene>[^\s/]+/[^\s/]+( \S+){0,2})$")]
    private static partial Regex SceneLine();

    /// <summary>Any other brackets belong to the name.</summary>
    [GeneratedRegex(@"^(?<name>.*?)(?: \((?<mood>angry|happy|sad|surprised)\))?:(?: (?<words>.*))?$", RegexOptions.IgnoreCase)]
    private static partial Regex SpokenLine();

    public sealed record Episode(string Title, List<Line> Lines);

    /// <param name="Name">Empty for what is told.</param>
    /// <param name="Mood">As pictures of faces are called.</param>
    /// <param name="Scene">The place, its sound and its music. Nothing else belongs to such a line.</param>
    public sealed record Line(string Name = "", string Mood = "", string Words = "", string[]? Scene = null);
}
