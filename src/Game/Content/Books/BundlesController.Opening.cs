using System.Collections;

namespace Velmora.Game.Content.Books;

public sealed partial class BundlesController
{
    private bool _openedToContinue;

    /// <summary>
    /// Opens a book. <paramref name="_rhandler"/> is called when it is open; on a failure <paramref name="_err_handler"/> is
    /// called instead, and the book that was open before can still be read.
    /// </summary>
    /// <param name="_continue_chapter">A started chapter goes on; it keeps the version that it was started in.</param>
    /// <param name="_lhandler">Progress from 0 to 1.</param>
    public void LoadBook(string _id, bool _continue_chapter, Action<bool>? _rhandler, Action<float>? _lhandler, Action<string>? _err_handler) =>
        StartRoutine(OpenBook(BookSlots.BaseId(_id), _continue_chapter, () => _rhandler?.Invoke(true), _lhandler, _err_handler));

    /// <summary>
    /// Opens a chapter of the open book. <paramref name="_rhandler"/> is called when its story, texts and pictures are there,
    /// <paramref name="_err_handler"/> when they can't be had.
    /// </summary>
    /// <param name="_chapter_n">Counted from 1.</param>
    public void LoadChapter(int _chapter_n, bool _continue_chapter, Action<bool>? _rhandler, Action<float>? _lhandler, Action<string>? _err_handler) =>
        StartRoutine(OpenChapter(_chapter_n, _continue_chapter, () => _rhandler?.Invoke(true), _lhandler, _err_handler));

    private IEnumerator OpenBook(string id, bool continuing, Action done, Action<float>? progress, Action<string>? failed)
    {
        Bundle? resources = null, bin = null;
        yield return BM.LoadInitBundlesForBook(id, continuing, (first, second) => (resources, bin) = (first, second), progress, failed);
        if (resources is null || bin is null) yield break;

        var language = ServerManager.GetAvailableLanguageForThisBook(id);
        var reading = Task.Run(() => (
            Meta: BookFile.Read<AJLinkerMeta>(bin, id, "Bin/Meta.json"),
            Base: BookFile.Read<AJLinkerOutputBase>(bin, id, "Bin/Base.json"),
            Grid: BookFile.Read<AJGridAssetJSON>(bin, id, "Bin/AssetsByChapters.json"),
            Strings: BookFile.Read<AJLocalizInJSONFile>(bin, id, $"Bin/SharedStrings/{language}.json"),
            Music: ReadMusic(resources)));
        yield return reading;
        if (Failure(reading) is { } failure)
        {
            Log.Error($"[BundlesController] {id}: {failure}");
            failed?.Invoke(failure);
            yield break;
        }

        // Only now, so that a book that can't be opened leaves the reader with the one before.
        if (id != CurrentBookUID) UnloadAllAssetBundles();
        (CurrentBookUID, RequestedChapterN, _openedToContinue) = (id, 0, continuing);
        (CurrentBRBundle, CurrentBinBundle) = (resources, bin);
        (Meta, BaseJSONFile, AssetsByChapterGrid, SharedStrings, _bookMusic) = reading.Result;
        if (Meta.ChaptersEntryPoints.Count == 0) Log.Warning($"ChaptersEntryPoints is null or empty for book {id}");
        done();
    }

    private IEnumerator OpenChapter(int chapter, bool continuing, Action done, Action<float>? progress, Action<string>? failed)
    {
        if (_openedToContinue && !continuing)
        {
            // The book was opened in the version of the chapter that went on; the next one begins in the newest.
            var isNewest = false;
            yield return OpenBook(CurrentBookUID, false, () => isNewest = true, null, failed);
            if (!isNewest) yield break;
        }

        RequestedChapterN = chapter;
        if (AssetsByChapterGrid is not { } grid || Meta is null || chapter < 1 || chapter > grid.Chapters.Count)
        {
            // What is known of the book's versions may be what is wrong: the next try begins with the newest.
            BookInfo.GetBookLoadData(CurrentBookUID).ClearAssetsGridAndDonloadedChapterInfo();
            SLS.Save();
            Fail($"The book {CurrentBookUID} has no chapter {chapter}.");
            yield break;
        }

        List<Bundle>? bundles = null;
        yield return BM.LoadChapterBundles(CurrentBookUID, chapter, continuing, grid, loaded => bundles = loaded, progress, failed);
        if (bundles is null) yield break;

        var (id, language) = (CurrentBookUID, ServerManager.GetAvailableLanguageForThisBook(CurrentBookUID));
        var reading = Task.Run(() => (
            Flow: BookFile.Read<AJLinkerOutputChapterFlow>(bundles[^1], id, $"Chapter{chapter}/Flow.json"),
            Strings: BookFile.Read<AJLocalizInJSONFile>(bundles[^1], id, $"Chapter{chapter}/Strings/{language}.json")));
        yield return reading;
        if (Failure(reading) is { } failure)
        {
            Fail($"{failure} of chapter {chapter}, book {id}");
            yield break;
        }

        AllChaptersBundles = bundles;
        (CurrentChapterFlow, CurrentChapterStrings) = reading.Result;
        foreach (var character in GetPossibleCharactersOfThisChapter(chapter)) GetAllSpritesFromChAtlas(character);
        done();

        void Fail(string text)
        {
            // The story of another chapter must not be taken for this one's.
            (CurrentChapterFlow, CurrentChapterStrings) = (null, null);
            Log.Error($"[BundlesController] {text}");
            failed?.Invoke(text);
        }
    }

    private static string? Failure(Task task) => task.Exception?.InnerException?.Message;

    private static Dictionary<string, SoundClip?> ReadMusic(Bundle resources) =>
        Enum.GetValues<EMusicType>().Where(music => music != EMusicType.Silence)
            .Select(music => music.ToString().ToLowerInvariant())
            .ToDictionary(name => name, resources.LoadSound);
}
