using System.Numerics;

namespace Velmora.Game.Catalog.Favorites;

/// <summary>The likes of a book on its cover. A tap makes the book a favourite.</summary>
internal sealed class CardHeart : Component
{
    private const string Name = "FavCardHeart";
    private const float Height = 84;

    /// <summary>Those that can be seen now. Any other is brought up to date when it appears.</summary>
    private static readonly HashSet<CardHeart> Shown = [];

    private string BookId { get; set; } = "";

    /// <summary>Lies at the upper left corner of a cover, once.</summary>
    public static void Attach(SceneObject card, string bookId, float scale)
    {
        if (card.Find(Name) is { } old) old.Need<CardHeart>().Show(bookId);
        else card.Add(Build(bookId, scale));
    }

    public static void RedrawAll()
    {
        foreach (var heart in Shown) heart.Redraw();
    }

    protected override void OnEnabled()
    {
        Shown.Add(this);
        Redraw();
    }

    protected override void OnDisabled() => Shown.Remove(this);

    private void Show(string bookId)
    {
        BookId = bookId;
        Redraw();
    }

    private void Redraw() => Owner.Need<LikesBadge>().Show(FavoriteBooks.LikesShown(BookId), FavoriteBooks.IsFavorite(BookId));

    private static SceneObject Build(string bookId, float scale)
    {
        var heart = new CardHeart { BookId = bookId };
        var chip = LikesBadge.Build(Name, Place.At(0, 1, 0, Height, 8, -8), () => FavoriteBooks.TapHeart(heart.BookId));
        chip.Add(new LayoutElement { Ignored = true });
        chip.Add(heart);
        chip.Add(new Listener(SaveLoadSystem.OnLoadData, heart.Redraw));
        chip.Rect.Scale = new Vector3(scale, scale, 1);
        return chip;
    }
}
