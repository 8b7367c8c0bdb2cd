namespace Velmora.Engine.Layout;

/// <summary>Gives its object the size that its contents prefer.</summary>
public sealed class SizeFitter : LayoutComponent
{
    private bool _width;
    private bool _height;

    public bool Width { get => _width; set => Set(ref _width, value); }

    public bool Height { get => _height; set => Set(ref _height, value); }

    internal void Fit()
    {
        if (Width) Rect.SetWidth(Rect.Wishes.Width.Preferred);
        if (Height) Rect.SetHeight(Rect.Wishes.HeightAt(Rect.Width).Preferred);
    }
}
