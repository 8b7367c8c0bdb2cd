using System.Collections;
using System.Security.Cryptography;
using System.Text;

namespace Velmora.Game.Catalog.Sections;

/// <summary>
/// The covers of books, series and web stories. Only those that can be seen are fetched, one after the other. The last ones stay in
/// memory, and small files on the disk, so that a cover seen once is there at once the next time.
/// </summary>
public static class CatalogCovers
{
    private const int Timeout = 20;
    private const int MostInMemory = 60;
    private const int MostPixels = 512;
    private const int MaxCachedBytes = 400_000;
    private const int MaxCachedFiles = 400;

    /// <summary>How long a cover that has failed once, twice, more often is left alone, in seconds.</summary>
    private static readonly double[] Pauses = [2, 5, 20];

    private const double PauseAfterRefusal = 60;

    private static readonly List<ServerCover> Shown = [];

    /// <summary>The one that was last shown comes last.</summary>
    private static readonly OrderedDictionary<string, Sprite> Known = [];

    private static readonly Dictionary<string, (int Failures, double Next)> Failed = [];

    private static Routine? _loading;
    private static bool _isPruned;

    private static string Folder => Path.Combine(Folders.Cache, "catalog_covers");

    /// <summary>The address of a cover: the small one, where there is one. A path belongs to the sections' website.</summary>
    public static string? Pick(string? thumbnail, string? cover)
    {
        var address = string.IsNullOrEmpty(thumbnail) ? cover : thumbnail;
        if (string.IsNullOrEmpty(address) || address.StartsWith("http", StringComparison.Ordinal)) return string.IsNullOrEmpty(address) ? null : address;
        return $"{WebVnCatalog.SectionsHost}/{address.TrimStart('/')}";
    }

    internal static void Enter(ServerCover cover)
    {
        Shown.Add(cover);
        if (Known.Remove(cover.Address!, out var known))
        {
            Known.Add(cover.Address!, known);
            cover.Show(known);
        }
        else if (_loading is null or { IsDone: true }) _loading = CoroutineRunner.StartRoutine(LoadShown());
    }

    internal static void Leave(ServerCover cover)
    {
        Shown.Remove(cover);
        if (Failed.TryGetValue(cover.Address!, out var failed)) Failed[cover.Address!] = failed with { Failures = 0 };
    }

    private static IEnumerator LoadShown()
    {
        // Whoever appears in this frame is there by the next.
        yield return null;
        while (Missing() is { Count: > 0 } missing)
        {
            var next = missing.MinBy(address => Failed.GetValueOrDefault(address).Next)!;
            if (Failed.GetValueOrDefault(next).Next > Clock.RealTime) yield return Wait.RealSeconds(0.2f);
            else yield return Load(next);
        }
    }

    /// <summary>In the order in which they came into view.</summary>
    private static List<string> Missing() =>
        [.. Shown.Select(cover => cover.Address!).Distinct().Where(address => !Known.ContainsKey(address) && Failed.GetValueOrDefault(address).Failures < Pauses.Length)];

    private static IEnumerator Load(string address)
    {
        var reading = Task.Run(() => Read(address));
        yield return reading;
        var cover = reading.Result;
        if (cover is null)
        {
            var picture = new ServerPicture([address], Timeout);
            yield return picture.Load();
            if (picture.Texture is not { } texture)
            {
                Remember(address, picture.Status);
                yield break;
            }

            var keeping = Task.Run(() => Keep(address, picture.File, texture));
            yield return keeping;
            cover = keeping.Result;
        }

        Failed.Remove(address);
        if (Known.Count >= MostInMemory) Known.RemoveAt(0);
        Known[address] = cover;
        foreach (var shown in Shown.Where(shown => shown.Address == address).ToArray()) shown.Show(cover);
    }

    /// <summary>A server that says no will say so again: such a cover first has to leave the screen. A connection comes back.</summary>
    private static void Remember(string address, int status)
    {
        var failures = Failed.GetValueOrDefault(address).Failures;
        Failed[address] = status is >= 400 and < 500 and not 408 and not 429
            ? (Pauses.Length, Clock.RealTime + PauseAfterRefusal)
            : (Math.Min(failures + 1, Pauses.Length - 1), Clock.RealTime + Pauses[failures]);
    }

    private static string FileOf(string address) => Path.Combine(Folder, Convert.ToHexStringLower(SHA1.HashData(Encoding.UTF8.GetBytes(address))) + ".img");

    private static Sprite? Read(string address) => ServerPicture.ReadKept(FileOf(address), "[CatalogCovers] cache read") is { } texture ? Reduce(texture) : null;

    private static Sprite Keep(string address, byte[] file, Texture texture)
    {
        try
        {
            if (file.Length <= MaxCachedBytes)
            {
                PruneOnce();
                SafeFile.Write(FileOf(address), file);
            }
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"[CatalogCovers] cache write: {exception.Message}");
        }

        return Reduce(texture);
    }

    private static Sprite Reduce(Texture texture)
    {
        if (Math.Max(texture.Width, texture.Height) <= MostPixels) return new Sprite(texture);
        using (texture) return new Sprite(texture.Reduced(MostPixels));
    }

    /// <summary>Only the newest files stay.</summary>
    private static void PruneOnce()
    {
        if (_isPruned || !Directory.Exists(Folder)) return;
        _isPruned = true;
        foreach (var file in new DirectoryInfo(Folder).GetFiles("*.img").OrderByDescending(file => file.LastWriteTimeUtc).Skip(MaxCachedFiles)) file.Delete();
    }
}
