using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Covers;

/// <summary>The upper part of a cover, in a square, for windows that offer a story. That is where the faces are; below, a cover leaves room for its title.</summary>
internal sealed class FramedCover(float size) : Component
{
    private readonly Picture _picture = new() { InBackground = true, Color = Palette.PlumLight };
    private readonly AspectFitter _shape = new() { Mode = AspectMode.CoverParent };

    /// <summary>Without one there is an empty plate.</summary>
    public Sprite? Cover
    {
        set
        {
            (_picture.Sprite, _picture.Color) = (value, value is null ? Palette.PlumLight : Color.White);
            _shape.Ratio = value is null ? 1 : value.Size.X / value.Size.Y;
        }
    }

    public SceneObject Build() => new("Cover")
    {
        this,
        new LayoutElement { PreferredHeight = size },
        new SceneObject("Frame", Place.Center(size, size))
        {
            new ClipArea { Corner = 28 },
            new SceneObject("CoverImage", Place.Stretch() with { Pivot = new Vector2(0.5f, 1) }) { _picture, _shape },
        },
    };
}
