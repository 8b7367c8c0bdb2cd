/*
 * Builds the tree that CardUnit works on: a rounded, clipped frame with the picture, a button that
 * targets it, and a turning sign added last.
 */
namespace Velmora.Game.Engagement.Cards;

[Template<CardUnit>(UIUnitsNames.CardUnit)]
internal static class CardUnitTemplate
{
    private const float Corner = 28;

    public static SceneObject Build()
    {
        // Shared by the unit, the button and the frame's child, whose fitter CardUnit finds
        // through the picture's owner.
        var image = new Picture { InBackground = true };
        var waiting = new SceneObject("Waiting", Place.Center(120, 120)) { Shell.Theme.Looks.Icon("UI/loading"), new RotateImage { Speed = 200 } };
        // Starts off; CardUnit.Open turns it on if the large picture isn't stored yet.
        waiting.Active = false;
        return new SceneObject("CardUnit", Place.Stretch())
        {
            new CardUnit { image = image, waiting = waiting },
            new FadeGroup { Opacity = 0 },
            new Picture { Color = Shell.Theme.Palette.Plum, Corner = Corner },
            new Button { Target = image },
            new OnClickButtonAnimation { scaleSizeForAnimation = 0.95f },
            new SceneObject("Frame", Place.Stretch())
            {
                new ClipArea { Corner = Corner },
                new SceneObject("Image", Place.Stretch()) { image, new AspectFitter { Mode = AspectMode.CoverParent } },
            },
            waiting,
        };
    }
}
