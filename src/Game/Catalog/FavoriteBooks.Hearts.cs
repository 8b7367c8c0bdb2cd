/*
 * Draws the favourite hearts and binds their taps, with the state taken from Toggle, IsFavorite
 * and LikesShown. AttachHeart and AttachCardHeart look for a heart by its name, build one if there
 * is none, then bind it to the book and redraw it, so a second call on the same parent rebinds the
 * heart instead of adding another. Hearts on covers are also kept in CardHearts, through which
 * RedrawCardHearts reaches them; the preview's heart redraws itself after its own tap.
 */
using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog;

/// <summary>The hearts by which favourites are marked: on a book's preview and on its covers.</summary>
public static partial class FavoriteBooks
{
    private const string HeartGoName = "FavHeartBtn";
    private const string CardHeartName = "FavCardHeart";
    private const float ChipHeight = 84;

    /// <summary>The hearts on covers, by their book.</summary>
    private static readonly Dictionary<SceneObject, string> CardHearts = [];

    /// <summary>Puts the heart button on a book's preview, at the upper right corner of a parent.</summary>
    public static void AttachHeart(SceneObject? parent, string? bookId)
    {
        if (parent is null || string.IsNullOrEmpty(bookId)) return;
        var heart = parent.Find(HeartGoName);
        if (heart is null) parent.Add(heart = BuildHeart());

        var clicked = heart.Need<Button>().Clicked;
        // A reused heart still holds the tap of the earlier call; uncleared, one tap would toggle
        // twice.
        clicked.Clear();
        clicked.Add(() =>
        {
            var isFavorite = Toggle(bookId);
            Redraw();
            // Pulses when the tap has made the book a favourite, not when it has taken it back.
            if (isFavorite) heart.Need<HeartPulse>().PulseOnce();
        });
        Redraw();

        void Redraw()
        {
            var isFavorite = IsFavorite(bookId);
            heart.Need<Picture>().Color = Color.White.WithAlpha(isFavorite ? 1 : 0.45f);
            heart.Need<HeartPulse>().Size = isFavorite ? 1.12f : 1;
        }
    }

    /// <summary>Puts the heart with the number of likes on a cover, at its upper left corner.</summary>
    public static void AttachCardHeart(SceneObject? card, string? bookId, float chipScale)
    {
        if (card is null || string.IsNullOrEmpty(bookId)) return;
        var chip = card.Find(CardHeartName);
        // The scale counts for a new chip; one that is found keeps the scale it was built with.
        if (chip is null) card.Add(chip = BuildChip(chipScale));

        var clicked = chip.Need<Button>().Clicked;
        clicked.Clear();
        clicked.Add(() => Toggle(bookId));
        // The indexer replaces the book of a reused chip, where Add would throw on the known key.
        CardHearts[chip] = bookId;
        Redraw(chip, bookId);
    }

    private static void RedrawCardHearts()
    {
        foreach (var (chip, bookId) in CardHearts)
        {
            // Chips that are gone are dropped here. Current .NET allows Remove while a dictionary
            // is enumerated; adding a key in this loop would make it throw.
            if (chip.IsAlive()) Redraw(chip, bookId);
            else CardHearts.Remove(chip);
        }
    }

    private static void Redraw(SceneObject chip, string bookId)
    {
        var likes = LikesShown(bookId);
        // Child looks the parts up by the names that BuildChip gives them, so both places must
        // change together.
        chip.Child("Heart").Need<Picture>().Color = Color.White.WithAlpha(IsFavorite(bookId) ? 1 : 0.4f);
        chip.Child("Count").Need<Label>().Text = likes.ToString(CultureInfo.InvariantCulture);
        // The width follows the number of digits: 7 likes give 120, 42 give 136, 100 or more give
        // 152. Less the insets of 72 and 6, the number has 42, 58 or 74 to itself.
        chip.Rect.SizeDelta = new Vector2(likes < 10 ? 120 : likes < 100 ? 136 : 152, ChipHeight);
    }

    private static SceneObject BuildHeart()
    {
        var picture = Looks.Icon("heart_icon");
        return new SceneObject(HeartGoName, Place.At(1, 1, 104, 104, -8, -8))
        {
            new LayoutElement { Ignored = true },
            picture,
            new Button { Target = picture },
            new HeartPulse(),
        };
    }

    private static SceneObject BuildChip(float scale)
    {
        var ground = new Picture { Color = Color.Black.WithAlpha(0.45f), Corner = ChipHeight / 2 };
        // Square at first; AttachCardHeart calls Redraw right after, which sets the width.
        var chip = new SceneObject(CardHeartName, Place.At(0, 1, ChipHeight, ChipHeight, 8, -8))
        {
            new LayoutElement { Ignored = true },
            ground,
            new Button { Target = ground },
            new SceneObject("Heart", Place.Left(64, margin: 8, side: 8)) { Looks.Icon("heart_icon") },
            new SceneObject("Count", Place.Stretch(72, 0, 6, 0)) { new Label { Style = Styles.Number, Size = 34, Color = Color.White, Wraps = false } },
        };
        chip.Rect.Scale = new Vector3(scale, scale, 1);
        return chip;
    }
}
