using SkiaSharp;

namespace Velmora.Engine.Texts;

/// <summary>Glyphs of one font and look on one line, ready to be drawn.</summary>
/// <param name="shownAt">For each glyph, how many characters must be visible for it to be seen.</param>
internal sealed class GlyphRun(SKFont font, ushort[] glyphs, SKPoint[] places, int[] shownAt, Markup.Look look, float left, float right, float baseline)
{
    private SKTextBlob? _all;

    public Markup.Look Look => look;

    public float Baseline => baseline;

    public float Left => left;

    public float Size => font.Size;

    /// <summary>The glyphs that are seen while a text types itself, and where they end. The caller gives a part back.</summary>
    public (SKTextBlob? Glyphs, float Right, bool IsPart) Visible(int characters)
    {
        if (shownAt.Length == 0 || shownAt[^1] <= characters) return (_all ??= Blob(font, glyphs, places), right, false);
        var count = 0;
        while (shownAt[count] <= characters) count++;
        return count == 0 ? (null, left, false) : (Blob(font, glyphs.AsSpan(0, count), places.AsSpan(0, count)), places[count].X, true);
    }

    private static SKTextBlob? Blob(SKFont font, ReadOnlySpan<ushort> glyphs, ReadOnlySpan<SKPoint> places)
    {
        using var builder = new SKTextBlobBuilder();
        builder.AddPositionedRun(glyphs, font, places);
        return builder.Build();
    }
}
