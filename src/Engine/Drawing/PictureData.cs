using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>What a texture's pixels are made from, as often as they are needed. Used by one thread at a time.</summary>
internal abstract class PictureData
{
    /// <summary>Pictures with more pixels than this are refused: a small file can claim to be enormous.</summary>
    private const long MostPixels = 64L << 20;

    public abstract SKSizeI Size { get; }

    /// <summary>Reads a picture by its content. Throws an <see cref="InvalidDataException"/> that says what is wrong with it.</summary>
    public static PictureData Read(byte[] data, int maxSide, bool allowSvg)
    {
        if (allowSvg && LooksLikeSvg(data)) return new VectorPicture(data);
        using var codec = SKCodec.Create(new MemoryStream(data, writable: false)) ?? throw new InvalidDataException("the format is unknown");
        var (width, height) = (codec.Info.Width, codec.Info.Height);
        if (width > maxSide || height > maxSide || (long)width * height > MostPixels)
            throw new InvalidDataException($"{width} × {height} pixels are too many");
        return new EncodedPicture(data, codec.EncodedOrigin, new SKSizeI(width, height));
    }

    private static bool LooksLikeSvg(ReadOnlySpan<byte> data)
    {
        if (data.StartsWith("\uFEFF"u8)) data = data[3..];
        return data.TrimStart(" \t\r\n"u8).StartsWith("<"u8);
    }
}
