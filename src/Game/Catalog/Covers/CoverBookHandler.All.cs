namespace Velmora.Game.Catalog.Covers;

/// <summary>What concerns all covers of the catalog.</summary>
public sealed partial class CoverBookHandler
{
    /// <summary>All covers of the book that was opened last; null when none was.</summary>
    public static IEnumerable<CoverBookHandler>? GetCurrentBook() =>
        SLS.Data?.Stats?.OpenedBooks is { Count: > 0 } opened ? [.. AllCoverBooks.Where(cover => cover._bookID == opened[^1])] : null;

    /// <summary>Gives the covers of a book their picture once it has been loaded.</summary>
    public static void RefreshCoverFor(string bookId)
    {
        foreach (var cover in WithoutPicture())
            if (cover._bookID == bookId) cover.ShowCover();
    }

    /// <summary>Lets the missing covers in and near a part of the screen be loaded first.</summary>
    public static void RequestVisibleCoversPriority(Placement viewport, float margin)
    {
        if (BundlesController.Instance?.BM is not { } loader) return;
        var (bottom, top) = Reach(viewport);
        foreach (var cover in WithoutPicture())
        {
            var (coverBottom, coverTop) = Reach(cover.Rect);
            if (coverTop >= bottom - margin && coverBottom <= top + margin) loader.RequestPreviewPriority(cover._bookID);
        }
    }

    private static IEnumerable<CoverBookHandler> WithoutPicture() =>
        AllCoverBooks.Where(cover => cover.IsAlive() && cover.coverImage.Sprite is null && cover._bookID.Length > 0);

    private static (float Bottom, float Top) Reach(Placement rect)
    {
        var corners = rect.ScreenCorners();
        return (corners[0].Y, corners[1].Y);
    }
}
