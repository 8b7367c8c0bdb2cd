namespace Velmora.Engine.Drawing;

/// <summary>Shows a texture, or a part of it.</summary>
public sealed class RawPicture : Graphic
{
    private Texture? _texture;
    private Area _source = new(0, 0, 1, 1);

    public Texture? Texture { get => _texture; set => Set(ref _texture, value); }

    /// <summary>The part that is shown, as shares of width and height from the lower left.</summary>
    public Area Source { get => _source; set => Set(ref _source, value); }

    protected internal override void Draw(Painter painter) => throw new NotImplementedException();
}
