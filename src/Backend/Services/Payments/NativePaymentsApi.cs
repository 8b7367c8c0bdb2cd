/*
 * Keeps a player's store orders and moves them from creation over payment and claim to delivery.
 * One address takes every request; Answer reads its action and passes it to a local function that
 * shares the request, player and account. Orders live in the player's StoreOrders, and their
 * changes go through players.Change. The game creates an order, verifies it until it is paid,
 * claims it to get the grant, and acknowledges it under the same holder, which takes it off the
 * pending list.
 */
namespace Velmora.Backend.Services.Payments;

/// <summary>
/// Orders for the phone's second store, in Russia: the game makes one here, has it paid there, and learns here what it brings. What is
/// paid stays on the list until the game says that the reward is in the saved game.
/// </summary>
internal sealed class NativePaymentsApi(Players players, Tokens tokens, Configuration configuration, PaidProducts products, VipRegister vip, ServerCalendar calendar) : IService
{
    private const string Store = "rustore";
    /// <summary>
    /// How long the game may use a configuration: one made at second 1000 carries expires_at 1300.
    /// </summary>
    private static readonly TimeSpan ConfigurationLifetime = TimeSpan.FromMinutes(5);

    public void Map(IEndpointRouteBuilder routes) => routes.MapPost("/native-payments-googleplay/api.php", tokens.Open(Answer));

    private async ValueTask<object> Answer(HttpContext context, string player)
    {
        var request = await RequestBody.Read<Request>(context);
        var number = tokens.AccountOf(player).Number;
        var account = $"ru:{number}";
        // The game names the account it believes it is signed in to. If the token belongs to
        // another, nothing is read or changed, so no order lands with the wrong player.
        if (request.expected_user_id != number) return Refusal("account");
        return request.action switch
        {
            "configuration" => new { ok = true, account, configuration = Configure(account) },
            "pending" => new { ok = true, account, orders = players.Read<StoreOrders>(player).Orders.Where(IsUnderWay).Select(Describe) },
            "create" => Create(),
            "verify" => Verify(),
            "claim" => ClaimAndNote(),
            "acknowledge" => players.Change(player, (StoreOrders orders) => Acknowledge(orders)),
            "abandon_cancelled" => players.Change(player, (StoreOrders orders) => Abandon(orders)),
            _ => Refusal("action"),
        };

        object Refusal(string error) => new { ok = false, account, error };

        object Create()
        {
            // The request id recognises a repeated request, and the owner goes into the grant
            // later, so neither may be empty.
            if (string.IsNullOrEmpty(request.request_id) || string.IsNullOrEmpty(request.owner_user_id)) return Refusal("request");
            if (products.Find(request.sku) is not { } product || !StoreProducts.SoldIn(configuration).Contains(product.Id)) return Refusal("product");
            // The game's amount is only compared; the order takes its price from the product.
            if (request.amount_minor != product.StorePrice) return Refusal("price");
            var order = players.Change(player, (StoreOrders orders) =>
            {
                // A repeated request gets the order it made the first time, even a closed or
                // delivered one, so asking again adds no second order.
                if (orders.Orders.Find(known => known.RequestId == request.request_id) is { } known) return known;
                var made = new StoreOrder
                {
                    RequestId = request.request_id,
                    Owner = request.owner_user_id,
                    Product = product.Id,
                    Price = product.StorePrice,
                    Reward = product.Reward,
                };
                orders.Orders.Add(made);
                return made;
            });
            // A known order may differ from what is asked now. If request "a" was for one product
            // and comes again for another, the first order is found, its product doesn't match,
            // and the answer is a refusal.
            return order.Product == product.Id && order.Price == product.StorePrice && order.Owner == request.owner_user_id
                ? new { ok = true, account, order = Describe(order) }
                : Refusal("request");
        }

        // The order of the cases matters: a delivered order is also paid, so delivery is tested
        // first, and payment goes before closing so that an abandoned order that was paid after
        // all counts as paid.
        object Verify() => players.Read<StoreOrders>(player).Find(request.order_id) switch
        {
            null => Refusal("order_not_found"),
            { IsDelivered: true } => new { ok = true, account, state = "delivered" },
            { IsPaid: true } => new { ok = true, account, state = "paid" },
            { IsClosed: true } => Refusal("closed_order"),
            // Should the money come later, the order is on the list of those under way again.
            _ => Refusal("payment_not_confirmed"),
        };

        // Gathers the ends of VIP time known outside the orders, lets Claim work with the latest,
        // then reads the order again, since Claim returns only the answer. A repeated claim notes
        // the same end again, which also tells the register of a device that claims later.
        object ClaimAndNote()
        {
            // In other ways, and at other computers as far as the game has told of it.
            long[] ends = [calendar.Now.ToUnixTimeSeconds(), vip.UntilOf(request.device_id ?? ""), players.Read<Account>(player).VipUntil];
            var answer = players.Change(player, (StoreOrders orders) => Claim(orders, ends.Max()));
            if (players.Read<StoreOrders>(player).Find(request.order_id) is { VipUntil: > 0 } order && !string.IsNullOrEmpty(request.device_id)) vip.Note(request.device_id, order.VipUntil);
            return answer;
        }

        // Marks who is claiming and settles the VIP end on the first claim. The new time counts
        // from the latest end known: with now at 1000, the account at 1500 and another order at
        // 1800, EndOf gets 1800. Orders without VIP time hold 0 and don't affect the maximum.
        object Claim(StoreOrders orders, long paidElsewhere)
        {
            if (orders.Find(request.order_id) is not { IsPaid: true } order) return Refusal("payment_not_confirmed");
            if (order.IsDelivered) return new { ok = true, account, state = "delivered" };
            // The last to claim replaces the one before: if A claims and then B, only B can
            // acknowledge.
            order.Holder = request.holder ?? "";
            // Once: the game refuses a payment that comes again with other contents.
            if (order.Reward.subscription && order.VipUntil == 0) order.VipUntil = VipRegister.EndOf(order.Product, orders.Orders.Select(other => other.VipUntil).Append(paidElsewhere).Max());
            return new { ok = true, account, state = "paid", currency = "RUB", amount_minor = order.Price, grant = Grant(order) };
        }

        object Acknowledge(StoreOrders orders)
        {
            if (orders.Find(request.order_id) is not { IsPaid: true } order) return Refusal("payment_not_confirmed");
            // An order that nobody has claimed, or that was claimed without a holder, can't be
            // acknowledged. Repeating a successful acknowledgement gives the same answer, because
            // a delivered order keeps its holder.
            if (order.Holder.Length == 0 || order.Holder != request.holder) return Refusal("holder");
            order.IsDelivered = true;
            return new { ok = true, account, state = "delivered" };
        }

        object Abandon(StoreOrders orders)
        {
            if (orders.Find(request.order_id) is not { } order) return Refusal("order_not_found");
            if (order.IsPaid) return Refusal("paid");
            // The order stays in the list, so its id can still be found and a later payment still
            // has an order to belong to.
            order.IsClosed = true;
            return new { ok = true, account };
        }

        // The reward is read from the order, not looked up again by product. For anything but a
        // subscription vip_until stays 0.
        object Grant(StoreOrder order) => new
        {
            account,
            owner_user_id = order.Owner,
            order_id = order.Id,
            invoice_id = order.Invoice,
            purchase_id = order.Purchase,
            sku = order.Product,
            environment = "production",
            order.Reward.hearts,
            order.Reward.tickets,
            order.Reward.coins,
            order.Reward.lives,
            order.Reward.prompts,
            order.Reward.no_ads,
            order.Reward.subscription,
            vip_until = order.VipUntil,
        };

        object Describe(StoreOrder order) => new
        {
            order_id = order.Id,
            request_id = order.RequestId,
            provider = Store,
            provider_sku = StoreProducts.IdOf(order.Product),
            game_sku = order.Product,
            app_user_id = account,
            invoice_id = order.Invoice,
            purchase_id = order.Purchase,
            amount_minor = order.Price,
            reward = order.Reward,
        };
    }

