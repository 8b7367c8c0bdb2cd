namespace Velmora.Game.Content.Bundles;

/// <summary>
/// Obtains bundles: from memory, from the disk or from the content host. What has been opened stays open for the run, also
/// when the scene changes; an open bundle costs little, since its contents are read when they are needed.
/// </summary>
public sealed partial class BundlesManager : Component
{
    /// <summary>By folder and name: bundles on their way and open ones.</summary>
    private static readonly Dictionary<string, PendingRequest> Requests = [];

    /// <summary>Asks for a bundle. An open one is there at once; a failure is forgotten, so that the next call tries again.</summary>
    /// <param name="folderId">The book's id.</param>
    public PendingRequest GetAssetBundle(string folderId, string bundleName)
    {
        var key = $"{folderId.ToLowerInvariant()}/{bundleName}";
        if (Requests.TryGetValue(key, out var known) && (!known.IsDone || known.Bundle is { IsAlive: true, IsDamaged: false })) return known;

        var request = Requests[key] = new PendingRequest(key);
        StartRoutine(LoadAssetBundle(key, request));
        return request;
    }

    /// <inheritdoc cref="GetAssetBundle(string, string)"/>
    public PendingRequest GetAssetBundle(string bookId, BundleTypeE type, int chapter = -1, string version = "") =>
        GetAssetBundle(bookId, ServerManager.GetRelevantBundleName(bookId, type, chapter, version));

    /// <summary>
    /// Closes what was opened to read a book; the catalog keeps its preview. Pictures that are still shown stay until they are
    /// drawn no more.
    /// </summary>
    public static void UnloadBook(string bookId) => Unload(key => key.StartsWith($"{bookId.ToLowerInvariant()}/", StringComparison.Ordinal) && !key.Contains("_preview_v"));

    /// <summary>Closes all bundles.</summary>
    public static void UnloadAll() => Unload(_ => true);

    protected override void OnCreated()
    {
        CleanupDeadRefs();
        Task.Run(BundleCache.RemoveUnused).LogFailure("[BundlesManager]");
    }

    private static void Unload(Func<string, bool> isMeant)
    {
        foreach (var (key, request) in Requests)
            if (isMeant(key)) request.Bundle?.Dispose();
        CleanupDeadRefs();
    }

    private static void CleanupDeadRefs()
    {
        foreach (var (key, request) in Requests)
            if (request is { IsDone: true, Bundle: not { IsAlive: true } }) Requests.Remove(key);
    }
}
