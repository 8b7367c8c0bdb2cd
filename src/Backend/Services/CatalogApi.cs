using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Velmora.Backend.Server;

namespace Velmora.Backend.Services;

/// <summary>What the catalog shows beside the books: how many readers like them, and which suit a player.</summary>
internal sealed class CatalogApi(Configuration configuration) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/monetization/api/book_likes.php", (HttpContext context) =>
            Reply.Json(context, new { likes = configuration.Read("readers")["likes"] }));
        routes.MapGet("/api/aipm/recommend_next", (HttpContext context) => Reply.Json(context, new { recommendation = Another(context.Request.Query["exited_book"].ToString()) }));
        routes.MapGet("/monetization/api/smart_shelf.php", (HttpContext context, string device_id) =>
            Reply.Json(context, configuration.Read("readers")["smart_shelf"]!));
    }

    /// <summary>The book that most readers finish, of those that the reader hasn't just left.</summary>
    private object? Another(string left)
    {
        var finished = configuration.Read("readers")["finished"]!.AsObject();
        return finished.Where(book => book.Key != left).OrderByDescending(book => (int)book.Value!)
            .Select(book => new { book_id = book.Key, complete_pct = (int)book.Value! }).FirstOrDefault();
    }
}
