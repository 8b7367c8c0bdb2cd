namespace Velmora.Engine.Layout;

/// <summary>Says what size an object asks of the layout group around it; null leaves a value to its contents.</summary>
public sealed class LayoutElement : LayoutComponent
{
    private float? _minWidth, _minHeight, _preferredWidth, _preferredHeight, _flexibleWidth, _flexibleHeight;
    private bool _ignored;

    public float? MinWidth { get => _minWidth; set => Set(ref _minWidth, value); }
    public float? MinHeight { get => _minHeight; set => Set(ref _minHeight, value); }
    public float? PreferredWidth { get => _preferredWidth; set => Set(ref _preferredWidth, value); }
    public float? PreferredHeight { get => _preferredHeight; set => Set(ref _preferredHeight, value); }

    /// <summary>Share of the room that is left over.</summary>
    public float? FlexibleWidth { get => _flexibleWidth; set => Set(ref _flexibleWidth, value); }

    /// <inheritdoc cref="FlexibleWidth"/>
    public float? FlexibleHeight { get => _flexibleHeight; set => Set(ref _flexibleHeight, value); }

    /// <summary>The group takes no notice of the object.</summary>
    public bool Ignored { get => _ignored; set => Set(ref _ignored, value); }
}
