using System.Collections;

namespace Velmora.Game.Content.Bundles;

public sealed partial class BundlesManager
{
    private const int BundleMaxRetries = 2;
    private const float PauseBeforeRetry = 2;
    private const float BundleStallTimeoutSeconds = 15;

    /// <summary>The content's own version is part of a bundle's name.</summary>
    private const int CacheVersion = 1;

    private static readonly string[] KindsInPackage = ["baseresources_", "preview_", "bin_", "chapter1_", "chapter2_", "offers_"];

    /// <summary>Removes a bundle from the disk, whichever address it came from.</summary>
    public static void TryClearCachedBundle(string url)
    {
        if (NameInCache(url) is { Length: > 0 } name) BundleCache.Clear(name);
    }

    private static string NameInCache(string url) => url.Split('?')[0].Split('/')[^1];

    private static bool ShouldTryStreamingAssets(string key) =>
        GameController.LoadLocalStoriesJSON || GameController.BuildForTesters || Array.Exists(KindsInPackage, key.Contains);

    /// <summary>The copy that may ship with the program; null when there is none.</summary>
    private static string? GetStreamAssetsPath(string key) =>
        Folders.Below(Path.Combine(Folders.Content, "bundles"), key) is { } file && File.Exists(file) ? file : null;

    private IEnumerator LoadAssetBundle(string key, PendingRequest request)
    {
        Bundle? bundle = null;
        try
        {
            if (ShouldTryStreamingAssets(key) && GetStreamAssetsPath(key) is { } shipped) bundle = Bundle.Open(shipped);
            var url = ServerManager.GetBundleRootUrl() + key;
            var name = NameInCache(url);
            for (var attempt = 0; bundle is null && attempt <= BundleMaxRetries; attempt++)
            {
                if (attempt > 0)
                {
                    Log.Info($"[BundlesManager] Retry {attempt}/{BundleMaxRetries} for {url}");
                    yield return Wait.Seconds(PauseBeforeRetry);
                }

                byte[]? unstored = null;
                if (!BundleCache.Has(name, CacheVersion)) yield return Download(url, request, data => unstored = data);
                if (unstored is null && !BundleCache.Has(name, CacheVersion))
                {
                    if (request.Trouble == BookTrouble.Gone) break;
                    continue;
                }

                bundle = unstored is null ? BundleCache.Open(name, CacheVersion) : Bundle.Open(name, unstored);
                if (bundle is not null) continue;
                Log.Warning($"[BundlesManager] Success but NULL bundle (corrupt/poisoned cache?) attempt {attempt + 1}: {url}");
                request.SetLastError(BookTrouble.Damaged, $"null bundle (corrupt/partial)\n{url}");
                TryClearCachedBundle(url);
            }
        }
        finally
        {
            // Also when the scene ends in the middle: those who wait must hear of it.
            request.Resolve(bundle);
        }
    }

    /// <summary>Brings a bundle to the disk, or tells the request why not.</summary>
    /// <param name="noRoom">Takes what the disk refuses: the player can read all the same.</param>
    private IEnumerator Download(string url, PendingRequest request, Action<byte[]> noRoom)
    {
        using var call = Http.Get(url, most: Http.LargestBundle);
        request.Follow(call);
        var watch = StartRoutine(AbortWhenStalled(call, url));
        yield return call;
        watch.Stop();

        var error = call.Error;
        if (call.Succeeded)
        {
            var storing = BundleCache.Store(NameInCache(url), CacheVersion, call.Bytes);
            yield return storing;
            if (storing.Exception?.InnerException is { } refusal)
            {
                Log.Warning($"[BundlesManager] {url} is read from memory: {refusal.Message}");
                noRoom(call.Bytes);
                yield break;
            }
        }

        if (error.Length == 0) yield break;
        request.SetLastError(TroubleOf(call), $"{error}\n{url}");
        Log.Warning($"[BundlesManager] Download failed: {request.LastError}");
    }

    private static BookTrouble TroubleOf(HttpCall call) => call.Status switch
    {
        0 => BookTrouble.Offline,
        404 or 410 => BookTrouble.Gone,
        507 => BookTrouble.NoRoom,
        _ => BookTrouble.Server,
    };

    /// <summary>A slow download may take as long as it needs; one that stands still has lost its connection.</summary>
    private static IEnumerator AbortWhenStalled(HttpCall call, string url)
    {
        var received = 0L;
        for (var stalled = 0f; stalled < BundleStallTimeoutSeconds; stalled += Clock.Delta)
        {
            if (call.ReceivedBytes != received) (received, stalled) = (call.ReceivedBytes, 0);
            yield return null;
        }

        Log.Warning($"[BundlesManager] Download stalled at {call.Progress:P0} for {url}");
        call.Abort();
    }
}
