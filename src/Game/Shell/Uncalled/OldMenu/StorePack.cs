/*
 * Writes a StorePackConfig into the pictures and labels of one sample pack; SetPackData sets each
 * of them anew, so a pack can be refilled.
 */
using System.Globalization;

namespace Velmora.Game.Shell.Uncalled.OldMenu;

/// <summary>A sample pack on the older menu's store page. It sells nothing.</summary>
public sealed class StorePack : Component
{
    public required Picture packImage { get; init; }
    public required Picture ribbonImage { get; init; }
    public required Label ribbonText { get; init; }
    public required Label priseText { get; init; }
    public required Label valueText { get; init; }

    public void SetPackData(StorePackConfig config)
    {
        packImage.Sprite = Getter.GetSprite(config.spriteName);
        // In the template the ribbon's text hangs below this object, so it disappears along with
        // the ribbon.
        ribbonImage.Owner.Active = config.ribbonType != RibbonType.None;
        ribbonImage.Sprite = Getter.GetSprite(config.ribbonType.ToString());
        ribbonText.Text = "Action!";
        // The invariant culture keeps a point in the price on any device: 7.5 becomes "7.5$".
        priseText.Text = config.price.ToString(CultureInfo.InvariantCulture) + "$";
        valueText.Text = config.amount.ToString(CultureInfo.InvariantCulture);
    }
}
