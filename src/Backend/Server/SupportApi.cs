/*
 * Takes players' messages into the mailbox, lists the answers and news for a player, and notes
 * what has been read. The three handlers check the signature before they touch the mailbox, and
 * answer 403 if it doesn't fit. Nobody writes the replies one by one: List pairs the letters found
 * in the mailbox with the same configured text. MarkRead and List meet in the keys of KeyOf, by
 * which the mailbox remembers what has been seen.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;

namespace Velmora.Backend.Server;

/// <summary>Messages between the player and the team: problems go out, news and answers come in.</summary>
internal sealed class SupportApi(Mailbox mailbox, RequestSignature signature, Configuration configuration)
{
    public void Map(WebApplication app)
    {
        app.MapPost("/api/feedback/submit.php", TakeMessage);
        app.MapGet("/api/inbox/list.php", List);
        app.MapPost("/api/inbox/read.php", MarkRead);
    }

    private async Task TakeMessage(HttpContext context)
    {
        var body = await BodyOf(context);
        var userId = (string?)body["user_id"] ?? "";
        if (!IsSigned(body, userId)) await Refuse(context);
        else
        {
            mailbox.Add(userId, (string?)body["message"] ?? "");
            await Reply.Json(context, new { ok = true });
        }
    }

    private Task List(HttpContext context)
    {
        var query = context.Request.Query;
        var userId = query["user_id"].ToString();
        if (!signature.IsGood(userId, query["timestamp"], query["signature"])) return Refuse(context);

        var texts = configuration.ReadInbox();
        var answer = texts["reply"]!;
        // The letters come first, then the news. A reply carries the player's own text and its
        // time along; news has no such text. The array is built once, so the unread count and the
        // list sent with it agree.
        InboxItem[] items =
        [
            .. mailbox.Written(userId).Select(letter => Item(userId, "reply", letter.Id, answer, letter.Written.ToString("yyyy-MM-dd HH:mm", CultureInfo.InvariantCulture), letter.Text)),
            .. texts["news"]!.AsArray().Select(news => Item(userId, "news", (long)news!["id"]!, news, (string?)news["created_at"], null)),
        ];
        return Reply.Json(context, new { ok = true, unread_count = items.Count(item => !item.is_read), items });
    }

    private async Task MarkRead(HttpContext context)
    {
        var body = await BodyOf(context);
        var userId = (string?)body["user_id"] ?? "";
        if (!IsSigned(body, userId)) await Refuse(context);
        else
        {
            // These keys must be built just as Item builds them, or a message would stay unread
            // after the player has opened it.
            mailbox.MarkSeen(userId, body["items"]!.AsArray().Select(item => KeyOf((string)item!["kind"]!, (long)item["id"]!)));
            await Reply.Json(context, new { ok = true });
        }
    }

    private InboxItem Item(string userId, string kind, long id, JsonNode texts, string? written, string? original) => new(
        kind,
        id,
        title: InCountry(texts["title"]!),
        body: InCountry(texts["body"]!),
        orig: original,
        created_at: written,
        is_read: mailbox.HasSeen(userId, KeyOf(kind, id)),
        reply_revision: kind == "reply" ? "1" : null);

    private bool IsSigned(JsonNode body, string userId) => signature.IsGood(userId, body["timestamp"]?.ToString(), (string?)body["signature"]);

    /// <summary>
    /// A letter and a piece of news may share a number, so the kind stands before it: "reply/7"
    /// isn't "news/7". Marks made under another form of key would no longer match.
    /// </summary>
    private static string KeyOf(string kind, long id) => string.Create(CultureInfo.InvariantCulture, $"{kind}/{id}");

    /// <summary>
    /// The region of the server's computer decides, not the player's: "ru" for RU, "en" for the
    /// rest. A text missing in that language gives null.
    /// </summary>
    private static string? InCountry(JsonNode texts) => (string?)texts[RegionInfo.CurrentRegion.TwoLetterISORegionName == "RU" ? "ru" : "en"];

    /// <summary>
    /// Null comes from a body that holds just the JSON word null. One without any bytes already
    /// fails in the parser, with a JsonException.
    /// </summary>
    private static async Task<JsonNode> BodyOf(HttpContext context) =>
        await JsonNode.ParseAsync(context.Request.Body, cancellationToken: context.RequestAborted) ?? throw new BadHttpRequestException("An empty body.");

    /// <summary>
    /// The status has to be set before the answer is written, as it goes out ahead of the body.
    /// </summary>
    private static Task Refuse(HttpContext context)
    {
        context.Response.StatusCode = StatusCodes.Status403Forbidden;
        return Reply.Json(context, new { ok = false, error = "signature" });
    }

    private sealed record InboxItem(
        string kind, long id, string? title, string? body, string? orig, string? created_at, bool is_read, string? reply_revision);
}
