namespace Velmora.Game.Content.Books;

/// <summary>
/// Fetches a chapter with all that belongs to it. The player's record and the book that is open stay as they are, whatever comes of it.
/// </summary>
public sealed class BookLoad
{
    /// <summary>The part of the way that a book's look takes, and the part until its documents are there; the rest is the chapters'.</summary>
    private const float LookShare = 0.51f, BookShare = 0.6f;

    private readonly BundlesManager _bundles;
    private readonly string _book;
    private readonly int _chapter;
    private PendingRequest? _request;
    private float _from;
    private float _to;

    /// <param name="chapter">Counted from 1.</param>
    /// <param name="place">Id of the node at which the chapter goes on; null when it begins.</param>
    public BookLoad(BundlesManager bundles, string book, int chapter, string? place)
    {
        (_bundles, _book, _chapter) = (bundles, book, chapter);
        Content = Load(place);
    }

    /// <summary>Fails with a <see cref="BookUnavailableException"/>.</summary>
    public Task<BookContent> Content { get; }

    /// <summary>What a worker was last given to read; done while bundles are on their way.</summary>
    public Task Reading { get; private set; } = Task.CompletedTask;

    /// <summary>0 to 1.</summary>
    public float Progress => _from + (_to - _from) * (_request?.Progress ?? 0);

    /// <summary>What the whole book shares is there.</summary>
    public bool HasBook => _from >= BookShare;

    private string Newest => ServerBookData.GetBook(_book)?.MaxAvailableChaptersBundle?.BinVersion ?? "";

    private async Task<BookContent> Load(string? place)
    {
        // A chapter that goes on does so in the version in which it was begun, where the saved place is sure to be.
        if (place is not null && !GameController.BuildForTesters)
        {
            try
            {
                var begun = await Load(continues: true);
                if (begun.Nodes.ContainsKey(place) || begun.Versions.BinVersion == Newest) return begun;
                Log.Warning($"[BookLoad] {_book} has no \"{place}\" in {begun.Versions.BinVersion}; the newest version is taken.");
            }
            catch (BookUnavailableException problem) when (problem.Trouble is BookTrouble.Gone or BookTrouble.Damaged)
            {
                Log.Warning($"[BookLoad] {_book} can't go on in its old version: {problem.Message}");
            }
        }

        return await Load(continues: false);
    }

    private async Task<BookContent> Load(bool continues)
    {
        var versions = BookInfo.GetBookLoadData(_book).Copy();
        var look = await Fetch(BundleTypeE.BaseResources, to: LookShare);
        var version = continues && versions.isBookWasDownloaded() ? versions.BinVersion! : Newest;
        var bin = await Fetch(BundleTypeE.Bin, version: version, from: LookShare, to: BookShare);
        if (versions.isBookWasDownloaded()) versions.BinVersion = version;
        else versions.InitFirstDownload(version);

        var language = continues ? LanguageIn(bin) : ServerManager.GetAvailableLanguageForThisBook(_book);
        var (meta, shared, grid, strings, music) = await Read(() => (
            BookFile.Read<AJLinkerMeta>(bin, _book, "Bin/Meta.json"),
            BookFile.Read<AJLinkerOutputBase>(bin, _book, "Bin/Base.json"),
            BookFile.Read<AJGridAssetJSON>(bin, _book, "Bin/AssetsByChapters.json"),
            BookFile.ReadTexts(bin, _book, $"Bin/SharedStrings/{language}.json"),
            ReadMusic(look)));
        if (_chapter < 1 || _chapter > Math.Min(grid.Chapters.Count, meta.ChaptersEntryPoints.Count))
        {
            var isPublished = _chapter <= BookInfo.GetAvailableChapters(_book);
            throw new BookUnavailableException(isPublished ? BookTrouble.Damaged : BookTrouble.Gone, $"{_book} has no chapter {_chapter} in version {version}.");
        }

        if (versions.AssetsGridV2 is null) versions.SetAssetsGridV2(grid);
        else versions.CheckAssetsGridV2Size(grid);
        var chapters = new List<Bundle>();
        for (var chapter = 1; chapter <= _chapter; chapter++)
        {
            var share = (1 - BookShare) / _chapter;
            var own = VersionOf(chapter, versions, continues);
            chapters.Add(await Fetch(BundleTypeE.Chapter, chapter, own, BookShare + (chapter - 1) * share, BookShare + chapter * share));
            versions.SetChapterVersion(chapter, own);
            versions.UpdateGridV2Info(chapter, grid.Chapters[chapter - 1].Copy());
        }

        return await Read(() => new BookContent
        {
            BookId = _book,
            Chapter = _chapter,
            Meta = meta,
            Base = shared,
            Grid = grid,
            SharedStrings = strings,
            Music = music,
            Look = look,
            Chapters = chapters,
            Versions = versions,
            Nodes = ReadStory(chapters[^1], meta, shared),
            Strings = BookFile.ReadTexts(chapters[^1], _book, $"Chapter{_chapter}/Strings/{language}.json"),
            Characters = FindCharacters(meta, grid, chapters),
        });
    }

