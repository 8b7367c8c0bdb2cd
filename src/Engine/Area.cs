using System.Numerics;

namespace Velmora.Engine;

/// <summary>An upright rectangle; y grows upwards, so (X, Y) is its lower left corner.</summary>
public readonly record struct Area(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Top => Y + Height;
    public Vector2 Size => new(Width, Height);
    public Vector2 Center => new(X + Width / 2, Y + Height / 2);

    public bool Contains(Vector2 point) => point.X >= X && point.X <= Right && point.Y >= Y && point.Y <= Top;

    public bool Overlaps(Area other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;

    public Area Grow(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);

    /// <summary>What both cover; without size when they don't touch.</summary>
    public Area Common(Area other)
    {
        var (x, y) = (Math.Max(X, other.X), Math.Max(Y, other.Y));
        return new Area(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Top, other.Top) - y));
    }

    /// <summary>The smallest one that holds both.</summary>
    public Area Around(Area other)
    {
        var (x, y) = (Math.Min(X, other.X), Math.Min(Y, other.Y));
        return new Area(x, y, Math.Max(Right, other.Right) - x, Math.Max(Top, other.Top) - y);
    }

    /// <summary>The upright rectangle around this one after it was moved, scaled or turned.</summary>
    public Area Through(Matrix3x2 matrix)
    {
        var center = Vector2.Transform(Center, matrix);
        var width = Math.Abs(Width * matrix.M11) + Math.Abs(Height * matrix.M21);
        var height = Math.Abs(Width * matrix.M12) + Math.Abs(Height * matrix.M22);
        return new Area(center.X - width / 2, center.Y - height / 2, width, height);
    }
}
