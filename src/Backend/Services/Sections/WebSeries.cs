using System.Text.RegularExpressions;

namespace Velmora.Backend.Services.Sections;

/// <summary>A series in which people of the books speak, as the page "series.html" plays it.</summary>
internal static partial class WebSeries
{
    /// <returns>Its lines; none for a quiet evening.</returns>
    /// <exception cref="Books.BookException">It holds a line that makes no sense, or one of somebody without pictures.</exception>
    public static string Read(SiteText text)
    {
        if (text["scene"].Length > 0) return "";

        var cast = text["cast"].Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(person => CastPerson().Match(person) is { Success: true } known
            ? known.Groups["name"].Value
            : throw text.Mistake("cast", $"Write who speaks as \"Name BOOK/PERSON/OUTFIT\", not as \"{person}\".")).Append("").ToHashSet();
        return string.Join('\n', text.Body.Split('\n').Select((line, number) => Read(line.Trim(), number)));

        string Read(string line, int number)
        {
            if (line.StartsWith("# ", StringComparison.Ordinal)) return "# " + WebPages.KeepTogether(line[2..]);
            if (number == 0) throw text.Mistake(number, "A series begins with \"# Episode\".");
            if (line.Length == 0 || SceneLine().IsMatch(line)) return line;
            if (SpokenLine().Match(line) is not { Success: true } spoken) throw text.Mistake(number, "A line is \"Name (mood): text\", \": told\", \"scene BOOK/PLACE SOUND MUSIC\" or \"# Episode\".");
            var name = spoken.Groups["name"].Value;
            if (!cast.Contains(name)) throw text.Mistake(number, $"\"cast\" names nobody called \"{name}\". Moods are angry, happy, sad and surprised.");
            return spoken.Groups["before"].Value + WebPages.KeepTogether(spoken.Groups["words"].Value);
        }
    }

    [GeneratedRegex(@"^(?<name>.+) [^\s/]+/\S+$")]
    private static partial Regex CastPerson();

    [GeneratedRegex(@"^scene [^\s/]+/[^\s/]+( \S+){0,2}$")]
    private static partial Regex SceneLine();

    /// <summary>Any other brackets belong to the name.</summary>
    [GeneratedRegex(@"^(?<before>(?<name>.*?)(?: \((?:angry|happy|sad|surprised)\))?:(?: |$))(?<words>.*)$")]
    private static partial Regex SpokenLine();
}
