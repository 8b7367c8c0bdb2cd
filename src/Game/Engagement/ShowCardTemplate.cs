/*
 * Builds the scene of ShowCardPopUp: a shade and a button over the whole screen, and the card
 * within margins. Picture and fitter are created first, since the pop-up and the tree must share
 * the same instances.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement;

[Template<ShowCardPopUp>(UIUnitsNames.ShowCardPopUp)]
internal static class ShowCardTemplate
{
    public static SceneObject Build()
    {
        var card = new Picture { Corner = 36 };
        // Has no ratio yet; ShowCardPopUp.SetValues takes it from the sprite's size.
        var shape = new AspectFitter { Mode = AspectMode.FitInParent };
        return new SceneObject("ShowCardPopUp", Place.Stretch())
        {
            new ShowCardPopUp
            {
                cardImage = card,
                aspectRatioFitter = shape,
                EntryMode = EntryMode.FADE,
                ExitMode = EntryMode.FADE,
                toDestroyUnitOnHide = true,
            },
            new FadeGroup(),
            new Picture { Color = Palette.Shade, TakesInput = true },
            new Button { ShowsPress = false },
            new SceneObject("Card", Place.Stretch(120, 300, 120, 240)) { new SceneObject("Picture", Place.Stretch()) { shape, card } },
        };
    }
}
