/*
 * Lets awaiting code use the callback coroutines of FileDownloader. Run starts the coroutine with
 * two callbacks that complete a task, one with the result and one with an exception.
 * LoadSpriteFromFile needs no coroutine and goes straight to the thread pool.
 */
using System.Collections;

namespace Velmora.Game.Content.Uncalled;

/// <summary>The same for code that awaits; a failure is an <see cref="IOException"/>.</summary>
public static partial class FileDownloader
{
    public static Task<T> DownloadFileAsync<T>(string url, string localPath, IProgress<float>? progress = null) where T : class =>
        Run<T>((done, failed) => DownloadFile(url, localPath, progress is null ? null : progress.Report, done, failed));

    /// <summary>
    /// Fetches even when the file is stored, and doesn't wait for one of the
    /// MAX_CONCURRENT_DOWNLOADS places.
    /// </summary>
    public static Task<Sprite> DownloadSpriteAsync(string url, string localPath, IProgress<float>? progress = null) =>
        Run<Sprite>((done, failed) => DownloadSprite(url, localPath, progress is null ? null : progress.Report, done, failed));

    /// <summary>Reads and decodes a stored picture on a worker.</summary>
    public static Task<Sprite> LoadSpriteFromFile(string localPath) => Task.Run(() =>
    {
        if (!IsFileExists(localPath)) throw new FileNotFoundException($"Файл не найден: {localPath}");
        return GetFileFromCache<Sprite>(localPath) ?? throw new InvalidDataException("Не удалось загрузить изображение");
    });

    /// <summary>
    /// The routine has to call exactly one callback, once: a second call would throw, and without
    /// any the task never ends.
    /// </summary>
    private static Task<T> Run<T>(Func<Action<T>, Action<string>, IEnumerator> routine)
    {
        var result = new TaskCompletionSource<T>();
        CoroutineRunner.StartRoutine(routine(result.SetResult, error => result.SetException(new IOException(error))));
        return result.Task;
    }
}
