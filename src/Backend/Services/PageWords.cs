using System.Globalization;
using System.Net;
using System.Text.Json;
using System.Text.RegularExpressions;
using Velmora.Engine.Texts;

namespace Velmora.Backend.Services;

/// <summary>What stands on web pages, in the language of one reader.</summary>
internal sealed partial class PageWords(string language, IReadOnlyDictionary<string, string> texts)
{
    public string this[string key] => texts[key];

    /// <summary>
    /// A text with a number in it: <c>[[0|day, days]]</c> becomes the number and the word that belongs to it. There are as many forms as the
    /// language has.
    /// </summary>
    public string Count(string key, int number) => Forms().Replace(texts[key], match =>
    {
        var forms = match.Groups[1].Value.Split(',', StringSplitOptions.TrimEntries);
        return $"{{0}} {forms[Math.Min(Plural.FormOf(number, language), forms.Length - 1)]}";
    }).Replace("{0}", number.ToString(CultureInfo.InvariantCulture));

    /// <summary>Fills a page in: "{WebShopTitle}" and the like stand for single texts, "{words}" for all of them in a script.</summary>
    public string Fill(string page)
    {
        // A text that closes the script early must not be possible.
        page = page.Replace("{language}", language).Replace("{words}", JsonSerializer.Serialize(texts));
        return Key().Replace(page, match => texts.TryGetValue(match.Groups[1].Value, out var text) ? WebUtility.HtmlEncode(text) : match.Value);
    }

    [GeneratedRegex(@"\[\[0\|([^\]]+)\]\]")]
    private static partial Regex Forms();

    [GeneratedRegex(@"\{(Web\w+)\}")]
    private static partial Regex Key();
}
