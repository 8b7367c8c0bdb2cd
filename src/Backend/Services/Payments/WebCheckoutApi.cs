using System.Net;

namespace Velmora.Backend.Services.Payments;

/// <summary>
/// The payment page for players in Russia, and the service that tells the game how a payment has ended. The page's address says which
/// product is wanted; what it costs and holds is known here. An order is made when the player wants to pay, and the page's next address
/// names it before any money is taken.
/// </summary>
/// <param name="key">What the game has to show when it asks for a payment.</param>
internal sealed class WebCheckoutApi(Players players, WebPages pages, PaidProducts products, ServerCalendar calendar, string key) : IService
{
    private const string Page = "/yookassa/index.php";

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet(Page, (HttpContext context) => context.Request.Query["orderId"].ToString() is { Length: > 0 } order ? ShowPayment(context, order) : ShowOffer(context));
        routes.MapPost(Page, Take);
        routes.MapPost("/monetization/api/web_payment.php", TellStatus);
    }

    private Task ShowOffer(HttpContext context)
    {
        if (products.Find(context.Request.Query["product_id"]) is not { } product) return Show(context, "left");
        // The picture comes in the page itself.
        var kind = Path.GetExtension(product.Picture) == ".svg" ? "svg+xml" : "webp";
        var picture = $"data:image/{kind};base64,{Convert.ToBase64String(File.ReadAllBytes(product.Picture))}";
        return Show(context, "offer",
            ("product", product.Id), ("title", product.NameIn(pages.WordsFor(context))), ("0", $"{product.PagePrice} руб."), ("picture", picture));
    }

    private Task ShowPayment(HttpContext context, string id) =>
        WebOrder.Find(players, id)?.StatusAt(calendar.Now) == "pending" ? Show(context, "payment", ("order", id)) : Show(context, "left");

    /// <summary>The player wants to pay, and then pays.</summary>
    private async Task Take(HttpContext context)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        if (form["order"].ToString() is { Length: > 0 } id)
        {
            var isPaid = WebOrder.Find(players, id) is not null && players.Change(WebOrder.FileOf(id), (WebOrder order) => order.IsPaid |= order.StatusAt(calendar.Now) == "pending");
            Lead($"orderId={Uri.EscapeDataString(id)}&{(isPaid ? "pay_success" : "pay_error")}=1");
        }
        else if (products.Find(form["product"]) is { } product)
        {
            id = Guid.NewGuid().ToString();
            players.Change(WebOrder.FileOf(id), (WebOrder order) => (order.Product, order.Price, order.Made) = (product.Id, product.PagePrice, calendar.Now));
            Lead($"orderId={id}");
        }
        else
        {
            Lead("pay_error=1");
        }

        void Lead(string query)
        {
            context.Response.StatusCode = StatusCodes.Status303SeeOther;
            context.Response.Headers.Location = $"{Page}?{query}";
        }
    }

    private async Task TellStatus(HttpContext context)
    {
        if (context.Request.Headers["X-Api-Token"] != key)
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "token");
            return;
        }

        var question = await RequestBody.Read<Question>(context);
        // An order that was never made won't be paid either. One for something else must not bring this product.
        var order = WebOrder.Find(players, question.payment_id);
        await Reply.Json(context, order is null || order.Product != question.product_id
            ? new { question.payment_id, status = "canceled", error = order is null ? "payment" : "product" }
            : new { question.payment_id, status = order.StatusAt(calendar.Now), error = "" });
    }

    /// <summary>Fills a page's places, such as "{title}".</summary>
    private Task Show(HttpContext context, string page, params (string Place, string Text)[] places)
    {
        // Addresses may hold what belongs to the player alone.
        context.Response.Headers.CacheControl = "no-store";
        context.Response.Headers["Referrer-Policy"] = "same-origin";
        return Reply.Html(context, places.Aggregate(pages.WriteText($"checkout/{page}", context)!, (text, place) =>
            text.Replace($"{{{place.Place}}}", WebUtility.HtmlEncode(place.Text))));
    }

    private sealed record Question(string? payment_id, string? product_id);
}
