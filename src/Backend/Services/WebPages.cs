using System.Text.Json;
using Velmora.Backend.Books;

namespace Velmora.Backend.Services;

/// <summary>Pages that open inside the game: a file each, in which <c>{words}</c> stands for the words of the player's language.</summary>
internal sealed class WebPages(string contentFolder)
{
    /// <param name="page">Of the folder "web".</param>
    public string Write(string page, HttpContext context)
    {
        var languages = ReaderLanguage.Of(context);
        // A text that closes the script early must not be possible.
        var words = JsonSerializer.Serialize(ReadWords(languages));
        return Read(Path.Combine(contentFolder, "web"), page).Replace("{language}", languages[0]).Replace("{words}", words);
    }

    /// <summary>A page as it lies in its folder, with the head that all of them share.</summary>
    public static string Read(string folder, string page) =>
        File.ReadAllText(Path.Combine(folder, page + ".html")).Replace("{head}", File.ReadAllText(Path.Combine(folder, "head.html")));

    private Dictionary<string, string> ReadWords(IReadOnlyList<string> languages) =>
        SourceLine.ReadFile(Path.Combine(contentFolder, "texts", "web.txt")).ToDictionary(
            key => key.Text,
            key => languages.Select(language => Find(key, language)).FirstOrDefault(text => text is not null) ?? throw key.Mistake("The English text is missing."));

    private static string? Find(SourceLine key, string language) =>
        key.Children.FirstOrDefault(line => BookFactsReader.Key(line) == language) is { } line ? BookFactsReader.Value(line) : null;
}
