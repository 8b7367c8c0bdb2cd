using System.Globalization;
using System.Text.RegularExpressions;
using System.Xml;
using SkiaSharp;
using Svg.Skia;
using Velmora.Backend.Books;

namespace Velmora.Backend.Bundles;

/// <summary>A drawn or painted picture among a book's sources.</summary>
internal sealed record PictureSource(string File)
{
    /// <summary>Width and height of a drawing. One that is larger only fills the memory.</summary>
    private const int Largest = 10_000;

    private static readonly string[] Extensions = [".svg", ".png", ".webp", ".jpg", ".jpeg"];

    public static bool IsPicture(string file) => Extensions.Contains(Path.GetExtension(file));

    /// <summary>The picture with a name, in whichever format it is there.</summary>
    public static PictureSource? Find(string folder, string name) => Extensions
        .Select(extension => Path.Combine(folder, name + extension))
        .Where(System.IO.File.Exists)
        .Select(file => new PictureSource(file))
        .FirstOrDefault();

    /// <summary>Draws the picture.</summary>
    /// <param name="recolour">Colours of the drawing, as "#rrggbb", that are replaced by others.</param>
    /// <exception cref="BookException">The file holds none.</exception>
    public SKBitmap Draw(float scale, IReadOnlyDictionary<string, string>? recolour = null)
    {
        if (!IsDrawing) return Paint(scale);

        using var svg = new SKSvg();
        var picture = Open(svg, recolour);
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
        if (!IsDrawing) return null;
        using var reader = XmlReader.Create(File, new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        if (reader.GetAttribute("data-border") is not { } border) return null;
        var edges = border.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(part => int.TryParse(part, CultureInfo.InvariantCulture, out var edge) ? edge : -1).ToArray();
        return edges.Length == 4 && edges.Min() >= 0 ? edges : throw Mistake($"\"{border}\" isn't what an edge needs: four numbers, as in \"40 30 40 30\".", reader);
    }

    /// <summary>Opens the picture without drawing it.</summary>
    /// <exception cref="BookException">That isn't possible.</exception>
    public void Check()
    {
        if (!IsDrawing)
        {
            using var codec = SKCodec.Create(File) ?? throw Mistake("This file holds no picture.");
            return;
        }

        using var svg = new SKSvg();
        Open(svg);
        ReadBorder();
    }

    private bool IsDrawing => Path.GetExtension(File) == ".svg";

    private SKPicture Open(SKSvg svg, IReadOnlyDictionary<string, string>? recolour = null)
    {
        var text = System.IO.File.ReadAllText(File);
        if (recolour is not null)
            text = Regex.Replace(text, "#[0-9a-fA-F]{6}\\b", match => recolour.GetValueOrDefault(match.Value.ToLowerInvariant(), match.Value));

        try
        {
            if (svg.FromSvg(text) is { CullRect: { Width: < Largest, Height: < Largest } } picture) return picture;
        }
        catch (XmlException exception)
        {
            throw new BookException(new Mistake(File, exception.LineNumber, exception.Message));
        }
        catch (Exception exception) when (exception is ArgumentException or NullReferenceException)
        {
            // So it says that something else stands there, or nothing.
        }

        throw Mistake($"This file holds no drawing of less than {Largest} × {Largest}.");
    }

    private SKBitmap Paint(float scale)
    {
        var bitmap = SKBitmap.Decode(File) ?? throw Mistake("This file holds no picture.");
        if (scale == 1) return bitmap;
        using (bitmap)
            return bitmap.Resize(new SKSizeI((int)(bitmap.Width * scale), (int)(bitmap.Height * scale)), new SKSamplingOptions(SKCubicResampler.Mitchell));
    }

    private BookException Mistake(string message, object? place = null) => new(new Mistake(File, (place as IXmlLineInfo)?.LineNumber ?? 1, message));
}
