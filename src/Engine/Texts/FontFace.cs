using HarfBuzzSharp;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Velmora.Engine.Texts;

/// <summary>One font file, opened. All lengths are shares of the font size.</summary>
internal sealed class FontFace
{
    private static readonly HarfBuzzSharp.Buffer Buffer = new();

    private readonly Dictionary<(float, bool, bool), SKFont> _fonts = [];
    private readonly Font _shaper;
    private readonly float _unit;
    private bool _isLent;

    private FontFace(SKTypeface typeface, Font shaper, int unitsPerEm, string family, bool bold, bool italic)
    {
        (Typeface, _shaper, _unit, Family, Bold, Italic) = (typeface, shaper, 1f / unitsPerEm, family, bold, italic);
        using var font = new SKFont(typeface, 1000);
        var metrics = font.Metrics;

        // The box is laid so that capitals stand in its middle: a text then looks centred in a button, whatever the font.
        var capitals = metrics.CapHeight > 0 ? metrics.CapHeight : -metrics.Ascent * 0.7f;
        var height = metrics.Descent - metrics.Ascent + metrics.Leading;
        Height = height / 1000;
        Ascent = (height + capitals) / 2000;
    }

    public SKTypeface Typeface { get; }

    public string Family { get; }
    public bool Bold { get; }
    public bool Italic { get; }

    /// <summary>Distance of two lines.</summary>
    public float Height { get; }

    /// <summary>From the upper end of a line to the letters' feet.</summary>
    public float Ascent { get; }

    public static FontFace Open(string file, string family, bool bold, bool italic)
    {
        var typeface = SKTypeface.FromFile(file) ?? throw new InvalidDataException("it is no font");
        return Of(typeface, family, bold, italic);
    }

    /// <summary>What the player's computer has for a character that none of our fonts knows; null when there is nothing.</summary>
    public static FontFace? Lent(int character)
    {
        if (SystemFonts.Find(character) is not { } typeface) return null;
        var face = Of(typeface, typeface.FamilyName, typeface.IsBold, typeface.IsItalic);
        face._isLent = true;
        return face.Has(character) ? face : null;
    }

    private static FontFace Of(SKTypeface typeface, string family, bool bold, bool italic)
    {
        // Opened by its name, the file would be read into memory as a whole.
        using var blob = typeface.OpenStream(out var index).ToHarfBuzzBlob();
        using var face = new Face(blob, index);
        var shaper = new Font(face);
        shaper.SetScale(face.UnitsPerEm, face.UnitsPerEm);
        shaper.SetFunctionsOpenType();
        return new FontFace(typeface, shaper, face.UnitsPerEm, family, bold, italic);
    }

    public bool Has(int character) => _shaper.TryGetNominalGlyph((uint)character, out _);

    /// <summary>Turns a piece of a text into glyphs, in the order of the text. A word that is written from right to left stays in one piece.</summary>
    public void Shape(string text, int start, int length, List<Glyph> glyphs)
    {
        Buffer.ClearContents();
        Buffer.AddUtf16(text.AsSpan(), start, length);
        Buffer.GuessSegmentProperties();
        // None of our own fonts has letters of the other direction.
        if (!_isLent) Buffer.Direction = Direction.LeftToRight;
        var isOnePiece = Buffer.Direction == Direction.RightToLeft;
        _shaper.Shape(Buffer);
        var infos = Buffer.GetGlyphInfoSpan();
        var positions = Buffer.GetGlyphPositionSpan();
        for (var i = 0; i < infos.Length; i++)
        {
            var at = positions[i];
            glyphs.Add(new Glyph((ushort)infos[i].Codepoint, isOnePiece ? start : (int)infos[i].Cluster, at.XAdvance * _unit, at.XOffset * _unit, at.YOffset * _unit));
        }
    }

    /// <summary>A font of a size, with what the file lacks of the wanted look.</summary>
    public SKFont At(float size, bool bold, bool italic)
    {
        if (_fonts.TryGetValue((size, bold, italic), out var known)) return known;
        if (_fonts.Count > 200) _fonts.Clear();
        return _fonts[(size, bold, italic)] = new SKFont(Typeface, size)
        {
            Subpixel = true,
            LinearMetrics = true,
            Hinting = SKFontHinting.None,
            Edging = SKFontEdging.Antialias,
            Embolden = bold && !Bold,
            SkewX = italic && !Italic ? -0.2f : 0,
        };
    }

    /// <param name="Character">Index of the first character that it stands for.</param>
    public readonly record struct Glyph(ushort Id, int Character, float Advance, float OffsetX, float OffsetY);
}
