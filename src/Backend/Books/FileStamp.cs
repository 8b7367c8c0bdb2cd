using System.Collections.Concurrent;
using System.Security.Cryptography;

namespace Velmora.Backend.Books;

/// <summary>
/// Tells whether files have changed: the same contents have the same stamp, whenever and on whichever computer they came to the disk.
/// </summary>
internal static class FileStamp
{
    /// <summary>A file is read once in a run, and again after it was written.</summary>
    private static readonly ConcurrentDictionary<string, (long Length, DateTime Written, string Stamp)> Known = new();

    /// <exception cref="BookException">The file can't be read now.</exception>
    public static string Of(string file)
    {
        var info = new FileInfo(file);
        if (info.Exists && Known.TryGetValue(file, out var known) && (known.Length, known.Written) == (info.Length, info.LastWriteTimeUtc)) return known.Stamp;

        using var content = Sources.Open(file);
        var stamp = Convert.ToHexStringLower(SHA256.HashData(content));
        Known[file] = (content.Length, info.LastWriteTimeUtc, stamp);
        return stamp;
    }

    /// <summary>Their names below <paramref name="root"/> count too.</summary>
    public static string Of(string root, IEnumerable<string> files) => string.Join('\n', files
        .Select(file => (Name: Path.GetRelativePath(root, file).Replace('\\', '/'), File: file))
        .OrderBy(file => file.Name, StringComparer.Ordinal)
        .Select(file => $"{file.Name} {Of(file.File)}"));

    /// <summary>The files in a folder, without the hidden ones that file managers leave behind.</summary>
    public static IEnumerable<string> FilesIn(string folder, bool isDeep = true) =>
        Directory.Exists(folder) ? Directory.EnumerateFiles(folder, "*", new EnumerationOptions { RecurseSubdirectories = isDeep }) : [];
}
