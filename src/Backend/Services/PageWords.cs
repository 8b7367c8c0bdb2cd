using System.Globalization;
using System.Net;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Velmora.Backend.Services;

/// <summary>What stands on web pages, in the language of one reader.</summary>
internal sealed partial class PageWords(string language, IReadOnlyDictionary<string, string> texts)
{
    public string this[string key] => texts[key];

    /// <summary>
    /// A text with a number in it: <c>[[0|day, days]]</c> becomes the number and the word that belongs to it. Of three forms the second is
    /// for 2 to 4. In Russian 21 takes the same form as 1, in Polish it doesn't.
    /// </summary>
    public string Count(string key, int number) => Forms().Replace(texts[key], match =>
    {
        var forms = match.Groups[1].Value.Split(',', StringSplitOptions.TrimEntries);
        return $"{{0}} {forms[forms.Length < 3 ? (number == 1 ? 0 : forms.Length - 1) : FormOfThree(number)]}";
    }).Replace("{0}", number.ToString(CultureInfo.InvariantCulture));

    /// <summary>Fills a page in: "{WebShopTitle}" and the like stand for single texts, "{words}" for all of them in a script.</summary>
    public string Fill(string page)
    {
        // A text that closes the script early must not be possible.
        page = page.Replace("{language}", language).Replace("{words}", JsonSerializer.Serialize(texts));
        return Key().Replace(page, match => texts.TryGetValue(match.Groups[1].Value, out var text) ? WebUtility.HtmlEncode(text) : match.Value);
    }

    private int FormOfThree(int number) => (number % 100, number % 10) switch
    {
        ( >= 5 and <= 20, _) => 2,
        (_, 1) => number == 1 || language != "pl" ? 0 : 2,
        (_, >= 2 and <= 4) => 1,
        _ => 2,
    };

    [GeneratedRegex(@"\[\[0\|([^\]]+)\]\]")]
    private static partial Regex Forms();

    [GeneratedRegex(@"\{(Web\w+)\}")]
    private static partial Regex Key();
}
