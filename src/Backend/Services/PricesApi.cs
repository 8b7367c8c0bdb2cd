namespace Velmora.Backend.Services;

/// <summary>Prices that are changed more often than the rest of the configuration.</summary>
/// <param name="key">What the game has to show.</param>
internal sealed class PricesApi(Configuration configuration, string key) : IService
{
    public void Map(IEndpointRouteBuilder routes) =>
        routes.MapGet("/monetization/api/chapter_multipliers.php", (HttpContext context) => context.Request.Headers["X-API-Key"] == key
            ? Reply.Json(context, configuration.Read("chapter_prices"))
            : Reply.Refuse(context, StatusCodes.Status403Forbidden, "key"));
}
