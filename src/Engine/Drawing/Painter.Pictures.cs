using System.Numerics;
using SkiaSharp;

namespace Velmora.Engine.Drawing;

public sealed partial class Painter
{
    private readonly Dictionary<(SKColor, SKBlendMode), SKColorFilter> _tints = [];

    /// <summary>A part of a texture, stretched over an area. Only what lies in <paramref name="window"/> is seen.</summary>
    /// <param name="inBackground">Draws nothing rather than waiting for pixels.</param>
    internal void Draw(Cutout cutout, Area area, Color color, float corner = 0, Area? window = null, bool inBackground = false)
    {
        if (!SetColor(color) || !EnterPixels(area, out var size, out var scale)) return;
        if ((inBackground ? cutout.AtLater(size) : cutout.At(size)) is { Image: { } image } copy)
        {
            var stretch = new Vector2(size.Width / (float)copy.Size.Width, size.Height / (float)copy.Size.Height);
            var target = new SKRect(copy.Part.Left * stretch.X, copy.Part.Top * stretch.Y, copy.Part.Right * stretch.X, copy.Part.Bottom * stretch.Y);
            var sampling = stretch == Vector2.One && _toCanvas is { M12: 0, M21: 0 } ? SKSamplingOptions.Default : new SKSamplingOptions(SKFilterMode.Linear);
            var saved = Canvas.Save();
            if (window is { } seen)
            {
                Canvas.ClipRect(new SKRect(
                    (seen.X - area.X) * scale.X, (area.Top - seen.Top) * scale.Y,
                    (seen.Right - area.X) * scale.X, (area.Top - seen.Y) * scale.Y));
            }

            // A shader would be thirty times slower without a graphics card.
            if (corner > 0) Canvas.ClipRoundRect(new SKRoundRect(SKRect.Create(size), corner * scale.X, corner * scale.Y), antialias: true);

            SetTint();
            Canvas.DrawImage(image, target, sampling, _paint);
            _paint.ColorFilter = null;
            Canvas.RestoreToCount(saved);
        }

        LeavePixels();
    }

    /// <summary>A ready picture, copied pixel by pixel where it has the size of the area.</summary>
    internal void Draw(SKImage image, Area area)
    {
        if (!SetColor(Color.White) || !EnterPixels(area, out var size, out _)) return;
        var isSharp = Math.Abs(size.Width - image.Width) <= 1 && Math.Abs(size.Height - image.Height) <= 1;
        Canvas.DrawImage(image, SKRect.Create(isSharp ? new SKSize(image.Width, image.Height) : size), new SKSamplingOptions(isSharp ? SKFilterMode.Nearest : SKFilterMode.Linear), _paint);
        LeavePixels();
    }

    /// <summary>A sprite in nine parts: its corners keep their size, the others are stretched.</summary>
    internal void DrawSliced(Sprite sprite, Area area, Color color, float borderScale)
    {
        if (!SetColor(color) || !EnterPixels(area, out var size, out var scale)) return;

        // Borders that don't fit into the area shrink together.
        var border = sprite.Border * borderScale;
        borderScale *= Math.Min(1, Math.Min(area.Width / Math.Max(border.X + border.Z, 1), area.Height / Math.Max(border.Y + border.W, 1)));
        var (across, down) = (scale.X * borderScale, scale.Y * borderScale);
        var whole = new SKSizeI((int)MathF.Round(sprite.Size.X * across), (int)MathF.Round(sprite.Size.Y * down));
        if (sprite.Cutout.At(whole) is { Image: { } image } copy)
        {
            var (fitX, fitY) = (copy.Size.Width / sprite.Size.X, copy.Size.Height / sprite.Size.Y);
            var part = copy.Part;
            var middle = new SKRectI(
                Math.Clamp((int)MathF.Round(sprite.Border.X * fitX) - part.Left, 0, part.Width - 1),
                Math.Clamp((int)MathF.Round(sprite.Border.W * fitY) - part.Top, 0, part.Height - 1),
                0, 0);
            middle.Right = Math.Clamp(copy.Size.Width - (int)MathF.Round(sprite.Border.Z * fitX) - part.Left, middle.Left + 1, part.Width);
            middle.Bottom = Math.Clamp(copy.Size.Height - (int)MathF.Round(sprite.Border.Y * fitY) - part.Top, middle.Top + 1, part.Height);
            // While the size changes, the copy may have another one: the borders must be seen in the right one all the same.
            var (stretchX, stretchY) = ((float)whole.Width / copy.Size.Width, (float)whole.Height / copy.Size.Height);
            Canvas.Scale(stretchX, stretchY);
            var target = new SKRect(part.Left, part.Top, size.Width / stretchX - (copy.Size.Width - part.Right), size.Height / stretchY - (copy.Size.Height - part.Bottom));
            SetTint();
            Canvas.DrawImageNinePatch(image, middle, target, SKFilterMode.Linear, _paint);
            _paint.ColorFilter = null;
        }

        LeavePixels();
    }

    /// <summary>Shows only a sector of what is drawn until <see cref="LeaveSector"/>, clockwise from the top.</summary>
    internal void EnterSector(Area area, float share)
    {
        var reach = area.Size.Length();
        using var sector = new SKPathBuilder();
        sector.MoveTo(area.Center.X, -area.Center.Y);
        sector.ArcTo(SKRect.Create(area.Center.X - reach, -area.Center.Y - reach, reach * 2, reach * 2), -90, share * 359.99f, false);
        sector.Close();
        using var path = sector.Detach();
        Canvas.Save();
        Canvas.ClipPath(path, antialias: true);
    }

    internal void LeaveSector() => Canvas.Restore();

    /// <summary>
    /// Lets one unit be one real pixel and the area's upper left corner the origin. Upright areas start on a whole pixel, so
    /// that copying a ready picture there keeps it sharp. False when the area has no size.
    /// </summary>
    private bool EnterPixels(Area area, out SKSizeI size, out Vector2 scale)
    {
        var (across, up) = (new Vector2(_toCanvas.M11, _toCanvas.M12), new Vector2(_toCanvas.M21, _toCanvas.M22));
        scale = new Vector2(across.Length(), up.Length());
        size = new SKSizeI((int)MathF.Round(area.Width * scale.X), (int)MathF.Round(area.Height * scale.Y));
        if (size.Width <= 0 || size.Height <= 0) return false;
        var start = Vector2.Transform(new Vector2(area.X, area.Top), _toCanvas);
        if (_toCanvas is { M12: 0, M21: 0 }) start = new Vector2(MathF.Round(start.X), MathF.Round(start.Y));
        (across, up) = (across / scale.X, up / scale.Y);
        Canvas.SetMatrix(new SKMatrix(across.X, -up.X, start.X, across.Y, -up.Y, start.Y, 0, 0, 1));
        return true;
    }

    private void LeavePixels() => Canvas.SetMatrix(_matrix);

    /// <summary>Multiplies pictures by the present colour, or paints them in the outline's.</summary>
    private void SetTint()
    {
        var mode = _ink is null ? SKBlendMode.Modulate : SKBlendMode.SrcIn;
        var color = _paint.Color.WithAlpha(255);
        if (mode == SKBlendMode.Modulate && color == SKColors.White) return;
        if (!_tints.TryGetValue((color, mode), out var tint))
        {
            if (_tints.Count > 500) _tints.Clear();
            _tints[(color, mode)] = tint = SKColorFilter.CreateBlendMode(color, mode);
        }

        _paint.ColorFilter = tint;
    }
}
