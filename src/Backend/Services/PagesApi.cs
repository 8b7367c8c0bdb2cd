namespace Velmora.Backend.Services;

/// <summary>What the game opens in the browser: its terms, its privacy policy and the like.</summary>
internal sealed class PagesApi(WebPages pages) : IService
{
    public void Map(IEndpointRouteBuilder routes) => routes.MapGet("/{page}", (HttpContext context, string page) =>
        pages.WriteText(page, context) is { } text ? Reply.Html(context, text) : Reply.NotFound(context));
}
