using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Velmora.Backend.Server;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services.Sections;

/// <summary>Pictures and fonts for the pages of the website.</summary>
internal sealed class SiteApi(Site site, string fontFolder) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/site/{**path}", (HttpContext context, string path) =>
            Reply.Picture(context, path.EndsWith(".webp", StringComparison.Ordinal) ? site.Draw(path[..^5]) : null));
        routes.MapGet("/fonts/{name}.ttf", (HttpContext context, string name) =>
            Reply.File(context, Folders.Below(fontFolder, name + ".ttf") is { } file && File.Exists(file) ? file : null));
    }
}
