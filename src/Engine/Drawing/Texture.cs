namespace Velmora.Engine.Drawing;

/// <summary>
/// Decoded pixels. Whoever makes one may free it with <see cref="Dispose"/>; a picture that is still shown keeps its
/// pixels until it is drawn no more.
/// </summary>
public sealed partial class Texture : IDisposable
{
    public int Width { get; }

    public int Height { get; }

    public bool IsAlive { get; private set; } = true;

    /// <summary>
    /// A texture whose file (PNG, JPEG, WebP, GIF, BMP or, for the game's own art, SVG) is read when it is first needed, on
    /// any thread. A reader that gives null or a broken picture is logged once; the texture is then empty.
    /// </summary>
    public static Texture Later(string name, Func<byte[]?> read) => throw new NotImplementedException();

    /// <summary>Decodes PNG, JPEG, WebP, GIF or BMP by content. Null, with a log line, for anything else and for pictures beyond the limits.</summary>
    public static Texture? Decode(byte[] data, int maxSide = 8192) => throw new NotImplementedException();

    /// <summary>Makes a texture from colours, row by row from the bottom; channels are clamped to 0..1.</summary>
    public static Texture FromPixels(int width, int height, ReadOnlySpan<Color> pixels) => throw new NotImplementedException();

    public byte[] EncodePng() => throw new NotImplementedException();

    /// <summary>A copy whose longer side is at most <paramref name="maxSide"/>.</summary>
    public Texture Reduced(int maxSide) => throw new NotImplementedException();

    public void Dispose() => throw new NotImplementedException();
}
