using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velmora.Backend.Server;

/// <summary>What the catalog shows beside the books: how many readers like them, and which suit a player.</summary>
internal static class CatalogApi
{
    public static void Map(WebApplication app, Configuration configuration)
    {
        app.MapGet("/monetization/api/book_likes.php", (HttpContext context) =>
            Reply.Json(context, new { likes = configuration.ReadReaders()["likes"] }));
        app.MapGet("/monetization/api/smart_shelf.php", (HttpContext context, string device_id) =>
            Reply.Json(context, configuration.ReadReaders()["smart_shelf"]!));
    }
}
