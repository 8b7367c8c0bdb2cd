using SkiaSharp;

namespace Velmora.Engine.Drawing;

internal static class Png
{
    /// <summary>Packs lightly: packing well would take longer than drawing, and save a fifth of the file.</summary>
    public static byte[] Encode(SKPixmap pixels)
    {
        using var data = pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Sub, 1)) ?? throw new InvalidOperationException("There are no pixels to encode.");
        return data.ToArray();
    }
}
