using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>A picture that consists of pixels.</summary>
internal abstract class BitmapPicture : PictureData
{
    /// <summary>All pixels. Throws an <see cref="InvalidDataException"/> when a file turns out to be cut or damaged.</summary>
    public abstract SKImage Decode();
}
