using System.Collections;
using System.Globalization;

namespace Velmora.Game.Engagement.BonusPictures;

/// <summary>Fetches the series of pictures that readers get chapter by chapter, and keeps them in memory and on the disk.</summary>
public static partial class ServerFileDownloader
{
    private const int _maxCachedSprites = 10;
    private const int Timeout = 8;

    /// <summary>The oldest first.</summary>
    private static readonly OrderedDictionary<string, Sprite> _spriteCache = [];

    private static Task _writing = Task.CompletedTask;

    /// <summary>Raised before each answer, with what it holds.</summary>
    public static Signal<Sprite?> OnSpriteDownloaded { get; } = new();

    private static string _directoryPath => Path.Combine(Folders.Data, "BonusPictures");

    /// <summary>Calls back once, with null when there is no such picture. That may happen before this returns.</summary>
    public static void GetPicture(string id, Action<Sprite?>? onComplete) => CoroutineRunner.StartRoutine(GetPictureSafely(id, onComplete));

    /// <summary>Fetches the next picture ahead of time.</summary>
    public static void CheckBonusPictures()
    {
        var next = Name(SLS.Data?.BonusPicturesList.Count ?? 0);
        if (!File.Exists(FileOf(next))) GetPicture(next, null);
    }

    public static void ClearMemoryCache() => _spriteCache.Clear();

    private static IEnumerator GetPictureSafely(string id, Action<Sprite?>? onComplete)
    {
        Sprite? picture = null;
        try
        {
            // Plain digits, which also make the name of the file.
            if (int.TryParse(id, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
                yield return GetPictureRoutine(Name(number), found => picture = found);
        }
        finally
        {
            OnSpriteDownloaded.Raise(picture);
            onComplete?.Invoke(picture);
        }
    }

    private static IEnumerator GetPictureRoutine(string id, Action<Sprite> found)
    {
        if (_spriteCache.TryGetValue(id, out var known))
        {
            found(known);
            yield break;
        }

        var file = FileOf(id);
        var reading = Task.Run(() => ServerPicture.ReadKept(file, "[BonusPicture] Cache"));
        yield return reading;
        if (reading.Result is { } kept)
        {
            found(Remember(id, kept));
            yield break;
        }

        if (Http.Network == NetworkState.NotReachable) yield break;
        yield return Download(id, found);
    }

    private static IEnumerator Download(string id, Action<Sprite> found)
    {
        var hosts = GameController.ContentUrls.Select(host => host.TrimEnd('/')).ToArray();
        var picture = new ServerPicture(hosts.Select(host => $"{host}/BonusPictures/{id}.jpg"), Timeout);
        yield return picture.Load();
        var texture = picture.Texture;
        if (texture is null) Log.Warning($"[BonusPicture] Both mirrors failed: {picture.Error}");
        ZIRerarerir.TrackEvent("bonus_picture_load", "content",
            ("id", int.Parse(id, CultureInfo.InvariantCulture)),
            ("outcome", texture is null ? "error" : "ok"),
            ("attempts", picture.Attempts),
            ("primary", hosts[0]));
        if (texture is null) yield break;
        var file = FileOf(id);
        _writing = Task.WhenAll(_writing, Task.Run(() => WriteFile(file, texture)));
        found(Remember(id, texture));
    }

    private static Sprite Remember(string id, Texture picture)
    {
        if (_spriteCache.Count >= _maxCachedSprites) _spriteCache.RemoveAt(0);
        return _spriteCache[id] = new Sprite(picture, id);
    }

    private static string Name(int number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>The name promises a JPEG, as on the server; the content is PNG.</summary>
    private static string FileOf(string id) => Path.Combine(_directoryPath, id + ".jpg");

    private static void WriteFile(string file, Texture texture)
    {
        try
        {
            SafeFile.Write(file, texture.EncodePng());
        }
        catch (Exception exception)
        {
            Log.Warning($"[BonusPicture] Disk cache: {exception.Message}");
        }
    }
}
