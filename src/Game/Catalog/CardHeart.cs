using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog;

/// <summary>The heart on a book's cover, with the number of readers who like it. A tap makes the book a favourite.</summary>
internal sealed class CardHeart : Component
{
    private const string Name = "FavCardHeart";
    private const float Height = 84;

    /// <summary>Those that can be seen now. Any other is brought up to date when it appears.</summary>
    private static readonly HashSet<CardHeart> Shown = [];

    public required Picture Heart { get; init; }

    public required Label Count { get; init; }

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

    private void Redraw()
    {
        var likes = FavoriteBooks.LikesShown(BookId);
        Heart.Color = Color.White.WithAlpha(FavoriteBooks.IsFavorite(BookId) ? 1 : 0.4f);
        Count.Text = likes.ToString(CultureInfo.InvariantCulture);
        Rect.SizeDelta = new Vector2(likes < 10 ? 120 : likes < 100 ? 136 : 152, Height);
    }

    private static SceneObject Build(string bookId, float scale)
    {
        var button = new Button();
        var heart = new CardHeart
        {
            BookId = bookId,
            Heart = Looks.Icon("heart_icon"),
            Count = new Label { Style = Styles.Number, Size = 34, Color = Color.White, Wraps = false },
        };
        button.Clicked.Add(() => FavoriteBooks.Toggle(heart.BookId));
        var chip = new SceneObject(Name, Place.At(0, 1, Height, Height, 8, -8))
        {
            new LayoutElement { Ignored = true },
            new Picture { Color = Color.Black.WithAlpha(0.45f), Corner = Height / 2 },
            button,
            heart,
            new SceneObject("Heart", Place.Left(64, margin: 8, side: 8)) { heart.Heart },
            new SceneObject("Count", Place.Stretch(72, 0, 6, 0)) { heart.Count },
        };
        chip.Rect.Scale = new Vector3(scale, scale, 1);
        return chip;
    }
}
