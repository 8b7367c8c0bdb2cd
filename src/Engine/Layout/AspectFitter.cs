using System.Numerics;

namespace Velmora.Engine.Layout;

/// <summary>Keeps its object's width ÷ height.</summary>
public sealed class AspectFitter : LayoutComponent
{
    private AspectMode _mode;
    private float _ratio = 1;

    public AspectMode Mode { get => _mode; set => Set(ref _mode, value); }

    /// <summary>Width ÷ height.</summary>
    public float Ratio { get => _ratio; set => Set(ref _ratio, MathF.Max(0.001f, value)); }

    internal void Fit()
    {
        if (Mode == AspectMode.HeightControlsWidth) Rect.SetWidth(Rect.Height * Ratio);
        else if (Mode == AspectMode.WidthControlsHeight) Rect.SetHeight(Rect.Width / Ratio);
        else if (Mode != AspectMode.None) FitTo(Owner.Parent?.Rect.Size ?? Screen.Size);
    }

    /// <summary>The pivot says which part of the object stays in view, or where the room is left over.</summary>
    private void FitTo(Vector2 parent)
    {
        var isWider = parent.X > parent.Y * Ratio;
        var size = isWider == (Mode == AspectMode.CoverParent)
            ? new Vector2(parent.X, parent.X / Ratio)
            : new Vector2(parent.Y * Ratio, parent.Y);
        Rect.Take(new Place(Vector2.Zero, Vector2.One, Rect.Pivot, Vector2.Zero, size - parent));
    }
}

public enum AspectMode
{
    /// <summary>Leaves the object as it is.</summary>
    None,

    /// <summary>The smallest size that covers the parent.</summary>
    CoverParent,

    /// <summary>The largest size that fits into the parent.</summary>
    FitInParent,

    HeightControlsWidth,

    WidthControlsHeight,
}
