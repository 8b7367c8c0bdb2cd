namespace Velmora.Game.Content.Texts;

/// <summary>A text of a book may send the reader on to another one, so that it is written only once.</summary>
public static class BookTextLinks
{
    private const string SYSTEM_LINK_MARKER = "SystemLinkTo";
    private const int MAX_LINK_DEPTH = 8;
    private const int LongestTarget = 64;

    /// <summary>Follows links from <paramref name="id"/>; a chain that is too long ends with a link as its text.</summary>
    public static string Resolve(string id, Func<string, string> textOf)
    {
        var text = textOf(id);
        for (var depth = 0; depth < MAX_LINK_DEPTH && TryParseSystemLink(text, out var target) && target != id; depth++)
        {
            id = target;
            text = textOf(id);
        }

        return text;
    }

    /// <summary>Whether a text is nothing but a link such as "*SystemLinkTo Chapter1.Line7*".</summary>
    public static bool TryParseSystemLink(string? value, out string target)
    {
        target = "";
        var text = (value ?? "").Trim();
        if (text.StartsWith('*')) text = text[1..];
        if (!text.StartsWith(SYSTEM_LINK_MARKER, StringComparison.Ordinal)) return false;
        var rest = text[SYSTEM_LINK_MARKER.Length..].Trim().Trim('*').Trim();
        if (rest.Length is 0 or > LongestTarget || rest.IndexOf('.', 1) < 0 || rest.Any(char.IsWhiteSpace)) return false;
        target = rest;
        return true;
    }
}
