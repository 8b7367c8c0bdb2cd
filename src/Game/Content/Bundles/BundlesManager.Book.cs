using System.Collections;

namespace Velmora.Game.Content.Bundles;

/// <summary>What is loaded when a book and its chapters are opened. Failures are told with a text, and end the routine.</summary>
public sealed partial class BundlesManager
{
    private const int LongestWaitForCloud = 14;

    /// <summary>The part of the way that a book's look takes; the rest is its documents'.</summary>
    private const float BaseResourcesShare = 0.85f;

    /// <summary>Opens a book's BaseResources and Bin bundles. A started chapter goes on with the version that it was started in.</summary>
    public IEnumerator LoadInitBundlesForBook(
        string bookID, bool _continue_chapter, Action<Bundle, Bundle> _mhandler, Action<float>? _lhandler, Action<string>? _err_handler)
    {
        var resources = GetAssetBundle(bookID, BundleTypeE.BaseResources);
        yield return Follow(resources, progress => _lhandler?.Invoke(BaseResourcesShare * progress));
        if (resources.Bundle is null)
        {
            _err_handler?.Invoke(resources.LastError);
            yield break;
        }

        var data = BookInfo.GetBookLoadData(bookID);
        var version = _continue_chapter && data.isBookWasDownloaded() && !GameController.BuildForTesters ? data.BinVersion! : NewestVersion(bookID);
        var bin = GetAssetBundle(bookID, BundleTypeE.Bin, version: version);
        yield return Follow(bin, progress => _lhandler?.Invoke(BaseResourcesShare + (1 - BaseResourcesShare) * progress));
        if (bin.Bundle is null)
        {
            _err_handler?.Invoke(bin.LastError);
            yield break;
        }

        if (data.isBookWasDownloaded()) data.BinVersion = version;
        else data.InitFirstDownload(version);
        BookInfo.SetBookData(data.ID, data);
        _mhandler(resources.Bundle, bin.Bundle);
    }

    /// <summary>Opens the bundles of all chapters up to one: later chapters use the pictures of earlier ones.</summary>
    public IEnumerator LoadChapterBundles(
        string _id, int _n, bool _cont_chapter, AJGridAssetJSON grid, Action<List<Bundle>> _mhandler, Action<float>? _lhandler, Action<string>? _err_handler)
    {
        var bundles = new List<Bundle>(_n);
        for (var chapter = 1; chapter <= _n; chapter++)
        {
            var data = BookInfo.GetBookLoadData(_id);
            if (data.AssetsGridV2 is null) data.SetAssetsGridV2(grid);
            else data.CheckAssetsGridV2Size(grid);

            var version = ChapterVersion(data, _id, chapter, _n, _cont_chapter, grid);
            var request = GetAssetBundle(_id, BundleTypeE.Chapter, chapter, version);
            var before = chapter - 1f;
            yield return Follow(request, progress => _lhandler?.Invoke((before + progress) / _n));
            if (request.Bundle is null)
            {
                _err_handler?.Invoke(request.LastError);
                yield break;
            }

            bundles.Add(request.Bundle);
            data.SetChapterVersion(chapter, version);
            data.UpdateGridV2Info(chapter, grid.Chapters[chapter - 1].Copy());
            BookInfo.SetBookData(data.ID, data);
        }

        yield return WaitFinishedLoadingFromCloud();
        _mhandler(bundles);
    }

    /// <summary>
    /// A chapter that begins is read in the newest version; one that goes on keeps its own, so that the saved place is still
    /// there, and so do the chapters that it takes pictures from.
    /// </summary>
    private static string ChapterVersion(BookLoadData data, string id, int chapter, int last, bool continuing, AJGridAssetJSON grid)
    {
        var newest = NewestVersion(id);
        if (!continuing || GameController.BuildForTesters) return newest;

        var saved = BookLoadingPolicy.SavedChapterVersion(data, chapter, continuing, isDependency: chapter < last);
        if (saved.Length == 0) return newest;
        if (saved == newest || data.GetChapterVersion(last).Length > 0) return saved;
        return chapter < last && data.IsChapterGridsEqual(chapter, grid.Chapters[chapter - 1]) && IsKept(id, saved) ? saved : newest;
    }

    private static bool IsKept(string id, string version) =>
        Folders.Below(Path.Combine(Folders.Data, "bundles"), ServerManager.GetRelevantBundleName(id, BundleTypeE.Bin, version: version)) is { } file
        && File.Exists(file);

    private static string NewestVersion(string id) => ServerBookData.GetBook(id)?.MaxAvailableChaptersBundle?.BinVersion ?? "";

    private static IEnumerator Follow(PendingRequest request, Action<float> progress)
    {
        while (!request.IsDone)
        {
            progress(request.Progress);
            yield return null;
        }

        if (request.Bundle is not null) progress(1);
    }

    /// <summary>The cloud's copy of the save may replace what the reader is about to continue.</summary>
    private static IEnumerator WaitFinishedLoadingFromCloud()
    {
        if (World.FindComponent<CloudSaveController>() is not { } cloud) yield break;
        while (cloud.loadingStatus == CloudLoadStatus.none && GlobalTime.IntUnixEpochCurrentTime - cloud.timeStartLoading <= LongestWaitForCloud) yield return null;
    }
}
