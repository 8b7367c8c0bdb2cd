using System.Globalization;

namespace Velmora.Backend.Books;

/// <summary>Tells whether files have changed, without reading them.</summary>
internal static class FileStamp
{
    public static string Of(IEnumerable<string> files) => string.Join('\n', files.Select(file =>
    {
        var info = new FileInfo(file);
        return string.Create(CultureInfo.InvariantCulture, $"{file} {(info.Exists ? info.Length : 0)} {info.LastWriteTimeUtc.Ticks}");
    }));

    public static string OfFolder(string folder, SearchOption depth = SearchOption.AllDirectories) =>
        Directory.Exists(folder) ? Of(Directory.EnumerateFiles(folder, "*", depth).Order(StringComparer.Ordinal)) : "";
}
