namespace Velmora.Game.Catalog.Favorites;

/// <summary>The hearts by which favourites are marked: on a book's preview and on its covers.</summary>
public static partial class FavoriteBooks
{
    private const string HeartGoName = "FavHeartBtn";
    private const double DoubleClick = 0.3;

    private static (string Book, double At) _tapped = ("", double.NegativeInfinity);

    /// <summary>Puts the heart button on a book's preview, at the upper right corner of a parent.</summary>
    public static void AttachHeart(SceneObject? parent, string? bookId)
    {
        if (parent is null || string.IsNullOrEmpty(bookId)) return;
        var heart = parent.Find(HeartGoName);
        if (heart is null) parent.Add(heart = BuildHeart());
        var clicked = heart.Need<Button>().Clicked;
        clicked.Clear();
        clicked.Add(() =>
        {
            TapHeart(bookId);
            Redraw();
            if (IsFavorite(bookId)) heart.Need<HeartPulse>().PulseOnce();
        });
        Redraw();

        void Redraw()
        {
            var isFavorite = IsFavorite(bookId);
            heart.Need<Picture>().Sprite = Getter.GetSpriteByPath(isFavorite ? "UI/heart_filled" : "UI/heart_outline");
            heart.Need<HeartPulse>().Size = isFavorite ? 1.12f : 1;
        }
    }

    /// <summary>Puts the heart with the number of likes on a cover.</summary>
    public static void AttachCardHeart(SceneObject? card, string? bookId, float chipScale)
    {
        if (card is not null && !string.IsNullOrEmpty(bookId)) CardHeart.Attach(card, bookId, chipScale);
    }

    /// <summary>Marks or unmarks a book. The second half of a double click takes nothing back.</summary>
    internal static void TapHeart(string bookId)
    {
        var isDoubleClick = _tapped.Book == bookId && Clock.RealTime - _tapped.At < DoubleClick;
        _tapped = (bookId, Clock.RealTime);
        if (!isDoubleClick) Toggle(bookId);
    }

    private static SceneObject BuildHeart() => new(HeartGoName, Place.At(1, 1, 104, 104, -8, -8))
    {
        new LayoutElement { Ignored = true },
        new Picture { KeepAspect = true },
        new Button(),
        new HeartPulse(),
    };
}
