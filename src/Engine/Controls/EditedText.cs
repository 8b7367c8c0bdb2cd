using System.Globalization;

namespace Velmora.Engine.Controls;

/// <summary>
/// A text with a caret and the other end of its selection. Each change gives a new one. Positions never lie inside a
/// character that is made of several units.
/// </summary>
internal readonly record struct EditedText(string Text, int Caret, int Anchor)
{
    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selected => Text[Start..End];

    /// <summary>Puts a text in place of the selection; as much of it as has room.</summary>
    public EditedText Insert(string text, int most = 0)
    {
        if (most > 0) text = Shorten(text, Math.Max(0, most - (Text.Length - (End - Start))));
        return At(Text[..Start] + text + Text[End..], Start + text.Length);
    }

    /// <summary>Removes the selection or, without one, what lies between the caret and another position.</summary>
    public EditedText EraseTo(int position)
    {
        var (start, end) = Start < End ? (Start, End) : (Math.Min(Caret, position), Math.Max(Caret, position));
        return At(Text.Remove(start, end - start), start);
    }

    public EditedText MoveTo(int position, bool select) => this with { Caret = position, Anchor = select ? Anchor : position };

    /// <summary>The position one character, or one word, before the caret.</summary>
    public int Before(bool word)
    {
        var position = Caret;
        while (word && position > 0 && char.IsWhiteSpace(Text[position - 1])) position--;
        while (position > 0)
        {
            position = StartOfCharacter(position - 1);
            if (!word || position == 0 || char.IsWhiteSpace(Text[position - 1])) break;
        }

        return position;
    }

    /// <summary>The position one character, or one word, after the caret.</summary>
    public int After(bool word)
    {
        var position = Caret;
        while (position < Text.Length)
        {
            position += StringInfo.GetNextTextElementLength(Text, position);
            if (!word || position == Text.Length || char.IsWhiteSpace(Text[position])) break;
        }

        while (word && position < Text.Length && char.IsWhiteSpace(Text[position])) position++;
        return position;
    }

    /// <summary>The longest beginning that has at most so many units and ends behind a whole character.</summary>
    public static string Shorten(string text, int most)
    {
        if (text.Length <= most) return text;
        var end = 0;
        while (end < text.Length && end + StringInfo.GetNextTextElementLength(text, end) is var next && next <= most) end = next;
        return text[..end];
    }

    private int StartOfCharacter(int unit)
    {
        var start = 0;
        while (start + StringInfo.GetNextTextElementLength(Text, start) is var next && next <= unit) start = next;
        return start;
    }

    private static EditedText At(string text, int caret) => new(text, caret, caret);
}
