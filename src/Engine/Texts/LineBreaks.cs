using System.Text;

namespace Velmora.Engine.Texts;

/// <summary>What may happen to a line behind a character.</summary>
internal enum LineBreak
{
    None,
    Allowed,

    /// <summary>Allowed, but inside a word: a better place nearby is taken instead.</summary>
    InWord,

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

    private const string VerbStems = "いきぎしちびみりえけげせべめれ";

    /// <summary>Letters on each side of a hyphen that may end a line: "well-|known", but never "so-|so".</summary>
    private const int ShortestPart = 4;

    public static LineBreak After(string text, int start, int end)
    {
        var last = text[end - 1];
        if (last == '\n') return LineBreak.Forced;
        if (end >= text.Length) return LineBreak.None;
        var next = text[end];
        if (last is ' ' or '\t' or '\u3000') return IsDashBetweenWords(text, end) || IsSetApart(text, end) || IsBehindOneLetter(text, end) ? LineBreak.FixedSpace : LineBreak.Space;
        if (last == '\u200b') return LineBreak.Allowed;
        if (next is ' ' or '\t' or '\u3000' or '\n' or '\u00a0' or '\u202f' or '\u2060' || last is '\u00a0' or '\u202f' or '\u2060') return LineBreak.None;
        if (last is '-' or '–' or '—') return Letters(text, start - 1, -1) >= ShortestPart && Letters(text, end, 1) >= ShortestPart ? LineBreak.Allowed : LineBreak.None;
        if (!IsEastAsian(text, start) && !IsEastAsian(text, end)) return LineBreak.None;
        if (NeverLast.Contains(last) || NeverFirst.Contains(next)) return LineBreak.None;
        return NeverFirst.Contains(last) && !IsKana(last) || NeverLast.Contains(next) || EndsPhrase(text, end) ? LineBreak.Allowed : LineBreak.InWord;
    }

    /// <summary>Japanese has no blanks, but a phrase mostly ends in hiragana and the next begins with something else.</summary>
    private static bool EndsPhrase(string text, int at) =>
        IsHiragana(text[at - 1]) && text[at - 1] is not ('お' or 'ご') && !IsHiragana(text[at]) && !JoinsVerbs(text, at);

    /// <summary>One kana between two kanji is often the end of a verb that goes on, as in 書き込み or 読み終える.</summary>
    private static bool JoinsVerbs(string text, int at) => at >= 2 && VerbStems.Contains(text[at - 1]) && IsKanji(text[at - 2]) && IsKanji(text[at]);

    private static bool IsKanji(char letter) => letter is >= '\u4e00' and <= '\u9fff';

    private static bool IsHiragana(char letter) => letter is >= '\u3041' and <= '\u309f';

    private static bool IsKana(char letter) => letter is >= '\u3041' and <= '\u30ff';

    private static int Letters(string text, int at, int step)
    {
        var count = 0;
        while (at >= 0 && at < text.Length && char.IsLetter(text[at]))
        {
            count++;
            at += step;
        }

        return count;
    }

    /// <summary>A dash with blanks around it stays with the word before it.</summary>
    private static bool IsDashBetweenWords(string text, int at) =>
        text[at] is '—' or '–' && at + 1 < text.Length && text[at + 1] == ' ' && at >= 2 && text[at - 2] != '\n';

    /// <summary>French sets these marks and its quotes apart with a blank, many languages the percent sign; no line ends there.</summary>
    private static bool IsSetApart(string text, int at) =>
        "?!:;»%…".Contains(text[at]) && (at + 1 == text.Length || !char.IsLetterOrDigit(text[at + 1])) || at >= 2 && text[at - 2] == '«';

    /// <summary>A word of one letter leans on the next: "в лесу", "I know", "à Paris".</summary>
    private static bool IsBehindOneLetter(string text, int at) =>
        at >= 2 && char.IsLetter(text[at - 2]) && !IsEastAsian(text, at - 2) && (at == 2 || char.IsWhiteSpace(text[at - 3])) && char.IsLetterOrDigit(text[at]);

    private static bool IsEastAsian(string text, int at) =>
        Rune.TryGetRuneAt(text, at, out var rune) && rune.Value is >= 0x2e80 and <= 0x9fff or >= 0xf900 and <= 0xfaff or >= 0xff00 and <= 0xffef or >= 0x20000 and <= 0x3ffff;
}
