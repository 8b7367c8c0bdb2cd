using System.Buffers.Binary;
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
    public DrawnPicture Draw(PictureSource source, string name, float scale = 1, bool isLossless = false) =>
        Remember([source.File], $"{name} {scale} {isLossless}", () =>
        {
            var bitmap = source.Draw(scale);
            return (bitmap, [new SpriteRegion(name, 0, 0, bitmap.Width, bitmap.Height, PixelsPerUnit: 100 * scale, Border: source.ReadBorder())]);
        }, isLossless);

    /// <summary>A picture that is put together from several.</summary>
    /// <param name="manner">Tells pictures apart that are made from the same files.</param>
    public DrawnPicture Compose(IReadOnlyList<string> files, string manner, SKSizeI size, Action<SKCanvas> draw) => Remember(files, manner, () =>
    {
        var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        draw(canvas);
        return (bitmap, []);
    }, isLossless: false);

    public DrawnPicture Draw(CharacterLayer layer, float scale) =>
        Remember([layer.Source.File], $"{layer.Name} {scale} {string.Join(' ', layer.Colours ?? new Dictionary<string, string>())}", () =>
        {
            var (picture, sprite) = layer.Draw(scale);
            return (picture, [sprite]);
        }, isLossless: false);

    private DrawnPicture Remember(IReadOnlyList<string> files, string manner, Func<(SKBitmap, IReadOnlyList<SpriteRegion>)> draw, bool isLossless)
    {
        var key = Path.Combine(folder, StringTable.Fingerprint(manner + '\n' + FileStamp.Of(files)));
        if (File.Exists(key + ".json") && Read(key) is { } known) return known;
        var (bitmap, sprites) = draw();
        using (bitmap)
        {
            var options = isLossless
                ? new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossless, 40)
                : new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, 92);
            using var pixels = bitmap.PeekPixels();
            using var data = pixels.Encode(options) ?? throw new InvalidDataException($"{files[0]} is too large for a picture.");
            var picture = new DrawnPicture(data.ToArray(), sprites);

            Keep(key, picture);
            return picture;
        }
    }

    /// <summary>Null for a picture that the disk has damaged: it is drawn again.</summary>
    private static DrawnPicture? Read(string key)
    {
        try
        {
            var picture = File.ReadAllBytes(key + ".webp");
            var sprites = JsonSerializer.Deserialize<SpriteRegion[]>(File.ReadAllBytes(key + ".json"));
            // A picture begins with its kind and its length.
            var isWhole = picture.Length > 8 && BinaryPrimitives.ReadUInt32LittleEndian(picture.AsSpan(4)) + 8 == picture.Length;
            return isWhole && sprites is { Length: > 0 } ? new DrawnPicture(picture, sprites) : null;
        }
        catch (Exception exception) when (exception is IOException or JsonException)
        {
            Log.Warning($"[PictureCache] {key}: {exception.Message}");
            return null;
        }
    }

    /// <summary>Without room for it, the picture is drawn again next time.</summary>
    private static void Keep(string key, DrawnPicture picture)
    {
        try
        {
            // The sprites are written last: they tell that the picture is complete.
            SafeFile.Write(key + ".webp", picture.Content);
            SafeFile.Write(key + ".json", JsonSerializer.SerializeToUtf8Bytes(picture.Sprites));
        }
        catch (IOException refusal)
        {
            Log.Warning($"[PictureCache] {key}: {refusal.Message}");
        }
    }
}
