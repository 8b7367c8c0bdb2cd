using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>
/// Repeats the object's graphic around or beside itself in one colour. Several on one object are drawn over each other,
/// the last one nearest.
/// </summary>
public sealed class Outline : Component
{
    private Color _color = Color.Black;
    private Vector2 _offset;
    private float _width;

    public Color Color
    {
        get => _color;
        set => Change(ref _color, value);
    }

    /// <summary>A line of this width all around.</summary>
    public float Width
    {
        get => _width;
        set => Change(ref _width, value);
    }

    /// <summary>With no width: copies at this distance in all four directions, or one copy when <see cref="IsShadow"/> is set.</summary>
    public Vector2 Offset
    {
        get => _offset;
        set => Change(ref _offset, value);
    }

    public bool IsShadow { get; init; }

    private static void Change<T>(ref T field, T value)
    {
        field = value;
        Screen.RequestDraw();
    }
}
