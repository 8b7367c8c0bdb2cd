using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Velmora.Backend.Server;

/// <summary>
/// What a login gives to a player, and what then opens further addresses for some time. A token holds who the player is, signed,
/// so that nothing has to be kept; it also ends with the player's account.
/// </summary>
internal sealed class Tokens(Players players, string secret, ServerCalendar calendar)
{
    public static readonly TimeSpan Lifetime = TimeSpan.FromHours(12);

    private int _round;

    /// <summary>All tokens given so far end now.</summary>
    public void EndAll() => Interlocked.Increment(ref _round);

    public (string Token, DateTimeOffset Ends) Issue(string player)
    {
        var ends = calendar.Now + Lifetime;
        var content = string.Create(CultureInfo.InvariantCulture, $"{ends.ToUnixTimeSeconds()}.{AccountOf(player).Number}.{player}");
        return ($"{TokenText.Write(content)}.{Sign(content)}", ends);
    }

    /// <summary>The player's number on all websites, the same for ever.</summary>
    public Account AccountOf(string player) =>
        players.Read<Account>(player) is { Number: > 0 } known ? known : players.Change(player, (Account account) =>
        {
            if (account.Number == 0) account.Number = RandomNumberGenerator.GetInt32(1, int.MaxValue);
            return account;
        });

    /// <summary>
    /// Answers only to players who show their token, as "game_token" in the address or as a bearer's; nothing else of a request
    /// is read before. The answer is written as JSON.
    /// </summary>
    public RequestDelegate Open(Func<HttpContext, string, ValueTask<object>> answer) => async context =>
    {
        if (PlayerOf(TokenIn(context.Request)) is { } player) await Reply.Json(context, await answer(context, player));
        else await Reply.Refuse(context, StatusCodes.Status401Unauthorized, "token");
    };

    /// <inheritdoc cref="Open(Func{HttpContext, string, ValueTask{object}})"/>
    public RequestDelegate Open(Func<HttpContext, string, object> answer) => Open((context, player) => ValueTask.FromResult(answer(context, player)));

    /// <summary>Who asks, or null for somebody who shows no good token. For pages that are open to everybody.</summary>
    public string? PlayerOf(HttpRequest request) => PlayerOf(TokenIn(request));

    /// <summary>Whose token this is, or null when it isn't one or has ended.</summary>
    private string? PlayerOf(string token)
    {
        if (token.Split('.') is not [var text, var signature] || TokenText.Read(text) is not { } content) return null;
        if (!CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(Sign(content)), Encoding.UTF8.GetBytes(signature))) return null;

        var parts = content.Split('.', 3);
        var (ends, number, player) = (long.Parse(parts[0], CultureInfo.InvariantCulture), int.Parse(parts[1], CultureInfo.InvariantCulture), parts[2]);
        return calendar.Now.ToUnixTimeSeconds() < ends && players.Read<Account>(player).Number == number ? player : null;
    }

    private static string TokenIn(HttpRequest request)
    {
        const string bearer = "Bearer ";
        var header = request.Headers.Authorization.ToString();
        return header.StartsWith(bearer, StringComparison.Ordinal) ? header[bearer.Length..] : request.Query["game_token"].ToString();
    }

    private string Sign(string content) =>
        Convert.ToHexStringLower(HMACSHA256.HashData(Encoding.UTF8.GetBytes($"{secret}/tokens/{_round}"), Encoding.UTF8.GetBytes(content)));
}

/// <summary>Who a player is to the websites.</summary>
internal sealed class Account
{
    public int Number { get; set; }

    /// <summary>Until when the player has paid for VIP, as the game has said at a login, in seconds since 1970.</summary>
    public long VipUntil { get; set; }
}
