using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velmora.Backend.Services;

/// <summary>
/// The oldest of the servers: one address for everything, a form with a document in it, and answers like "a=1&amp;b=2". It knows
/// readers in Russia by name, and counts what they read.
/// </summary>
internal sealed class FirstServerApi(Players players) : IService
{
    public void Map(IEndpointRouteBuilder routes) => routes.MapPost("/api/index.php", Answer);

    private async Task Answer(HttpContext context)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        var message = JsonSerializer.Deserialize<Message>(form["data"].ToString()) ?? throw new BadHttpRequestException("There is no message.");
        var content = JsonNode.Parse(message.content)!.AsObject();
        await context.Response.WriteAsync(message.method switch
        {
            "login" => LogIn(message.user_id, content),
            "bonus" => HandOut(message.user_id),
            "statistics" => Count(message.user_id, content),
            "save" => "result=success",
            "leaderboard" => WriteBoard(message.user_id),
            _ => throw new BadHttpRequestException($"There is no method \"{message.method}\"."),
        }, context.RequestAborted);
    }

    private string LogIn(string player, JsonObject content) => players.Change(player, (OldReader reader) =>
    {
        if (reader.IsBanned) return "block";
        if ((string?)content["nickname"] is { Length: > 0 } name) reader.NickName = name;
        return $"meta={player}&nickname={Plain(reader.NickName)}";
    });

    /// <summary>Gives away what was put aside by telling of it.</summary>
    private string HandOut(string player)
    {
        if (players.Read<OldReader>(player) is { Hearts: 0, Coins: 0, Tickets: 0 }) return "diamonds=0";
        return players.Change(player, (OldReader reader) =>
        {
            var answer = string.Create(CultureInfo.InvariantCulture, $"diamonds={reader.Hearts}&ruby={reader.Coins}&energy={reader.Tickets}");
            (reader.Hearts, reader.Coins, reader.Tickets) = (0, 0, 0);
            return answer;
        });
    }

    private string Count(string player, JsonObject content)
    {
        players.Change(player, (OldReader reader) =>
        {
            var book = (string?)content["book_name"] ?? "";
            var isFirst = (string?)content["first"] == "1";
            // The game tells all that it knows at its start, and later what has come since.
            var read = isFirst ? new OldReader.Reading() : reader.Books.GetValueOrDefault(book) ?? new OldReader.Reading();
            reader.Books[book] = new OldReader.Reading
            {
                Chapters = read.Chapters + Number("chapters"),
                Finished = read.Finished + Number("books"),
                Dates = read.Dates + Number("dates"),
                Cards = read.Cards + Number("cards"),
            };
        });
        return "";

        int Number(string name) => int.Parse((string?)content[name] ?? "0", CultureInfo.InvariantCulture);
    }

    /// <summary>On the player's own machine there is nobody else.</summary>
    private string WriteBoard(string player)
    {
        var reader = players.Read<OldReader>(player);
        var books = reader.Books.Values;
        return string.Create(CultureInfo.InvariantCulture,
            $"num1={player}&nickname1={Plain(reader.NickName)}&pr1=0&ch1={books.Sum(book => book.Chapters)}&b1={books.Sum(book => book.Finished)}&d1={books.Sum(book => book.Dates)}&c1={books.Select(book => book.Cards).DefaultIfEmpty().Max()}&p1=0");
    }

    /// <summary>Values are taken as they stand, so they can't hold what separates them.</summary>
    private static string Plain(string text) => text.Replace("&", " ");

    private sealed record Message(string method, string user_id, string content);
}

/// <summary>
/// A reader as the first server knows them. What a person writes here as hearts, coins or tickets is handed out at the next start
/// of a game in Russia.
/// </summary>
internal sealed class OldReader
{
    public string NickName { get; set; } = "";
    public bool IsBanned { get; set; }
    public int Hearts { get; set; }
    public int Coins { get; set; }
    public int Tickets { get; set; }
    public Dictionary<string, Reading> Books { get; init; } = [];

    internal sealed class Reading
    {
        public int Chapters { get; init; }
        public int Finished { get; init; }
        public int Dates { get; init; }
        public int Cards { get; init; }
    }
}
