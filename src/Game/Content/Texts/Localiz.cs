using System.Globalization;
using System.Text.RegularExpressions;

namespace Velmora.Game.Content.Texts;

/// <summary>The texts of the interface in the player's language. A missing text shows as "#" and its key.</summary>
public static partial class Localiz
{
    private static Dictionary<string, string> _dict = [];

    /// <summary>The language's name, as in "Deutsch".</summary>
    public static string CurrentLanguage => LocalizController.CurrentLanguage.ToString();

    public static void InitGeneralDict(Dictionary<string, string> dict) => _dict = dict;

    public static string G(string key) => _dict.GetValueOrDefault(key) is { Length: > 0 } text ? text : "#" + key;

    public static string GF(string key, string fallback) => _dict.GetValueOrDefault(key) is { Length: > 0 } text && text[0] != '#' ? text : fallback;

    /// <summary>
    /// Fills in {0}, {1:00} and so on. <c>[[0|day, days]]</c> becomes the count of argument 0 and the word that belongs
    /// to it: three forms in Russian (1, 2 to 4, 5 and more), one in German, two elsewhere.
    /// </summary>
    public static string G(string key, params object?[] args) => G(CultureInfo.CurrentCulture, key, args);

    /// <inheritdoc cref="G(string, object?[])"/>
    public static string G(IFormatProvider provider, string key, params object?[] args)
    {
        try
        {
            return string.Format(provider, WithPlurals(_dict[key], args), args);
        }
        catch (Exception exception)
        {
            Log.Error($"[Localiz] {key}: {exception.Message}");
            return "#" + key;
        }
    }

    /// <summary>A day as the player's language writes it, on the device's clock: 1/22/2027, 22.01.2027, 2027/01/22. A dash when there is no such day.</summary>
    public static string Date(long unixSeconds)
    {
        try
        {
            var day = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(unixSeconds), Clock.Source.Zone);
            // In English the month comes first in some countries, and in the others the day. Not every computer names its country.
            var culture = CultureInfo.GetCultureInfo(LocalizController.CurrentLanguage == Language.English ? $"en-{Device.Region}".TrimEnd('-') : LocalizController.CurrentLanguageCulterName);
            // Some countries have another calendar, with letters of its own.
            if (culture.Calendar is not GregorianCalendar) culture = CultureInfo.GetCultureInfo("en");
            // Where .NET runs without the ICU library, it writes all dates as one country does.
            return day.ToString(culture.TwoLetterISOLanguageName == "iv" ? "yyyy-MM-dd" : "d", culture);
        }
        catch (ArgumentOutOfRangeException)
        {
            return "—";
        }
    }

    private static string WithPlurals(string text, object?[] args) => PluralMarkup().Replace(text, match =>
    {
        var index = int.Parse(match.Groups[1].Value);
        var forms = match.Groups[2].Value.Split(',');
        if (args[index] is not int count) throw new FormatException($"argument {index} is no whole number");
        var form = LocalizController.CurrentLanguage switch
        {
            Language.Russian => Extensions.DeclOfNumRu(count, "{1}", forms),
            Language.Deutsch => forms[0],
            _ => Extensions.DeclOfNumEn(count, "{1}", forms),
        };
        return $"{{{index}}} {form.Trim()}";
    });

    [GeneratedRegex(@"\[\[(\d+)\|([^\]]+)\]\]")]
    private static partial Regex PluralMarkup();
}
