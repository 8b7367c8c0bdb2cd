using System.Globalization;
using System.Text;

namespace Velmora.Engine.Texts;

/// <summary>A text without its tags, and the looks that they give to parts of it.</summary>
internal sealed class Markup
{
    /// <summary>Invisible; behind "&lt;" it says that no tag begins here.</summary>
    private const char NoTag = '\u2060';

    private readonly List<Part> _parts = [];

    private Markup(string plain) => Plain = plain;

    public string Plain { get; }

    /// <summary>Together they are the whole text.</summary>
    public IReadOnlyList<Part> Parts => _parts;

    public static string Escape(string text) => text.Replace("<", $"<{NoTag}");

    /// <param name="size">What absolute sizes in the text refer to.</param>
    public static Markup Read(string text, bool tags, float size)
    {
        text = text.Replace("\r", "").Replace('\t', ' ');
        if (!tags || !text.Contains('<')) return new Markup(text) { _parts = { new Part(text.Length, Look.Plain) } };
        var plain = new StringBuilder(text.Length);
        var parts = new List<Part>();
        var open = new Stack<(string Tag, Look Before)>();
        var look = Look.Plain;
        for (var at = 0; at < text.Length; at++)
        {
            if (text[at] == '<' && text.IndexOf('>', at) is var end and > 0 && Apply(text[(at + 1)..end], size, look, open) is { } next)
            {
                if (next != look) parts.Add(new Part(plain.Length, look));
                look = next;
                at = end;
            }
            else if (text[at] != NoTag) plain.Append(text[at]);
        }

        parts.Add(new Part(plain.Length, look));
        var markup = new Markup(plain.ToString());
        markup._parts.AddRange(parts);
        return markup;
    }

    /// <summary>The look after a tag; null when it is none, so that it stays in the text.</summary>
    private static Look? Apply(string tag, float size, Look look, Stack<(string Tag, Look Before)> open)
    {
        if (tag.StartsWith('/')) return Close(tag[1..].ToLowerInvariant(), look, open);
        var (name, value) = tag.IndexOf('=') is var cut and > 0 ? (tag[..cut].ToLowerInvariant(), tag[(cut + 1)..]) : (tag.ToLowerInvariant(), "");
        Look? next = name switch
        {
            "b" => look with { Bold = true },
            "i" => look with { Italic = true },
            "u" => look with { Underline = true },
            "color" when Color.TryHex(value, out var color) => look with { Color = color },
            "alpha" when Color.TryHex($"000000{value.TrimStart('#')}", out var color) => look with { Alpha = color.A },
            "size" when Share(value, size) is { } scale => look with { Scale = scale },
            _ => null,
        };
        if (next is not null) open.Push((name, look));
        return next;
    }

    private static Look? Close(string name, Look look, Stack<(string Tag, Look Before)> open)
    {
        if (name is not ("b" or "i" or "u" or "color" or "alpha" or "size")) return null;
        while (open.TryPop(out var opened))
        {
            if (opened.Tag != name) continue;
            return name switch
            {
                "b" => look with { Bold = opened.Before.Bold },
                "i" => look with { Italic = opened.Before.Italic },
                "u" => look with { Underline = opened.Before.Underline },
                "color" => look with { Color = opened.Before.Color },
                "alpha" => look with { Alpha = opened.Before.Alpha },
                _ => look with { Scale = opened.Before.Scale },
            };
        }

        return look;
    }

    private static float? Share(string value, float size)
    {
        var isShare = value.EndsWith('%');
        if (!float.TryParse(value.TrimEnd('%'), NumberStyles.Float, CultureInfo.InvariantCulture, out var number) || number is not (> 0 and < 10_000)) return null;
        return isShare ? number / 100 : number / size;
    }

    /// <summary>A stretch of the text up to <paramref name="End"/>, with one look.</summary>
    public readonly record struct Part(int End, Look Look);

    /// <param name="Color">Null = the label's.</param>
    /// <param name="Scale">Font size as a multiple of the label's.</param>
    public readonly record struct Look(Color? Color, float Alpha, float Scale, bool Bold, bool Italic, bool Underline)
    {
        public static Look Plain => new(null, 1, 1, false, false, false);
    }
}
