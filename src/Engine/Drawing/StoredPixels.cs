using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>Pixels that are ready to be drawn and can be made again after the <see cref="PixelStore"/> has dropped them.</summary>
/// <param name="owner">Its gate is held by whoever reads the image outside the main thread.</param>
/// <param name="size">Size of the whole picture.</param>
/// <param name="part">Where the image lies in it; what is around it is transparent.</param>
internal sealed class StoredPixels(Texture owner, SKImage image, SKSizeI size, SKRectI part)
{
    public Texture Owner => owner;

    /// <summary>Null once dropped.</summary>
    public SKImage? Image { get; private set; } = image;

    public SKSizeI Size => size;

    public SKRectI Part => part;

    public long Bytes { get; } = 4L * image.Width * image.Height;

    /// <summary>Number of the last picture of the screen that needed these pixels.</summary>
    public long LastUsed { get; set; } = PixelStore.ScreenPicture;

    public void Drop()
    {
        Image?.Dispose();
        Image = null;
    }
}
