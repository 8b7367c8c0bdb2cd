using System.Text;

namespace Velmora.Engine.Texts;

/// <summary>What may happen to a line behind a character.</summary>
internal enum LineBreak
{
    None,
    Allowed,

    /// <summary>A blank behind which no line ends.</summary>
    FixedSpace,

    /// <summary>Allowed, and the character itself needs no room at the end of a line.</summary>
    Space,

    Forced,
}

/// <summary>Where lines may end, in alphabetic scripts and in Japanese.</summary>
internal static class LineBreaks
{
    private const string NeverFirst = "、。，．・：；？！ゝゞ々ーァィゥェォッャュョヮヵヶぁぃぅぇぉっゃゅょゎ」』）］｝〉》】〕…‥―～〜!?,.:;)]}%’”»";
    private const string NeverLast = "「『（［｛〈《【〔([{‘“«";

    public static LineBreak After(string text, int start, int end)
    {
        var last = text[end - 1];
        if (last == '\n') return LineBreak.Forced;
        if (end >= text.Length) return LineBreak.None;
        var next = text[end];
        if (last is ' ' or '\t' or '\u3000') return IsDashBetweenWords(text, end) ? LineBreak.FixedSpace : LineBreak.Space;
        if (last == '\u200b') return LineBreak.Allowed;
        if (next is ' ' or '\t' or '\n' or '\u00a0' or '\u202f' or '\u2060' || last is '\u00a0' or '\u202f' or '\u2060') return LineBreak.None;
        if (last is '-' or '–' or '—') return start > 0 && char.IsLetter(text[start - 1]) && char.IsLetter(next) ? LineBreak.Allowed : LineBreak.None;
        if (!IsEastAsian(text, start) && !IsEastAsian(text, end)) return LineBreak.None;
        return NeverLast.Contains(last) || NeverFirst.Contains(next) ? LineBreak.None : LineBreak.Allowed;
    }

    /// <summary>A dash with blanks around it stays with the word before it.</summary>
    private static bool IsDashBetweenWords(string text, int at) =>
        text[at] is '—' or '–' && at + 1 < text.Length && text[at + 1] == ' ' && at >= 2 && text[at - 2] != '\n';

    private static bool IsEastAsian(string text, int at) =>
        Rune.TryGetRuneAt(text, at, out var rune) && rune.Value is >= 0x2e80 and <= 0x9fff or >= 0xf900 and <= 0xfaff or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
