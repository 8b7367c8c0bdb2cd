using System.Text.Json.Nodes;
using Velmora.Backend.Books;

namespace Velmora.Backend.Services;

/// <summary>Tells an author what the game leaves out of its configuration, or of the interface's texts.</summary>
internal static class ConfigurationCheck
{
    /// <param name="folder">"content/config", "content/texts", or the services' part of the first.</param>
    public static bool Knows(string folder) => Path.GetFileName(Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder))) is "config" or "services" or "texts";

    public static int Run(string folder, TextWriter output)
    {
        var files = FileStamp.FilesIn(folder).Where(file => Path.GetExtension(file) is ".json" or ".txt").Order(StringComparer.Ordinal).ToArray();
        var mistakes = files.SelectMany(file => Path.GetExtension(file) == ".json" ? Sources.FindMistakes(() => Configuration.ReadFile(file)) : FindInTexts(file)).ToArray();

        output.WriteLine($"{files.Length} files.");
        foreach (var mistake in mistakes) output.WriteLine(mistake);
        foreach (var shelves in files.Where(file => Path.GetFileName(file) == "shelves.json")) NameMissingBooks(shelves, output);
        return mistakes.Length == 0 ? 0 : 1;
    }

    /// <summary>A shelf may wait for a book, so this is no mistake. But whoever has misspelt one looks for it in vain.</summary>
    private static void NameMissingBooks(string shelves, TextWriter output)
    {
        var books = Path.Combine(Path.GetDirectoryName(Path.GetFullPath(shelves))!, "..", "books");
        var genres = Sources.ReadOrNull(() => Configuration.ReadFile(shelves))?["Genres"] as JsonArray ?? [];
        var missing = genres.SelectMany(genre => (genre as JsonObject)?["Books"] as JsonArray ?? []).Select(book => $"{book}").Distinct().Where(book => !Directory.Exists(Path.Combine(books, book))).ToArray();
        if (missing.Length > 0) output.WriteLine($"Books on the shelves that aren't there: {string.Join(", ", missing)}.");
    }

    private static IEnumerable<Mistake> FindInTexts(string file)
    {
        IReadOnlyList<SourceLine> keys = [];
        var unreadable = Sources.FindMistakes(() => keys = SourceLine.ReadFile(file));
        return unreadable.Concat(keys.SelectMany(key => key.Text.Contains(':') ? [key] : FindStray(key))
            .Select(line => new Mistake(line.File, line.Number, $"\"{line.Text}\" is neither a key nor, indented below one, the only text of its language, like \"en: Hello\".")))
            .Concat(keys.Where(key => !key.Text.Contains(':')).SelectMany(FindForgotten));
    }

    private static IEnumerable<Mistake> FindForgotten(SourceLine key) =>
        from language in Language.All
        where !key.Children.Any(text => text.Text.StartsWith($"{language.Code}: ", StringComparison.Ordinal))
        select new Mistake(key.File, key.Number, $"\"{key.Text}\" has no text in {language.EnglishName}.");

    /// <summary>What stands below a key and isn't the first text of its language.</summary>
    private static IEnumerable<SourceLine> FindStray(SourceLine key) =>
        key.Children.Except(key.Children.Where(IsText).DistinctBy(text => text.Text[..2])).Concat(key.Children.SelectMany(text => text.Children));

    private static bool IsText(SourceLine line) => line.Text is [_, _, ':', ..] && Language.All.Any(language => language.Code == line.Text[..2]);
}
