using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>A picture as its file holds it; of a moving one, a single frame.</summary>
internal sealed class EncodedPicture(byte[] data, SKEncodedOrigin origin, SKSizeI stored, int frame = 0) : BitmapPicture
{
    /// <summary>Cameras store pictures lying on their side and say so beside the pixels.</summary>
    public override SKSizeI Size { get; } = origin >= SKEncodedOrigin.LeftTop ? new SKSizeI(stored.Height, stored.Width) : stored;

    /// <summary>How long each frame stays, in seconds; empty when the picture doesn't move.</summary>
    public float[] ReadFrameTimes()
    {
        using var codec = SKCodec.Create(new MemoryStream(data, writable: false));
        return [.. codec.FrameInfo.Select(info => info.Duration / 1000f)];
    }

    public EncodedPicture Frame(int number) => new(data, origin, stored, number);

    public override SKImage Decode()
    {
        using var codec = SKCodec.Create(new MemoryStream(data, writable: false));
        var bitmap = Read(codec, codec.Info.Size, out var result) ?? throw new InvalidDataException($"the file is damaged ({result})");
        using (bitmap)
        {
            bitmap.SetImmutable();
            var image = SKImage.FromBitmap(bitmap);
            return origin == SKEncodedOrigin.TopLeft ? image : Upright(image);
        }
    }

    /// <summary>
    /// WebP can be decoded at a smaller size, JPEG at some eighths of its own, which saves the room of all its pixels. Where something is
    /// transparent, that shows at the edges.
    /// </summary>
    public override SKBitmap Draw(SKSizeI size)
    {
        using var codec = SKCodec.Create(new MemoryStream(data, writable: false));
        var isPlain = origin == SKEncodedOrigin.TopLeft && frame == 0 && (size == Size || codec.Info.AlphaType == SKAlphaType.Opaque);
        if (!isPlain) return base.Draw(size);
        if (Read(codec, size, out _) is { } direct) return direct;

        var scale = Math.Max((float)size.Width / stored.Width, (float)size.Height / stored.Height);
        using var near = Read(codec, codec.GetScaledDimensions(MathF.Ceiling(scale * 8) / 8), out _);
        if (near is null) return base.Draw(size);
        near.SetImmutable();
        using var image = SKImage.FromBitmap(near);
        return Draw(image, size);
    }

    private SKBitmap? Read(SKCodec codec, SKSizeI size, out SKCodecResult result)
    {
        var info = codec.Info.WithColorType(SKImageInfo.PlatformColorType).WithSize(size);
        if (info.AlphaType != SKAlphaType.Opaque) info = info.WithAlphaType(SKAlphaType.Premul);
        var bitmap = new SKBitmap(info);
        result = codec.GetPixels(info, bitmap.GetPixels(), new SKCodecOptions(frame));
        if (result == SKCodecResult.Success) return bitmap;
        bitmap.Dispose();
        return null;
    }

    private SKImage Upright(SKImage image)
    {
        using var lying = image;
        using var surface = SKSurface.Create(image.Info.WithSize(Size.Width, Size.Height));
        var (w, h) = ((float)Size.Width, (float)Size.Height);
        surface.Canvas.SetMatrix(origin switch
        {
            SKEncodedOrigin.TopRight => new SKMatrix(-1, 0, w, 0, 1, 0, 0, 0, 1),
            SKEncodedOrigin.BottomRight => new SKMatrix(-1, 0, w, 0, -1, h, 0, 0, 1),
            SKEncodedOrigin.BottomLeft => new SKMatrix(1, 0, 0, 0, -1, h, 0, 0, 1),
            SKEncodedOrigin.LeftTop => new SKMatrix(0, 1, 0, 1, 0, 0, 0, 0, 1),
            SKEncodedOrigin.RightTop => new SKMatrix(0, -1, w, 1, 0, 0, 0, 0, 1),
            SKEncodedOrigin.RightBottom => new SKMatrix(0, -1, w, -1, 0, h, 0, 0, 1),
            _ => new SKMatrix(0, 1, 0, -1, 0, h, 0, 0, 1),
        });
        surface.Canvas.DrawImage(lying, 0, 0, SKSamplingOptions.Default);
        return surface.Snapshot();
    }
}
