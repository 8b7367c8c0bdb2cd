using System.Collections;

namespace Velmora.Game.Content.Index;

/// <summary>Fetches the book index and the game's configuration, once at every start.</summary>
public sealed partial class ServerManager : Component
{
    private const int PersonalizedTimeout = 5;
    private const int FallbackTimeout = 10;

    /// <summary>The catalog opens when the covers of so many books are there.</summary>
    private const int CATALOG_EARLY_OPEN_BOOKS = 14;

    /// <summary>Raised with each document that was fetched.</summary>
    public static readonly Signal<ServerStoriesJSONData> ServerStoriesJSONDataEvent = new();

    private static Dictionary<string, ServerBookData> _booksById = [];

    private BundlesManager? _bundlesManager;

    /// <summary>Null until the configuration has been fetched. Books are looked up as they were when it was set.</summary>
    public static ServerStoriesJSONData? JsonData
    {
        get;
        set
        {
            field = value;
            _booksById = [];
            foreach (var book in ServerBookDataList) _booksById.TryAdd(book.UniqueID, book);
        }
    }

    /// <summary>The books in the server's order; none before the index has been fetched.</summary>
    public static IReadOnlyList<ServerBookData> ServerBookDataList => JsonData?.Books ?? [];

    /// <summary>The shelves of the catalog, the books read last first.</summary>
    public List<ServerGenreData> GenreLines { get; private set; } = [];

    /// <summary>Names and pictures of the genres.</summary>
    public List<NewGenreData> NewGenresInfo { get; private set; } = [];

    public void Init(BundlesManager bundlesManager) => _bundlesManager = bundlesManager;

    /// <summary>
    /// Fetches index and configuration, then the books' covers. One of the two is called, once: <paramref name="handler"/> with
    /// the shelves as soon as the first covers are there, or <paramref name="errHandler"/> with what went wrong.
    /// </summary>
    public void GetIndexBooksData(Action<ServerGenreData[]> handler, Action<string> errHandler) => StartRoutine(Fetch(handler, errHandler));

    internal static ServerBookData? FindBook(string id) => _booksById.GetValueOrDefault(id);

    private IEnumerator Fetch(Action<ServerGenreData[]> handler, Action<string> errHandler)
    {
        string? failure = null;
        yield return FetchDocument(PersonalizedUrl(), PersonalizedTimeout, text => failure = text);
        if (failure is not null)
        {
            Log.Warning($"Personalized config failed: {failure}. Trying fallback...");
            failure = null;
            yield return FetchDocument(FallbackUrl(), FallbackTimeout, text => failure = text);
        }

        if (failure is not null)
        {
            errHandler(failure);
            yield break;
        }

        var order = PreviewOrder.Of(ServerBookDataList, JsonData?.Genres, CATALOG_EARLY_OPEN_BOOKS);
        yield return _bundlesManager!.LoadAllPreviewBundles(
            order,
            Math.Min(CATALOG_EARLY_OPEN_BOOKS, order.Count),
            earlyReady: () =>
            {
                GameloadingScreenHandler.SetLoadingProgress(0.99f);
                handler([.. GenreLines]);
            },
            onEachLoaded: book =>
            {
                CoverBookHandler.RefreshCoverFor(book.UniqueID);
                FreeStoryDailyPopupBuilder.RefreshCoverFor(book.UniqueID);
            });
        yield return _bundlesManager.LoadAllBinBundlesSequential(ServerBookDataList);
    }

