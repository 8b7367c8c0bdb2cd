using System.Numerics;

namespace Velmora.Engine.Drawing;

/// <summary>Shows a sprite, or a plain rectangle without one.</summary>
public sealed partial class Picture : Graphic
{
    private Sprite? _sprite;
    private PictureMode _mode;
    private bool _keepAspect;
    private float _fill = 1;
    private FillFrom _fillFrom;
    private float _corner;
    private float _borderScale = 1;

    public Sprite? Sprite { get => _sprite; set => Set(ref _sprite, value, sizes: true); }

    public PictureMode Mode { get => _mode; set => Set(ref _mode, value, sizes: true); }

    /// <summary>Shows the whole sprite undistorted inside the rectangle.</summary>
    public bool KeepAspect { get => _keepAspect; set => Set(ref _keepAspect, value); }

    /// <summary>The share that is visible, 0..1, in mode <see cref="PictureMode.Filled"/>.</summary>
    public float Fill { get => _fill; set => Set(ref _fill, Math.Clamp(value, 0, 1)); }

    public FillFrom FillFrom { get => _fillFrom; set => Set(ref _fillFrom, value); }

    /// <summary>Corner radius of a plain rectangle or a clipped sprite.</summary>
    public float Corner { get => _corner; set => Set(ref _corner, value); }

    /// <summary>Size of the nine-slice borders on the screen; 1 = one picture pixel is one unit.</summary>
    public float BorderScale { get => _borderScale; set => Set(ref _borderScale, value); }

    public override Vector2 PreferredSize => _sprite?.Size ?? Vector2.Zero;

    protected internal override void Draw(Painter painter) => throw new NotImplementedException();
}

public enum PictureMode { Simple, Sliced, Filled }

public enum FillFrom { Left, Right, Bottom, Top, Radial }
