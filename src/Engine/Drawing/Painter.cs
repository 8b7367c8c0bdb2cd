using System.Numerics;

namespace Velmora.Engine.Drawing;

/// <summary>What a <see cref="Graphic"/> draws with: the own rectangle's space, y upwards, opacity applied.</summary>
public sealed partial class Painter
{
    /// <summary>A rectangle with corners of the given radius.</summary>
    public void Fill(Area area, Color color, float corner = 0) => throw new NotImplementedException();

    /// <summary>A closed outline.</summary>
    public void Fill(ReadOnlySpan<Vector2> corners, Color color) => throw new NotImplementedException();

    /// <summary>A line through some points.</summary>
    public void Line(ReadOnlySpan<Vector2> points, float width, Color color) => throw new NotImplementedException();

    /// <summary>A sprite stretched over an area, multiplied by a colour.</summary>
    public void Draw(Sprite sprite, Area area, Color color) => throw new NotImplementedException();
}
