namespace Velmora.Backend.Services.Payments;

/// <summary>
/// The web store: sells the game's packs on a page. What is bought waits as a present until the game fetches it; a subscription begins
/// at once.
/// </summary>
internal sealed class WebShopApi(Players players, Tokens tokens, PaidProducts products, VipRegister vip, WebPages pages, ServerCalendar calendar) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/game_shop.php", context => Reply.Html(context, pages.Write("shop", context)));
        routes.MapGet("/shop/packs", tokens.Open((context, _) => List(pages.WordsFor(context))));
        routes.MapPost("/shop/pay", tokens.Open(Pay));
        routes.MapGet("/shop/picture/{id}", (HttpContext context, string id) => products.OnShelves.FirstOrDefault(pack => pack.Id == id) is { } pack ? Reply.Drawing(context, pack.Picture) : Reply.NotFound(context));
    }

    private object List(PageWords words) =>
        new { packs = products.OnShelves.Select(pack => new { id = pack.Id, section = pack.Id.Split('_', '.')[0], title = pack.NameIn(words), price = pack.PagePrice }) };

    private async ValueTask<object> Pay(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        var (pack, device) = (products.OnShelves.FirstOrDefault(pack => pack.Id == form["product"]), form["device"].ToString());
        if (pack is null || !Guid.TryParse(form["order"], out var order) || (pack.Reward.subscription && device.Length == 0))
            throw new BadHttpRequestException("There is no such pack, no order, or no device for a subscription.");

        // A payment that comes a second time brings nothing more.
        if (pack.Reward.subscription) vip.Extend(device, order.ToString(), pack.Id, Math.Max(calendar.Now.ToUnixTimeSeconds(), players.Read<Account>(player).VipUntil), isOurs: true);
        else players.Change(player, (Presents presents) =>
        {
            if (presents.Orders.Add(order)) presents.Waiting.Add(new() { Hearts = pack.Reward.hearts, Tickets = pack.Reward.tickets, Coins = pack.Reward.coins });
        });
        players.Change(player, (WebShop shop) => shop.HasPaid = true);
        return new { success = true };
    }
}
