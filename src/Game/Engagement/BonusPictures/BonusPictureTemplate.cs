/*
 * Builds one tile of the gallery for BonusPicture, which gets the image, button and press
 * animation that also stand in the tree. The picture is cut to the rounded frame.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.BonusPictures;

[Template<BonusPicture>(name: "BonusPicture")]
internal static class BonusPictureTemplate
{
    private const float Corner = 28;

    public static SceneObject Build()
    {
        // The placeholder is seen until Load puts the fetched picture in its place, and stays if
        // none comes.
        var image = new Picture { Sprite = Getter.GetSpriteByPath("UI/placeholder_card"), InBackground = true };
        // BonusPicture opens the picture when this animation ends, so it has to be given this very
        // instance.
        var (button, press) = (new Button { Target = image }, new OnClickButtonAnimation { scaleSizeForAnimation = 0.95f });
        return new SceneObject("BonusPicture")
        {
            new BonusPicture { Image = image, Button = button, Press = press },
            new Picture { Color = Palette.Plum, Corner = Corner, TakesInput = true },
            button,
            press,
            new SceneObject("Frame", Place.Stretch())
            {
                new ClipArea { Corner = Corner },
                new SceneObject("Image", Place.Stretch()) { image, new AspectFitter { Mode = AspectMode.CoverParent, Ratio = 800f / 1120 } },
            },
        };
    }
}
