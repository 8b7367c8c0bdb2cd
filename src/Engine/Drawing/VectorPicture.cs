using System.Globalization;
using System.Xml;
using SkiaSharp;
using Svg.Skia;

namespace Velmora.Engine.Drawing;

/// <summary>A drawing without pixels of its own, sharp at every size.</summary>
internal sealed class VectorPicture(byte[] data) : PictureData
{
    private SKPicture? _picture;

    /// <summary>Read from the drawing's first element alone: often no more is needed, because <see cref="DrawingCache"/> has it.</summary>
    public override SKSizeI Size { get; } = ReadSize(data);

    /// <summary>It was drawn at this size before.</summary>
    public bool IsKept(SKRectI part, SKSizeI size) => DrawingCache.Has(data, part, size);

    /// <summary>Fills a bitmap with a part of the drawing.</summary>
    public SKBitmap Draw(SKRectI part, SKSizeI size)
    {
        if (DrawingCache.Find(data, part, size) is { } known) return known;
        _picture ??= Load();
        var bitmap = new SKBitmap(new SKImageInfo(size.Width, size.Height));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear();
        canvas.Scale(size.Width / (float)part.Width, size.Height / (float)part.Height);
        canvas.Translate(-part.Left, -part.Top);
        canvas.DrawPicture(_picture);
        DrawingCache.Keep(data, part, bitmap);
        return bitmap;
    }

    private static SKSizeI ReadSize(byte[] data)
    {
        using var reader = XmlReader.Create(new MemoryStream(data, writable: false), new XmlReaderSettings { DtdProcessing = DtdProcessing.Ignore });
        reader.MoveToContent();
        var box = (reader.GetAttribute("viewBox") ?? "").Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
        var size = new SKSizeI(
            Length(reader.GetAttribute("width")) ?? Length(box.ElementAtOrDefault(2)) ?? 0,
            Length(reader.GetAttribute("height")) ?? Length(box.ElementAtOrDefault(3)) ?? 0);
        return size is { Width: > 0, Height: > 0 } ? size : throw new InvalidDataException("the drawing has no size");

        static int? Length(string? text) =>
            float.TryParse(text?.Replace("px", ""), NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? (int)MathF.Round(value) : null;
    }

    private SKPicture Load()
    {
        using var svg = new SKSvg();
        if (svg.Load(new MemoryStream(data, writable: false)) is not { CullRect: { Width: > 0, Height: > 0 } area } drawing)
            throw new InvalidDataException("the drawing is empty or damaged");

        // Recorded anew, because the reader's own picture ends with its document, which is too large to keep.
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(SKRect.Create(Size));
        canvas.Scale(Size.Width / area.Width, Size.Height / area.Height);
        canvas.DrawPicture(drawing, -area.Left, -area.Top);
        return recorder.EndRecording();
    }
}
