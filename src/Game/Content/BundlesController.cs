namespace Velmora.Game.Content;

/// <summary>The content of the open book: its documents, and the bundles behind them.</summary>
public sealed partial class BundlesController : Component
{
    public static BundlesController? Instance { get; private set; }

    public string CurrentBookUID { get; internal set; } = "";

    /// <summary>The chapter that was asked for last, counted from 1; 0 when only the book was.</summary>
    public int RequestedChapterN { get; internal set; }

    /// <summary>Null until a book has been loaded; so are the other documents.</summary>
    public AJLinkerMeta? Meta { get; internal set; }

    public AJLinkerOutputBase? BaseJSONFile { get; internal set; }
    public AJGridAssetJSON? AssetsByChapterGrid { get; internal set; }
    public AJLocalizInJSONFile? SharedStrings { get; internal set; }
    public AJLinkerOutputChapterFlow? CurrentChapterFlow { get; internal set; }
    public AJLocalizInJSONFile? CurrentChapterStrings { get; internal set; }

    protected override void OnCreated()
    {
        if (Instance.IsAlive() && Instance != this) Owner.Destroy();
        else Instance = this;
    }
}
