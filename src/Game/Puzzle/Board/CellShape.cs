/*
 * Hit-tests a flat-topped hexagon: a screen point goes through the inverse of the rectangle's
 * screen matrix, and Covers then compares it with the slanted edges whose corners Outline lists.
 */
using System.Numerics;

namespace Velmora.Game.Puzzle.Board;

/// <summary>The six corners of a cell, so that a tap near its edge doesn't reach the neighbour.</summary>
public sealed class CellShape : Shape
{
    public bool CoversOnScreen(Vector2 point) => Matrix3x2.Invert(Rect.ToScreen, out var inverse) && Covers(Vector2.Transform(point, inverse));

    public override bool Covers(Vector2 point)
    {
        var area = Rect.Local;
        var fromCenter = Vector2.Abs(point - area.Center) / (area.Size / 2);
        // At half the half-height (Y = 0.5) X may reach 0.75, and at the top edge 0.5, which
        // matches the quarter-width corners in Outline.
        return fromCenter.Y <= 1 && fromCenter.X <= 1 - fromCenter.Y / 2;
    }

    protected override IReadOnlyList<Vector2> Outline(Area area) =>
    [
        new(area.X, area.Center.Y),
        new(area.X + area.Width / 4, area.Top),
        new(area.Right - area.Width / 4, area.Top),
        new(area.Right, area.Center.Y),
        new(area.Right - area.Width / 4, area.Y),
        new(area.X + area.Width / 4, area.Y),
    ];
}
