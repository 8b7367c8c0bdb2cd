using System.Text;

namespace Velmora.Engine.Texts;

/// <summary>
/// A text as glyphs. All lengths are shares of the label's font size, so that one shaping serves every size and width.
/// </summary>
internal sealed class ShapedText
{
    private readonly List<FontFace.Glyph> _glyphs = [];
    private readonly List<Cluster> _clusters = [];
    private readonly List<Piece> _pieces = [];
    private readonly FontFace? _face;

    public ShapedText(Source source)
    {
        var markup = Markup.Read(source.Text, source.Tags, source.Size);
        Plain = markup.Plain;
        _face = Fonts.Find(source.Font, source.Bold, source.Italic);
        if (_face is null) return;
        var start = 0;
        foreach (var part in markup.Parts)
        {
            var look = part.Look with { Bold = part.Look.Bold || source.Bold, Italic = part.Look.Italic || source.Italic };
            var face = Fonts.Find(source.Font, look.Bold, look.Italic)!;
            while (start < part.End)
            {
                var (end, able) = SameFace(start, part.End, face, look);
                Shape(start, end, new Piece(able, look), source.Spacing);
                start = end;
            }
        }
    }

    /// <summary>The text without tags.</summary>
    public string Plain { get; }

    public IReadOnlyList<Cluster> Clusters => _clusters;

    public IReadOnlyList<Piece> Pieces => _pieces;

    public IReadOnlyList<FontFace.Glyph> Glyphs => _glyphs;

    /// <summary>Distance of two lines of the label's own font.</summary>
    public float LineHeight => _face?.Height ?? 1;

    public float Ascent => _face?.Ascent ?? 1;

    /// <summary>How far characters from here on are in a font that has them all.</summary>
    private (int End, FontFace Face) SameFace(int start, int end, FontFace wanted, Markup.Look look)
    {
        FontFace? face = null;
        var at = start;
        while (at < end)
        {
            Rune.DecodeFromUtf16(Plain.AsSpan(at, end - at), out var rune, out var length);
            // Blanks and joining signs go with their neighbours.
            if (!Rune.IsWhiteSpace(rune) && !Rune.IsControl(rune) && Rune.GetUnicodeCategory(rune) is not (System.Globalization.UnicodeCategory.Format or System.Globalization.UnicodeCategory.NonSpacingMark))
            {
                var able = wanted.Has(rune.Value) ? wanted : face?.Has(rune.Value) == true ? face : Fonts.FindFor(rune.Value, look.Bold, look.Italic) ?? wanted;
                if (face is not null && able != face) break;
                face = able;
            }

            at += length;
        }

        return (at, face ?? wanted);
    }

    private void Shape(int start, int end, Piece piece, float spacing)
    {
        _pieces.Add(piece);
        var first = _glyphs.Count;
        piece.Face.Shape(Plain, start, end - start, _glyphs);
        while (first < _glyphs.Count)
        {
            var character = _glyphs[first].Character;
            var last = first;
            var width = 0f;
            while (last < _glyphs.Count && _glyphs[last].Character == character) width += _glyphs[last++].Advance;
            var next = last < _glyphs.Count ? _glyphs[last].Character : end;
            var after = LineBreaks.After(Plain, character, next);
            if (after == LineBreak.Forced) width = 0;
            else width = width * piece.Look.Scale + spacing;
            _clusters.Add(new Cluster(character, next, first, last, width, _pieces.Count - 1, after));
            first = last;
        }
    }

    /// <summary>Everything that the glyphs depend on.</summary>
    /// <param name="Spacing">Added behind every character.</param>
    /// <param name="FontsVersion">Lets texts be shaped anew when the fonts have changed.</param>
    public readonly record struct Source(string Text, string Font, bool Bold, bool Italic, bool Tags, float Size, float Spacing, int FontsVersion);

    /// <summary>Characters that can't be parted, with their glyphs.</summary>
    public readonly record struct Cluster(int Start, int End, int FirstGlyph, int EndGlyph, float Width, int Piece, LineBreak After);

    /// <summary>Clusters with one font and one look.</summary>
    public readonly record struct Piece(FontFace Face, Markup.Look Look);
}
