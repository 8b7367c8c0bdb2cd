using Velmora.Backend.Books;

namespace Velmora.Backend.Bundles;

/// <summary>
/// The plates and buttons of a book's reading screen: the common ones, with those of the book in their place.
/// Where a common path holds the word "currency" or "karma", each of the book's own gets a copy under its name.
/// </summary>
internal static class ReadingSkin
{
    public static IReadOnlyList<(string Path, PictureSource Source)> Of(CompiledBook book)
    {
        var parts = new SortedDictionary<string, PictureSource>(StringComparer.Ordinal);
        var currencies = book.Facts.Currencies.Select(currency => currency.Name.ToLowerInvariant()).ToList();
        var karma = book.Facts.Karma?.Name.ToLowerInvariant();

        foreach (var (path, source) in Pictures(book.Folder.CommonPicture("ui")))
        {
            if (path.Contains("karma", StringComparison.Ordinal))
            {
                if (karma is not null) parts[path.Replace("karma", karma, StringComparison.Ordinal)] = source;
            }
            else if (path.Contains("currency", StringComparison.Ordinal))
            {
                foreach (var name in currencies) parts[path.Replace("currency", name, StringComparison.Ordinal)] = source;
            }
            else
            {
                parts[path] = source;
            }
        }

        foreach (var (path, source) in Pictures(book.Folder.Picture("ui"))) parts[path] = source;
        return [.. parts.Select(part => (part.Key, part.Value))];
    }

    private static IEnumerable<(string Path, PictureSource Source)> Pictures(string folder) =>
        !Directory.Exists(folder) ? [] : Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(PictureSource.IsPicture).Select(file =>
            (Path.ChangeExtension(Path.GetRelativePath(folder, file), null).Replace('\\', '/'), new PictureSource(file)));
}
