using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Velmora.Backend.Server;
using Velmora.Engine.Storage;

namespace Velmora.Backend.Services.Payments;

/// <summary>The web store: sells the game's packs on a page. What is bought waits as a present until the game fetches it.</summary>
internal sealed class WebShopApi(Players players, Tokens tokens, PaidProducts products, WebPages pages, string picturesFolder) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/game_shop.php", context => Reply.Html(context, pages.Write("shop", context)));
        routes.MapGet("/shop/packs", tokens.Open((context, _) => new { packs = Packs.Select(pack => Describe(pack, WebPages.LanguageOf(context))) }));
        routes.MapPost("/shop/pay", tokens.Open(Pay));
        routes.MapGet("/shop/picture/{id}", (HttpContext context, string id) =>
            Folders.Below(picturesFolder, id + ".svg") is { } file && File.Exists(file) ? Reply.Drawing(context, file) : Reply.NotFound(context));
    }

    /// <summary>A present holds no subscription.</summary>
    private IEnumerable<PaidProduct> Packs => products.All.Where(product => !product.Reward.subscription);

    private static object Describe(PaidProduct pack, string language)
    {
        var titles = pack.Title.Split(" | ");
        return new { id = pack.Id, section = pack.Id.Split('_')[0], title = language == "ru" ? titles[0] : titles[^1], price = pack.PagePrice };
    }

    private async ValueTask<object> Pay(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        if (Packs.FirstOrDefault(known => known.Id == form["product"]) is not { } pack || !Guid.TryParse(form["order"], out var order))
            throw new BadRequestException("There is no such pack, or no order.");

        players.Change(player, (Presents presents) =>
        {
            // A payment that comes a second time brings nothing more.
            if (presents.Orders.Add(order)) presents.Waiting.Add(new() { Hearts = pack.Reward.hearts, Tickets = pack.Reward.tickets, Coins = pack.Reward.coins });
        });
        players.Change(player, (WebShop shop) => shop.HasPaid = true);
        return new { success = true };
    }
}
