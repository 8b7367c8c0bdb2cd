using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>
/// Parts of the screen that are put together before they are shown as one. A graphics card has its own way for that. Without one
/// each would be new memory, which takes longer to get than to draw on: so it is kept as long as the screen has such parts.
/// </summary>
internal sealed class Layers
{
    private readonly List<(SKBitmap Pixels, SKCanvas Canvas)> _kept = [];
    private readonly Stack<(SKCanvas Below, SKRect Area, byte Opacity, SKBlendMode Mode)> _open = new();
    private readonly SKPaint _paint = new();
    private SKSizeI _size;
    private bool _hasCard;
    private int _used;

    /// <summary>A new picture of the screen begins.</summary>
    public void Begin(SKCanvas screen, SKSizeI size)
    {
        _hasCard = screen.Context is not null;
        if (size != _size) Free(from: 0);
        _size = size;
        _used = 0;
        // The last picture may have failed in the middle.
        _open.Clear();
    }

    /// <summary>The picture is complete.</summary>
    public void End() => Free(from: _used);

    /// <summary>Gives the canvas on which the part is drawn until <see cref="Close"/>.</summary>
    public SKCanvas Open(SKCanvas below, SKRect area, float opacity, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        area = SKRect.Create(MathF.Floor(area.Left), MathF.Floor(area.Top), MathF.Ceiling(area.Width) + 1, MathF.Ceiling(area.Height) + 1);
        _open.Push((below, area, (byte)(opacity * 255 + 0.5f), mode));
        below.ResetMatrix();
        if (_hasCard)
        {
            below.SaveLayer(area, PaintOf(_open.Peek()));
            return below;
        }

        if (_open.Count > _kept.Count)
        {
            var pixels = new SKBitmap(new SKImageInfo(_size.Width, _size.Height));
            _kept.Add((pixels, new SKCanvas(pixels)));
        }

        _used = Math.Max(_used, _open.Count);
        var canvas = _kept[_open.Count - 1].Canvas;
        canvas.RestoreToCount(1);
        canvas.Save();
        canvas.ResetMatrix();
        canvas.ClipRect(area);
        canvas.Clear();
        return canvas;
    }

    /// <summary>Lays the part over what is below, and gives that back.</summary>
    public SKCanvas Close()
    {
        var layer = _open.Pop();
        if (_hasCard)
        {
            layer.Below.Restore();
            return layer.Below;
        }

        using var pixels = _kept[_open.Count].Pixels.PeekPixels();
        using var image = SKImage.FromPixels(pixels);
        layer.Below.Save();
        layer.Below.ResetMatrix();
        layer.Below.ClipRect(layer.Area);
        layer.Below.DrawImage(image, 0, 0, SKSamplingOptions.Default, PaintOf(layer));
        layer.Below.Restore();
        return layer.Below;
    }

    private SKPaint PaintOf((SKCanvas, SKRect, byte Opacity, SKBlendMode Mode) layer)
    {
        (_paint.Color, _paint.BlendMode) = (SKColors.White.WithAlpha(layer.Opacity), layer.Mode);
        return _paint;
    }

    private void Free(int from)
    {
        foreach (var (pixels, canvas) in _kept[from..])
        {
            canvas.Dispose();
            pixels.Dispose();
        }

        _kept.RemoveRange(from, _kept.Count - from);
    }
}
