namespace Velmora.Backend.Books;

/// <summary>
/// Versions of a book's bundles, made from the files behind them: a changed source gives its bundles new names,
/// and the game fetches them anew.
/// </summary>
internal sealed record BookVersions(string Preview, string BaseResources, string Bin)
{
    /// <summary>To be raised when the same sources give other documents than before.</summary>
    private const string Compiler = "7";

    public static BookVersions Of(BookFolder folder)
    {
        var books = Path.GetDirectoryName(Path.GetFullPath(folder.Path))!;
        var facts = FileStamp.Of([Path.Combine(folder.Path, "book.txt")]);
        return new BookVersions(
            Preview: Combine(facts, FileStamp.OfFolder(folder.Picture(), SearchOption.TopDirectoryOnly)),
            BaseResources: Combine(
                facts,
                FileStamp.OfFolder(folder.Picture("ui")),
                FileStamp.OfFolder(Path.Combine(folder.Path, "sounds", "music")),
                FileStamp.OfFolder(folder.Common)),
            Bin: Combine(
                facts,
                FileStamp.Of([OwnedAnswers.FileIn(folder.Path)]),
                FileStamp.OfFolder(Path.Combine(folder.Path, "chapters")),
                FileStamp.OfFolder(folder.Picture("locations")),
                FileStamp.OfFolder(folder.Picture("characters")),
                FileStamp.OfFolder(folder.Picture("cards")),
                FileStamp.OfFolder(Path.Combine(folder.Path, "sounds", "places")),
                FileStamp.OfFolder(Path.Combine(folder.Common, "sounds", "places"))));

        // A save may go to another computer, where the same game lies in another folder: the book is no other there.
        string Combine(params string[] stamps) =>
            StringTable.Fingerprint(Compiler + string.Join('\n', stamps).Replace(books, "").Replace('\\', '/'));
    }
}
