using System.Runtime.InteropServices;
using SkiaSharp;
using Velmora.Engine.Assets;

namespace Velmora.Backend.Bundles;

/// <summary>A part of a person that the game lays over others: a face, a hair, clothes.</summary>
/// <param name="Name">As the game looks for it: "MainFemale_Warm_Base".</param>
/// <param name="Colours">Colours of the drawing, as "#rrggbb", that are replaced by others.</param>
internal sealed record CharacterLayer(string Name, PictureSource Source, IReadOnlyDictionary<string, string>? Colours = null)
{
    /// <summary>Cut to what is drawn. The pivot is set so that all layers still fit when they are placed at the same point.</summary>
    public (SKBitmap Picture, SpriteRegion Sprite) Draw(float scale)
    {
        using var layer = Source.Draw(scale, Colours);
        var part = Drawn(layer);
        var picture = new SKBitmap();
        layer.ExtractSubset(picture, part);
        return (picture, new SpriteRegion(
            Name, 0, 0, part.Width, part.Height,
            PivotX: (layer.Width / 2f - part.Left) / part.Width,
            PivotY: (part.Bottom - layer.Height / 2f) / part.Height,
            PixelsPerUnit: 100 * scale));
    }

    /// <summary>The smallest rectangle around everything that isn't transparent.</summary>
    private static SKRectI Drawn(SKBitmap layer)
    {
        var (left, top, right, bottom) = (layer.Width, layer.Height, 0, 0);
        var pixels = MemoryMarshal.Cast<byte, uint>(layer.GetPixelSpan());
        for (var y = 0; y < layer.Height; y++)
        {
            var row = pixels.Slice(y * layer.RowBytes / sizeof(uint), layer.Width);
            var first = row.IndexOfAnyExcept(0u);
            if (first < 0) continue;
            (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExcept(0u) + 1));
            (top, bottom) = (Math.Min(top, y), y + 1);
        }

        return right > left ? new SKRectI(left, top, right, bottom) : new SKRectI(0, 0, 1, 1);
    }
}
