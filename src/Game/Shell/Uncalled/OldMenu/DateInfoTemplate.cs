/*
 * Builds the card, 1000 wide and 420 high, that DateInfoPanel fills. The pictures and labels are
 * made first, then both handed to the panel and placed in the tree. The button and its click
 * animation sit on the root beside the panel, because SetData looks for OnClickButtonAnimation on
 * its own owner.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

[Template<DateInfoPanel>(name: "DateInfoPanel")]
internal static class DateInfoTemplate
{
    /// <summary>
    /// The title's inset depends on it, too: 420 - 150 = 270, which with the 44 on the opposite
    /// side leaves the title 106 high. The description gets 420 - 44 - 164 = 212, so 14 lie between
    /// them.
    /// </summary>
    private const float Height = 420;

    public static SceneObject Build()
    {
        var title = new Label { Style = Styles.Heading with { Alignment = Alignment.Left }, MinSize = 28, MaxLines = 2 };
        var description = new Label { Style = Styles.Small with { Alignment = Alignment.TopLeft }, MinSize = 20 };
        var girl = new Picture { KeepAspect = true };
        var progress = new Picture { KeepAspect = true };
        var ground = Looks.Panel();

        var (place, titlePlate, descriptionPlate) = (new Picture { Corner = 44 }, Plate(), Plate());

        return new SceneObject("DateInfoPanel", Place.Sized(1000, Height))
        {
            new DateInfoPanel
            {
                bg = place,
                titleBG = titlePlate,
                descriptionBG = descriptionPlate,
                title = title,
                description = description,
                girl = girl,
                progress = progress,
            },
            new LayoutElement { PreferredHeight = Height },
            ground,
            new Button(),
            new OnClickButtonAnimation(),
            new SceneObject("Place", Place.Stretch(18, 18, 18, 18)) { place },
            new SceneObject("Girl", Place.Left(280, margin: 40, side: 40)) { girl },
            new SceneObject("Title", Place.Stretch(340, Height - 150, 130, 44)) { titlePlate, new SceneObject("Text", Place.Stretch(36, 6, 36, 6)) { title } },
            new SceneObject("Description", Place.Stretch(340, 44, 50, 164)) { descriptionPlate, new SceneObject("Text", Place.Stretch(28, 16, 28, 16)) { description } },
            new SceneObject("Progress", Place.At(1, 1, 80, 80, -32, -32)) { progress },
        };

        // Makes a new picture on each call, as Dress gives the title and the description different
        // sprites.
        static Picture Plate() => new() { Mode = PictureMode.Sliced };
    }
}
