using System.Collections;

namespace Velmora.Game.Identity.Inbox;

/// <summary>Fetches the player's messages, and reports which of them were seen.</summary>
public static class InboxClient
{
    private const int HTTP_TIMEOUT_SEC = 15;

    /// <summary>The last list that arrived in this run.</summary>
    public static InboxResponse? Cached { get; set; }

    private static string BASE_URL => $"https://{Settings.GameApiHost}/api/inbox";

    /// <summary>Hands the new list to <paramref name="onDone"/>, or null when none came.</summary>
    public static IEnumerator Fetch(Action<InboxResponse?>? onDone)
    {
        var userId = Server.ServerManager.GetUserID();
        var (timestamp, signature) = Signature.Now(userId);
        using var call = Http.Get(
            $"{BASE_URL}/list.php?user_id={Uri.EscapeDataString(userId)}&timestamp={timestamp}&signature={signature}&app_version={Uri.EscapeDataString(Device.AppVersion)}",
            HTTP_TIMEOUT_SEC);
        yield return call;

        var answer = ListIn(call);
        if (answer is not null) Cached = answer;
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
            using var call = Http.Post($"{BASE_URL}/read.php", JsonMapper.Write(request), timeout: HTTP_TIMEOUT_SEC);
            yield return call;
            if (call.Succeeded && IsConfirmed(call.Text)) Remember(request.items);
        }

        onDone?.Invoke();
    }

    public static void RecountUnread()
    {
        if (Cached is { items: { } items }) Cached.unread_count = items.Count(item => !item.is_read);
    }

    private static InboxResponse? ListIn(HttpCall call)
    {
        if (!call.Succeeded)
        {
            Log.Warning($"[Inbox] list failed: {call.Error}");
            return null;
        }

        try
        {
            return JsonMapper.Read<InboxResponse>(call.Text) is { ok: true } answer ? answer : null;
        }
        catch (FormatException exception)
        {
            Log.Warning($"[Inbox] list parse failed: {exception.Message}");
            return null;
        }
    }

    private static bool IsConfirmed(string body)
    {
        try
        {
            return JsonMapper.Read<ReadResponse>(body) is { ok: true };
        }
        catch (FormatException)
        {
            return false;
        }
    }

    private static void Remember(ReadItem[] seen)
    {
        // An answer that was edited meanwhile counts as new.
        foreach (var item in Cached?.items ?? [])
            item.is_read |= seen.Any(read => (read.id, read.kind, read.reply_revision) == (item.id, item.kind, item.reply_revision));
        RecountUnread();
    }
}
