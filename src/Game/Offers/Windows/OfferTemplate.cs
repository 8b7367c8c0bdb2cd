/*
 * Builds the offer window as a tree of scene objects and hands its changeable parts to an
 * OfferPopUpHandler on the root. Build makes these parts first, because the handler must hold the
 * same instances that stand in the tree. Badge, OfferAmounts and OfferCountdown work alike on a
 * smaller scale: they return an object together with the component that is filled later. The
 * offer's pictures, its texts and the outline colours of its name are left open here and set by
 * the handler's SetValues.
 */
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Offers.Windows;

/// <summary>
/// CreateOfferPopUpHandler asks for the window by this same key.
/// </summary>
[Template<OfferPopUpHandler>(UIUnitsNames.Offer)]
internal static class OfferTemplate
{
    public const float Width = 940;
    public const float Height = 1440;

    /// <summary>Of the panel's drawing, which is for its shadow.</summary>
    public const float Border = 18;

    /// <summary>
    /// With the border above it, the picture reaches from 18 to 918 below the panel's top. The
    /// name, from 656 to 866, lies over its lower part.
    /// </summary>
    public const float PictureHeight = 900;

    /// <summary>Like a sticker on the lower end of the name.</summary>
    private static readonly Vector2 BadgeSpot = new(0.77f, 0.385f);

    public static SceneObject Build()
    {
        var (person, nameImage) = (new Picture { InBackground = true }, new Picture { KeepAspect = true });
        var nameText = new Label { Style = Styles.Title with { Size = 100, Color = Color.White }, MinSize = 30, MaxLines = 1 };
        var (close, beside, buy) = (new Button(), new Button(), new OnClickButtonAnimation());
        var (buyGround, price) = (new Picture { Mode = PictureMode.Sliced }, new Label { Style = Styles.Title with { Color = Color.White }, MinSize = 30, MaxLines = 1 });
        // Counted from the panel's bottom, the timer takes 236 to 292 and the amounts take 316 to
        // 426, which leaves 24 between them.
        var (row, amounts) = OfferAmounts.Build(Place.Bottom(110, margin: 316, side: 60), Styles.Title with { Size = 76 }, Spacing.Wide);
        var (timer, countdown) = OfferCountdown.Build(Place.Bottom(56, margin: 236, side: 60), Styles.Body);
        var (badge, value) = Badge();

        return new SceneObject("Offer", Place.Stretch())
        {
            new OfferPopUpHandler
            {
                personImage = person,
                offerNameImage = nameImage,
                offerNameText = nameText,
                close = close,
                bgButton = beside,
                buyButton = buy,
                buyButtonImage = buyGround,
                priceText = price,
                amounts = amounts,
                countdown = countdown,
                valueBadge = value,
            },
            new FadeGroup { Opacity = 0 },
            Looks.Shade(beside),
            new SceneObject("Panel", Place.Center(Width, Height))
            {
                Looks.Panel(),
                new SceneObject("Person", Place.Top(PictureHeight, margin: Border, side: Border)) { person },
                new SceneObject("Name", Place.Top(210, margin: 656, side: 60)) { nameImage },
                new SceneObject("OfferNameText", Place.Top(190, margin: 666, side: 80))
                {
                    nameText,
                    new Outline { Offset = new Vector2(3, -9), IsShadow = true },
                    new Outline { Width = 9 },
                },
                row,
                timer,
                new SceneObject("Buttons", Place.Bottom(ButtonTemplate.Height, margin: 84)) { CalendarTemplate.Pressed("Buy", buy, buyGround, price) },
                badge,
                CloseButton.Build(close),
            },
        };
    }

    /// <summary>
    /// The label's object has to be a direct child of the badge, since the handler hides the badge
    /// through the label's parent.
    /// </summary>
    private static (SceneObject Badge, Label Value) Badge()
    {
        var value = new Label { Style = Styles.Number with { Size = 58, Color = Color.White }, MinSize = 20, MaxLines = 2 };
        // Both anchors are the same spot, so the size stays 330 by 96. In the panel of 940 by
        // 1440, the centre lies about 724 from the left and 554 from the bottom.
        var badge = new SceneObject("OfferValueBadge", new Place(BadgeSpot, BadgeSpot, new(0.5f, 0.5f), default, new(330, 96)))
        {
            // The corner is half the badge's height of 96, which makes the ends round.
            new Picture { Color = Color.Hex("#e22645"), Corner = 48 },
            new Outline { Color = Color.White.WithAlpha(0.9f), Width = 3 },
            new SceneObject("Label", Place.Stretch(18, 8, 18, 8)) { value, new Outline { Color = Color.Hex("#6e0014").WithAlpha(0.8f), Offset = new Vector2(2, -3), IsShadow = true } },
        };
        badge.Rect.Rotation = 7;
        return (badge, value);
    }
}
