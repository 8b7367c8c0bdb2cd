namespace Velmora.Engine.Layout;

/// <summary>Arranges the active children of its object. Switched off, it leaves them where they are.</summary>
public abstract class LayoutGroup : LayoutComponent
{
    private Padding _padding;
    private Alignment _alignment;

    public Padding Padding { get => _padding; set => Set(ref _padding, value); }

    /// <summary>Where the children lie when there is room left.</summary>
    public Alignment Alignment { get => _alignment; set => Set(ref _alignment, value); }
}
