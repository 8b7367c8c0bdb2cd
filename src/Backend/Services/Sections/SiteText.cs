using System.Net;
using System.Text.RegularExpressions;

namespace Velmora.Backend.Services.Sections;

/// <summary>
/// A text of the website: lines with facts, as in "title: Echo", an empty line, and what is to be read. A folder has one for each
/// language, as "en.txt".
/// </summary>
internal sealed partial record SiteText(string Language, IReadOnlyDictionary<string, string> Facts, string Body)
{
    public string this[string fact] => Facts.GetValueOrDefault(fact, "");

    /// <summary>In the first of the reader's languages that is there.</summary>
    public static SiteText Read(string folder, IReadOnlyList<string> languages)
    {
        var language = languages.First(language => File.Exists(Path.Combine(folder, language + ".txt")));
        var parts = File.ReadAllText(Path.Combine(folder, language + ".txt")).ReplaceLineEndings("\n").Split("\n\n", 2);
        var facts = parts[0].Split('\n').Select(line => line.Split(": ", 2)).ToDictionary(fact => fact[0], fact => fact[1]);
        // A line that begins with a dash reads like somebody's words.
        return new SiteText(language, facts, parts[1].Trim().Replace(" —", "\u00a0—"));
    }

    /// <summary>The body for a web page. "# " begins a heading, and *this* is leaning.</summary>
    public string ToHtml() => string.Join('\n', Body.Split("\n\n").Select(paragraph =>
    {
        var text = Leaning().Replace(WebUtility.HtmlEncode(paragraph), "<i>$1</i>");
        return text.StartsWith("# ", StringComparison.Ordinal) ? $"<h2>{text[2..]}</h2>" : $"<p>{text}</p>";
    }));

    [GeneratedRegex(@"\*([^*]+)\*")]
    private static partial Regex Leaning();
}
