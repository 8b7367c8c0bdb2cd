/*
 * Composes pictures of a character from layers of the book's artwork. Face and Photo both take the
 * layers from LayersOf, work out scale and position in the measures of the artwork, and hand
 * PictureCache a callback that paints through Draw. A photo has the location as its lowest layer.
 */
using SkiaSharp;
using Velmora.Backend.Books;
using Velmora.Backend.Bundles;

namespace Velmora.Backend.Talks;

/// <summary>Draws characters for their messages: a face in each mood, and photos that they send.</summary>
internal sealed class Portraits(string cacheFolder)
{
    private const int FaceSize = 256;

    private static readonly SKSizeI PhotoSize = new(720, 900);

    private readonly PictureCache _pictures = new(cacheFolder);

    public DrawnPicture Face(Companion companion, string? mood)
    {
        var layers = LayersOf(companion, mood);
        // Where content/README.md says that a head is.
        var (top, side) = companion.Book.Facts.IsFullFigure ? (70f, 360f) : (120f, 580f);
        // Cuts out a square of the given side whose middle lies at x = 450. A full figure has side
        // 360 and top 70: the scale is 256 / 360 = 0.711, so the layers move by (180 - 450) *
        // 0.711 = -192 across and by -50 down.
        var scale = FaceSize / side;
        return _pictures.Compose([.. layers.Select(layer => layer.File)], $"face {FaceSize}", new SKSizeI(FaceSize, FaceSize), canvas =>
            Draw(canvas, layers, scale, (side / 2 - 450) * scale, -top * scale));
    }

    /// <summary>Null when the book has no such place.</summary>
    public DrawnPicture? Photo(Companion companion, string place, string? mood)
    {
        var (book, folder) = (companion.Book.Facts, new BookFolder(companion.Book.Folder));
        // The place has to be named in the book before it is used to look for a file, and it needs
        // a picture as well.
        if (!book.Places.Any(known => known.Name == place) || PictureSource.Find(folder.Picture("locations"), place) is not { } location) return null;
        var layers = LayersOf(companion, mood);
        // 720 / 1080 = 2/3, so the location moves up by 120 pixels. A full figure is drawn at
        // 0.733 from (30, 220), others at 0.667 from (60, 200).
        var scale = PhotoSize.Width / 1080f;
        var (size, left, top) = book.IsFullFigure ? (1.1f, 45, 330) : (1f, 90, 300);
        return _pictures.Compose([location.File, .. layers.Select(layer => layer.File)], $"photo {PhotoSize}", PhotoSize, canvas =>
        {
            Draw(canvas, [location], scale, 0, -180 * scale);
            Draw(canvas, layers, scale * size, left * scale, top * scale);
        });
    }

    private static IReadOnlyList<PictureSource> LayersOf(Companion companion, string? mood)
    {
        var (folder, key) = (new BookFolder(companion.Book.Folder), companion.Person.Key);
        if (companion.Person.IsSinglePicture) return [PictureSource.Find(folder.Picture("characters"), key)!];
        var face = mood is "angry" or "happy" or "sad" or "surprised" ? char.ToUpperInvariant(mood[0]) + mood[1..] : "Standart";
        // "happy" leads to "Emotions_Happy"; null and unknown moods lead to "Emotions_Standart".
        // The order is the order of painting, and OfType drops layers that have no file.
        return [.. new[] { "Base", $"Emotions_{face}", "0" }.Select(layer => PictureSource.Find(folder.Picture("characters", key), layer)).OfType<PictureSource>()];
    }

    private static void Draw(SKCanvas canvas, IEnumerable<PictureSource> layers, float scale, float x, float y)
    {
        foreach (var layer in layers)
        {
            using var picture = layer.Draw(scale);
            canvas.DrawBitmap(picture, x, y, SKSamplingOptions.Default);
        }
    }
}
