namespace Velmora.Backend.Books;

/// <summary>
/// Versions of a book's bundles, made from the files behind them: a changed source gives its bundles new names,
/// and the game fetches them anew. A save may go to another computer: there the same book has the same versions.
/// </summary>
internal sealed record BookVersions(string Preview, string BaseResources, string Bin)
{
    /// <summary>To be raised when the same sources give other documents than before.</summary>
    internal const string Compiler = "7";

    public static BookVersions Of(BookFolder folder)
    {
        var (facts, bought) = (Path.Combine(folder.Path, "book.txt"), OwnedAnswers.FileIn(folder.Path));
        return new BookVersions(
            Preview: Combine([facts, .. FileStamp.FilesIn(folder.Picture(), isDeep: false)]),
            BaseResources: Combine(
            [
                facts,
                .. FileStamp.FilesIn(folder.Picture("ui")),
                .. FileStamp.FilesIn(Path.Combine(folder.Path, "sounds", "music")),
                .. FileStamp.FilesIn(folder.Common),
            ]),
            Bin: Combine(
            [
                facts,
                .. File.Exists(bought) ? [bought] : Array.Empty<string>(),
                .. FileStamp.FilesIn(Path.Combine(folder.Path, "chapters")),
                .. FileStamp.FilesIn(folder.Picture("locations")),
                .. FileStamp.FilesIn(folder.Picture("characters")),
                .. FileStamp.FilesIn(folder.Picture("cards")),
                .. FileStamp.FilesIn(Path.Combine(folder.Path, "sounds", "places")),
                .. FileStamp.FilesIn(Path.Combine(folder.Common, "sounds", "places")),
            ]));

        string Combine(IEnumerable<string> files) => StringTable.Fingerprint(Compiler + FileStamp.Of(folder.Shelf, files));
    }
}
