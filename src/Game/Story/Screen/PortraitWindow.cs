using System.Numerics;

namespace Velmora.Game.Story.Screen;

/// <summary>The plate's lower edge cuts a character off; head and shoulders may reach out at the top.</summary>
internal sealed class PortraitWindow : Shape
{
    /// <summary>Half of the plate's outline, as shares of its size from the upper left corner.</summary>
    private static readonly Vector2[] RightHalf =
    [
        new(0.98f, -1), new(0.966f, 0.4f), new(0.94f, 0.522f), new(0.888f, 0.839f), new(0.876f, 0.889f), new(0.852f, 0.925f), new(0.81f, 0.95f),
        new(0.732f, 0.959f),
    ];

    protected override IReadOnlyList<Vector2> Outline(Area area) =>
        [.. RightHalf.Select(At), .. RightHalf.Reverse().Select(point => At(point with { X = 1 - point.X }))];

    private Vector2 At(Vector2 share) => new(Rect.Local.X + share.X * Rect.Width, Rect.Local.Top - share.Y * Rect.Height);
}
