using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Services.Sections;

/// <summary>Tells a writer what is wrong with the texts and pictures of the website.</summary>
internal static class SiteCheck
{
    /// <param name="folder">Of a single book, series or story, or one that holds several.</param>
    public static bool Knows(string folder) => !File.Exists(Path.Combine(folder, "book.txt")) && FindTexts(folder).Any();

    public static int Run(string folder, TextWriter output)
    {
        var texts = FindTexts(folder).ToArray();
        // Whoever reads neither language gets the English text.
        var needed = texts.Select(text => Path.Combine(Path.GetDirectoryName(text)!, "en.txt"));
        var mistakes = texts.Union(needed).Order(StringComparer.Ordinal).SelectMany(text => Sources.FindMistakes(() => Read(text)))
            .Concat(BookPictures.FindBroken(folder)).ToArray();

        output.WriteLine($"{texts.Length} texts.");
        foreach (var mistake in mistakes) output.WriteLine(mistake);
        return mistakes.Length == 0 ? 0 : 1;
    }

    private static void Read(string file)
    {
        var text = SiteText.Read(file);
        var section = Path.GetDirectoryName(Path.GetDirectoryName(Path.GetFullPath(file)));
        var slips = Path.GetFileName(section) switch
        {
            WebStoriesApi.Section => WebStory.Read(text).FindSlips(),
            SeriesApi.Section when text["scene"].Length == 0 => WebSeries.Read(text).Slips,
            _ => [],
        };
        if (slips.Count > 0) throw new BookException(slips);
    }

    private static IEnumerable<string> FindTexts(string folder) =>
        FileStamp.FilesIn(folder).Where(file => Path.GetExtension(file) == ".txt" && Language.All.Any(language => language.Code == Path.GetFileNameWithoutExtension(file)));
}
