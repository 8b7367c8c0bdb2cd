using System.Collections;
using System.Diagnostics.CodeAnalysis;

namespace Velmora.Game.Engagement.Cards;

/// <summary>The cards' pictures: each is kept on the device in two sizes, and fetched from the content host where a book didn't bring it.</summary>
public static partial class CardsController
{
    private const int DownloadTimeout = 30;
    private const int MostInMemory = 24;

    private static readonly string[] Extensions = [".png", ".jpg", ".jpeg", ".webp"];

    /// <summary>By their files, the oldest first: pictures that haven't reached the disk yet, or never will as it is full. They are shown from here.</summary>
    private static readonly OrderedDictionary<string, byte[]> Unwritten = [];

    private static int _loading;

    /// <summary>Missing pictures are being fetched.</summary>
    public static bool IsLoadingCard => _loading > 0;

    /// <summary>Null for a key that is no file name; keys come from books and saves.</summary>
    public static string? GetLocalCardPath(string key) => Folders.Below(Path.Combine(Folders.Data, "Cards"), key + ".png");

    /// <inheritdoc cref="GetLocalCardPath"/>
    public static string? GetLocalPreviewPath(string key) => Folders.Below(Path.Combine(Folders.Data, "Cards", "Preview"), key + "_preview.png");

    public static string? ResolveLocalCardFilePath(string key, bool preview) => preview ? GetLocalPreviewPath(key) : GetLocalCardPath(key);

    public static bool HasPicture(string key) => IsThere(GetLocalCardPath(key));

    /// <summary>
    /// A stored picture, whose pixels come when it is first shown; null when there is none. One that can't be read makes room for
    /// a new one.
    /// </summary>
    public static Sprite? LoadTexture(string? path)
    {
        if (!IsThere(path)) return null;
        var unwritten = Remembered(path);
        var texture = Texture.Later(Path.GetFileName(path), () => unwritten ?? File.ReadAllBytes(path));
        if (texture.Width > 0) return new Sprite(texture);
        Guard.Run("[Cards] A damaged picture can't be removed", () => File.Delete(path));
        return null;
    }

    /// <summary>Keeps a picture as the card's large one, on a worker.</summary>
    public static Task SaveCardImage(string key, Sprite? picture) => Keep(key, picture, preview: false);

    /// <summary>Keeps a picture as the card's small one, on a worker.</summary>
    public static Task SaveCardPreviewImage(string key, Sprite? picture) => Keep(key, picture, preview: true);

    /// <summary>Fetches what is missing of all cards, one picture after the other. The player is not held up by it.</summary>
    public static void LoadCards() => CoroutineRunner.StartRoutine(LoadMissingPictures());

    /// <summary>Sees to it that a card can be shown large. Calls one of the two back, once.</summary>
    public static IEnumerator EnsureCardDownloaded(string key, Action onReady, Action<string> onError)
    {
        string? error = null;
        if (!HasPicture(key)) yield return Fetch(key, preview: false, failure => error = failure);
        if (error is null && !HasPicture(key)) error = "It can't be kept.";
        if (error is null)
        {
            onReady();
            yield break;
        }

        Log.Error($"[Cards] EnsureCardDownloaded FAIL '{key}': {error}");
        onError(error);
    }

    /// <summary>Asks each content host for the picture, in one format after the other.</summary>
    public static IEnumerator TryDownloadSpriteSequence(string key, bool preview, Action<Sprite> onSuccess, Action<string> onFailure)
    {
        var addresses = GameController.ContentUrls.SelectMany(host => Extensions.Select(extension => BuildCardUrl(host, key, preview, extension)));
        var picture = new ServerPicture(addresses, DownloadTimeout);
        yield return picture.Load();
        if (picture.Texture is { } texture) onSuccess(new Sprite(texture, key));
        else onFailure(picture.Error);
    }

    private static string BuildCardUrl(string host, string key, bool preview, string extension) =>
        preview ? $"{host}cards/preview/{Uri.EscapeDataString(key)}_preview{extension}" : $"{host}cards/{Uri.EscapeDataString(key)}{extension}";

    private static IEnumerator LoadMissingPictures()
    {
        _loading++;
        try
        {
            foreach (var key in CardsCollection.cardsState.Keys.ToArray())
            {
                foreach (var preview in new[] { false, true })
                {
                    if (ResolveLocalCardFilePath(key, preview) is not { } path || IsThere(path)) continue;
                    yield return Fetch(key, preview, error =>
                        Log.Warning($"Не удалось загрузить {(preview ? "превью карточки" : "карточку")} {key}: {error}"));
                }
            }
        }
        finally
        {
            _loading--;
        }
    }

    private static IEnumerator Fetch(string key, bool preview, Action<string> onFailure)
    {
        Sprite? picture = null;
        yield return TryDownloadSpriteSequence(key, preview, found => picture = found, onFailure);
        if (picture is not null) yield return Keep(key, picture, preview);
    }

    private static Task Keep(string key, Sprite? picture, bool preview)
    {
        if (picture is null || ResolveLocalCardFilePath(key, preview) is not { } path) return Task.CompletedTask;
        return Task.Run(() =>
        {
            try
            {
                var file = picture.Texture.EncodePng();
                Remember(path, file);
                SafeFile.Write(path, file);
                lock (Unwritten) Unwritten.Remove(path);
            }
            catch (Exception exception)
            {
                Log.Warning($"Save sprite failed: {path} => {exception.Message}");
            }
        });
    }

    private static void Remember(string path, byte[] file)
    {
        lock (Unwritten)
        {
            if (Unwritten.Count >= MostInMemory) Unwritten.RemoveAt(0);
            Unwritten[path] = file;
        }
    }

    private static byte[]? Remembered(string path)
    {
        lock (Unwritten) return Unwritten.GetValueOrDefault(path);
    }

    private static bool IsThere([NotNullWhen(true)] string? path) => path is not null && (Remembered(path) is not null || File.Exists(path));
}
