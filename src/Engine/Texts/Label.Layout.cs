using System.Numerics;

namespace Velmora.Engine.Texts;

public sealed partial class Label
{
    private static readonly List<TextLine> Measured = [];

    private (ShapedText.Source Source, ShapedText Text)? _shaped;
    private (ShapedText Text, TextLayout.Frame Frame, TextLayout Layout)? _laid;

    public override Vector2 PreferredSize => Measure(float.MaxValue);

    public override float PreferredHeightAt(float width) => Measure(_wraps ? width - _margin.Across : float.MaxValue).Y;

    /// <summary>The text itself may reach beyond the rectangle. Far from it, nobody needs to know how far.</summary>
    internal override Area DrawnArea
    {
        get
        {
            if (_text.Length == 0) return default;
            var bounds = Laid.Bounds;
            var start = UpperLeft;
            return new Area(start.X + bounds.Left, start.Y - bounds.Bottom, bounds.Width, bounds.Height).Grow(_size / 2);
        }
    }

    /// <summary>Font size after shrinking to fit.</summary>
    public float ShownSize => Laid.Size;

    /// <summary>Not all of the text has room in the rectangle.</summary>
    public bool IsCut => _text.Length > 0 && Laid.IsCut;

    /// <summary>The lines as they are laid out, without tags.</summary>
    internal IEnumerable<string> ShownLines => Laid.Texts;

    private Vector2 UpperLeft => new(Rect.Local.X, Rect.Local.Top);

    /// <summary>The text as glyphs; made anew only when it or its font changes.</summary>
    private ShapedText Shaped
    {
        get
        {
            var source = new ShapedText.Source(_text, _font, _bold, _italic, _underline, _tags, _size, _letterSpacing / _size, Fonts.Version);
            if (_shaped is { } known && known.Source == source) return known.Text;
            var text = new ShapedText(source);
            _shaped = (source, text);
            return text;
        }
    }

    /// <summary>The text in its rectangle; made anew only when one of them changes.</summary>
    private TextLayout Laid
    {
        get
        {
            var text = Shaped;
            var size = Rect.Size;
            var frame = new TextLayout.Frame(
                _margin.Left, _margin.Top, size.X - _margin.Across, size.Y - _margin.Along,
                _size, _minSize ?? _size, _wraps, _ellipsis, _maxLines, _lineHeight, _alignment, _justified,
                new ShapedText.Source("…", _font, _bold, _italic, _underline, false, _size, 0, Fonts.Version));
            if (_laid is { } known && known.Text == text && known.Frame == frame) return known.Layout;
            var layout = new TextLayout(text, frame);
            _laid = (text, frame, layout);
            return layout;
        }
    }

    /// <summary>Lower and upper end of the caret before a character, counted in UTF-16 units of the text, in the own rectangle's space.</summary>
    internal (Vector2 Bottom, Vector2 Top) CaretAt(int index)
    {
        var (position, height) = Laid.CaretAt(index);
        var top = UpperLeft + new Vector2(position.X, -position.Y);
        return (top - new Vector2(0, height), top);
    }

    /// <summary>The caret position nearest to a point of the own rectangle's space.</summary>
    internal int IndexAt(Vector2 point) => Laid.CharacterAt(new Vector2(point.X - UpperLeft.X, UpperLeft.Y - point.Y));

    private Vector2 Measure(float width)
    {
        if (_text.Length == 0) return new Vector2(_margin.Across, _margin.Along);
        TextLine.Fill(Shaped, width / _size, TextLayout.Frame.IsCentredBy(_alignment, _justified), Measured, out _);
        var lines = _maxLines > 0 ? Math.Min(_maxLines, Measured.Count) : Measured.Count;
        // Rounded up, so that the text doesn't wrap in a rectangle of just this size.
        return new Vector2(
            MathF.Ceiling(Measured.Max(line => line.Width) * _size) + _margin.Across,
            MathF.Ceiling(TextLine.HeightOf(Shaped, Measured, lines, _lineHeight) * _size) + _margin.Along);
    }
}
