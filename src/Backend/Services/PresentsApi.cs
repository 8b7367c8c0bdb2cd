using System.Security.Cryptography;

namespace Velmora.Backend.Services;

/// <summary>Hands out what the team gives to single players, and knows who has paid in the web shop.</summary>
internal sealed class PresentsApi(Players players, string key) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/bonus/v2/pickup", PickUp);
        routes.MapPost("/bonus/v2/confirm", Confirm);
        routes.MapGet("/game_paid_status.php", context => Reply.Json(context, new { ok = true, paid = players.Read<WebShop>(PlayerIn(context)).HasPaid }));
    }

    private async Task PickUp(HttpContext context)
    {
        if (await Refuses(context)) return;
        var player = PlayerIn(context);
        // Who has nothing waiting needs no file.
        var waiting = players.Read<Presents>(player).Waiting;
        if (waiting.Exists(present => present.Id == 0)) waiting = players.Change(player, (Presents presents) => presents.Number());
        var bonuses = waiting.Select(present => new { id = present.Id, diamonds = present.Hearts, ruby = present.Coins, energy = present.Tickets });
        await Reply.Json(context, new { protocol = 2, bonuses });
    }

    private async Task Confirm(HttpContext context)
    {
        if (await Refuses(context)) return;
        var delivered = await RequestBody.Read<Delivered>(context);
        var ids = delivered.bonus_ids ?? [];
        players.Change(delivered.user_id ?? "", (Presents presents) => presents.Waiting.RemoveAll(present => ids.Contains(present.Id)));
        // Those that were gone before count too: the game may not have heard it the first time.
        await Reply.Json(context, new { success = true, confirmed = ids.Length });
    }

    private async ValueTask<bool> Refuses(HttpContext context)
    {
        if (context.Request.Headers["X-API-Key"] == key) return false;
        await Reply.Refuse(context, StatusCodes.Status403Forbidden, "key");
        return true;
    }

    private static string PlayerIn(HttpContext context) => context.Request.Query["user_id"].ToString();

    private sealed record Delivered(string? user_id, int[]? bonus_ids);
}

/// <summary>
/// What waits for a player. To give something, write it into the player's file, here with all that a present can hold:
/// <code>"Presents": { "Waiting": [ { "Hearts": 50, "Tickets": 2, "Coins": 100 } ] }</code>
/// </summary>
internal sealed class Presents
{
    public List<Present> Waiting { get; set; } = [];

    /// <summary>Orders of the web store that are, or were, among them.</summary>
    public HashSet<Guid> Orders { get; init; } = [];

    /// <summary>Gives a number to those that have none yet. The game knows by it what it has had, so none may ever come again.</summary>
    public List<Present> Number()
    {
        foreach (var present in Waiting.Where(present => present.Id == 0)) present.Id = RandomNumberGenerator.GetInt32(1, int.MaxValue);
        return Waiting;
    }

    internal sealed class Present
    {
        public int Id { get; set; }
        public int Hearts { get; set; }
        public int Coins { get; set; }
        public int Tickets { get; set; }
    }
}

/// <summary>What the web shop knows of a player.</summary>
internal sealed class WebShop
{
    public bool HasPaid { get; set; }
}
