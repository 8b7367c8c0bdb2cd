using System.Collections;
using System.Globalization;
using System.Text;

namespace Velmora.Engine.Data;

/// <summary>
/// Writes members in the order in which they are given, without white space: the same members always make the same text. A value
/// is a text, a number, a flag, a list, further members or null; anything else is written as its text.
/// </summary>
public static class OrderedJson
{
    public static string Write(IEnumerable<(string Key, object? Value)> members)
    {
        var text = new StringBuilder();
        AppendMembers(text, members);
        return text.ToString();
    }

    private static void Append(StringBuilder text, object? value)
    {
        switch (value)
        {
            // One number that JSON has no word for would make the whole document unreadable.
            case null or double.NaN or double.PositiveInfinity or double.NegativeInfinity or float.NaN or float.PositiveInfinity or float.NegativeInfinity:
                text.Append("null");
                break;
            case string words:
                AppendText(text, words);
                break;
            case bool flag:
                text.Append(flag ? "true" : "false");
                break;
            case int or long or float or double or decimal:
                text.Append(CultureInfo.InvariantCulture, $"{value}");
                break;
            case IEnumerable<(string Key, object? Value)> members:
                AppendMembers(text, members);
                break;
            case IEnumerable items:
                AppendList(text, items);
                break;
            default:
                AppendText(text, value.ToString() ?? "");
                break;
        }
    }

    private static void AppendMembers(StringBuilder text, IEnumerable<(string Key, object? Value)> members)
    {
        var start = text.Append('{').Length;
        foreach (var (key, value) in members)
        {
            if (text.Length > start) text.Append(',');
            AppendText(text, key);
            text.Append(':');
            Append(text, value);
        }

        text.Append('}');
    }

    private static void AppendList(StringBuilder text, IEnumerable items)
    {
        var start = text.Append('[').Length;
        foreach (var item in items)
        {
            if (text.Length > start) text.Append(',');
            Append(text, item);
        }

        text.Append(']');
    }

    /// <summary>Letters of all languages stay as they are.</summary>
    private static void AppendText(StringBuilder text, string words)
    {
        text.Append('"');
        foreach (var letter in words)
        {
            _ = letter switch
            {
                '"' or '\\' => text.Append('\\').Append(letter),
                '\b' => text.Append("\\b"),
                '\t' => text.Append("\\t"),
                '\n' => text.Append("\\n"),
                '\f' => text.Append("\\f"),
                '\r' => text.Append("\\r"),
                < ' ' => text.Append(CultureInfo.InvariantCulture, $"\\u{(int)letter:x4}"),
                _ => text.Append(letter),
            };
        }

        text.Append('"');
    }
}
