using System.Text.RegularExpressions;
using Velmora.Backend.Books;
using Velmora.Engine;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>Pages that open inside the game: a file each, whose words come from "texts/web.txt".</summary>
internal sealed partial class WebPages(string contentFolder)
{
    /// <param name="page">Of the folder "web".</param>
    public string Write(string page, HttpContext context) => WordsFor(context).Fill(Read(Path.Combine(contentFolder, "web"), page));

    /// <summary>
    /// A page of the folder "pages", which holds little but text; null when there is none of this name. Long ones are a file for each language
    /// that they are there in, the others one file with the words of all.
    /// </summary>
    public string? WriteText(string page, HttpContext context) =>
        ReaderLanguage.Of(context).Select(language => $"{page}.{language}.html").Append($"{page}.html")
            .Select(name => Folders.Below(Path.Combine(contentFolder, "pages"), name)).FirstOrDefault(File.Exists) is { } file
            ? WordsFor(context).Fill(Read(Path.Combine(contentFolder, "web"), "frame").Replace("{text}", File.ReadAllText(file)))
            : null;

    /// <summary>A page as it lies in its folder, with the head that all of them share.</summary>
    public static string Read(string folder, string page) =>
        File.ReadAllText(Path.Combine(folder, page + ".html")).Replace("{head}", File.ReadAllText(Path.Combine(folder, "head.html")));

    /// <summary>A text whose little words and marks stay with what they belong to, as in the game: a browser parts them at the end of a line.</summary>
    public static string KeepTogether(string text) => Loose().Replace(text, "\u00a0");

    public PageWords WordsFor(HttpContext context)
    {
        var languages = ReaderLanguage.Of(context);
        return new PageWords(languages[0], SourceLine.ReadFile(Path.Combine(contentFolder, "texts", "web.txt")).DistinctBy(key => key.Text).ToDictionary(
            key => key.Text,
            key => languages.Select(language => Find(key, language)).FirstOrDefault(text => text is not null) ?? Missing(key)));
    }

    /// <summary>As the game shows it, too.</summary>
    private static string Missing(SourceLine key)
    {
        Log.Error(key.Mistake("The English text is missing.").Message);
        return "#" + key.Text;
    }

    private static string? Find(SourceLine key, string language) =>
        key.Children.FirstOrDefault(line => BookFactsReader.Key(line) == language) is { } line ? KeepTogether(BookFactsReader.Value(line)) : null;

    // French sets a blank before some marks, no line begins with a dash, and a word of one letter leans on the next.
    [GeneratedRegex(@" (?=[:;!?»—])|(?<=«) |(?<=(?<![\w’'])\p{L}) (?=[\p{L}\p{N}])")]
    private static partial Regex Loose();
}