    /// <summary>
    /// IsClosed is left out on purpose of this test: payment alone decides, so unpaid orders are
    /// not listed as pending.
    /// </summary>
    private static bool IsUnderWay(StoreOrder order) => order is { IsPaid: true, IsDelivered: false };

    /// <summary>
    /// The routes come from the same list that Create checks, so a product offered here is also
    /// accepted there while the configuration stays the same.
    /// </summary>
    private object Configure(string account)
    {
        var switches = configuration.Read("native_payments");
        return new
        {
            schema_version = 1,
            revision = switches["revision"],
            expires_at = (calendar.Now + ConfigurationLifetime).ToUnixTimeSeconds(),
            channel = "google_play",
            country = "RU",
            account,
            new_purchases_enabled = switches["new_purchases_enabled"],
            yookassa_fallback_enabled = switches["yookassa_fallback_enabled"],
            routes = StoreProducts.SoldIn(configuration).Select(id => new { game_sku = id, provider_sku = StoreProducts.IdOf(id), provider = Store }),
        };
    }

    /// <summary>
    /// One shape serves all actions, and each uses only some of the values, so the texts may be
    /// null and are checked where they are needed.
    /// </summary>
    private sealed record Request(
        string? action, string? device_id, string? owner_user_id, int expected_user_id, int amount_minor, string? request_id, string? sku, string? order_id, string? holder);
}
