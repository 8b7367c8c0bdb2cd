using System.Text.Json.Nodes;

namespace Velmora.Backend.Server;

/// <summary>In which language somebody who asks wants to read the answer.</summary>
internal static class ReaderLanguage
{
    /// <summary>Everything that is to be read has it.</summary>
    public const string Default = "en";

    public static string Of(HttpContext context) => WishesOf(context).First();

    /// <summary>As in "en", the favourite first. The last one always helps.</summary>
    public static IEnumerable<string> WishesOf(HttpContext context) => context.Request.GetTypedHeaders().AcceptLanguage
        .OrderByDescending(language => language.Quality ?? 1)
        .Select(language => language.Value.ToString().Split('-')[0])
        .Append(Default);

    /// <summary>What a document says in several languages: <c>{ "en": "Hello", "ru": "Привет" }</c>.</summary>
    public static JsonNode In(this JsonNode texts, string language) => (texts[language] ?? texts[Default])!;
}
