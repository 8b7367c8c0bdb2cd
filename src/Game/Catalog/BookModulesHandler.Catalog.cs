using System.Collections;

namespace Velmora.Game.Catalog;

/// <summary>The catalog as a whole: which shelves stand on the home screen, and in which order.</summary>
public sealed partial class BookModulesHandler
{
    private const string RecentId = "Recent";
    private const string RecommendedId = "Recommended";

    /// <summary>Fewer recommended books than this make no shelf.</summary>
    private const int MinRecommended = 4;

    /// <summary>
    /// Shelves enter one after the other, but none waits longer than this for the one above it: the first screen has to stand
    /// at once, and an entrance that was cut off never ends.
    /// </summary>
    private const float MostWait = 0.06f;

    /// <summary>A recommendation that takes longer is left for the next time.</summary>
    private const float MostWaitForServer = 0.3f;

    private static int _build;

    /// <summary>The last shelf has finished its entrance.</summary>
    private static bool wasShown { get; set; } = true;

    /// <summary>Asks for recommendations while the covers are still being loaded, so that the catalog need not wait for them.</summary>
    public static void AskForRecommendations()
    {
        if (!HasShelf(RecommendedId)) CoroutineRunner.StartRoutine(SmartShelfFragment.EnsureLoaded());
    }

    /// <summary>Fills the home screen with shelves. A later call takes over from an earlier one.</summary>
    /// <param name="parent">The contents of the catalog's scroll view.</param>
    public static IEnumerator InstallAllModulesCouratine(SceneObject parent)
    {
        var build = ++_build;
        var scroll = parent.Parent?.Parent?.Get<ScrollView>();
        foreach (var shelf in parent.AllBelow<BookModulesHandler>()) shelf.ModuleInBox.box.Owner.Destroy();
        CoverBookHandler.AllCoverBooks = [];
        FavoriteBooks.EnsureLikesLoaded(UIManager.Instance);

        Guard.Run("[BookModulesHandler] Continue shelf", () => InstallContinueShelf(parent));
        if (!HasShelf(RecommendedId))
        {
            yield return Recommendations();
            if (build != _build) yield break;
            Guard.Run("[BookModulesHandler] smart fragment", () => InstallSmartShelf(parent));
        }

        foreach (var shelf in ShelvesInOrder())
        {
            yield return scroll is not null && parent.Rect.Height > scroll.Rect.Height ? null : ShelfAbove();
            if (build != _build || !parent.IsAlive()) yield break;
            Guard.Run($"[BookModulesHandler] {shelf.ID}", () => InstallAModule(parent, shelf));
        }

        UIManager.SkipIntroScrollKeepOffer(scroll);
        CatalogSectionBar.Install(parent, UIManager.Instance);
        FtueFunnel.Step("catalog_shown");
        if (scroll is null) yield break;
        if (scroll.Get<FtueCatalogScrollTracker>() is null) scroll.Owner.Add(new FtueCatalogScrollTracker());
        CatalogCoverPriorityTracker.Watch(scroll);
    }

    /// <summary>The player comes back from a book: the shelf of what is being read follows at once.</summary>
    public static void RefreshContinueShelf(SceneObject parent)
    {
        if (HasShelf(RecentId) || CoverBookHandler.AllCoverBooks is not { Count: > 0 }) return;
        var books = ContinueReadingShelf.CollectPausedBooks();
        var present = parent.AllBelow<BookModulesHandler>().FirstOrDefault(shelf => shelf._shelfId == RecentId);
        if (present is not null && present._originalCovers.Select(cover => cover.Id).SequenceEqual(books)) return;
        present?.ModuleInBox.box.Owner.Destroy();
        CoverBookHandler.AllCoverBooks.RemoveAll(cover => !cover.IsAlive());
        if (books.Count > 0) InstallAModule(parent, new ServerGenreData { ID = RecentId, Books = books }).box.Owner.MoveFirst();
    }

    private static ServerGenreData[] Genres => ServerManager.JsonData?.Genres ?? [];

    /// <summary>The server has a shelf of its own of this kind. One without books doesn't count.</summary>
    private static bool HasShelf(string id) => Genres.Any(genre => genre.ID.Contains(id) && genre.Books is { Count: > 0 });

    private static void InstallContinueShelf(SceneObject parent)
    {
        if (!HasShelf(RecentId) && ContinueReadingShelf.CollectPausedBooks() is { Count: > 0 } books)
            InstallAModule(parent, new ServerGenreData { ID = RecentId, Books = books });
    }

    private static void InstallSmartShelf(SceneObject parent)
    {
        if (!SmartShelfFragment.Ready) return;
        var books = SmartShelfFragment.Books.FindAll(id => ServerBookData.GetBook(id) is not null && !CatalogLanguageOrder.IsHidden(id));
        if (books.Count >= MinRecommended) InstallAModule(parent, new ServerGenreData { ID = RecommendedId, Books = books });

        // The index keeps the order for the rest of the run.
        if (Array.Find(Genres, genre => genre.ID == SmartShelfFragment.GenreLift) is { } lifted)
            ServerManager.JsonData!.Genres = [lifted, .. Genres.Where(genre => genre != lifted)];
    }

    private static ServerGenreData[] ShelvesInOrder()
    {
        var shelves = Genres;
        Guard.Run("[BookModulesHandler] language order", () =>
        {
            var native = CatalogLanguageOrder.NativeShelf(Genres);
            shelves = CatalogLanguageOrder.SortShelves(Genres);
            if (native is not null) shelves = [native, .. shelves];
        });
        return shelves;
    }

    private static IEnumerator Recommendations()
    {
        AskForRecommendations();
        for (var end = Clock.UnscaledTime + MostWaitForServer; SmartShelfFragment.IsLoading && Clock.UnscaledTime < end;) yield return null;
    }

    private static IEnumerator ShelfAbove()
    {
        for (var end = Clock.UnscaledTime + MostWait; !wasShown && Clock.UnscaledTime < end;) yield return null;
    }
}
