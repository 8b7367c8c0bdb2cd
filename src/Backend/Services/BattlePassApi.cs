/*
 * Keeps a player's points for the month and the rewards that wait to be collected. GET tells the
 * level or the waiting rewards; POST counts something done or takes a confirmed reward off the
 * list. Both pass through Renew inside players.Change, so a new month begins with whichever
 * request comes first. Levels aren't stored but worked out from the points.
 */
using System.Security.Cryptography;

namespace Velmora.Backend.Services;

/// <summary>The season: what players do brings points, points bring levels, and each level brings a reward.</summary>
internal sealed class BattlePassApi(Players players, RequestSignature signature, ServerCalendar calendar) : IService
{
    private const int PointsForLevel = 10;

    /// <summary>
    /// An action that isn't listed here brings no points, yet is answered with success.
    /// </summary>
    private static readonly Dictionary<string, int> Points = new() { ["game_login"] = 1, ["puzzles_completed"] = 2, ["dates_completed"] = 2, ["chapters_completed"] = 4 };

    /// <summary>One after the other, level by level.</summary>
    private static readonly (string Type, int Value)[] Rewards = [("puzzle_coins", 200), ("hearts", 5), ("puzzle_coins", 300), ("tickets", 1)];

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/api/battlepass_api.php", (HttpContext context) => Answer(context));
        routes.MapPost("/api/battlepass_api.php", async (HttpContext context) => await Take(context));
    }

    private Task Answer(HttpContext context)
    {
        var query = context.Request.Query;
        var (action, player) = (query["action"].ToString(), query["game_player_id"].ToString());
        // The signed text differs by question: player "p7" signs "p7pending" for the rewards and
        // "p7" for the season.
        if (!signature.IsGood(action == "pending_rewards" ? player + "pending" : player, query)) return Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
        // Even a question goes through Change, as it may be what starts the new month.
        var season = players.Change(player, (Season season) => Renew(season));
        // Asking for rewards doesn't remove them; that takes a confirmation. The level is a whole
        // division, so 27 points are level 2, and days_left is 0 on the last day of the month.
        return action == "pending_rewards"
            ? Reply.Json(context, new { success = true, rewards = season.Waiting.Select(reward => new { id = reward.Id, reward_type = reward.Type, reward_value = reward.Value }) })
            : Reply.Json(context, new
            {
                success = true,
                available = true,
                level = season.Points / PointsForLevel,
                is_premium = false,
                season_name = calendar.Month,
                days_left = DateTime.DaysInMonth(calendar.Now.Year, calendar.Now.Month) - calendar.Now.Day,
            });
    }

    private async Task Take(HttpContext context)
    {
        var request = await RequestBody.Read<Action>(context);
        var isConfirmation = context.Request.Query["action"] == "confirm_reward";
        var signed = isConfirmation ? $"{request.game_player_id}{request.reward_id}" : request.game_player_id + request.action_type;
        if (!signature.IsGood(signed, request.timestamp, request.signature))
        {
            await Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");
            return;
        }

        // Confirming a reward that is already gone removes nothing and still succeeds, so the game
        // can repeat it. Renew has to run before Count, or new points would go to the old month
        // and be wiped with it.
        players.Change(request.game_player_id, (Season season) =>
        {
            Renew(season);
            if (isConfirmation) season.Waiting.RemoveAll(reward => reward.Id == request.reward_id);
            else Count(season, Points.GetValueOrDefault(request.action_type ?? ""));
        });
        await Reply.Json(context, new { success = true });
    }

    /// <summary>
    /// Only the points start again. Rewards still waiting from an earlier month stay until they are
    /// confirmed.
    /// </summary>
    private Season Renew(Season season)
    {
        if (season.Month != calendar.Month) (season.Month, season.Points) = (calendar.Month, 0);
        return season;
    }

    /// <summary>
    /// Adds a reward for each level that the new points reach. From 9 points, 2 more make 11: the
    /// level goes from 0 to 1, and the first reward is added. From 11 to 13 nothing is.
    /// </summary>
    private static void Count(Season season, int points)
    {
        var before = season.Points / PointsForLevel;
        season.Points += points;
        for (var level = before + 1; level <= season.Points / PointsForLevel; level++)
        {
            // Levels count from 1 and the table from 0. After its end it starts over: level 5
            // gives (5 - 1) % 4 = 0, the first reward again.
            var (type, value) = Rewards[(level - 1) % Rewards.Length];
            // The game knows by it what the player has had, also from the servers of another computer.
            season.Waiting.Add(new SeasonReward { Id = RandomNumberGenerator.GetInt32(1, int.MaxValue), Type = type, Value = value });
        }
    }

    /// <summary>
    /// A missing reward_id is 0, which fits no reward, as their ids are drawn from 1 upwards.
    /// </summary>
    private sealed record Action(string game_player_id, long timestamp, string signature, string? action_type = null, int reward_id = 0);
}

/// <summary>How far a player has come this month, and what waits for them.</summary>
internal sealed class Season
{
    /// <summary>
    /// Empty in a new record, which equals no month, so the first Renew fills it in.
    /// </summary>
    public string Month { get; set; } = "";
    public int Points { get; set; }
    public List<SeasonReward> Waiting { get; init; } = [];
}

/// <summary>
/// Type and value are copied when the level is reached, so a later change to the table leaves
/// waiting rewards as they were.
/// </summary>
internal sealed class SeasonReward
{
    public int Id { get; set; }
    public string Type { get; set; } = "";
    public int Value { get; set; }
}