    /// <summary>Fetches the document and what the catalog needs besides.</summary>
    private IEnumerator FetchDocument(string url, int timeout, Action<string> failed)
    {
        string text;
        if (GameController.LoadLocalStoriesJSON) text = Resources.LoadText("test_stories") ?? "";
        else
        {
            using var request = Http.Get(url, timeout);
            yield return request;
            ServerClock.TryCapture(request);
            if (!request.Succeeded)
            {
                failed($"stories.json {request.Error}");
                yield break;
            }

            text = request.Text;
        }

        // The index of a large catalog takes longer than a frame to read.
        var reading = Task.Run(() => Read(text));
        yield return reading;
        if (reading.Result is not { Books.Length: > 0 } document)
        {
            failed("stories parse error");
            yield break;
        }

        Log.Info($"got stories.json file, {text.Length} chars");
        LogPersonalization(document._personalization);
        JsonData = document;
        ServerStoriesJSONDataEvent.Raise(document);
        ChapterMultipliersLoader.LoadMultipliers(this);
        BookModulesHandler.AskForRecommendations();
        GenreLines = [SLS.Instance?.GetRecentBooks() ?? new ServerGenreData { ID = "Recent" }, .. document.Genres ?? []];
        // The catalog opens without them.
        StartRoutine(FetchGenres(document.NewGenresVersion));
    }

    private IEnumerator FetchGenres(string? version)
    {
        var genres = _bundlesManager!.GetAssetBundle("newgenres", $"newgenres_v{version}");
        if (!genres.IsDone) yield return genres;
        if (genres.Bundle is { } bundle) ReadNewGenres(bundle);
        else Log.Warning($"[ServerManager] no genres: {genres.LastError}");
    }

    /// <summary>The document with those of its books that can be read in some language; null when it is none.</summary>
    private static ServerStoriesJSONData? Read(string text)
    {
        try
        {
            var document = JsonMapper.ReadTolerantly<ServerStoriesJSONData>(text, path => Log.Warning($"[ServerManager] {path} can't be read."));
            if (document is null) return null;
            document.Genres = [.. (document.Genres ?? []).OfType<ServerGenreData>()];
            foreach (var shelf in document.Genres) shelf.Books.RemoveAll(string.IsNullOrEmpty);
            document.Books = [.. (document.Books ?? []).OfType<ServerBookData>().Where(CanBeRead)];
            return document;
        }
        catch (Exception exception)
        {
            // Whatever is wrong with a document from outside, the start has to go on to the next one.
            Log.Warning($"[ServerManager] {exception.Message}");
            return null;
        }
    }

    private static bool CanBeRead(ServerBookData book)
    {
        Guard.Run($"[ServerManager] {book.UniqueID}", book.GetBundleInfoWithMaxChaptersForLanguage);
        if (book is { UniqueID.Length: > 0, MaxAvailableChaptersBundle: not null }) return true;
        Log.Warning($"[ServerManager] The book \"{book.UniqueID}\" is left out: it is published in no language.");
        return false;
    }

    private void ReadNewGenres(Bundle bundle)
    {
        try
        {
            NewGenresInfo = JsonMapper.Read<NewGenreLFile>(bundle.LoadText("localiz-russian") ?? "")?.Categories ?? [];
            foreach (var genre in NewGenresInfo) genre.BckgSprite = bundle.LoadSprite($"sprite-{genre.ID}");
        }
        catch (FormatException exception)
        {
            Log.Warning($"[ServerManager] {exception.Message}");
        }
    }

    private static void LogPersonalization(PersonalizationData? chosen)
    {
        if (chosen is null)
        {
            Log.Info("[Personalization] No personalization data received");
            return;
        }

        Log.Info($"[Personalization] Segment: {chosen.segment}");
        Log.Info($"[Personalization] Store bonus: {chosen.store_bonus_percent}%, Offer bonus: {chosen.offer_bonus_percent}%");
        Log.Info($"[Personalization] Ads disabled: {chosen.ads_disabled}, Show offers frequently: {chosen.show_offers_frequently}");
        if (chosen.offer_triggers is not { } triggers) return;
        Log.Info($"[Personalization] Offer triggers - enabled: [{string.Join(",", triggers.enabled ?? ["all"])}], disabled: [{string.Join(",", triggers.disabled ?? ["none"])}]");
        Log.Info($"[Personalization] Min interval: {triggers.min_interval_between_offers}s, InsufficientFunds delay: {triggers.insufficient_funds_delay}s");
    }
}
