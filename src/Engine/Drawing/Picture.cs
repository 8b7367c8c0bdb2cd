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

    /// <summary>Lets a worker decode the sprite; until then nothing is shown, or the copy that was made for another size.</summary>
    public bool InBackground { get; init; }

    public override Vector2 PreferredSize => _sprite?.Size ?? Vector2.Zero;

    internal override bool HasEdge => _sprite is null;

    protected internal override void Draw(Painter painter)
    {
        var area = Rect.Local;
        var color = Color * Tint;
        var size = PreferredSize;
        if (KeepAspect && size is { X: > 0, Y: > 0 })
        {
            size *= Math.Min(area.Width / size.X, area.Height / size.Y);
            area = new Area(area.Center.X - size.X / 2, area.Center.Y - size.Y / 2, size.X, size.Y);
        }

        var window = Mode == PictureMode.Filled ? Filled(area) : area;
        var isSector = Mode == PictureMode.Filled && FillFrom == FillFrom.Radial && Fill < 1;
        if (isSector) painter.EnterSector(area, Fill);
        if (Sprite is null) painter.Fill(window, color, Corner);
        else if (Mode == PictureMode.Sliced) painter.DrawSliced(Sprite, area, color, BorderScale);
        else painter.Draw(Sprite.Cutout, area, color, Corner, window == area ? null : window, InBackground);
        if (isSector) painter.LeaveSector();
    }

    private Area Filled(Area area) => FillFrom switch
    {
        FillFrom.Left => area with { Width = area.Width * Fill },
        FillFrom.Right => area with { X = area.Right - area.Width * Fill, Width = area.Width * Fill },
        FillFrom.Bottom => area with { Height = area.Height * Fill },
        FillFrom.Top => area with { Y = area.Top - area.Height * Fill, Height = area.Height * Fill },
        _ => area,
    };
}

public enum PictureMode { Simple, Sliced, Filled }

public enum FillFrom { Left, Right, Bottom, Top, Radial }