    /// <summary>A chapter that goes on does so in a language that its version has: the player's own may have come later.</summary>
    private string LanguageIn(Bundle bin) =>
        ServerBookData.GetBook(_book)?.Languages.Select(language => language.EnglishName).FirstOrDefault(name => bin.Paths.Contains($"Assets/Bundles/{_book}/Bin/SharedStrings/{name}.json"))
        ?? ServerManager.GetAvailableLanguageForThisBook(_book);

    /// <summary>
    /// A chapter that begins is read in the newest version; one that goes on keeps its own, and so do the chapters that it takes
    /// pictures from.
    /// </summary>
    private string VersionOf(int chapter, BookLoadData versions, bool continues) =>
        continues && BookLoadingPolicy.SavedChapterVersion(versions, chapter, continuing: true, isDependency: chapter < _chapter) is { Length: > 0 } saved
            ? saved
            : Newest;

    private async Task<Bundle> Fetch(BundleTypeE type, int chapter = -1, string version = "", float from = 0, float to = 1)
    {
        (_request, _from, _to) = (_bundles.GetAssetBundle(_book, type, chapter, version), from, to);
        return await _request ?? throw new BookUnavailableException(_request.Trouble, _request.LastError);
    }

    /// <summary>Reads on a worker: a chapter takes longer than a frame.</summary>
    private async Task<T> Read<T>(Func<T> read)
    {
        try
        {
            var reading = Task.Run(read);
            Reading = reading;
            return await reading;
        }
        catch (Exception exception) when (exception is not BookUnavailableException)
        {
            throw new BookUnavailableException(BookTrouble.Damaged, exception.Message, exception);
        }
    }

    private Dictionary<string, AJObj> ReadStory(Bundle bundle, AJLinkerMeta meta, AJLinkerOutputBase shared)
    {
        var nodes = StoryGraph.Of(BookFile.Read<AJLinkerOutputChapterFlow>(bundle, _book, $"Chapter{_chapter}/Flow.json"), shared);
        return StoryGraph.HasEnd(nodes, meta.ChaptersEntryPoints[_chapter - 1])
            ? nodes
            : throw new InvalidDataException($"Nobody can come to the end of chapter {_chapter} of {_book}.");
    }

    private static Dictionary<string, SoundClip?> ReadMusic(Bundle resources) =>
        Enum.GetValues<EMusicType>().Where(music => music != EMusicType.Silence)
            .Select(music => music.ToString().ToLowerInvariant())
            .ToDictionary(name => name, resources.LoadSound);

    /// <summary>Each atlas lies in the first chapter that needs it. Where two know a name, that of the first character counts.</summary>
    private static Dictionary<string, Sprite> FindCharacters(AJLinkerMeta meta, AJGridAssetJSON grid, List<Bundle> chapters)
    {
        var sprites = new Dictionary<string, Sprite>();
        var atlases = new HashSet<string>();
        foreach (var (bundle, ids) in chapters.Zip(grid.Chapters, (bundle, chapter) => (bundle, chapter.CharactersIDs)))
        {
            foreach (var id in ids)
            {
                if (meta.Characters.Find(character => character.AID == id) is not { } character) Log.Error($"character with aid {id} not found in meta");
                else foreach (var atlas in character.Atlases.Where(atlases.Add))
                    foreach (var sprite in bundle.LoadSprites(atlas)) sprites.TryAdd(sprite.Name, sprite);
            }
        }

        return sprites;
    }
}
