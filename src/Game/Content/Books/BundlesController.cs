namespace Velmora.Game.Content.Books;

/// <summary>
/// The content of the open book: its documents, and the bundles behind them. A book is opened first, then one of its chapters;
/// see <see cref="LoadBook"/> and <see cref="LoadChapter"/>.
/// </summary>
public sealed partial class BundlesController : Component
{
    public static BundlesController? Instance { get; private set; }

    /// <summary>Obtains the bundles.</summary>
    public BundlesManager BM { get; } = new();

    /// <summary>Obtains the index.</summary>
    public ServerManager SM { get; } = new();

    /// <summary>Empty until a book has been opened. Stays when opening another one fails, and so does everything else here.</summary>
    public string CurrentBookUID { get; internal set; } = "";

    /// <summary>The chapter that was asked for last, counted from 1; 0 when only the book was.</summary>
    public int RequestedChapterN { get; internal set; }

    /// <summary>Null until a book has been opened; so are the other documents of the book.</summary>
    public AJLinkerMeta? Meta { get; internal set; }

    public AJLinkerOutputBase? BaseJSONFile { get; internal set; }
    public AJGridAssetJSON? AssetsByChapterGrid { get; internal set; }
    public AJLocalizInJSONFile? SharedStrings { get; internal set; }

    /// <summary>Null until a chapter has been opened, and after one could not be; so are its texts.</summary>
    public AJLinkerOutputChapterFlow? CurrentChapterFlow { get; internal set; }

    public AJLocalizInJSONFile? CurrentChapterStrings { get; internal set; }

    /// <summary>The look of the reading screen, and the music.</summary>
    public Bundle? CurrentBRBundle { get; private set; }

    public Bundle? CurrentBinBundle { get; private set; }

    /// <summary>The bundles of the open chapter and of those before it, whose pictures it may use.</summary>
    public IReadOnlyList<Bundle> AllChaptersBundles { get; private set; } = [];

    public Bundle? CurrentChapterBundle => AllChaptersBundles.LastOrDefault();

    public Bundle? GetUIBundle() => CurrentBRBundle;

    public bool IsBookLoaded() => CurrentChapterBundle is not null;

    /// <summary>Closes the bundles of the open book. Its documents stay.</summary>
    public void UnloadAllAssetBundles()
    {
        BundlesManager.UnloadBook(CurrentBookUID);
        AllChaptersBundles = [];
        (CurrentBRBundle, CurrentBinBundle) = (null, null);
        // Its pictures end with their bundles.
        _spritesHolder = new SpritesHolder();
    }

    protected override void OnCreated()
    {
        if (Instance.IsAlive() && Instance != this)
        {
            Owner.Destroy();
            return;
        }

        Instance = this;
        SM.Init(BM);
        Owner.Add(BM);
        Owner.Add(SM);
    }
}
