using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>A picture that consists of pixels.</summary>
internal abstract class BitmapPicture : PictureData
{
    /// <summary>All pixels. Throws an <see cref="InvalidDataException"/> when a file turns out to be cut or damaged.</summary>
    public abstract SKImage Decode();

    /// <summary>The whole picture at a size, made without keeping its own pixels.</summary>
    public virtual SKBitmap Draw(SKSizeI size)
    {
        using var image = Decode();
        return Draw(image, size);
    }

    public static SKBitmap Draw(SKImage image, SKSizeI size)
    {
        var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        var larger = size.Width > image.Width || size.Height > image.Height;
        var sampling = size == image.Info.Size ? SKSamplingOptions.Default
            : larger ? new SKSamplingOptions(SKCubicResampler.Mitchell)
            : new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest);
        canvas.DrawImage(image, SKRect.Create(size), sampling);
        return bitmap;
    }
}
