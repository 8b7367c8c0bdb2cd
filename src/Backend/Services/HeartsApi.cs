using System.Security.Cryptography;
using Velmora.Backend.Talks;

namespace Velmora.Backend.Services;

/// <summary>
/// While a page is open in the game, its website may spend the player's hearts: the game says how many there are and what has been bought
/// before, and is told how many were spent and for what. A game that was killed asks at its next start.
/// </summary>
internal sealed class HeartsApi(Players players, RequestSignature signature, Companions companions) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/api/unity_balance.php", Answer);
        routes.MapPost("/api/unity_balance.php", Answer);
    }

    /// <summary>What the player can spend now; null when the game has opened no purse.</summary>
    public int? HeartsOf(string player) => players.Read<Purse>(player) is { Token.Length: > 0 } purse ? purse.Hearts : null;

    /// <summary>Takes hearts; false when there are too few.</summary>
    public bool Spend(string player, int hearts) => players.Change(player, (Purse purse) =>
    {
        if (purse.Token.Length == 0 || purse.Hearts < hearts) return false;
        purse.Hearts -= hearts;
        purse.Spent += hearts;
        return true;
    });

    private async Task Answer(HttpContext context)
    {
        var action = context.Request.Query["action"].ToString();
        var asked = HttpMethods.IsPost(context.Request.Method) ? await RequestBody.Read<Question>(context) : new Question(null, context.Request.Query["session_token"], 0, 0, 0, null, null);
        if (action == "start_session") await Start(context, asked);
        else if (PlayerOf(asked.session_token) is not { } player) await Reply.Refuse(context, StatusCodes.Status401Unauthorized, "session");
        else if (action == "sync_balance" && signature.IsGood(player, asked.timestamp, asked.signature))
        {
            players.Change(player, (Purse purse) =>
            {
                purse.Hearts = asked.unity_balance;
                Learn(player, asked);
            });
            await Reply.Json(context, new { success = true });
        }
        else if (action == "get_spent")
        {
            var purse = players.Read<Purse>(player);
            await Reply.Json(context, new { success = true, initial_hearts = purse.Initial, spent_hearts = purse.Spent, remaining = purse.Hearts, is_active = true, bought = BoughtBy(player) });
        }
        else if (action == "end_session")
        {
            var purse = players.Change(player, (Purse closed) =>
            {
                closed.Token = "";
                return closed;
            });
            await Reply.Json(context, new { success = true, total_spent = purse.Spent, final_balance = purse.Hearts, session_duration = (int)(DateTime.UtcNow - purse.Opened).TotalSeconds, bought = BoughtBy(player) });
        }
        else await Reply.Refuse(context, StatusCodes.Status400BadRequest, "action");
    }

    private async Task Start(HttpContext context, Question asked)
    {
        if (asked.game_player_id is not { Length: > 0 } player || asked.hearts < 0 || !signature.IsGood(player, asked.timestamp, asked.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        var token = $"{TokenText.Write(player)}.{Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16))}";
        players.Change(player, (Purse purse) =>
        {
            (purse.Token, purse.Initial, purse.Hearts, purse.Spent, purse.Opened) = (token, asked.hearts, asked.hearts, 0, DateTime.UtcNow);
            Learn(player, asked);
        });
        await Reply.Json(context, new { success = true, session_token = token, initial_hearts = asked.hearts, bought = BoughtBy(player) });
    }

    private void Learn(string player, Question asked) => players.Change(player, (PlayerTalks talks) => talks.Learn(asked.bought ?? []));

    private IEnumerable<string> BoughtBy(string player) => companions.BoughtIn(players.Read<PlayerTalks>(player));

    /// <summary>Whose open purse this is; null for any other text.</summary>
    private string? PlayerOf(string? token)
    {
        if (token?.Split('.') is not [{ Length: > 0 } text, _] || TokenText.Read(text) is not { } player) return null;
        return players.Read<Purse>(player).Token == token ? player : null;
    }

    private sealed record Question(string? game_player_id, string? session_token, int hearts, int unity_balance, long timestamp, string? signature, string[]? bought);
}

/// <summary>What pages may spend of a player's hearts, and have spent since it was opened.</summary>
internal sealed class Purse
{
    /// <summary>Under which the game knows it; empty while it is closed.</summary>
    public string Token { get; set; } = "";

    public int Initial { get; set; }
    public int Hearts { get; set; }
    public int Spent { get; set; }
    public DateTime Opened { get; set; }
}
