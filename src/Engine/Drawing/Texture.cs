using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>
/// A picture's pixels. Whoever makes one may free it with <see cref="Dispose"/>; a picture that is still shown keeps its
/// pixels until it is drawn no more.
/// </summary>
public sealed partial class Texture : IDisposable
{
    private const int MostSide = 8192;

    /// <summary>Of a picture from outside, which a bundle's atlas is not: 64 MB of pixels.</summary>
    private const int MostSideFromOutside = 4096;

    private readonly string _name;
    private readonly int _maxSide;
    private readonly bool _isOwnArt;
    private Func<byte[]?>? _read;
    private PictureData? _data;
    private StoredPixels? _decoded;

    private Texture(string name, Func<byte[]?>? read, PictureData? data, int maxSide = MostSide, bool isOwnArt = true) =>
        (_name, _read, _data, _maxSide, _isOwnArt) = (name, read, data, maxSide, isOwnArt);

    public int Width => Size.Width;

    public int Height => Size.Height;

    public bool IsAlive { get; private set; } = true;

    internal SKSizeI Size => Data?.Size ?? SKSizeI.Empty;

    /// <summary>
    /// A texture whose file (PNG, JPEG, WebP, GIF, BMP or, for the game's own art, SVG) is read when it is first needed, on
    /// any thread. A reader that gives null or a broken picture is logged once; the texture is then empty.
    /// </summary>
    public static Texture Later(string name, Func<byte[]?> read) => new(name, read, null);

    /// <summary>Decodes PNG, JPEG, WebP, GIF or BMP by content. Null, with a log line, for anything else and for pictures beyond the limits.</summary>
    public static Texture? Decode(byte[] data, int maxSide = MostSideFromOutside)
    {
        var texture = new Texture($"A picture of {data.Length} bytes", () => data, null, maxSide, isOwnArt: false);
        lock (texture.Gate) return texture.Decoded() is null ? null : texture;
    }

    /// <summary>Makes a texture from colours, row by row from the bottom; channels are clamped to 0..1.</summary>
    public static Texture FromPixels(int width, int height, ReadOnlySpan<Color> pixels)
    {
        if (pixels.Length != width * height) throw new ArgumentException($"{width} × {height} pixels need as many colours, not {pixels.Length}.");
        var data = new byte[pixels.Length * 4];
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var color = pixels[(height - 1 - y) * width + x];
                var at = (y * width + x) * 4;
                (data[at], data[at + 1], data[at + 2], data[at + 3]) = (Channel(color.R), Channel(color.G), Channel(color.B), Channel(color.A));
            }
        }

        return new Texture("", null, new PlainPicture(new SKSizeI(width, height), data));

        static byte Channel(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
    }

    public byte[] EncodePng()
    {
        using var bitmap = Render(null, Size) ?? throw new InvalidOperationException($"{_name} has no pixels to encode.");
        return Png.Encode(bitmap.PeekPixels());
    }

    /// <summary>A copy whose longer side is at most <paramref name="maxSide"/>.</summary>
    public Texture Reduced(int maxSide)
    {
        var scale = Math.Min(1f, maxSide / (float)Math.Max(Width, Height));
        var size = new SKSizeI(Math.Max(1, (int)MathF.Round(Width * scale)), Math.Max(1, (int)MathF.Round(Height * scale)));
        using var bitmap = Render(null, size) ?? throw new InvalidOperationException($"{_name} has no pixels to copy.");
        using var plain = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul));
        bitmap.PeekPixels().ReadPixels(plain.PeekPixels());
        return new Texture(_name, null, new PlainPicture(size, plain.GetPixelSpan().ToArray()));
    }

    /// <summary>How long each frame of a moving picture stays, in seconds; empty for all others.</summary>
    internal float[] ReadFrameTimes()
    {
        lock (Gate) return Data is EncodedPicture picture ? picture.ReadFrameTimes() : [];
    }

    /// <summary>One frame of a moving picture, as a texture of its own.</summary>
    internal Texture Frame(int number) => new($"{_name}, frame {number}", null, (Data as EncodedPicture)?.Frame(number));

    public void Dispose()
    {
        IsAlive = false;
        PixelStore.TextureEnded();
    }

    /// <summary>Held while a thread works with the pixels.</summary>
    internal Lock Gate { get; } = new();

    /// <summary>Draws a part of the texture, or all of it, at a size in real pixels. Null when there is no picture.</summary>
    internal SKBitmap? Render(SKRectI? part, SKSizeI size)
    {
        lock (Gate)
        {
            SKBitmap? drawn = null;
            if (Data is { } data) Try(() => drawn = Draw(data, part ?? SKRectI.Create(data.Size), size));
            return drawn;
        }
    }

    /// <summary>It has to be drawn anew for this size, which can take longer than a frame.</summary>
    internal bool IsSlow(SKRectI? part, SKSizeI size) => Data is VectorPicture drawing && !drawing.IsKept(part ?? SKRectI.Create(drawing.Size), size);

    private SKBitmap? Draw(PictureData data, SKRectI part, SKSizeI size)
    {
        if (data is VectorPicture vector) return vector.Draw(part, size);
        var isWhole = part == SKRectI.Create(data.Size);
        if (isWhole && _decoded?.Image is null) return ((BitmapPicture)data).Draw(size);

        // The pixels of an atlas are kept, since more will be cut from it.
        if (Decoded() is not { } decoded) return null;
        // Cut out first, so that neighbours don't bleed in.
        using var cut = isWhole ? null : decoded.Subset(part);
        return BitmapPicture.Draw(cut ?? decoded, size);
    }

    private PictureData? Data
    {
        get
        {
            if (_read is null) return _data;
            lock (Gate)
            {
                if (_read is { } read) Try(() => _data = PictureData.Read(read() ?? throw new InvalidDataException("there is no file"), _maxSide, _isOwnArt));
                _read = null;
                return _data;
            }
        }
    }

    /// <summary>The pixels of a picture that has some; null for a drawing and for a broken picture.</summary>
    private SKImage? Decoded()
    {
        if (_decoded?.Image is { } known)
        {
            _decoded.LastUsed = PixelStore.ScreenPicture;
            return known;
        }

        if (Data is not BitmapPicture bitmap) return null;
        Try(() =>
        {
            _decoded = new StoredPixels(this, bitmap.Decode(), bitmap.Size, SKRectI.Create(bitmap.Size));
            PixelStore.AddOriginal(_decoded);
        });
        return _decoded?.Image;
    }

    /// <summary>Whatever is wrong with a picture, the game goes on without it.</summary>
    private void Try(Action read)
    {
        try
        {
            read();
        }
        catch (Exception exception)
        {
            _data = null;
            Log.Warning($"[Texture] {_name} can't be shown: {exception.Message}.");
        }
    }
}
