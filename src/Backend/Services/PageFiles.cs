using Microsoft.AspNetCore.Http;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>The texts of pages, in English and some further languages.</summary>
internal sealed class PageFiles(string contentFolder)
{
    private const string DefaultLanguage = "en";

    /// <summary>A page in the reader's language, or in English; null when there is none of this name.</summary>
    public string? Find(HttpContext context, string page) =>
        LanguagesOf(context).Select(language => Folders.Below(Path.Combine(contentFolder, "pages"), $"{page}.{language}.html")).FirstOrDefault(File.Exists) is { } file
            ? WebPages.Read(Path.Combine(contentFolder, "web"), "frame").Replace("{text}", File.ReadAllText(file))
            : null;

    public static IEnumerable<string> LanguagesOf(HttpContext context) => context.Request.GetTypedHeaders().AcceptLanguage
        .OrderByDescending(language => language.Quality ?? 1)
        .Select(language => language.Value.ToString().Split('-')[0])
        .Append(DefaultLanguage);
}
