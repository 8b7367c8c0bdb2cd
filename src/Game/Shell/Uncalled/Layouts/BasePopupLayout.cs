using System.Numerics;

namespace Velmora.Game.Shell.Uncalled.Layouts;

/// <summary>Gives a panel its wanted size as far as the screen, less its margins, has room for it.</summary>
public class BasePopupLayout : Component
{
    public float desiredWithd { get; set; }
    public float desiredHeight { get; set; }

    /// <summary>Negative margins keep the panel inside the screen.</summary>
    public float xMargins { get; set; }

    /// <inheritdoc cref="xMargins"/>
    public float yMargins { get; set; }

    protected override void OnUpdate()
    {
        Rect.SetSize(Vector2.Min(new(desiredWithd, desiredHeight), Screen.Size + 2 * new Vector2(xMargins, yMargins)));
        Rect.AnchoredPosition = new(0, yMargins);
    }
}
