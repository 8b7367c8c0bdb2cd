/*
 * Breaks a shaped text into lines at a font size that fits a frame, and turns these into
 * positioned glyph runs. The constructor does all the work in a fixed order: find the size, break,
 * balance centred lines, shorten, place. Each step reads the line list that the one before left
 * behind, so none can move. Widths in the shaped text and its lines are shares of the font size;
 * they become units only when multiplied by the size found. Caret lookups use the finished lines.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using SkiaSharp;
using Velmora.Engine.Layout;

namespace Velmora.Engine.Texts;

/// <summary>A shaped text, broken into lines and placed in a rectangle: all that is left to do is to draw it.</summary>
internal sealed class TextLayout
{
    private const float Tolerance = 0.01f;

    private readonly ShapedText _text;
    private readonly Frame _frame;
    private readonly List<TextLine> _lines = [];
    private readonly List<GlyphRun> _runs = [];

    public TextLayout(ShapedText text, Frame frame)
    {
        (_text, _frame) = (text, frame);
        Size = FindSize();
        // Broken again even after a search, because the last size tried may have been a rejected
        // one and its lines are still in the list.
        if (!Break(Size)) Balance();
        Shorten();
        Place();
    }

    /// <summary>Font size after shrinking.</summary>
    public float Size { get; }

    public IReadOnlyList<TextLine> Lines => _lines;

    /// <summary>What can be read on each line.</summary>
    public IEnumerable<string> Texts => _lines.Select(line =>
        string.Concat(_text.Clusters.Take(line.First..line.End).Select(cluster => _text.Plain[cluster.Start..cluster.End])) + (line.HasDots ? "…" : ""));

    public IReadOnlyList<GlyphRun> Runs => _runs;

    /// <summary>The room that the text really takes, from the rectangle's upper left corner, y downwards.</summary>
    public SKRect Bounds { get; private set; }

    /// <summary>Left end and upper end of the caret before a character, from the rectangle's upper left corner, y downwards.</summary>
    public (Vector2 Position, float Height) CaretAt(int character)
    {
        // The last line whose first character isn't behind the caret; an index past the end lands
        // on the last line.
        var line = 0;
        while (line < _lines.Count - 1 && StartOf(line + 1) <= character) line++;
        var x = LeftOf(line);
        // A caret inside a cluster stands behind all of it: with a cluster of characters 3 to 5,
        // index 4 adds its whole width. On the last line the walk may pass the line's end, so that
        // characters dropped there still have a place.
        for (var i = _lines[line].First; i < _text.Clusters.Length && _text.Clusters[i].Start < character && (i < _lines[line].End || line == _lines.Count - 1); i++)
            x += _text.Clusters[i].Width * Size;
        return (new Vector2(x, TopOf(line)), HeightOf(line));
    }

    /// <summary>The character before which a caret stands that was set at a point.</summary>
    public int CharacterAt(Vector2 point)
    {
        // Points above the text count for the first line, points below it for the last.
        var line = 0;
        while (line < _lines.Count - 1 && point.Y > TopOf(line + 1)) line++;
        var x = LeftOf(line);
        for (var i = _lines[line].First; i < _lines[line].End; i++)
        {
            var width = _text.Clusters[i].Width * Size;
            // The left half of a cluster means the caret before it, the right half the one after.
            if (point.X < x + width / 2) return _text.Clusters[i].Start;
            x += width;
        }

        return _lines[line].End > _lines[line].First ? _text.Clusters[_lines[line].End - 1].End : StartOf(line);
    }

    /// <summary>
    /// A line may begin behind the last cluster, where there is nothing to look up; the text's end
    /// stands in.
    /// </summary>
    private int StartOf(int line) => _lines[line].First < _text.Clusters.Length ? _text.Clusters[_lines[line].First].Start : _text.Plain.Length;

    /// <summary>The largest size between the limits at which everything has room.</summary>
    private float FindSize()
    {
        if (_frame.MinSize >= _frame.Size || _frame.Width <= 0 || _frame.Height <= 0 || Fits(_frame.Size)) return _frame.Size;
        // Halves the span until it is 0.5 or less: from 20 to 36 that takes five trials, the first
        // at 28. The lower end has either passed the test or is the minimum, which is returned
        // even if the text doesn't fit at it.
        var (low, high) = (_frame.MinSize, _frame.Size);
        while (high - low > 0.5f)
        {
            var middle = (low + high) / 2;
            if (Fits(middle)) low = middle;
            else high = middle;
        }

        return low;
    }

    /// <summary>
    /// Overwrites the line list with the lines of the size tried.
    /// </summary>
    private bool Fits(float size)
    {
        var cutWord = Break(size);
        return !cutWord
            && (_frame.MaxLines == 0 || _lines.Count <= _frame.MaxLines)
            && HeightOf(_lines.Count, size) <= _frame.Height + Tolerance
            && (_frame.Wraps || _lines.TrueForAll(line => line.Width * size <= _frame.Width + Tolerance));
    }

    private bool Break(float size)
    {
        // The width is divided by the size to match the clusters' unit: 360 units at size 36 are
        // about 10. Without wrapping only forced breaks end a line.
        TextLine.Fill(_text, _frame.Wraps && _frame.Width > 0 ? (_frame.Width + Tolerance) / size : float.MaxValue, _frame.IsCentred, _lines, out var cutWord);
        return cutWord;
    }

    /// <summary>Centred lines are of about equal length: none ends with a single word.</summary>
    private void Balance()
    {
        if (!_frame.IsCentred || _lines.Count < 2 || (_frame.MaxLines > 0 && _lines.Count > _frame.MaxLines)) return;
        for (var first = 0; first < _lines.Count; first++)
        {
            // One paragraph at a time, from its first line to the one that doesn't go on. The span
            // changes the list's own items, so the list must not grow or shrink meanwhile.
            var last = first;
            while (_lines[last].GoesOn) last++;
            if (last > first) BalancedLines.Arrange(_text, CollectionsMarshal.AsSpan(_lines)[first..(last + 1)], (_frame.Width + Tolerance) / Size);
            first = last;
        }
    }

    /// <summary>
    /// Height of the first so many lines together, whereas the overload without a size takes the
    /// index of a single line.
    /// </summary>
    private float HeightOf(int lines, float size) => TextLine.HeightOf(_text, _lines, lines, _frame.LineHeight) * size;

    private float HeightOf(int line) => _text.LineHeight * _lines[line].Scale * Size;

    /// <summary>A line or the end of one is missing, or reaches out of the room for the text.</summary>
    public bool IsCut { get; private set; }

    /// <summary>Drops lines that may not or can not be shown, and says so with dots where that is wanted.</summary>
    private void Shorten()
    {
        var most = _frame.MaxLines > 0 ? _frame.MaxLines : int.MaxValue;
        // With dots, lines are given up one by one until the rest fits the height, but one always
        // stays. Without them, only the line limit drops any.
        if (_frame is { Ellipsis: true, Height: > 0 })
        {
            while (most > 1 && _lines.Count > 1 && HeightOf(Math.Min(most, _lines.Count), Size) > _frame.Height + Tolerance) most = Math.Min(most, _lines.Count) - 1;
        }

        var isCut = _lines.Count > most;
        // Judged before lines are removed or shortened, since afterwards the excess would no
        // longer show.
        IsCut = isCut
            || HeightOf(_lines.Count, Size) > _frame.Height + Size * Slack
            || _lines.Exists(line => line.Width * Size > _frame.Width + Tolerance);
        if (isCut) _lines.RemoveRange(most, _lines.Count - most);
        if (!_frame.Ellipsis || _frame.Width <= 0) return;
        for (var i = 0; i < _lines.Count; i++)
            if ((isCut && i == _lines.Count - 1) || _lines[i].Width * Size > _frame.Width + Tolerance) _lines[i] = WithDots(_lines[i]);
    }

    private TextLine WithDots(TextLine line)
    {
        var room = _frame.Width / Size - Dots.Clusters.Sum(dot => dot.Width);
        // Blanks go too, even if there is room, so that the dots follow a word directly. The line
        // may end up with dots alone.
        var (end, width) = (line.End, line.Width);
        while (end > line.First && (width > room || char.IsWhiteSpace(_text.Plain[_text.Clusters[end - 1].Start]))) width -= _text.Clusters[--end].Width;
        return line with { End = end, Width = width + Dots.Clusters.Sum(dot => dot.Width), GoesOn = false, HasDots = true };
    }

    /// <summary>How much of a line's height may hang out at the edges, where letters have nothing but air.</summary>
    private const float Slack = 0.25f;

    /// <summary>
    /// Shaped on first use, so a text that isn't shortened never pays for it.
    /// </summary>
    private ShapedText Dots => field ??= new ShapedText(_frame.Dots);

    private float TopOf(int line)
    {
        // Negative when the text is higher than the frame; centred text then hangs out equally
        // above and below.
        var free = _frame.Height - HeightOf(_lines.Count, Size);
        var top = _frame.Alignment switch
        {
            <= Alignment.TopRight => 0,
            <= Alignment.Right => free / 2,
            _ => free,
        };
        // The lower end of this line less its own height, so extra line spacing lies above a line.
        return _frame.Top + top + HeightOf(line + 1, Size) - HeightOf(line);
    }

    private float LeftOf(int line)
    {
        var free = _frame.Width - _lines[line].Width * Size;
        // The last line of a justified paragraph isn't stretched and follows the alignment
        // instead.
        if (_frame.Justified && (_lines[line].GoesOn || (int)_frame.Alignment % 3 == 0)) return _frame.Left;
        return _frame.Left + ((int)_frame.Alignment % 3) switch { 0 => 0, 1 => free / 2, _ => free };
    }

    private void Place()
    {
        var room = SKRect.Empty;
        for (var i = 0; i < _lines.Count; i++)
        {
            var line = _lines[i];
            var (x, baseline) = (LeftOf(i), TopOf(i) + _text.Ascent * line.Scale * Size);
            var blanks = 0;
            for (var c = line.First; c < line.End; c++) blanks += IsBlank(_text.Clusters[c]) ? 1 : 0;
            // Room left over is shared among the blanks: 20 units and 4 blanks give 5 each.
            // Without blanks there is nothing to divide by.
            var stretch = _frame.Justified && line.GoesOn && blanks > 0 ? Math.Max(0, _frame.Width - line.Width * Size) / blanks : 0;
            var end = Place(_text, line.First, line.End, x, baseline, stretch, null);
            if (line.HasDots) end = Place(Dots, 0, Dots.Clusters.Length, end, baseline, 0, line.End > 0 ? _text.Clusters[line.End - 1] : null);
            var box = new SKRect(x, TopOf(i), end, TopOf(i) + HeightOf(i));
            // The first box is taken as it is, since a union with the empty one would pull in the
            // corner at 0, 0.
            if (i == 0) room = box;
            else room.Union(box);
        }

        Bounds = room;
    }

    /// <summary>Places clusters on a line; <paramref name="behind"/> is the one that they end the text after.</summary>
    private float Place(ShapedText text, int first, int end, float x, float baseline, float stretch, ShapedText.Cluster? behind)
    {
        while (first < end)
        {
            var piece = text.Clusters[first].Piece;
            var (face, look) = text.Pieces[piece];
            // Dots take the look of the text they follow, which belongs to the main text's pieces
            // and not to their own.
            if (behind is { } before) look = _text.Pieces[before.Piece].Look;
            var size = Size * look.Scale;
            var next = first;
            while (next < end && text.Clusters[next].Piece == piece) next++;
            var offset = text.Clusters[first].FirstGlyph;
            var count = text.Clusters[next - 1].EndGlyph - offset;
            var (ids, places, shownAt) = (new ushort[count], new SKPoint[count], new int[count]);
            var left = x;
            foreach (var cluster in text.Clusters.AsSpan(first..next))
            {
                var pen = x;
                for (var g = cluster.FirstGlyph; g < cluster.EndGlyph; g++)
                {
                    var glyph = text.Glyphs[g];
                    ids[g - offset] = glyph.Id;
                    places[g - offset] = new SKPoint(pen + glyph.OffsetX * size, baseline - glyph.OffsetY * size);
                    // A glyph is seen once its whole cluster is; dots appear together with the
                    // last cluster kept. The values must not fall within a run, because GlyphRun
                    // stops at the first one too high.
                    shownAt[g - offset] = behind?.End ?? cluster.End;
                    pen += glyph.Advance * size;
                }

                // Cluster widths already contain the look's scale and the letter spacing, hence
                // the label's size here but the scaled size for glyph advances.
                x += cluster.Width * Size + (IsBlank(cluster) ? stretch : 0);
            }

            _runs.Add(new GlyphRun(face.At(size, look.Bold, look.Italic), ids, places, shownAt, look, left, x, baseline));
            first = next;
        }

        return x;
    }

    /// <summary>
    /// No-break spaces and a blank at the very end of the text have no break behind them, so they
    /// don't stretch.
    /// </summary>
    private static bool IsBlank(ShapedText.Cluster cluster) => cluster.After is LineBreak.Space or LineBreak.FixedSpace;

    /// <summary>The rectangle inside the margins, and how the text lies in it.</summary>
    /// <param name="Dots">The "…" of shortened texts.</param>
    public readonly record struct Frame(
        float Left,
        float Top,
        float Width,
        float Height,
        float Size,
        float MinSize,
        bool Wraps,
        bool Ellipsis,
        int MaxLines,
        float LineHeight,
        Alignment Alignment,
        bool Justified,
        ShapedText.Source Dots)
    {
        public bool IsCentred => IsCentredBy(Alignment, Justified);

        /// <summary>
        /// Alignments count in rows of three, so a remainder of 1 is the middle column. Static
        /// because Label measures with the same rule before there is a frame.
        /// </summary>
        public static bool IsCentredBy(Alignment alignment, bool justified) => (int)alignment % 3 == 1 && !justified;
    }
}
