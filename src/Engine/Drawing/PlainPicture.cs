using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>Pixels that the game made itself: red, green, blue and alpha, not premultiplied, row by row from the top.</summary>
internal sealed class PlainPicture(SKSizeI size, byte[] pixels) : BitmapPicture
{
    public override SKSizeI Size => size;

    public override SKImage Decode() =>
        SKImage.FromPixelCopy(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul), pixels);
}
