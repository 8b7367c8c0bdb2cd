namespace Velmora.Engine.Layout;

/// <summary>Keeps its object's width ÷ height.</summary>
public sealed class AspectFitter : LayoutComponent
{
    private AspectMode _mode;
    private float _ratio = 1;

    public AspectMode Mode { get => _mode; set => Set(ref _mode, value); }

    /// <summary>Width ÷ height.</summary>
    public float Ratio { get => _ratio; set => Set(ref _ratio, value); }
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
