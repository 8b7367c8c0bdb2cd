namespace Velmora.Game.Catalog.Covers;

/// <summary>Lets a picture cover its frame whatever its proportions.</summary>
public static class FitCoverImage
{
    /// <summary>Shows the large cover of a book; hides the picture while there is none.</summary>
    public static void FitCoverBook(Picture image, string bookId)
    {
        var sprite = BookInfo.GetLoadingCover(bookId) ?? BookInfo.GetPreviewCover(bookId);
        image.Sprite = sprite;
        image.SetActive(sprite is not null);
        if (sprite is not null) FitPicture(image);
    }

    /// <summary>The sprite fills the parent and keeps its proportions.</summary>
    public static void FitPicture(Picture image)
    {
        if (image.Sprite is not { } sprite) return;
        var fitter = image.Get<AspectFitter>() ?? image.Owner.With(new AspectFitter());
        fitter.Mode = AspectMode.CoverParent;
        fitter.Ratio = sprite.Size.X / sprite.Size.Y;
    }
}
