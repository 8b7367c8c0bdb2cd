/*
 * Draws a laid-out text run by run, with underlines as thin rectangles just below the baseline.
 */
using System.Numerics;
using SkiaSharp;
using Velmora.Engine.Texts;

namespace Velmora.Engine.Drawing;

public sealed partial class Painter
{
    /// <summary>A text whose rectangle has its upper left corner at a point.</summary>
    internal void Draw(TextLayout layout, Vector2 start, Color color, int visibleCharacters)
    {
        if (_ink is { Width: > 0 } ink) FillBeyondEdges(ink.Width);
        foreach (var run in layout.Runs)
        {
            // A run's own colour still fades with the text: alpha 0.5 in a text at 0.5 gives 0.25.
            var own = run.Look.Color is { } given ? given with { A = given.A * color.A } : color;
            if (!SetColor(own with { A = own.A * run.Look.Alpha })) continue;
            var (glyphs, right, isPart) = run.Visible(visibleCharacters);
            if (glyphs is null) continue;
            Canvas.DrawText(glyphs, start.X, -start.Y, _paint);
            if (run.Look.Underline)
            {
                var top = -start.Y + run.Baseline + run.Size * 0.1f;
                Canvas.DrawRect(new SKRect(start.X + run.Left, top, start.X + right, top + run.Size * 0.06f), _paint);
            }

            // Glyphs cut for a partly visible run belong to this call.
            if (isPart) glyphs.Dispose();
        }

        // The paint is shared, so stroke-and-fill would also thicken what is drawn next.
        _paint.Style = SKPaintStyle.Fill;
    }
}
