using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Layout;

/// <summary>Arranges the active children of its object. Switched off, it leaves them where they are.</summary>
public abstract class LayoutGroup : LayoutComponent
{
    private Padding _padding;
    private Alignment _alignment;

    public Padding Padding { get => _padding; set => Set(ref _padding, value); }

    /// <summary>Where the children lie when there is room left.</summary>
    public Alignment Alignment { get => _alignment; set => Set(ref _alignment, value); }

    /// <summary>0 = left, 1 = right.</summary>
    private protected float AlignedX => (int)Alignment % 3 / 2f;

    /// <summary>0 = top, 1 = bottom.</summary>
    private protected float AlignedY => (int)Alignment / 3 / 2f;

    internal abstract Wish WidthWish();

    internal abstract Wish HeightWish(float width);

    /// <summary>Gives the children their places in a rectangle of this size.</summary>
    internal abstract void Arrange(Vector2 size);

    /// <summary>Puts a child at a distance from the upper left corner.</summary>
    private protected static void Put(SceneObject child, float left, float top, float width, float height)
    {
        var corner = new Vector2(0, 1);
        var pivot = child.Rect.Pivot;
        child.Rect.Take(new Place(corner, corner, pivot, new(left + width * pivot.X, -top - height * (1 - pivot.Y)), new(width, height)));
    }
}
