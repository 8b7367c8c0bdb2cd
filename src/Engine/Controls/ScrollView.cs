using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Moves <see cref="Content"/> inside its object by dragging and with the wheel. A drag across its axis goes to the
/// scroll view around it.
/// </summary>
public sealed partial class ScrollView : Component
{
    public required SceneObject Content { get; set; }

    /// <summary>The visible part; the view's own object when null.</summary>
    public SceneObject? Viewport { get; set; }

    public bool Horizontal { get; set; }
    public bool Vertical { get; set; } = true;

    /// <summary>May be pulled a little beyond its ends; otherwise it stops there.</summary>
    public bool Elastic { get; set; } = true;

    public bool Inertia { get; set; } = true;

    /// <summary>Units per wheel step.</summary>
    public float Sensitivity { get; set; } = 120;

    /// <summary>0 = left end or bottom, 1 = right end or top.</summary>
    public Vector2 Position { get => throw new NotImplementedException(); set => throw new NotImplementedException(); }

    public Signal<Vector2> Moved { get; } = new();

    /// <summary>Ends a movement that is still running out.</summary>
    public void Stop() => throw new NotImplementedException();
}
