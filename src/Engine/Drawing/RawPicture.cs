namespace Velmora.Engine.Drawing;

/// <summary>Shows a texture, or a part of it.</summary>
public sealed class RawPicture : Graphic
{
    private Texture? _texture;
    private Cutout? _cutout;
    private Area _source = new(0, 0, 1, 1);

    public Texture? Texture
    {
        get => _texture;
        set
        {
            if (Set(ref _texture, value)) _cutout = value is null ? null : new Cutout(value);
        }
    }

    /// <summary>The part that is shown, as shares of width and height from the lower left.</summary>
    public Area Source { get => _source; set => Set(ref _source, value); }

    internal override bool HasEdge => _texture is null;

    protected internal override void Draw(Painter painter)
    {
        var area = Rect.Local;
        var color = Color * Tint;
        if (_cutout is null) painter.Fill(area, color);
        else if (Source is { Width: > 0, Height: > 0 })
        {
            // The whole texture, so large that the wanted part fills the rectangle.
            var (width, height) = (area.Width / Source.Width, area.Height / Source.Height);
            var whole = new Area(area.X - Source.X * width, area.Y - Source.Y * height, width, height);
            painter.Draw(_cutout, whole, color, window: whole == area ? null : area);
        }
    }
}
