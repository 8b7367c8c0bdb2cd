using System.Text;

namespace Velmora.Engine.Texts;

/// <summary>
/// A text as glyphs. All lengths are shares of the label's font size, so that one shaping serves every size and width.
/// </summary>
internal sealed class ShapedText
{
    // Filled while one text is shaped; texts belong to the main thread.
    private static readonly List<FontFace.Glyph> NewGlyphs = [];
    private static readonly List<Cluster> NewClusters = [];
    private static readonly List<Piece> NewPieces = [];

    private readonly FontFace? _face;

    public ShapedText(Source source)
    {
        var markup = Markup.Read(source.Text, source.Tags, source.Size);
        Plain = markup.Plain;
        _face = Fonts.Find(source.Font, source.Bold, source.Italic);
        if (_face is null) return;
        NewGlyphs.Clear();
        NewClusters.Clear();
        NewPieces.Clear();
        var start = 0;
        foreach (var part in markup.Parts)
        {
            var look = part.Look with
            {
                Bold = part.Look.Bold || source.Bold,
                Italic = part.Look.Italic || source.Italic,
                Underline = part.Look.Underline || source.Underline,
            };
            var face = Fonts.Find(source.Font, look.Bold, look.Italic)!;
            while (start < part.End)
            {
                var (end, able) = SameFace(start, part.End, face, look);
                Shape(start, end, new Piece(able, look), source.Spacing);
                start = end;
            }
        }

        (Glyphs, Clusters, Pieces) = ([.. NewGlyphs], [.. NewClusters], [.. NewPieces]);
    }

    /// <summary>The text without tags.</summary>
    public string Plain { get; }

    public Cluster[] Clusters { get; } = [];

    public Piece[] Pieces { get; } = [];

    public FontFace.Glyph[] Glyphs { get; } = [];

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
            if (!Fonts.IsMark(rune))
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
        NewPieces.Add(piece);
        var first = NewGlyphs.Count;
        piece.Face.Shape(Plain, start, end - start, NewGlyphs);
        while (first < NewGlyphs.Count)
        {
            var character = NewGlyphs[first].Character;
            var last = first;
            var width = 0f;
            while (last < NewGlyphs.Count && NewGlyphs[last].Character == character) width += NewGlyphs[last++].Advance;
            var next = last < NewGlyphs.Count ? NewGlyphs[last].Character : end;
            var after = LineBreaks.After(Plain, character, next);
            if (after == LineBreak.Forced) width = 0;
            else width = width * piece.Look.Scale + spacing;
            NewClusters.Add(new Cluster(character, next, first, last, width, NewPieces.Count - 1, after));
            first = last;
        }
    }

    /// <summary>Everything that the glyphs depend on.</summary>
    /// <param name="Spacing">Added behind every character.</param>
    /// <param name="FontsVersion">Lets texts be shaped anew when the fonts have changed.</param>
    public readonly record struct Source(string Text, string Font, bool Bold, bool Italic, bool Underline, bool Tags, float Size, float Spacing, int FontsVersion);

    /// <summary>Characters that can't be parted, with their glyphs.</summary>
    public readonly record struct Cluster(int Start, int End, int FirstGlyph, int EndGlyph, float Width, int Piece, LineBreak After);

    /// <summary>Clusters with one font and one look.</summary>
    public readonly record struct Piece(FontFace Face, Markup.Look Look);
}
