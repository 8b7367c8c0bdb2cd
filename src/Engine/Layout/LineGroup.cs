namespace Velmora.Engine.Layout;

/// <summary>Lays children out in one line.</summary>
public abstract class LineGroup : LayoutGroup
{
    private float _spacing;
    private bool _controlWidth = true;
    private bool _controlHeight = true;
    private bool _expandWidth;
    private bool _expandHeight;

    public float Spacing { get => _spacing; set => Set(ref _spacing, value); }

    /// <summary>The group gives children their preferred width; otherwise they keep their own.</summary>
    public bool ControlWidth { get => _controlWidth; set => Set(ref _controlWidth, value); }

    /// <inheritdoc cref="ControlWidth"/>
    public bool ControlHeight { get => _controlHeight; set => Set(ref _controlHeight, value); }

    /// <summary>Children share the width that is left over.</summary>
    public bool ExpandWidth { get => _expandWidth; set => Set(ref _expandWidth, value); }

    /// <summary>Children share the height that is left over.</summary>
    public bool ExpandHeight { get => _expandHeight; set => Set(ref _expandHeight, value); }
}
