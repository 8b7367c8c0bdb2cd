/*
 * Takes messages from players and shows them an inbox of replies and news. Each request carries a
 * user id and a signature, which is checked before the player's mailbox is read or changed. A
 * message goes into the mailbox, and List builds the inbox from the letters there and the news in
 * the configuration. What MarkRead adds to the seen keys decides on the next List which items
 * count as read.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using System.Text.RegularExpressions;
using Velmora.Backend.Services.Sections;

namespace Velmora.Backend.Services;

/// <summary>Messages between the player and the team: problems go out, news and answers come in.</summary>
internal sealed partial class SupportApi(Players players, RequestSignature signature, Configuration configuration) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapPost("/api/feedback/submit.php", TakeMessage);
        routes.MapGet("/api/inbox/list.php", List);
        routes.MapPost("/api/inbox/read.php", MarkRead);
    }

    private async Task TakeMessage(HttpContext context)
    {
        var message = await RequestBody.Read<Message>(context);
        if (!IsSigned(message.user_id, message.timestamp, message.signature)) await Refuse(context);
        else
        {
            // A request without a text is still added, as an empty message.
            players.Change(message.user_id!, (Mailbox mailbox) => mailbox.Add(message.message ?? ""));
            await Reply.Json(context, new { ok = true });
        }
    }

    private Task List(HttpContext context)
    {
        var player = context.Request.Query["user_id"].ToString();
        if (player.Length == 0 || !signature.IsGood(player, context.Request.Query)) return Refuse(context);

        var texts = configuration.Read("inbox");
        var mailbox = players.Read<Mailbox>(player);
        var languages = ReaderLanguage.Of(context);
        // Replies come before all news, the letter added last at the top. Each reply has the same
        // configured title and body; only its id, day and original text come from the letter.
        InboxItem[] items =
        [
            .. mailbox.Letters.AsEnumerable().Reverse().Select(letter =>
                Item(mailbox, languages, "reply", letter.Id, texts["reply"]!, letter.Written, letter.Text)),
            .. Site.List(texts["news"]!.AsArray().OfType<JsonNode>(), news =>
                Item(mailbox, languages, "news", (long)news["id"]!, news, DateTime.Parse((string)news["created_at"]!, CultureInfo.InvariantCulture), null)),
        ];
        // Counts unread replies and news together, over the same items that are sent.
        return Reply.Json(context, new { ok = true, unread_count = items.Count(item => !item.is_read), items });
    }

    private async Task MarkRead(HttpContext context)
    {
        var read = await RequestBody.Read<Seen>(context);
        if (!IsSigned(read.user_id, read.timestamp, read.signature)) await Refuse(context);
        else
        {
            // The keys are united with those already seen, so marking an item twice changes
            // nothing, and a missing list of items marks nothing.
            players.Change(read.user_id!, (Mailbox mailbox) => mailbox.Seen.UnionWith((read.items ?? []).Select(item => KeyOf(item.kind, item.id))));
            await Reply.Json(context, new { ok = true });
        }
    }

    /// <summary>
    /// The day is written in the style of the reader's first language, while title and body are
    /// chosen from the whole list of languages.
    /// </summary>
    private static InboxItem Item(Mailbox mailbox, IReadOnlyList<string> languages, string kind, long id, JsonNode texts, DateTime written, string? original) => new(
        kind,
        id,
        title: (string?)texts["title"]!.In(languages),
        body: (string?)texts["body"]!.In(languages),
        orig: original,
        created_at: Day(written, CultureInfo.GetCultureInfo(languages[0])),
        is_read: mailbox.Seen.Contains(KeyOf(kind, id)),
        reply_revision: kind == "reply" ? "1" : null);

    /// <summary>As in "December 24, 2026": what each language calls a long date, without the weekday.</summary>
    private static string Day(DateTime day, CultureInfo culture) => day.ToString(Weekday().Replace(culture.DateTimeFormat.LongDatePattern, ""), culture);

    /// <summary>
    /// An empty player is turned down before the signature is looked at; the callers rely on this
    /// when they use the id as not null.
    /// </summary>
    private bool IsSigned(string? player, long timestamp, string? signed) => !string.IsNullOrEmpty(player) && signature.IsGood(player, timestamp, signed);

    /// <summary>
    /// The kind is part of the key because a reply and a news item can have the same number:
    /// "reply/3" and "news/3" are read separately. List and MarkRead must both build keys here, or
    /// read items would show as unread.
    /// </summary>
    private static string KeyOf(string? kind, long id) => string.Create(CultureInfo.InvariantCulture, $"{kind}/{id}");

    private static Task Refuse(HttpContext context) => Reply.Refuse(context, StatusCodes.Status403Forbidden, "signature");

    /// <summary>
    /// Takes the comma and blanks beside the weekday with it: "dddd, MMMM d, yyyy" becomes "MMMM d,
    /// yyyy".
    /// </summary>
    [GeneratedRegex(",? ?dddd,? ?")]
    private static partial Regex Weekday();

    private sealed record InboxItem(
        string kind, long id, string? title, string? body, string? orig, string? created_at, bool is_read, string? reply_revision);

    private sealed record Message(string? user_id, string? message, long timestamp, string? signature);

    private sealed record Seen(string? user_id, SeenItem[]? items, long timestamp, string? signature);

    private sealed record SeenItem(string? kind, long id);
}
