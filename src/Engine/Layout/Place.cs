using System.Numerics;

namespace Velmora.Engine.Layout;

/// <summary>Where an object lies in its parent: the starting values of its <see cref="Placement"/>.</summary>
/// <param name="AnchorMin">Lower left anchor, as a share of the parent's size.</param>
/// <param name="AnchorMax">Upper right anchor.</param>
/// <param name="Pivot">The point that position, scale and rotation refer to, as a share of the own size.</param>
/// <param name="Position">From the anchors to the pivot; y grows upwards.</param>
/// <param name="SizeDelta">Own size less the distance of the anchors.</param>
public readonly record struct Place(Vector2 AnchorMin, Vector2 AnchorMax, Vector2 Pivot, Vector2 Position, Vector2 SizeDelta)
{
    private static readonly Vector2 Half = new(0.5f, 0.5f);

    /// <summary>Fills the parent, less a margin on each side.</summary>
    public static Place Stretch(float margin = 0) => Stretch(margin, margin, margin, margin);

    public static Place Stretch(float left, float bottom, float right, float top) =>
        new(Vector2.Zero, Vector2.One, Half, new((left - right) / 2, (bottom - top) / 2), new(-left - right, -bottom - top));

    /// <summary>A fixed size around the parent's centre.</summary>
    public static Place Center(float width, float height, float x = 0, float y = 0) => At(0.5f, 0.5f, width, height, x, y);

    /// <summary>A fixed size at a point of the parent (0, 0 = lower left, 1, 1 = upper right), pivot on the same point.</summary>
    public static Place At(float anchorX, float anchorY, float width, float height, float x = 0, float y = 0) =>
        new(new(anchorX, anchorY), new(anchorX, anchorY), new(anchorX, anchorY), new(x, y), new(width, height));

    /// <summary>The parent's whole width along its upper edge.</summary>
    public static Place Top(float height, float margin = 0, float side = 0) =>
        new(new(0, 1), Vector2.One, new(0.5f, 1), new(0, -margin), new(-2 * side, height));

    /// <summary>The parent's whole width along its lower edge.</summary>
    public static Place Bottom(float height, float margin = 0, float side = 0) =>
        new(Vector2.Zero, new(1, 0), new(0.5f, 0), new(0, margin), new(-2 * side, height));

    /// <summary>The parent's whole height along its left edge.</summary>
    public static Place Left(float width, float margin = 0, float side = 0) =>
        new(Vector2.Zero, new(0, 1), new(0, 0.5f), new(margin, 0), new(width, -2 * side));

    /// <summary>The parent's whole height along its right edge.</summary>
    public static Place Right(float width, float margin = 0, float side = 0) =>
        new(new(1, 0), Vector2.One, new(1, 0.5f), new(-margin, 0), new(width, -2 * side));

    /// <summary>A size alone, for children whose position a layout group decides.</summary>
    public static Place Sized(float width, float height) => Center(width, height);

    /// <summary>The same place with another pivot, seen at the same spot.</summary>
    public Place WithPivot(float x, float y) => this with { Pivot = new(x, y), Position = Position + (new Vector2(x, y) - Pivot) * SizeDelta };
}
