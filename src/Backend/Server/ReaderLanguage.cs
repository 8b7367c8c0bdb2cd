using System.Text.Json.Nodes;
using Velmora.Backend.Books;

namespace Velmora.Backend.Server;

/// <summary>
/// In which languages somebody who asks wants to read the answer: what isn't there in the first one comes in the next. The game says
/// them with every request, so nothing is remembered about a player.
/// </summary>
internal static class ReaderLanguage
{
    /// <summary>Everything that is to be read has it.</summary>
    private const string Default = "en";

    /// <summary>As in "uk", "ru", "en". The last one always helps.</summary>
    public static IReadOnlyList<string> Of(HttpContext context) =>
    [
        .. context.Request.GetTypedHeaders().AcceptLanguage
            .OrderByDescending(language => language.Quality ?? 1)
            .Select(language => language.Value.ToString().Split('-')[0])
            .Where(code => Language.All.Any(language => language.Code == code)),
        Default,
    ];

    /// <summary>What a document says in several languages: <c>{ "en": "Hello", "ru": "Привет" }</c>.</summary>
    public static JsonNode In(this JsonNode texts, IReadOnlyList<string> languages) => texts[languages.First(language => texts[language] is not null)]!;
}
