namespace Velmora.Game.Engagement.Cards;

/// <summary>A rounded plate with a fine border.</summary>
public sealed class GalleryRoundedGraphic : Graphic
{
    private const float Corner = 22;
    private const float Edge = 2;

    private static readonly Color Border = new(0.48f, 0.44f, 0.64f);

    protected override void Draw(Painter painter)
    {
        var area = Rect.Local;
        painter.Fill(area, Border.WithAlpha(Color.A * Tint.A), Corner);
        painter.Fill(area.Grow(-Edge), Color * Tint, Corner - Edge);
    }
}
