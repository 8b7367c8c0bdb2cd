using Velmora.Engine.Drawing;
using Velmora.Engine.Layout;

namespace Velmora.Engine.Texts;

/// <summary>
/// A text. Tags: &lt;color=#rrggbb(aa)&gt; &lt;alpha=#aa&gt; &lt;size=75%&gt; &lt;size=26&gt; &lt;b&gt; &lt;i&gt; &lt;u&gt;; text from outside must go
/// through <see cref="Escape"/>.
/// </summary>
public sealed partial class Label : Graphic
{
    private string _text = "";
    private string _font = "";
    private float _size = 36;
    private float? _minSize;
    private bool _bold, _italic, _underline;
    private Alignment _alignment = Alignment.Center;
    private bool _justified;
    private bool _wraps = true;
    private bool _ellipsis;
    private int _maxLines;
    private float _lineHeight = 1;
    private float _letterSpacing;
    private Padding _margin;
    private bool _tags = true;
    private int _visibleCharacters = int.MaxValue;

    public string Text { get => _text; set => Set(ref _text, value ?? "", sizes: true); }

    /// <summary>Takes font, size, colour, weight, spacing and alignment from a shared look.</summary>
    public TextStyle Style
    {
        set => (Font, Size, Color, Bold, Italic, LineHeight, LetterSpacing, Alignment) =
            (value.Font, value.Size, value.Color, value.Bold, value.Italic, value.LineHeight, value.LetterSpacing, value.Alignment);
    }

    /// <summary>Family name; empty = the default family.</summary>
    public string Font { get => _font; set => Set(ref _font, value, sizes: true); }

    /// <summary>Font size in units; never quite zero, since other lengths are counted in it.</summary>
    public float Size { get => _size; set => Set(ref _size, Math.Max(value, 0.1f), sizes: true); }

    /// <summary>When set, the size shrinks down to this until the text fits its rectangle.</summary>
    public float? MinSize { get => _minSize; set => Set(ref _minSize, value, sizes: true); }

    public bool Bold { get => _bold; set => Set(ref _bold, value, sizes: true); }
    public bool Italic { get => _italic; set => Set(ref _italic, value, sizes: true); }
    public bool Underline { get => _underline; set => Set(ref _underline, value); }
    public Alignment Alignment { get => _alignment; set => Set(ref _alignment, value); }
    public bool Justified { get => _justified; set => Set(ref _justified, value); }
    public bool Wraps { get => _wraps; set => Set(ref _wraps, value, sizes: true); }

    /// <summary>Ends a text that does not fit with "…".</summary>
    public bool Ellipsis { get => _ellipsis; set => Set(ref _ellipsis, value, sizes: true); }

    /// <summary>0 = as many as there are.</summary>
    public int MaxLines { get => _maxLines; set => Set(ref _maxLines, value, sizes: true); }

    public float LineHeight { get => _lineHeight; set => Set(ref _lineHeight, value, sizes: true); }
    public float LetterSpacing { get => _letterSpacing; set => Set(ref _letterSpacing, value, sizes: true); }
    public Padding Margin { get => _margin; set => Set(ref _margin, value, sizes: true); }

    /// <summary>Off = the text is shown as it stands.</summary>
    public bool Tags { get => _tags; set => Set(ref _tags, value, sizes: true); }

    /// <summary>How many characters, tags not counted, are drawn; the others keep their room. For text that types itself.</summary>
    public int VisibleCharacters { get => _visibleCharacters; set => Set(ref _visibleCharacters, value); }

    /// <summary>The text without tags, as it is read.</summary>
    public string PlainText => Shaped.Plain;

    /// <summary>Characters without tags.</summary>
    public int CharacterCount => Shaped.Plain.Length;

    /// <summary>Lines at the present size of the rectangle.</summary>
    public int LineCount => Laid.Lines.Count;

    /// <summary>Makes a text from outside show as it is.</summary>
    public static string Escape(string text) => Markup.Escape(text);

    protected internal override void Draw(Painter painter)
    {
        if (_text.Length > 0 && _visibleCharacters > 0) painter.Draw(Laid, UpperLeft, Color * Tint, _visibleCharacters);
    }
}
