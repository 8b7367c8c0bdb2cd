using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Velmora.Backend.Server;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services;

/// <summary>What the game opens in the browser: its terms, its privacy policy and the like.</summary>
internal sealed class PagesApi(string folder) : IService
{
    private const string DefaultLanguage = "en";

    public void Map(IEndpointRouteBuilder routes) => routes.MapGet("/{page}", (HttpContext context, string page) =>
    {
        var languages = context.Request.GetTypedHeaders().AcceptLanguage
            .OrderByDescending(language => language.Quality ?? 1)
            .Select(language => language.Value.ToString().Split('-')[0])
            .Append(DefaultLanguage);
        var files = languages.Select(language => Folders.Below(folder, $"{page}.{language}.html"));
        return files.FirstOrDefault(File.Exists) is { } file
            ? Reply.Html(context, File.ReadAllText(Path.Combine(folder, "frame.html")).Replace("{text}", File.ReadAllText(file)))
            : Reply.NotFound(context);
    });
}
