using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Velmora.Backend.Bundles;

/// <summary>A drawn or painted picture among a book's sources.</summary>
internal sealed record PictureSource(string File)
{
    private static readonly string[] Extensions = [".svg", ".png", ".webp", ".jpg"];

    public static bool IsPicture(string file) => Extensions.Contains(Path.GetExtension(file));

    /// <summary>The picture with a name, in whichever format it is there.</summary>
    public static PictureSource? Find(string folder, string name) => Extensions
        .Select(extension => Path.Combine(folder, name + extension))
        .Where(System.IO.File.Exists)
        .Select(file => new PictureSource(file))
        .FirstOrDefault();

    /// <summary>Draws the picture.</summary>
    /// <param name="recolour">Colours of the drawing, as "#rrggbb", that are replaced by others.</param>
    public SKBitmap Draw(float scale, IReadOnlyDictionary<string, string>? recolour = null)
    {
        if (Path.GetExtension(File) != ".svg") return Paint(scale);

        var text = System.IO.File.ReadAllText(File);
        if (recolour is not null)
            text = Regex.Replace(text, "#[0-9a-fA-F]{6}\\b", match => recolour.GetValueOrDefault(match.Value.ToLowerInvariant(), match.Value));

        using var svg = new SKSvg();
        var picture = svg.FromSvg(text) ?? throw new InvalidDataException($"{File} holds no drawing.");
        var size = picture.CullRect;
        var bitmap = new SKBitmap(new SKImageInfo(Pixels(size.Width), Pixels(size.Height)));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(scale);
        canvas.Translate(-size.Left, -size.Top);
        canvas.DrawPicture(picture);
        return bitmap;

        int Pixels(float length) => Math.Max(1, (int)MathF.Round(length * scale));
    }

    /// <summary>The edges that keep their shape when the picture is stretched: left, bottom, right, top.</summary>
    public int[]? ReadBorder()
    {
        if (Path.GetExtension(File) != ".svg") return null;
        using var reader = XmlReader.Create(File, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        return reader.GetAttribute("data-border") is { } border
            ? [.. border.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => int.Parse(part, CultureInfo.InvariantCulture))]
            : null;
    }

    private SKBitmap Paint(float scale)
    {
        var bitmap = SKBitmap.Decode(File) ?? throw new InvalidDataException($"{File} holds no picture.");
        if (scale == 1) return bitmap;
        using (bitmap)
            return bitmap.Resize(new SKSizeI((int)(bitmap.Width * scale), (int)(bitmap.Height * scale)), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }
}
