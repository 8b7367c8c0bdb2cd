/*
 * Lays trimmed layers out in rows on one sheet and returns it with a region for each layer. Drawn
 * finds the rectangle to keep; Pack places all regions first, because they decide the sheet's
 * size, and only then draws. Regions come back tallest first, not in the order given.
 */
using System.Runtime.InteropServices;
using SkiaSharp;
using Velmora.Engine.Assets;

namespace Velmora.Backend.Bundles;

/// <summary>
/// Packs the layers of a person into one picture. Each is cut to what is drawn, and its pivot is set
/// so that all layers still fit when they are placed at the same point.
/// </summary>
internal static class Atlas
{
    private const int Width = 2048;
    private const int Gap = 2;

    public static (SKBitmap Picture, IReadOnlyList<SpriteRegion> Sprites) Pack(IReadOnlyList<(string Name, SKBitmap Layer)> layers, float pixelsPerUnit)
    {
        var parts = layers.Select(layer => (layer.Name, layer.Layer, Part: Drawn(layer.Layer))).OrderByDescending(part => part.Part.Height).ToList();
        var sprites = new List<SpriteRegion>();
        var (x, y, rowHeight) = (0, 0, 0);
        foreach (var (name, layer, part) in parts)
        {
            // With x at 1500, a part 600 wide would end at 2100, beyond 2048, so it opens a new
            // row below the tallest part of this one.
            if (x + part.Width > Width) (x, y, rowHeight) = (0, y + rowHeight + Gap, 0);
            // The pivot is the whole layer's centre, as a fraction of the cut part and counted
            // from its bottom left. In a 400 x 600 layer, a part from (100, 50) to (300, 450) gets
            // 0.5 and 0.375.
            sprites.Add(new SpriteRegion(
                name, x, y, part.Width, part.Height,
                PivotX: (layer.Width / 2f - part.Left) / part.Width,
                PivotY: (part.Bottom - layer.Height / 2f) / part.Height,
                pixelsPerUnit));
            x += part.Width + Gap;
            rowHeight = Math.Max(rowHeight, part.Height);
        }

        // Max throws on an empty list, so at least one layer is needed. The caller owns the
        // returned picture.
        var picture = new SKBitmap(new SKImageInfo(sprites.Max(sprite => sprite.X + sprite.Width), y + rowHeight, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(picture);
        canvas.Clear();
        for (var i = 0; i < parts.Count; i++)
        {
            var target = SKRect.Create(sprites[i].X, sprites[i].Y, sprites[i].Width, sprites[i].Height);
            using var image = SKImage.FromBitmap(parts[i].Layer);
            canvas.DrawImage(image, parts[i].Part, target, new SKSamplingOptions(SKFilterMode.Nearest));
        }

        return (picture, sprites);
    }

    /// <summary>The smallest rectangle around everything that isn't transparent.</summary>
    private static SKRectI Drawn(SKBitmap layer)
    {
        var (left, top, right, bottom) = (layer.Width, layer.Height, 0, 0);
        // Reads each pixel as one uint, which needs four bytes per pixel; any value but zero
        // counts as drawn.
        var pixels = MemoryMarshal.Cast<byte, uint>(layer.GetPixelSpan());
        for (var y = 0; y < layer.Height; y++)
        {
            var row = pixels.Slice(y * layer.RowBytes / sizeof(uint), layer.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }

        // An empty layer still gets one pixel, as Pack divides by width and height.
        return right > left ? new SKRectI(left, top, right, bottom) : new SKRectI(0, 0, 1, 1);
    }
}
