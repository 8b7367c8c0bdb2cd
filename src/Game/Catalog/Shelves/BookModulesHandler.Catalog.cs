using System.Collections;

namespace Velmora.Game.Catalog.Shelves;

/// <summary>The catalog as a whole: its shelves come in one after the other.</summary>
public sealed partial class BookModulesHandler
{
    /// <summary>
    /// Shelves enter one after the other, but none waits longer than this for the one above it: the first screen has to stand
    /// at once, and an entrance that was cut off never ends.
    /// </summary>
    private const float MostWait = 0.06f;

    /// <summary>A recommendation that takes longer is left for the next time.</summary>
    private const float MostWaitForServer = 0.3f;

    private static int _build;

    /// <summary>The last build has come to its end.</summary>
    private static bool _stands;

    /// <summary>The last shelf has finished its entrance.</summary>
    private static bool wasShown { get; set; } = true;

    /// <summary>Asks for recommendations while the covers are still being loaded, so that the catalog need not wait for them.</summary>
    public static void AskForRecommendations()
    {
        if (!CatalogShelves.IsOnServer(CatalogShelves.RecommendedId)) CoroutineRunner.StartRoutine(SmartShelfFragment.EnsureLoaded());
    }

    /// <summary>Fills the home screen with shelves. A later call takes over from an earlier one.</summary>
    /// <param name="parent">The contents of the catalog's scroll view.</param>
    public static IEnumerator InstallAllModulesCouratine(SceneObject parent)
    {
        var build = ++_build;
        _stands = false;
        var scroll = parent.Parent?.Parent?.Get<ScrollView>();
        foreach (var shelf in parent.AllBelow<BookModulesHandler>()) shelf.ModuleInBox.box.Owner.Destroy();
        CoverBookHandler.AllCoverBooks = [];
        FavoriteBooks.EnsureLikesLoaded(UIManager.Instance);

        AskForRecommendations();
        for (var end = Clock.UnscaledTime + MostWaitForServer; SmartShelfFragment.IsLoading && Clock.UnscaledTime < end;) yield return null;
        if (build != _build) yield break;

        foreach (var shelf in CatalogShelves.FromTopToBottom())
        {
            yield return scroll is not null && parent.Rect.Height > scroll.Rect.Height ? null : ShelfAbove();
            if (build != _build || !parent.IsAlive()) yield break;
            Guard.Run($"[BookModulesHandler] {shelf.ID}", () => InstallAModule(parent, shelf));
        }

        _stands = true;
        UIManager.SkipIntroScrollKeepOffer(scroll);
        CatalogSectionBar.Install(parent, UIManager.Instance);
        FtueFunnel.Step("catalog_shown");
        if (scroll is null) yield break;
        if (scroll.Get<FtueCatalogScrollTracker>() is null) scroll.Owner.Add(new FtueCatalogScrollTracker());
        CatalogCoverPriorityTracker.Watch(scroll);
    }

    /// <summary>The player comes back from a book, which may have left one shelf for another. Shelves that stay as they were aren't touched.</summary>
    public static void Refresh(SceneObject parent)
    {
        if (!_stands) return;
        var present = parent.AllBelow<BookModulesHandler>().ToList();
        foreach (var shelf in CatalogShelves.FromTopToBottom())
        {
            var same = present.Find(shown => shown._shelfId == shelf.ID && shown._originalCovers.Select(cover => cover.Id).SequenceEqual(BooksOn(shelf)));
            if (same is not null) present.Remove(same);
            (same?.ModuleInBox ?? InstallAModule(parent, shelf)).box.Owner.MoveLast();
        }

        foreach (var left in present) left.ModuleInBox.box.Owner.Destroy();
        CoverBookHandler.AllCoverBooks.RemoveAll(cover => !cover.IsAlive());
    }

    private static IEnumerator ShelfAbove()
    {
        for (var end = Clock.UnscaledTime + MostWait; !wasShown && Clock.UnscaledTime < end;) yield return null;
    }
}
