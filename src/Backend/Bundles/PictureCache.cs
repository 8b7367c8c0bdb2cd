using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text.Json;
using SkiaSharp;
using Velmora.Backend.Books;
using Velmora.Engine;
using Velmora.Engine.Assets;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Bundles;

/// <summary>
/// Draws the pictures of bundles and keeps them: a corrected line makes new bundles, but the pictures in them
/// are drawn again only when their own files have changed.
/// </summary>
internal sealed class PictureCache(string folder)
{
    /// <summary>A picture with one sprite of the same name.</summary>
    public DrawnPicture Draw(PictureSource source, string name, float scale = 1) =>
        Remember([source.File], $"{name} {scale}", () =>
        {
            var bitmap = source.Draw(scale);
            return (bitmap, [new SpriteRegion(name, 0, 0, bitmap.Width, bitmap.Height, PixelsPerUnit: 100 * scale, Border: source.ReadBorder())]);
        });

    /// <summary>A picture that is put together from several.</summary>
    /// <param name="manner">Tells pictures apart that are made from the same files.</param>
    public DrawnPicture Compose(IReadOnlyList<string> files, string manner, SKSizeI size, Action<SKCanvas> draw) => Remember(files, manner, () =>
    {
        var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        draw(canvas);
        return (bitmap, []);
    });

    public DrawnPicture Draw(CharacterLayer layer, float scale) =>
        Remember([layer.Source.File], $"{layer.Name} {scale} {string.Join(' ', layer.Colours ?? new Dictionary<string, string>())}", () =>
        {
            var (picture, sprite) = layer.Draw(scale);
            return (picture, [sprite]);
        });

    private DrawnPicture Remember(IReadOnlyList<string> files, string manner, Func<(SKBitmap, IReadOnlyList<SpriteRegion>)> draw)
    {
        var file = Path.Combine(folder, StringTable.Fingerprint(string.Join('\n', files.Select(FileStamp.Of).Prepend(manner))) + ".picture");
        if (File.Exists(file) && Read(file) is { } known) return known;
        var (bitmap, sprites) = draw();
        using (bitmap)
        {
            var picture = new DrawnPicture(Encode(bitmap) ?? throw new InvalidDataException($"{files[0]} is too large for a picture."), sprites);
            Keep(file, picture);
            return picture;
        }
    }

    /// <summary>Somebody may be waiting for the picture: these two forms are written and read in a fraction of the time that others take.</summary>
    private static byte[]? Encode(SKBitmap bitmap)
    {
        using var pixels = bitmap.PeekPixels();
        using var data = IsOpaque(bitmap)
            ? pixels.Encode(new SKJpegEncoderOptions(92, SKJpegEncoderDownsample.Downsample444, SKJpegEncoderAlphaOption.Ignore))
            : pixels.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.Up, 6));
        return data?.ToArray();
    }

    private static bool IsOpaque(SKBitmap bitmap)
    {
        foreach (var pixel in MemoryMarshal.Cast<byte, uint>(bitmap.GetPixelSpan()))
            if (pixel >> 24 < 255) return false;
        return true;
    }

    /// <summary>Null for a picture that the disk has damaged: it is drawn again.</summary>
    private static DrawnPicture? Read(string file)
    {
        try
        {
            var data = File.ReadAllBytes(file);
            var start = data.AsSpan().IndexOf((byte)'\n') + 1;
            var about = JsonSerializer.Deserialize<About>(data.AsSpan(0, start));
            return about?.Sum == SumOf(data.AsSpan(start)) ? new DrawnPicture(data[start..], about.Sprites) : null;
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            Log.Warning($"[PictureCache] {file}: {exception.Message}");
            return null;
        }
    }

    /// <summary>Without room for it, the picture is drawn again next time.</summary>
    private static void Keep(string file, DrawnPicture picture)
    {
        try
        {
            SafeFile.Write(file, [.. JsonSerializer.SerializeToUtf8Bytes(new About(SumOf(picture.Content), picture.Sprites)), (byte)'\n', .. picture.Content]);
        }
        catch (IOException refusal)
        {
            Log.Warning($"[PictureCache] {file}: {refusal.Message}");
        }
    }

    private static string SumOf(ReadOnlySpan<byte> content) => Convert.ToHexStringLower(SHA256.HashData(content));

    /// <summary>The first line of a kept picture.</summary>
    private sealed record About(string Sum, IReadOnlyList<SpriteRegion> Sprites);
}
