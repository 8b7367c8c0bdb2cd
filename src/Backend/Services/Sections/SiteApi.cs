/*
 * Serves the website's pictures and sounds: each route turns its path into a lookup in the site
 * and hands the result to the matching reply.
 */
namespace Velmora.Backend.Services.Sections;

/// <summary>Pictures and sounds for the pages of the website.</summary>
internal sealed class SiteApi(Site site) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        // The five characters of ".webp" are cut off before the lookup, so "a/b.webp" asks for
        // "a/b"; any other ending passes null on.
        routes.MapGet("/site/{**path}", (HttpContext context, string path) =>
            Reply.Picture(context, path.EndsWith(".webp", StringComparison.Ordinal) ? site.Draw(path[..^5]) : null));
        routes.MapGet("/art/{book}/{**path}", (HttpContext context, string book, string path) =>
            Reply.Picture(context, path.EndsWith(".webp", StringComparison.Ordinal) ? site.DrawFromBook(book, path[..^5]) : null));
        routes.MapGet("/sounds/{**path}", (HttpContext context, string path) => Reply.File(context, site.Sound(path)));
    }
}
