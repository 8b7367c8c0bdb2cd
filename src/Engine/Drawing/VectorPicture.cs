using SkiaSharp;
using Svg.Skia;

namespace Velmora.Engine.Drawing;

/// <summary>A drawing without pixels of its own, sharp at every size.</summary>
internal sealed class VectorPicture : PictureData
{
    private readonly SKPicture _picture;

    public VectorPicture(byte[] data)
    {
        using var svg = new SKSvg();
        var drawing = svg.Load(new MemoryStream(data, writable: false));
        if (drawing is null || drawing.CullRect is not { Width: >= 1, Height: >= 1 } area)
            throw new InvalidDataException("the drawing is empty or damaged");

        // Recorded anew, because the reader's own picture ends with its document, which is too large to keep.
        using var recorder = new SKPictureRecorder();
        recorder.BeginRecording(SKRect.Create(area.Size)).DrawPicture(drawing, -area.Left, -area.Top);
        _picture = recorder.EndRecording();
        Size = new SKSizeI((int)MathF.Round(area.Width), (int)MathF.Round(area.Height));
    }

    public override SKSizeI Size { get; }

    public void Draw(SKCanvas canvas) => canvas.DrawPicture(_picture);
}
