using System.Collections.Concurrent;
using System.Security.Cryptography;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Velmora.Backend.Server;

namespace Velmora.Backend.Services;

/// <summary>
/// While a page is open in the game, its website may spend the player's hearts: the game says how many there are, and is told how
/// many were spent.
/// </summary>
internal sealed class HeartsApi(RequestSignature signature) : IService
{
    private readonly ConcurrentDictionary<string, Purse> _purses = new();

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/api/unity_balance.php", Answer);
        routes.MapPost("/api/unity_balance.php", Answer);
    }

    /// <summary>What the player can spend now; null when the game has opened no purse.</summary>
    public int? HeartsOf(string player) => Find(player)?.Hearts;

    /// <summary>Takes hearts; false when there are too few.</summary>
    public bool Spend(string player, int hearts)
    {
        if (Find(player) is not { } purse) return false;
        lock (purse)
        {
            if (purse.Hearts < hearts) return false;
            purse.Hearts -= hearts;
            purse.Spent += hearts;
            return true;
        }
    }

    private Purse? Find(string player) => _purses.Values.FirstOrDefault(purse => purse.Player == player);

    private async Task Answer(HttpContext context)
    {
        var action = context.Request.Query["action"].ToString();
        var asked = HttpMethods.IsPost(context.Request.Method) ? await RequestBody.Read<Question>(context) : new Question(null, context.Request.Query["session_token"], 0, 0, 0, null);
        if (action == "start_session") await Start(context, asked);
        else if (asked.session_token is null || !_purses.TryGetValue(asked.session_token, out var purse)) await Reply.Refuse(context, StatusCodes.Status401Unauthorized, "session");
        else
        {
            switch (action)
            {
                case "sync_balance" when signature.IsGood(purse.Player, asked.timestamp, asked.signature):
                    lock (purse) purse.Hearts = asked.unity_balance;
                    await Reply.Json(context, new { success = true });
                    break;
                case "get_spent":
                    await Reply.Json(context, new { success = true, initial_hearts = purse.Initial, spent_hearts = purse.Spent, remaining = purse.Hearts, is_active = true });
                    break;
                case "end_session":
                    _purses.TryRemove(asked.session_token, out _);
                    await Reply.Json(context, new { success = true, total_spent = purse.Spent, final_balance = purse.Hearts, session_duration = (int)(DateTime.UtcNow - purse.Opened).TotalSeconds });
                    break;
                default:
                    await Reply.Refuse(context, StatusCodes.Status400BadRequest, "action");
                    break;
            }
        }
    }

    private async Task Start(HttpContext context, Question asked)
    {
        if (asked.game_player_id is not { Length: > 0 } player || asked.hearts < 0 || !signature.IsGood(player, asked.timestamp, asked.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        // A game that has ended without a word leaves one behind.
        foreach (var (token, _) in _purses.Where(known => known.Value.Player == player)) _purses.TryRemove(token, out _);
        var session = Convert.ToHexStringLower(RandomNumberGenerator.GetBytes(16));
        _purses[session] = new Purse(player, asked.hearts) { Hearts = asked.hearts };
        await Reply.Json(context, new { success = true, session_token = session, initial_hearts = asked.hearts });
    }

    private sealed record Question(string? game_player_id, string? session_token, int hearts, int unity_balance, long timestamp, string? signature);

    private sealed record Purse(string Player, int Initial)
    {
        public DateTime Opened { get; } = DateTime.UtcNow;
        public int Hearts { get; set; }
        public int Spent { get; set; }
    }
}
