using System.Globalization;

namespace Velmora.Backend.Books;

/// <summary>
/// Versions of a book's bundles, made from the names, sizes and times of the files behind them:
/// a changed source gives its bundles new names, and the game fetches them anew.
/// </summary>
internal sealed record BookVersions(string Preview, string BaseResources, string Bin)
{
    public static BookVersions Of(string folder, string commonFolder)
    {
        var facts = Stamp([Path.Combine(folder, "book.txt")]);
        string pictures = Path.Combine(folder, "pictures"), sounds = Path.Combine(folder, "sounds");
        return new BookVersions(
            Preview: Combine(facts, Stamp(Files(pictures, SearchOption.TopDirectoryOnly))),
            BaseResources: Combine(facts, Stamp(Files(Path.Combine(pictures, "ui"))), Stamp(Files(Path.Combine(sounds, "music"))), Stamp(Files(commonFolder))),
            Bin: Combine(
                facts,
                Stamp(Files(Path.Combine(folder, "chapters"))),
                Stamp(Files(Path.Combine(pictures, "locations"))),
                Stamp(Files(Path.Combine(pictures, "characters"))),
                Stamp(Files(Path.Combine(pictures, "cards"))),
                Stamp(Files(Path.Combine(sounds, "places")))));
    }

    private static IEnumerable<string> Files(string folder, SearchOption depth = SearchOption.AllDirectories) =>
        Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*", depth).Order(StringComparer.Ordinal) : [];

    private static string Stamp(IEnumerable<string> files) => string.Join('\n', files.Select(file =>
    {
        var info = new FileInfo(file);
        return string.Create(CultureInfo.InvariantCulture, $"{file} {(info.Exists ? info.Length : 0)} {info.LastWriteTimeUtc.Ticks}");
    }));

    private static string Combine(params string[] stamps) => StringTable.Fingerprint(string.Join('\n', stamps));
}
