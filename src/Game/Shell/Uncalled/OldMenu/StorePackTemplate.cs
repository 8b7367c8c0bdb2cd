/*
 * Builds the 300 by 360 card for a sample pack, with ribbon, picture, amount and price. Its
 * pictures and labels are shared between the StorePack component, which fills them, and the
 * objects that place them.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

[Template<StorePack>(name: "SampleStorePack")]
internal static class StorePackTemplate
{
    public static SceneObject Build()
    {
        var pack = new Picture { KeepAspect = true };
        // The picture and its text both lie under "Ribbon", which lets StorePack hide them
        // together by switching off the picture's owner.
        var ribbon = new Picture { Color = Palette.Rose, Corner = 12 };
        var ribbonText = new Label { Style = Styles.Small with { Color = Palette.Cream } };
        var price = new Label { Style = Styles.Number };
        var value = new Label { Style = Styles.Heading };

        // Counted from the bottom, the price takes 16 to 66 and the value 70 to 130, which leaves
        // 4 between them.
        return new SceneObject("StorePack", Place.Sized(300, 360))
        {
            new StorePack { packImage = pack, ribbonImage = ribbon, ribbonText = ribbonText, priseText = price, valueText = value },
            new LayoutElement { PreferredWidth = 300, PreferredHeight = 360 },
            new Picture { Color = Palette.PlumLight, Corner = 32 },
            new SceneObject("Pack", Place.Center(180, 160, y: 50)) { pack },
            new SceneObject("Ribbon", Place.Top(44, margin: 16, side: 60)) { ribbon, new SceneObject("Text", Place.Stretch()) { ribbonText } },
            new SceneObject("Value", Place.Bottom(60, margin: 70)) { value },
            new SceneObject("Price", Place.Bottom(50, margin: 16)) { price },
        };
    }
}
