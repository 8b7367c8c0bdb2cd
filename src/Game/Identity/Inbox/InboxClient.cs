using System.Collections;

namespace Velmora.Game.Identity.Inbox;

/// <summary>Fetches the player's messages, and reports which of them were seen.</summary>
public static class InboxClient
{
    private const int Patience = 15;

    /// <summary>The last list that arrived in this run.</summary>
    public static InboxResponse? Cached => ThisPlayer.Now.Letters;

    private static string Address => $"{Settings.GameApiHost}/api/inbox";

    /// <summary>Hands the new list to <paramref name="onDone"/>, or null when none came.</summary>
    public static IEnumerator Fetch(Action<InboxResponse?>? onDone)
    {
        var (player, userId) = (ThisPlayer.Now, Server.ServerManager.GetUserID());
        var (timestamp, signature) = Signature.Now(userId);
        using var call = new ServerRequest("[Inbox] list", $"{Address}/list.php", Patience)
        {
            Query = [("user_id", userId), ("timestamp", timestamp), ("signature", signature), ("app_version", Device.AppVersion)],
        }.Send();
        yield return call;

        var answer = call.Read<InboxResponse>() is { ok: true } list ? list : null;
        if (answer is not null) player.Letters = answer;
        onDone?.Invoke(answer);
    }

    /// <summary>Calls <paramref name="onDone"/> at the end, whatever the outcome.</summary>
    public static IEnumerator MarkRead(IReadOnlyList<InboxItem>? items, Action? onDone)
    {
        var userId = Server.ServerManager.GetUserID();
        if (items is { Count: > 0 })
        {
            var (timestamp, signature) = Signature.Now(userId);
            var request = new ReadRequest
            {
                user_id = userId,
                timestamp = timestamp,
                signature = signature,
                items = [.. items.Select(item => new ReadItem { kind = item.kind, id = item.id, reply_revision = item.reply_revision })],
            };
            using var call = new ServerRequest("[Inbox] read", $"{Address}/read.php", Patience) { Json = JsonMapper.Write(request) }.Send();
            yield return call;
            if (call.Read<ReadResponse>() is { ok: true }) Remember(request.items);
        }

        onDone?.Invoke();
    }

    public static void RecountUnread()
    {
        if (Cached is { items: { } items }) Cached.unread_count = items.Count(item => !item.is_read);
    }

    private static void Remember(ReadItem[] seen)
    {
        // An answer that was edited meanwhile counts as new.
        foreach (var item in Cached?.items ?? [])
            item.is_read |= seen.Any(read => (read.id, read.kind, read.reply_revision) == (item.id, item.kind, item.reply_revision));
        RecountUnread();
    }
}
