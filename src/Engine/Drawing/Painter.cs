using System.Numerics;
using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>What a <see cref="Graphic"/> draws with: the own rectangle's space, y upwards, opacity applied.</summary>
public sealed partial class Painter
{
    private readonly SKPaint _paint = new() { IsAntialias = true };
    private Matrix3x2 _toCanvas;
    private SKMatrix _matrix;
    private float _opacity;
    private Ink? _ink;

    internal SKCanvas Canvas { get; set; } = null!;

    /// <summary>A rectangle with corners of the given radius.</summary>
    public void Fill(Area area, Color color, float corner = 0)
    {
        if (!SetColor(color)) return;
        var spread = _ink?.Width ?? 0;
        var target = ToCanvas(area.Grow(spread));
        if (corner + spread > 0) Canvas.DrawRoundRect(target, corner + spread, corner + spread, _paint);
        else Canvas.DrawRect(target, _paint);
    }

    /// <summary>A closed outline.</summary>
    public void Fill(ReadOnlySpan<Vector2> corners, Color color)
    {
        if (corners.Length < 3 || !SetColor(color)) return;
        using var path = PathOf(corners);
        if (_ink is { Width: > 0 } ink) FillBeyondEdges(ink.Width);
        Canvas.DrawPath(path, _paint);
        _paint.Style = SKPaintStyle.Fill;
    }

    /// <summary>Starts on a graphic whose rectangle lies on the canvas as the matrix says.</summary>
    internal void Begin(Matrix3x2 toCanvas, float opacity, Ink? ink = null)
    {
        (_toCanvas, _opacity, _ink) = (toCanvas, opacity, ink);
        _matrix = new SKMatrix(toCanvas.M11, -toCanvas.M21, toCanvas.M31, toCanvas.M12, -toCanvas.M22, toCanvas.M32, 0, 0, 1);
        Canvas.SetMatrix(_matrix);
    }

    /// <summary>Cuts off what lies outside an area until the canvas is restored.</summary>
    internal void Clip(Area area, float corner)
    {
        var target = ToCanvas(area);
        if (corner > 0) Canvas.ClipRoundRect(new SKRoundRect(target, corner), antialias: true);
        else Canvas.ClipRect(target, antialias: _toCanvas is not { M12: 0, M21: 0 });
    }

    /// <summary>Cuts off what lies outside an outline until the canvas is restored.</summary>
    internal void Clip(ReadOnlySpan<Vector2> corners)
    {
        using var path = PathOf(corners);
        Canvas.ClipPath(path, antialias: true);
    }

    private static SKRect ToCanvas(Area area) => new(area.X, -area.Top, area.Right, -area.Y);

    /// <summary>False when nothing would be seen.</summary>
    private bool SetColor(Color color)
    {
        if (_ink is { } ink) color = ink.Color with { A = ink.Color.A * color.A };
        var alpha = Byte(color.A * _opacity);
        _paint.Color = new SKColor(Byte(color.R), Byte(color.G), Byte(color.B), alpha);
        return alpha > 0;
    }

    private static byte Byte(float value) => (byte)(Math.Clamp(value, 0, 1) * 255 + 0.5f);

    private static SKPath PathOf(ReadOnlySpan<Vector2> corners)
    {
        using var builder = new SKPathBuilder();
        builder.MoveTo(corners[0].X, -corners[0].Y);
        foreach (var corner in corners[1..]) builder.LineTo(corner.X, -corner.Y);
        builder.Close();
        return builder.Detach();
    }

    private void FillBeyondEdges(float width)
    {
        _paint.Style = SKPaintStyle.StrokeAndFill;
        _paint.StrokeWidth = width * 2;
        _paint.StrokeJoin = SKStrokeJoin.Round;
        _paint.StrokeCap = SKStrokeCap.Round;
    }

    /// <summary>One colour in place of all others, reaching beyond the graphic by a width: how an outline is drawn.</summary>
    internal readonly record struct Ink(Color Color, float Width);
}
