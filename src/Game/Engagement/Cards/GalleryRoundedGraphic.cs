/*
 * Draws the border as a full plate and covers all but its rim with a second one, 2 smaller on each
 * side and with a corner of 20 instead of 22.
 */
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Engagement.Cards;

/// <summary>A rounded plate with a fine border.</summary>
public sealed class GalleryRoundedGraphic : Graphic
{
    private const float Corner = 22;
    private const float Edge = 2;

    protected override void Draw(Painter painter)
    {
        var area = Rect.Local;
        painter.Fill(area, Palette.Line.WithAlpha(Color.A * Tint.A), Corner);
        painter.Fill(area.Grow(-Edge), Color * Tint, Corner - Edge);
    }
}
