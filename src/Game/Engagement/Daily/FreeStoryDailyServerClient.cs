/*
 * Wraps the server's calls as coroutines that hand the parsed reply, or null, to a callback.
 * GetToday sends its values in the query, while the others send a JSON body through Post. All of
 * them use the same login and time limit. The caller must run the returned enumerator, except with
 * PostCancel, which starts itself.
 */
using System.Collections;

namespace Velmora.Game.Engagement.Daily;

/// <summary>Speaks with the server that gives the free chapters and keeps the streak.</summary>
public static partial class FreeStoryDailyServerClient
{
    private const int HTTP_TIMEOUT_SEC = 10;
    private const double TokenLifetime = 3000;

    /// <summary>
    /// The address is passed as a function, so it is looked up when the login needs it and not when
    /// this class is first used.
    /// </summary>
    private static readonly GameLogin Login = new("[FreeStoryDaily] game_auth", () => BASE_URL, (server, player) => GameLogin.Introduce(server, player, "ru"), HTTP_TIMEOUT_SEC, TokenLifetime);

    private static string BASE_URL => $"https://{Settings.GameApiHost}";

    /// <summary>The player's id there; null for players whom the free story doesn't know.</summary>
    public static string? GamePlayerId => AIChatWebView.GetGamePlayerId(BASE_URL) is { } id && id.StartsWith("vm_", StringComparison.Ordinal) ? id : null;

    /// <summary>
    /// An iterator: the ids and the reading progress are gathered when the coroutine first runs,
    /// not when this is called.
    /// </summary>
    public static IEnumerator GetToday(Action<FreeStoryTodayResponse?> onResult)
    {
        // A stored id goes before the device's. It is sent as legacy_id only if it differs from
        // GamePlayerId.
        var legacy = Preferences.GetText("vez_player_id") is { Length: > 0 } known ? known : Device.Id;
        using var call = new ServerRequest("[FreeStoryDaily] GetToday", BASE_URL + "/api/free_story/today.php", HTTP_TIMEOUT_SEC)
        {
            Bearer = Login,
            Query =
            [
                ("binver", Device.AppVersion),
                ("platform", PlatformProfile.Name),
                ("completed", FreeStoryBooks.Completed()),
                ("legacy_id", legacy == GamePlayerId ? null : legacy),
                ("next", FreeStoryBooks.Next()),
                ("finished_on", FreeStoryBooks.FinishedOn()),
            ],
        }.Send();
        yield return call;
        // Must stay after the yield, when the request has ended, and before the method ends, when
        // the request is disposed of.
        onResult(call.Read<FreeStoryTodayResponse>());
    }

    /// <param name="pick">The chapter that the player chose instead of today's, or null.</param>
    public static IEnumerator PostStart(string clientUuid, string? pick, Action<FreeStoryStartResponse?> onResult)
    {
        // Filled at the call itself, since this method isn't an iterator; only the sending waits
        // for the coroutine.
        var body = new Dictionary<string, object?>
        {
            ["client_uuid"] = clientUuid,
            ["client_session_id"] = NewSession(),
            ["binver"] = Device.AppVersion,
            ["platform"] = PlatformProfile.Name,
            ["completed"] = FreeStoryBooks.Completed(),
            ["next"] = FreeStoryBooks.Next(),
        };
        // Without a pick the key is left out rather than sent as null.
        if (!string.IsNullOrEmpty(pick)) body["pick"] = pick;
        return Post("start", body, onResult);
    }

    /// <summary>
    /// Sends both numbers, because a chapter whose start failed has no grant id and is known by its
    /// uuid alone. The time of completion comes from the record, so a late report keeps it.
    /// </summary>
    public static IEnumerator PostComplete(PendingCompletion chapter, Action<FreeStoryCompleteResponse?> onResult) => Post("complete", new Dictionary<string, object?>
    {
        ["grant_id"] = chapter.grantId,
        ["client_uuid"] = chapter.uuid,
        ["hearts_skipped"] = chapter.heartsSkipped,
        ["tickets_skipped"] = chapter.ticketsSkipped,
        ["client_session_id"] = NewSession(),
        ["completed_unix"] = chapter.completedUnix,
        ["completed_on"] = chapter.completedOn,
    }, onResult);

    /// <summary>Tells that a reward has been credited. Should that get lost, the server asks again next time.</summary>
    public static IEnumerator PostAck(int tier, string? clientUuid) =>
        Post<FreeStoryAckResponse>("ack_reward", new Dictionary<string, object?> { ["tier"] = tier, ["client_uuid"] = clientUuid ?? "" }, _ => { });

    /// <summary>
    /// Nobody waits for the answer, and a failure isn't passed back to the caller.
    /// </summary>
    public static void PostCancel(long grantId, string reason) => CoroutineRunner.StartRoutine(Post<FreeStoryAckResponse>(
        "cancel_grant", new Dictionary<string, object?> { ["grant_id"] = grantId, ["reason"] = reason }, _ => { }));

    /// <summary>
    /// The action names both the log entry and the script: "start" calls start.php. TReply must be
    /// a class so that null can stand for a missing reply.
    /// </summary>
    private static IEnumerator Post<TReply>(string action, Dictionary<string, object?> body, Action<TReply?> onResult) where TReply : class
    {
        using var call = new ServerRequest($"[FreeStoryDaily] {action}", $"{BASE_URL}/api/free_story/{action}.php", HTTP_TIMEOUT_SEC)
        {
            Bearer = Login,
            Json = JsonMapper.Write(body),
        }.Send();
        yield return call;
        onResult(call.Read<TReply>());
    }

    /// <summary>
    /// The eight hex digits before a GUID's first hyphen, drawn anew for each call.
    /// </summary>
    private static string NewSession() => Guid.NewGuid().ToString()[..8];
}
