namespace Velmora.Game.Catalog.Books;

/// <summary>The bookmark on a cover. It is filled when the player has saved the book.</summary>
public sealed class BookFavoriteMark : Component
{
    private const float Size = 76;

    private readonly Picture _mark = new() { KeepAspect = true };

    public static SceneObject Build(bool selected, Action onTap)
    {
        var (button, mark) = (new Button(), new BookFavoriteMark());
        button.Clicked.Add(onTap);
        mark.SetSelected(selected);
        return new SceneObject("FavoriteButton", Place.At(1, 1, Size, Size, -8, -8))
        {
            mark,
            // A finger is thicker than a bookmark.
            new Picture { Color = Color.Black.WithAlpha(0.55f), Corner = Size / 2, HitMargin = new Padding(20) },
            button,
            new SceneObject("Bookmark", Place.Stretch(14)) { mark._mark },
        };
    }

    public void SetSelected(bool selected) => _mark.Sprite = Getter.GetSpriteByPath(selected ? "UI/bookmark_filled" : "UI/bookmark");
}
