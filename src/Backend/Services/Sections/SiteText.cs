using System.Net;
using System.Text.RegularExpressions;
using Velmora.Backend.Books;

namespace Velmora.Backend.Services.Sections;

/// <summary>
/// A text of the website: lines with facts, as in "title: Echo", an empty line, and what is to be read. A folder has one for each
/// language, as "en.txt".
/// </summary>
/// <param name="Source">The file; its name is the language.</param>
/// <param name="BodyLine">Where in the file the body begins.</param>
internal sealed partial record SiteText(string Source, OrderedDictionary<string, string> Facts, string Body, int BodyLine)
{
    public string Language => Path.GetFileNameWithoutExtension(Source);

    public string this[string fact] => Facts.GetValueOrDefault(fact, "");

    public string About => WebPages.KeepTogether(this["about"]);

    /// <summary>In the first of the reader's languages that is there.</summary>
    /// <exception cref="BookException">There is none, or it holds a mistake.</exception>
    public static SiteText Read(string folder, IReadOnlyList<string> languages) =>
        Read(languages.Select(language => Path.Combine(folder, language + ".txt")).FirstOrDefault(File.Exists) ?? Path.Combine(folder, "en.txt"));

    /// <param name="file">Its name is the language.</param>
    /// <exception cref="BookException">It holds a mistake.</exception>
    public static SiteText Read(string file)
    {
        if (!File.Exists(file)) throw Mistake(1, "This text is missing.");
        var text = string.Join('\n', File.ReadAllText(file).ReplaceLineEndings("\n").Split('\n').Select(line => Blanks().Replace(line, " ").Trim()));
        var parts = text.Split("\n\n", 2);
        var facts = new OrderedDictionary<string, string>(StringComparer.OrdinalIgnoreCase);
        foreach (var (number, line) in parts[0].Split('\n').Index())
        {
            if (line.Contains('\uFFFD')) throw Mistake(number + 1, "This file isn't saved as UTF-8.");
            if (line.Split(':', 2) is not [var name, var value]) throw Mistake(number + 1, "A fact is a name, a colon and a value; an empty line ends the facts.");
            if (!facts.TryAdd(name.Trim(), value.Trim())) throw Mistake(number + 1, $"\"{name.Trim()}\" stands here twice.");
        }

        if (!facts.ContainsKey("title")) throw Mistake(1, "\"title\" is missing.");
        if (parts.Length < 2) throw Mistake(1, "An empty line is missing between the facts and the text.");
        var above = text.Length - parts[1].TrimStart().Length;
        return new SiteText(file, facts, parts[1].Trim(), text.AsSpan(0, above).Count('\n') + 1);

        BookException Mistake(int line, string message) => new(new Mistake(file, line, message));
    }

    /// <param name="fact">One that is there.</param>
    public BookException Mistake(string fact, string message) => new(new Mistake(Source, Facts.IndexOf(fact) + 1, message));

    /// <param name="line">Of the body, counted from 0.</param>
    public BookException Mistake(int line, string message) => new(new Mistake(Source, BodyLine + line, message));

    /// <summary>The body for a web page. "# " begins a heading, and *this* is leaning.</summary>
    public string ToHtml() => string.Join('\n', Heading().Replace(Body, "\n$0\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries).Select(paragraph =>
    {
        var (tag, words) = paragraph.StartsWith("# ", StringComparison.Ordinal) ? ("h2", paragraph[2..]) : ("p", paragraph);
        return $"<{tag}>{Leaning().Replace(WebUtility.HtmlEncode(WebPages.KeepTogether(words)), "<i>$1</i>")}</{tag}>";
    }));

    /// <summary>Nobody sees how many there are.</summary>
    [GeneratedRegex("[ \t]+")]
    private static partial Regex Blanks();

    /// <summary>It has its line for itself, whatever stands around it.</summary>
    [GeneratedRegex("^# .*$", RegexOptions.Multiline)]
    private static partial Regex Heading();

    /// <summary>Stars with a blank inside are stars, as between two scenes.</summary>
    [GeneratedRegex(@"\*([^*\s](?:[^*]*[^*\s])?)\*")]
    private static partial Regex Leaning();
}
