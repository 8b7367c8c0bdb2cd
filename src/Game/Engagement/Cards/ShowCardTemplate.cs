/*
 * Builds the pop-up for a single card: a shaded closing area, the celebration for a found card,
 * and the card itself. ShowCardPopUp gets the same instances that stand in the tree, and turns,
 * fades and fills them. The nesting matters to it, since it reaches the card's shape through the
 * picture's parent.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

[Template<ShowCardPopUp>(UIUnitsNames.ShowCardPopUp)]
internal static class ShowCardTemplate
{
    private const float Corner = 36;
    private const float WordsHeight = 230;

    public static SceneObject Build()
    {
        var card = new Picture { Corner = Corner, InBackground = true };
        var back = new SceneObject("Back", Place.Stretch()) { new Picture { Sprite = Getter.GetSpriteByPath("UI/placeholder_card"), Corner = Corner, InBackground = true } };
        // Stays off for a card taken from the collection; TurnOver switches it on for a found one.
        back.Active = false;
        // The ratio is set once the picture is known: 1000 by 1400 gives about 0.71.
        var shape = new AspectFitter { Mode = AspectMode.FitInParent };
        // Invisible until TurnOver raises the opacity, and it takes no input, so taps on the words
        // still reach the closing area.
        var celebration = new FadeGroup { Opacity = 0, TakesInput = false };
        var close = new Button { ShowsPress = false };
        // So large a picture would hold up the turning of the card.
        var light = new Picture { Sprite = Getter.GetSpriteByPath("UI/card_light"), KeepAspect = true, InBackground = true };
        return new SceneObject("ShowCardPopUp", Place.Stretch())
        {
            new ShowCardPopUp
            {
                cardImage = card,
                aspectRatioFitter = shape,
                back = back,
                close = close,
                celebration = celebration,
            },
            new SceneObject(CloseButton.Name, Place.Stretch()) { new Picture { Color = Palette.Shade, TakesInput = true }, close },
            new SceneObject("Celebration", Place.Stretch())
            {
                celebration,
                new SceneObject("Light", Place.Center(1500, 1500)) { light },
                new SceneObject("Words", Place.Top(WordsHeight, margin: 170, side: 100))
                {
                    new Column { Alignment = Alignment.Center, Spacing = Spacing.Tight },
                    new SceneObject("Title") { new Label { Text = Localiz.G("CardFoundTitle"), Style = Styles.Title with { Color = Palette.Amber } } },
                    new SceneObject("Text") { new Label { Text = Localiz.G("CardFoundText"), Style = Styles.Small with { Size = 32, Color = Palette.Cream } } },
                },
            },
            new SceneObject("Card", Place.Stretch(120, 240, 120, 320))
            {
                new SceneObject("Shape", Place.Stretch())
                {
                    // The fitter sits on the object that holds both the picture and the back.
                    // TurnOver scales this object, so the two turn as one, and Repaint's ratio
                    // shapes both. The press animation has to stay here too, because SetValues
                    // looks for it on the picture's direct parent.
                    shape,
                    new Picture { Color = Color.Clear, TakesInput = true },
                    new Button { Target = card },
                    new OnClickButtonAnimation { scaleSizeForAnimation = 0.95f },
                    new SceneObject("Picture", Place.Stretch()) { card },
                    back,
                },
            },
        };
    }
}
