using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Books;

/// <summary>A book of the library: its cover, what it costs, how far the player has read and whether it is saved.</summary>
internal sealed class BookCard : Component
{
    /// <summary>Height of a cover for its width.</summary>
    private const float COVER_ASPECT = 1.5f;

    /// <summary>Younger ratings need no mark.</summary>
    private const int LeastAge = 16;

    private BookFavoriteMark? _mark;

    public required BooksFeedItem Book { get; init; }

    public static Vector2 SizeFor(float width) => new(width, width * COVER_ASPECT + SectionCard.CaptionHeight);

    /// <param name="width">Of the card.</param>
    /// <param name="onSave">Null where favourites can't be set inside the game.</param>
    public static SceneObject Build(BooksFeedItem book, float width, string shelf, int slot, Action onOpen, Action? onSave)
    {
        var (card, cover) = SectionCard.Build($"Book_{book.id}", SizeFor(width), CatalogCovers.Pick(book.thumbnail_jpg_url, book.cover_url), book.title, book.author, onOpen);
        if (PriceBadge(book) is { } price) SectionCard.AddBadge(cover, price.Text, price.Color);
        if (book.is_new) SectionCard.AddBadge(cover, Localiz.G("BooksNew"), Palette.Rose);
        if (AgeBadge(book.age_rating) is { } age) cover.Add(SectionCard.Badge(age, Color.Black.WithAlpha(0.62f), Place.At(1, 0, 0, 44, -8, 16)));
        if (book.Started) SectionCard.AddProgress(cover, book.progress);

        var content = card.With(new BookCard { Book = book });
        if (onSave is not null)
        {
            var button = BookFavoriteMark.Build(book.is_favorite, onSave);
            content._mark = button.Need<BookFavoriteMark>();
            cover.Add(button);
        }

        card.With(new CatalogImpressionTracker()).Arm($"books:{book.id}", shelf, slot);
        return card;
    }

    public void ShowFavorite() => _mark?.SetSelected(Book.is_favorite);

    /// <summary>As "16+" for "16" and "16+"; null when there is nothing to say.</summary>
    public static string? AgeBadge(string rating) =>
        int.TryParse(rating.Trim().TrimEnd('+'), NumberStyles.Integer, CultureInfo.InvariantCulture, out var age) && age >= LeastAge ? $"{age}+" : null;

    private static (string Text, Color Color)? PriceBadge(BooksFeedItem book)
    {
        if (book.purchased) return (Localiz.G("BooksOwned"), SectionCard.Blue);
        if (book.is_free) return (Localiz.G("BooksFree"), SectionCard.Green);
        if (book.price_hearts > 0) return (Localiz.G("BooksHearts", book.price_hearts), Palette.Line);
        return book.price_rub > 0 && !ChatRouting.WorldSectionsRoute(out _) ? ($"{book.price_rub} руб.", Palette.Line) : null;
    }
}
