using System.Collections;

namespace Velmora.Game.Content.Bundles;

/// <summary>What is loaded for the catalog at every start, one book after the other.</summary>
public sealed partial class BundlesManager
{
    private const float EARLY_OPEN_MAX_WAIT_S = 8;

    /// <summary>Bundles on the disk open at once; more than this in one frame could be felt.</summary>
    private const int BooksPerFrame = 8;

    /// <summary>So many covers are under way at once; else each would wait for the answer to the one before.</summary>
    private const int PreviewsAtOnce = 4;

    /// <summary>Raised after each cover with the number that the catalog waits for, and the number that were tried.</summary>
    public readonly Signal<(int Target, int Processed)> onLoadBookPreview = new();

    private readonly HashSet<string> _previewPriorityRequests = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Lets a book's cover be loaded next, because the player looks at it.</summary>
    public void RequestPreviewPriority(string? bookId)
    {
        if (!string.IsNullOrEmpty(bookId)) _previewPriorityRequests.Add(bookId);
    }

    /// <summary>Opens every book's preview. One that can't be had is skipped.</summary>
    /// <param name="earlyReady">Called once, as soon as the first <paramref name="earlyReadyCount"/> books were tried or the player has waited long enough.</param>
    public IEnumerator LoadAllPreviewBundles(
        IEnumerable<ServerBookData> serverBookData, int earlyReadyCount, Action earlyReady, Action<ServerBookData> onEachLoaded)
    {
        var books = serverBookData.ToArray();
        var asked = new Dictionary<ServerBookData, PendingRequest>();
        var (processed, isOpen) = (0, false);
        StartRoutine(OpenAtDeadline());
        while (processed < books.Length)
        {
            PromotePriorityNext(books, processed);
            var book = books[processed];
            foreach (var next in books.Skip(processed).Take(PreviewsAtOnce))
                if (!asked.ContainsKey(next)) asked[next] = GetAssetBundle(next.UniqueID, BundleTypeE.Preview);
            var preview = asked[book];
            if (!preview.IsDone) yield return preview;

            if (preview.Bundle is { } bundle)
            {
                book.BookPreviewInfo.PreviewBundle = bundle;
                Guard.Run($"[BundlesManager] cover of {book.UniqueID}", () => onEachLoaded(book));
            }
            else Log.Warning($"[BundlesManager] preview bundle failed for {book.UniqueID}, skipping: {preview.LastError}");

            processed++;
            if (processed >= Math.Min(earlyReadyCount, books.Length)) Open();
            onLoadBookPreview.Raise((earlyReadyCount, processed));
            if (processed % BooksPerFrame == 0) yield return null;
        }

        void Open()
        {
            if (isOpen) return;
            isOpen = true;
            Guard.Run("[BundlesManager] earlyReady", earlyReady);
        }

        IEnumerator OpenAtDeadline()
        {
            yield return Wait.RealSeconds(EARLY_OPEN_MAX_WAIT_S);
            if (isOpen) yield break;
            Log.Warning($"[BundlesManager] early open by deadline: {processed}/{earlyReadyCount} previews after {EARLY_OPEN_MAX_WAIT_S}s");
            ZIRerarerir.TrackEvent("catalog_early_deadline", "system",
                ("processed", processed),
                ("target", earlyReadyCount),
                ("wait_s", EARLY_OPEN_MAX_WAIT_S));
            Open();
        }
    }

    /// <summary>Opens every book's Bin bundle, so that each book knows its texts. One that can't be had is skipped.</summary>
    public IEnumerator LoadAllBinBundlesSequential(IReadOnlyList<ServerBookData> bookDataList)
    {
        for (var i = 0; i < bookDataList.Count; i++)
        {
            var book = bookDataList[i];
            var bin = GetAssetBundle(book.UniqueID, BundleTypeE.Bin);
            if (!bin.IsDone) yield return bin;
            if (bin.Bundle is { } bundle) Guard.Run($"[BundlesManager] texts of {book.UniqueID}", () => book.SetFromBundle(bundle));
            if (i % BooksPerFrame == BooksPerFrame - 1) yield return null;
        }
    }

    /// <summary>Exchanges the next book with one that was asked for, if any is left.</summary>
    private void PromotePriorityNext(ServerBookData[] books, int next)
    {
        if (_previewPriorityRequests.Count == 0) return;
        var wanted = Array.FindIndex(books, next, book => _previewPriorityRequests.Contains(book.UniqueID));
        if (wanted < 0) return;
        _previewPriorityRequests.Remove(books[wanted].UniqueID);
        (books[next], books[wanted]) = (books[wanted], books[next]);
    }
}
