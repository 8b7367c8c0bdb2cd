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
        return mistakes.Length == 0 ? 0 : 1;
    }

    private static IEnumerable<Mistake> FindInTexts(string file)
    {
        IReadOnlyList<SourceLine> keys = [];
        var unreadable = Sources.FindMistakes(() => keys = SourceLine.ReadFile(file));
        return unreadable.Concat(keys.SelectMany(key => key.Text.Contains(':') ? [key] : FindStray(key))
            .Select(line => new Mistake(line.File, line.Number, $"\"{line.Text}\" is neither a key nor, indented below one, the only text of its language, like \"en: Hello\".")));
    }

    /// <summary>What stands below a key and isn't the first text of its language.</summary>
    private static IEnumerable<SourceLine> FindStray(SourceLine key) =>
        key.Children.Except(key.Children.Where(IsText).DistinctBy(text => text.Text[..2])).Concat(key.Children.SelectMany(text => text.Children));

    private static bool IsText(SourceLine line) => line.Text is [_, _, ':', ..] && Language.All.Any(language => language.Code == line.Text[..2]);
}
