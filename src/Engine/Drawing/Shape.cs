using System.Numerics;

namespace Velmora.Engine.Drawing;

/// <summary>A filled outline. Derive from it and give its corners for the size at hand.</summary>
public abstract class Shape : Graphic
{
    /// <summary>The corners in the own rectangle's space, y upwards.</summary>
    protected abstract IReadOnlyList<Vector2> Outline(Area area);

    internal Vector2[] Corners => [.. Outline(Rect.Local)];

    protected internal override void Draw(Painter painter) => painter.Fill(Corners, Color * Tint);
}
