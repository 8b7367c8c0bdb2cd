/*
 * Builds the banner of a running offer: a picture, the amounts it gives, a countdown and the
 * price. OfferBannerHandler receives the parts that change and fills them in SetValues. InfoWidth
 * and Ground also serve ActionBannerTemplate, so a change to them alters both banners.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Windows;

[Template<OfferBannerHandler>(UIUnitsNames.OfferBanner)]
internal static class OfferBannerTemplate
{
    /// <summary>
    /// Used twice: as the price's width, and as the room that the countdown leaves free beside it.
    /// </summary>
    private const float ButtonWidth = 250;

    /// <summary>On the right half, where the pictures are calm.</summary>
    public const float InfoWidth = 560;

    public static SceneObject Build()
    {
        // The lower-case ground is the price's background, whose sprite the handler picks by the
        // offer's name; Ground() is the surface of the whole banner.
        var (person, press, ground) = (new Picture { InBackground = true }, new OnClickButtonAnimation(), new Picture { Mode = PictureMode.Sliced, BorderScale = 0.7f });
        var price = new Label { Style = Styles.Number with { Color = Color.White }, MinSize = 22, MaxLines = 1 };
        var (row, amounts) = OfferAmounts.Build(Place.Top(80, margin: 46), Styles.Heading with { Size = 48 }, Spacing.Normal);
        // Spans the panel's width less ButtonWidth and Spacing.Normal, so that the time doesn't
        // run under the price on the right.
        var (timer, countdown) = OfferCountdown.Build(new Place(new(0, 0), new(1, 0), new(0, 0), new(0, 56), new(-ButtonWidth - Spacing.Normal, 80)), Styles.Small with { Color = Palette.Cream });

        // Button and press sit on the root and not on the price, as the whole banner opens the
        // offer.
        return new SceneObject("OfferBanner", Place.Stretch())
        {
            new OfferBannerHandler
            {
                personImage = person,
                button = press,
                buttonImage = ground,
                priceTMP = price,
                amounts = amounts,
                countdown = countdown,
                EntryMode = EntryMode.DO_NOTHING,
            },
            new Button(),
            press,
            Ground(),
            new SceneObject("Person", Place.Stretch()) { person },
            new SceneObject("InfoPanel", Place.Right(InfoWidth, margin: 64))
            {
                row,
                timer,
                new SceneObject("Price", Place.At(1, 0, ButtonWidth, 80, 0, 56)) { ground, new SceneObject("Text", Place.Stretch(16, 6, 16, 10)) { price } },
            },
        };
    }

    /// <summary>Behind the picture, which leaves the same edge free.</summary>
    public static SceneObject Ground() => new("Ground", Place.Stretch(24, 12, 24, 12)) { new Picture { Color = Palette.Plum, Corner = 40, TakesInput = true } };
}
