/*
 * Builds the banner that announces lower prices above the catalog. The picture, labels and
 * countdown are made first, then handed to ActionBannersView and placed in the tree, so that its
 * SetValues fills the very objects on display. The ground and the panel's width come from
 * OfferBannerTemplate, which keeps both kinds of banner alike.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Windows;

[Template<ActionBannersView>(UIUnitsNames.ActionBanner)]
internal static class ActionBannerTemplate
{
    public static SceneObject Build()
    {
        var image = new Picture { InBackground = true };
        var title = new Label { Style = Styles.Heading, MinSize = 28, MaxLines = 1 };
        var text = new Label { Style = Styles.Small with { Color = Palette.Cream }, MinSize = 20, MaxLines = 2 };
        var (timer, countdown) = OfferCountdown.Build(Place.Bottom(56, margin: 44), Styles.Small with { Color = Palette.Amber, Bold = true });

        // No closeButtons are given: the view's list stays empty, and the end of the countdown
        // refreshes the banner.
        return new SceneObject("ActionBanner", Place.Stretch())
        {
            new ActionBannersView { _image = image, _title = title, _description = text, countdown = countdown, EntryMode = EntryMode.DO_NOTHING },
            OfferBannerTemplate.Ground(),
            new SceneObject("Picture", Place.Stretch()) { image },
            new SceneObject("InfoPanel", Place.Right(OfferBannerTemplate.InfoWidth, margin: 64))
            {
                new SceneObject("Title", Place.Top(60, margin: 46)) { title },
                new SceneObject("Description", Place.Top(80, margin: 108)) { text },
                timer,
            },
        };
    }
}
