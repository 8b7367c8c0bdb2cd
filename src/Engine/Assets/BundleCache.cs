using System.Security.Cryptography;
using System.Text;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Assets;

/// <summary>Bundle files that were fetched, by name and version. Files are named by a hash, so any name is safe.</summary>
public static class BundleCache
{
    private static readonly TimeSpan LongestUnused = TimeSpan.FromDays(180);
    private static readonly TimeSpan LongAbsence = TimeSpan.FromDays(30);

    private static string Folder => Path.Combine(Folders.Cache, "bundles");

    /// <summary>The file of a bundle, whether it is there or not.</summary>
    public static string FileOf(string name, int version) => Path.Combine(Folder, $"{HashOf(name)}-{version}.bundle");

    public static bool Has(string name, int version) => File.Exists(FileOf(name, version));

    /// <summary>
    /// Null, with a log line, when the file is missing, cut or no bundle. One in which damage is found later isn't kept either, so
    /// that the next one who needs it fetches it anew.
    /// </summary>
    public static Bundle? Open(string name, int version)
    {
        var file = FileOf(name, version);
        if (Bundle.Open(file) is not { } bundle) return null;
        bundle.Damaged = () => SafeFile.Remove(file);
        MarkUsed(file);
        return bundle;
    }

    /// <summary>Keeps a fetched file; all of it or nothing is there afterwards. The task fails with an <see cref="IOException"/> when the disk refuses.</summary>
    public static Task Store(string name, int version, byte[] data)
    {
        var file = FileOf(name, version);
        return Task.Run(() => SafeFile.Write(file, data));
    }

    /// <summary>Removes all versions of a bundle.</summary>
    public static void Clear(string name) => Remove($"{HashOf(name)}-*");

    public static void ClearAll() => Remove("*");

    /// <summary>
    /// Removes what nobody has opened for long, such as old versions. After a long absence, and with a clock that has jumped, all of it counts as
    /// just used: somebody may be in the middle of a chapter whose version is only here.
    /// </summary>
    public static void RemoveUnused()
    {
        if (!Directory.Exists(Folder)) return;
        var files = new DirectoryInfo(Folder).GetFiles();
        var lastUse = files.Select(file => file.LastAccessTimeUtc).DefaultIfEmpty().Max();
        var wasAway = (DateTime.UtcNow - lastUse).Duration() > LongAbsence;
        foreach (var file in files)
        {
            if (wasAway) MarkUsed(file.FullName);
            else if (lastUse - file.LastAccessTimeUtc > LongestUnused) SafeFile.Remove(file.FullName);
        }
    }

    // Many disks don't note by themselves when a file is read.
    private static void MarkUsed(string file)
    {
        try
        {
            File.SetLastAccessTimeUtc(file, DateTime.UtcNow);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[BundleCache] \"{file}\" can't be marked as used: {exception.Message}");
        }
    }

    private static void Remove(string pattern)
    {
        if (!Directory.Exists(Folder)) return;
        foreach (var file in Directory.GetFiles(Folder, pattern)) SafeFile.Remove(file);
    }

    private static string HashOf(string name) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)))[..32];
}
