/*
 * Logs players in and deletes their records. A login is checked by its signature, then written
 * into the player's Account, and only then turned into a token, which carries the number from that
 * record. A deletion is checked in the same way and forgets what is stored under the user's and
 * the device's id.
 */
using System.Globalization;

namespace Velmora.Backend.Services;

/// <summary>Gives players their account on the game's websites, and deletes all that the servers know of somebody.</summary>
internal sealed class AccountApi(Players players, Tokens tokens, RequestSignature signature) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapPost("/api/game_auth.php", LogIn);
        routes.MapPost("/monetization/api/account_delete.php", Delete);
    }

    private async Task LogIn(HttpContext context)
    {
        var login = await RequestBody.Read<Login>(context);
        if (login.game_player_id is not { Length: > 0 } player || !signature.IsGood(player, login.timestamp, login.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        // This must come before Issue, which draws a random number for an account that still has
        // 0. With 0 stored and 4711 expected, the account gets 4711; with 12 stored it stays 12. A
        // negative number counts as 0 and so leads to a random one.
        players.Change(player, (Account account) =>
        {
            // The servers can have lost their record. The game remembers its number, and takes no other.
            if (account.Number == 0) account.Number = Math.Max(0, login.expected_user_id);
            // A login that doesn't mention VIP leaves the stored time as it is.
            if (login.vip_until is { } until) account.VipUntil = until;
        });
        var (token, ends) = tokens.Issue(player);
        await Reply.Json(context, new
        {
            success = true,
            token,
            user_id = tokens.AccountOf(player).Number,
            expires_at = ends.ToString("yyyy-MM-dd HH:mm:ss", CultureInfo.InvariantCulture),
            expires_at_unix = ends.ToUnixTimeSeconds(),
            chat_url = $"https://{context.Request.Host}/tvlane/mobile.php?game_token={token}&embedded=1",
        });
    }

    private async Task Delete(HttpContext context)
    {
        var request = await RequestBody.Read<Deletion>(context);
        // The bar at the end keeps the user's id apart from the time that IsGood appends. A
        // missing id counts as empty: device "a1" alone gives "a1||" and then the time.
        if (!signature.IsGood($"{request.device_id}|{request.user_id}|", request.timestamp, request.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        // Either id may be missing, and is then passed over.
        foreach (var id in new[] { request.user_id, request.device_id })
            if (!string.IsNullOrEmpty(id)) players.Forget(id);
        await Reply.Json(context, new { success = true, request_id = Guid.NewGuid().ToString("N"), status = "done" });
    }

    /// <summary>
    /// The names are matched to the JSON with their exact case, so renaming one changes what the
    /// game must send. Numbers may also come as strings, and a missing expected_user_id is 0.
    /// </summary>
    private sealed record Login(string? game_player_id, long timestamp, string? signature, long? vip_until, int expected_user_id);

    private sealed record Deletion(string? device_id, string? user_id, long timestamp, string? signature);
}
