/*
 * Builds the full-screen pop-up that DatePreviewPopUp fills: a shade with a 900 by 1300 card on
 * it, holding cover, title, description and the reading button. Labels, cover and button are made
 * beforehand so that the pop-up component and the tree refer to the same objects.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

[Template<DatePreviewPopUp>(name: "DatePreview")]
internal static class DatePreviewTemplate
{
    public static SceneObject Build()
    {
        var title = new Label { Style = Styles.Title, MinSize = 36, MaxLines = 2 };
        var description = new Label { Style = Styles.Body, MinSize = 24 };
        var cover = new Picture { KeepAspect = true };
        var caption = new Label { Style = Styles.Button, MinSize = 24 };
        var button = new Button();

        // The card's parts are spaced by hand from the top: the cover takes 70 to 630, the title
        // 650 to 780, and the description starts at 800. Changing one height means moving those
        // below it.
        return new SceneObject("DatePreview", Place.Stretch())
        {
            new DatePreviewPopUp { title = title, description = description, img = cover, btn = button, btnText = caption },
            Looks.Shade(),
            new SceneObject("Card", Place.Center(900, 1300))
            {
                Looks.Panel(),
                new SceneObject("Cover", Place.Top(560, margin: 70, side: 80)) { cover },
                new SceneObject("Title", Place.Top(130, margin: 650, side: 80)) { title },
                new SceneObject("Description", Place.Stretch(80, 260, 80, 800)) { description },
                new SceneObject("Read", Place.At(0.5f, 0, 620, 124, y: 96))
                {
                    Looks.MainButton(),
                    button,
                    new SceneObject("Caption", Place.Stretch(48, 16, 48, 20)) { caption },
                },
            },
        };
    }
}
