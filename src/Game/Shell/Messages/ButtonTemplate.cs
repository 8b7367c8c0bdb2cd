/*
 * Builds the object tree of a wide button with caption, currency picture, price and ad mark. Build
 * creates the graphic parts first, then hands the same instances both to ButtonTemplateHandler and
 * to their places in the tree, so what the handler changes is what the player sees.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Messages;

[Template<ButtonTemplateHandler>(UIUnitsNames.ButtonTemplate)]
internal static class ButtonTemplate
{
    /// <summary>
    /// Goes into both the placement and the preferred size, so a layout is asked for the size the
    /// button has on its own.
    /// </summary>
    public const float Width = 680;
    public const float Height = 124;

    private const float IconSize = 56;

    public static SceneObject Build()
    {
        var ground = Looks.MainButton();
        var caption = new Label { Style = Styles.Button, MinSize = 24, MaxLines = 2 };
        var currency = new Picture { KeepAspect = true };
        var price = new Label { Style = Styles.Button };
        var ad = Looks.Icon("UI/ad_mark");

        return new SceneObject("ButtonTemplate", Place.Sized(Width, Height))
        {
            new ButtonTemplateHandler
            {
                substrateImage = ground,
                actionNameText = caption,
                currencyeImage = currency,
                currencyValueText = price,
                adVideoImage = ad,
            },
            new FadeGroup(),
            new LayoutElement { PreferredWidth = Width, PreferredHeight = Height },
            ground,
            new Button(),
            // It comes where the player has asked for it, and often lies where it always does.
            new Deliberate { Enabled = false, TimeToRead = 0.4 },
            new OnClickButtonAnimation(),
            new SceneObject("Content", Place.Stretch(48, 16, 48, 20))
            {
                new Row { Spacing = Spacing.Tight, Alignment = Alignment.Center },
                new SceneObject("AdMark") { Square(), ad },
                new SceneObject("Caption") { new LayoutElement { MinWidth = 0 }, caption },
                new SceneObject("Currency") { Square(), currency },
                new SceneObject("Price") { new LayoutElement(), price },
            },
        };
    }

    /// <summary>
    /// Makes a new element per call, as the ad mark and the currency each need their own. The
    /// minimum width holds 56 for them, while the caption, whose minimum is 0, gives way.
    /// </summary>
    private static LayoutElement Square() => new() { MinWidth = IconSize, PreferredWidth = IconSize, PreferredHeight = IconSize };
}
