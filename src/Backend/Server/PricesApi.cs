using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velmora.Backend.Server;

/// <summary>Prices that are changed more often than the rest of the configuration.</summary>
internal static class PricesApi
{
    /// <param name="key">What the game has to show.</param>
    public static void Map(WebApplication app, Configuration configuration, string key) =>
        app.MapGet("/monetization/api/chapter_multipliers.php", (HttpContext context) =>
        {
            if (context.Request.Headers["X-API-Key"] == key) return Reply.Json(context, configuration.ReadChapterPrices());
            context.Response.StatusCode = StatusCodes.Status403Forbidden;
            return Task.CompletedTask;
        });
}
