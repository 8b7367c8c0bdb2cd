using System.Collections;

namespace Velmora.Game.Content.Uncalled;

/// <summary>
/// Fetches single files, few at a time, and keeps them; a file that is there already is not fetched again. Files come as a
/// <see cref="Sprite"/> or as bytes. They can only lie below the game's data and cache folders, since parts of their names may
/// come from a server.
/// </summary>
public static partial class FileDownloader
{
    private const int MAX_CONCURRENT_DOWNLOADS = 3;
    private const int Timeout = 60;

    private static readonly HashSet<string> _imageExtensions = [".jpg", ".jpeg", ".png", ".gif", ".bmp"];
    private static readonly Dictionary<string, HttpCall> _activeDownloads = [];
    private static int _currentDownloads;

    /// <summary>Calls <paramref name="onComplete"/> or <paramref name="onError"/>, once.</summary>
    public static IEnumerator DownloadFile<T>(string url, string localPath, Action<float>? onProgress, Action<T>? onComplete, Action<string>? onError) where T : class
    {
        if (Refusal(url, localPath) is { } refusal)
        {
            onError?.Invoke(refusal);
            yield break;
        }

        while (_currentDownloads >= MAX_CONCURRENT_DOWNLOADS) yield return Wait.Seconds(0.1f);
        _currentDownloads++;
        try
        {
            // Pictures take longer to decode than a frame may.
            var stored = Task.Run(() => IsFileExists(localPath) ? GetFileFromCache<T>(localPath) : null);
            yield return stored;
            if (stored.Result is { } known) onComplete?.Invoke(known);
            else if (IsImage(localPath) && typeof(T) != typeof(Sprite)) onError?.Invoke($"Нельзя загрузить изображение как {typeof(T).Name}");
            else yield return Fetch(url, localPath, onProgress, onComplete, onError);
        }
        finally
        {
            _currentDownloads--;
        }
    }

    /// <summary>Fetches a picture at once, also when it is there already.</summary>
    public static IEnumerator DownloadSprite(string url, string localPath, Action<float>? onProgress, Action<Sprite>? onComplete, Action<string>? onError)
    {
        if (Refusal(url, localPath) is { } refusal) onError?.Invoke(refusal);
        else yield return Fetch(url, localPath, onProgress, onComplete, onError);
    }

    /// <summary>Ends a download as a failed one.</summary>
    public static void CancelDownload(string url)
    {
        if (_activeDownloads.Remove(url, out var call)) call.Abort();
    }

    /// <summary>A stored file, or null when it can't be read as what was asked for.</summary>
    public static T? GetFileFromCache<T>(string localPath) where T : class
    {
        try
        {
            return As<T>(File.ReadAllBytes(localPath), localPath);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"Ошибка загрузки из кэша {localPath}: {exception.Message}");
            return null;
        }
    }

    public static bool IsFileExists(string localPath) => File.Exists(localPath);

    public static void DeleteFile(string localPath)
    {
        if (IsOwnFile(localPath)) File.Delete(localPath);
    }

    private static IEnumerator Fetch<T>(string url, string localPath, Action<float>? onProgress, Action<T>? onComplete, Action<string>? onError) where T : class
    {
        using var call = Http.Get(url, Timeout, most: Http.LargestPicture);
        _activeDownloads[url] = call;
        try
        {
            while (!call.IsDone)
            {
                onProgress?.Invoke(call.Progress);
                yield return null;
            }
        }
        finally
        {
            if (_activeDownloads.GetValueOrDefault(url) == call) _activeDownloads.Remove(url);
        }

        if (!call.Succeeded)
        {
            onError?.Invoke($"Ошибка загрузки {(IsImage(localPath) ? "изображения" : "файла")}: {call.Error}");
            yield break;
        }

        var data = call.Bytes;
        var keeping = Task.Run(() =>
        {
            var value = As<T>(data, localPath) ?? throw new InvalidDataException("Загруженная текстура пуста");
            SafeFile.Write(localPath, data);
            return value;
        });
        yield return keeping;
        if (keeping.IsCompletedSuccessfully) onComplete?.Invoke(keeping.Result);
        else onError?.Invoke($"Ошибка: {keeping.Exception?.InnerException?.Message}");
    }

    private static T? As<T>(byte[] data, string localPath) where T : class =>
        typeof(T) == typeof(Sprite)
            ? Texture.Decode(data) is { } texture ? new Sprite(texture, Path.GetFileNameWithoutExtension(localPath)) as T : null
            : data as T;

    private static string? Refusal(string url, string localPath)
    {
        if (string.IsNullOrEmpty(url)) return "URL не может быть пустым";
        if (string.IsNullOrEmpty(localPath)) return "Локальный путь не может быть пустым";
        return IsOwnFile(localPath) ? null : $"Путь вне папок игры: {localPath}";
    }

    private static bool IsOwnFile(string localPath) =>
        new[] { Folders.Data, Folders.Cache }.Any(folder => Folders.Below(folder, Path.GetRelativePath(folder, localPath)) is not null);

    private static bool IsImage(string localPath) => _imageExtensions.Contains(Path.GetExtension(localPath).ToLowerInvariant());
}
