/*
 * Builds the scene tree of a catalog cover, still without a book. Build makes the pictures and
 * labels first, then hands them to a CoverBookHandler and hangs the same instances in the tree, so
 * what SetValues later writes shows on the cover. SetValues also needs the LayoutElement and the
 * OnClickButtonAnimation on the root object, so both must stay there.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Covers;

[Template<CoverBookHandler>(UIUnitsNames.Cover)]
internal static class CoverTemplate
{
    private const float Margin = 8;

    /// <summary>
    /// Read anew at each use. With more than 8 books it is 0.65, so a cover is 260 by 357.5 and
    /// BadgeHeight 39; otherwise 0.92, which gives 368 by 506 and 55.2.
    /// </summary>
    private static float Scale => CoverBookHandler.Density;

    /// <summary>Badges lie along the lower edge, the title above them.</summary>
    private static float BadgeHeight => 60 * Scale;

    public static SceneObject Build()
    {
        var cover = new Picture { InBackground = true };
        var logo = new Picture { KeepAspect = true, InBackground = true };
        var name = new Label { Style = Styles.Number, Font = Styles.StoryFont, Size = 30, MinSize = 17, Alignment = Alignment.Bottom, Tags = false };
        var state = new Picture { KeepAspect = true };
        // The handler hides the chapter and language badges through the parent of the label's own
        // object, so the label must stay exactly one level below its badge.
        var chapters = new Label { Style = Styles.Number, Size = 34, MinSize = 24, Wraps = false };
        var language = new Label { Style = Styles.Number, Size = 32, Wraps = false };
        // With the pivot in its upper left corner, the badge stays at the cover's left edge when
        // Small shrinks it.
        var newMark = new SceneObject("New", Place.At(0, 1, 190, 72, 0, -78).WithPivot(0, 1))
        {
            Looks.Sliced("UI/badge_new"),
            new SceneObject("Text", Place.Stretch(16, 8, 44, 2))
            {
                new Label { Text = Localiz.G("CoverNewMark"), Style = Styles.Number, Size = 34, MinSize = 18, Color = Color.White, Wraps = false },
            },
        };

        // A starting size: SetValues sets it again, for a date to a square of 300 times the
        // density.
        return new SceneObject("Cover", Place.Sized(400 * Scale, 550 * Scale))
        {
            new CoverBookHandler
            {
                coverImage = cover,
                coverLogoImage = logo,
                readingStateImage = state,
                newMark = newMark,
                chaptersText = chapters,
                languageText = language,
                bookNameText = name,
                EntryMode = EntryMode.SLIDE,
            },
            new LayoutElement(),
            new Picture { Sprite = Getter.GetSprite("substrate_cover"), Mode = PictureMode.Sliced, BorderScale = Scale },
            new Button(),
            new OnClickButtonAnimation(),
            // Rounds the corners, and lets covers outside the view be passed over as a whole.
            new ClipArea { Corner = 36 * Scale },
            new SceneObject("Image", Place.Stretch()) { cover },
            new SceneObject("Shade", Place.Bottom(220)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/cover_shade") } },
            new SceneObject("Logo", Place.Bottom(88, margin: BadgeHeight + Margin, side: 14)) { logo },
            new SceneObject("Name", Place.Bottom(130, margin: BadgeHeight + 2.5f * Margin, side: 16)) { name },
            Small(newMark),
            Small(new SceneObject("State", Place.At(1, 1, 96, 96, -Margin, -Margin)) { state }),
            Small(new SceneObject("Chapters", Place.At(0, 0, 172, 60, Margin, Margin))
            {
                Looks.Sliced("UI/badge_chapter"),
                new SceneObject("Text", Place.Stretch(60, 0, 12, 0)) { chapters },
            }),
            Small(new SceneObject("Language", Place.At(1, 0, 84, 60, -Margin, Margin))
            {
                Looks.Sliced("UI/badge_language"),
                new SceneObject("Text", Place.Stretch(8, 2, 8, 0)) { language },
            }),
        };
    }

    /// <summary>
    /// Scales a badge as a whole, so the sizes inside stay unscaled: a chapter text of four
    /// characters makes its badge 76 + 18 * 4 = 148 wide, shown as 96.2 at 0.65.
    /// </summary>
    private static SceneObject Small(SceneObject badge)
    {
        badge.Rect.Scale = new Vector3(Scale, Scale, 1);
        return badge;
    }
}
