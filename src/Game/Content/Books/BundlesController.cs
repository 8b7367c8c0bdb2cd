namespace Velmora.Game.Content.Books;

/// <summary>The content of the open book. It changes as a whole, when another chapter can be read.</summary>
public sealed partial class BundlesController : Component
{
    public static BundlesController? Instance { get; private set; }

    /// <summary>Obtains the bundles.</summary>
    public BundlesManager BM { get; } = new();

    /// <summary>Obtains the index.</summary>
    public ServerManager SM { get; } = new();

    /// <summary>Null until a book has been opened. Setting that of another book closes the bundles of the one before.</summary>
    public BookContent? Content
    {
        get;
        set
        {
            if (value?.BookId != field?.BookId) UnloadAllAssetBundles();
            field = value;
        }
    }

    /// <summary>Empty until a book has been opened.</summary>
    public string CurrentBookUID => Content?.BookId ?? "";

    public AJLinkerMeta? Meta => Content?.Meta;

    public Bundle? CurrentChapterBundle => Content?.Chapters.LastOrDefault();

    /// <summary>Closes the bundles of the open book. Its documents stay.</summary>
    public void UnloadAllAssetBundles()
    {
        if (Content is not null) BundlesManager.UnloadBook(CurrentBookUID);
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
