/*
 * Builds the pop-up that announces lower prices, with a picture, two texts, a countdown and a
 * button to accept. It shares ActionBannersView with the banner, which tells the two apart by the
 * unit's name, and takes its panel measures from OfferTemplate. SetValues later fills in the
 * texts, picture and countdown.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Windows;

[Template<ActionBannersView>(UIUnitsNames.ActionPopUp)]
internal static class ActionPopUpTemplate
{
    public static SceneObject Build()
    {
        var image = new Picture { InBackground = true };
        var title = new Label { Style = Styles.Title, MinSize = 34, MaxLines = 2 };
        var text = new Label { Style = Styles.Body, MinSize = 26 };
        // The cross, the shade around the panel and the main button. All three go into
        // closeButtons, where SetValues gives each of them Hide: accepting buys nothing and just
        // closes the pop-up.
        var (close, beside, accept) = (new Button(), new Button(), new Button());
        var (timer, countdown) = OfferCountdown.Build(Place.Bottom(56, margin: 236, side: 60), Styles.Body);

        return new SceneObject("ActionPopUp", Place.Stretch())
        {
            new ActionBannersView
            {
                // The same objects are placed in the tree below. One that is replaced in only one
                // of the two places would be filled but not seen.
                _image = image,
                _title = title,
                _description = text,
                countdown = countdown,
                closeButtons = [close, beside, accept],
            },
            new FadeGroup { Opacity = 0 },
            Looks.Shade(beside),
            new SceneObject("Panel", Place.Center(OfferTemplate.Width, OfferTemplate.Height))
            {
                Looks.Panel(),
                new SceneObject("Picture", Place.Top(OfferTemplate.PictureHeight, margin: OfferTemplate.Border, side: OfferTemplate.Border)) { image },
                new SceneObject("Title", Place.Top(130, margin: 840, side: 70)) { title },
                new SceneObject("Description", Place.Top(150, margin: 980, side: 80)) { text },
                timer,
                new SceneObject("Accept", Place.At(0.5f, 0, ButtonTemplate.Width, ButtonTemplate.Height, 0, 84))
                {
                    Looks.MainButton(),
                    accept,
                    new SceneObject("Caption", Place.Stretch(48, 16, 48, 20)) { new Label { Style = Styles.Button, Text = Localiz.G("ActionAccept"), MinSize = 24, MaxLines = 1 } },
                },
                CloseButton.Build(close),
            },
        };
    }
}
