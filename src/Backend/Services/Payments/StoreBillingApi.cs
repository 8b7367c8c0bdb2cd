using System.Globalization;

namespace Velmora.Backend.Services.Payments;

/// <summary>
/// Stands in for the phone's second store: shows prices, opens payments, takes no money, and remembers what was paid for until the
/// game has acknowledged it.
/// </summary>
internal sealed class StoreBillingApi(Players players, Tokens tokens, PaidProducts products, Configuration configuration) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/store-billing/products", tokens.Open((_, _) => new { products = products.All.IntersectBy(StoreProducts.SoldIn(configuration), product => product.Id).Select(Describe) }));
        routes.MapGet("/store-billing/purchases", tokens.Open((_, player) =>
            new { purchases = players.Read<StoreOrders>(player).Orders.Where(order => order is { IsPaid: true, IsAcknowledged: false }).Select(Describe) }));
        routes.MapPost("/store-billing/open", Change(order => order.Bill()));
        routes.MapPost("/store-billing/pay", Change(order => order.IsPaid = order.Invoice.Length > 0));
        routes.MapPost("/store-billing/acknowledge", Change(order => order.IsAcknowledged = order.IsPaid));
    }

    /// <summary>The store, too, knows an order by the number that it was given; a purchase's own number does as well.</summary>
    private RequestDelegate Change(Action<StoreOrder> change) => tokens.Open(async (context, player) =>
    {
        var request = await RequestBody.Read<Request>(context);
        return players.Change(player, (StoreOrders orders) =>
        {
            var order = request.purchase is { Length: > 0 } purchase ? orders.Orders.Find(order => order.Purchase == purchase) : orders.Find(request.order);
            if (order is null) throw new BadHttpRequestException("There is no such order.");
            change(order);
            return Describe(order);
        });
    });

    private static object Describe(PaidProduct product) => new
    {
        id = StoreProducts.IdOf(product.Id),
        label = Write(product.StorePrice),
        currency = "RUB",
        price = product.StorePrice,
        is_subscription = product.Reward.subscription,
    };

    private static object Describe(StoreOrder order) => new { order = order.Id, invoice = order.Invoice, purchase = order.Purchase, label = Write(order.Price), price = order.Price, is_paid = order.IsPaid };

    private static string Write(int price) => string.Create(CultureInfo.InvariantCulture, $"{price / 100m:0.##} ₽");

    private sealed record Request(string? order, string? purchase);
}
