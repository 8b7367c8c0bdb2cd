namespace Velmora.Backend.Services.Payments;

/// <summary>Tells the game about its player's subscription, and takes note of new ones.</summary>
internal sealed class VipApi(VipRegister register, Players players, PaidProducts products, ServerCalendar calendar) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        foreach (var path in (string[])["/monetization/api/vip_status.php", "/api/vip_status.php"])
            routes.MapGet(path, (HttpContext context, string device_id) => TellStatus(context, device_id));
        routes.MapPost("/monetization/api/vip_set.php", Set);
    }

    private Task TellStatus(HttpContext context, string device)
    {
        var until = register.UntilOf(device);
        var isActive = calendar.Now.ToUnixTimeSeconds() < until;
        return Reply.Json(context, new { success = true, active = isActive, vip_until = isActive ? until : 0, orders = register.OrdersOf(device) });
    }

    private async Task Set(HttpContext context)
    {
        var request = await RequestBody.Read<Request>(context);
        if (string.IsNullOrEmpty(request.device_id) || string.IsNullOrEmpty(request.payment_id) || products.Find(request.sku) is not { Reward.subscription: true } product || PaidAt(request) is not { } paid)
        {
            await Reply.Refuse(context, StatusCodes.Status400BadRequest, "payment");
            return;
        }

        var until = register.Extend(request.device_id, request.payment_id, product.Id, paid.ToUnixTimeSeconds());
        await Reply.Json(context, new { success = true, vip_until = until, orders = register.OrdersOf(request.device_id) });
    }

    /// <summary>
    /// Null for a payment that there isn't. A computer may tell of one that another has made long ago. The phone's store has no server here
    /// that could be asked: its tokens are taken as they come.
    /// </summary>
    private DateTimeOffset? PaidAt(Request request) => request.source switch
    {
        "google" => calendar.Now,
        "yookassa" when WebOrder.Find(players, request.payment_id) is { IsPaid: true } order && order.Product == request.sku => order.Made,
        _ => null,
    };

    private sealed record Request(string? device_id, string? payment_id, string? sku, string? source);
}
