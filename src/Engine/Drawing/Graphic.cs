using System.Numerics;
using Velmora.Engine.Layout;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Drawing;

/// <summary>A component that is drawn in its object's rectangle and can be hit by the pointer.</summary>
public abstract class Graphic : Component
{
    private Color _color = Color.White;
    private Color _tint = Color.White;

    public Color Color { get => _color; set => Set(ref _color, value); }

    /// <summary>Multiplies <see cref="Color"/>; for passing effects such as a press, which must not lose the colour.</summary>
    public Color Tint { get => _tint; set => Set(ref _tint, value); }

    /// <summary>Stops the pointer, also when the colour is transparent.</summary>
    public bool TakesInput { get; set; }

    /// <summary>How far the area that takes input reaches beyond the rectangle.</summary>
    public Padding HitMargin { get; set; }

    /// <summary>The size that the contents would like to have; zero for no wish.</summary>
    public virtual Vector2 PreferredSize => Vector2.Zero;

    /// <summary>The height wanted when the width is given.</summary>
    public virtual float PreferredHeightAt(float width) => PreferredSize.Y;

    protected internal abstract void Draw(Painter painter);

    /// <summary>Where the graphic may leave traces, in the own rectangle's space.</summary>
    internal virtual Area DrawnArea => Rect.Local;

    /// <summary>Drawn with lines, which an outline can widen. Others are repeated all around to outline them.</summary>
    internal virtual bool HasEdge => true;

    /// <summary>Whether a point of the own rectangle's space counts as part of the shape.</summary>
    public virtual bool Covers(Vector2 point)
    {
        var area = Rect.Local;
        return point.X >= area.X - HitMargin.Left && point.X <= area.Right + HitMargin.Right
            && point.Y >= area.Y - HitMargin.Bottom && point.Y <= area.Top + HitMargin.Top;
    }

    /// <summary>Changes a value that is seen and, when <paramref name="sizes"/> is set, may change the wanted size.</summary>
    protected bool Set<T>(ref T field, T value, bool sizes = false)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        Screen.RequestDraw();
        if (sizes && HasOwner) Owner.MarkLayout();
        return true;
    }
}
