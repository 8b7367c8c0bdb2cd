using System.Collections;

namespace Velmora.Game.Web;

/// <summary>
/// The stories that are read on the game's website. Series, books and payments take their website and their token from here too.
/// </summary>
public static partial class WebVnCatalog
{
    private const int Patience = 15;

    /// <summary>For requests to <see cref="SectionsHost"/>: gives them their token.</summary>
    public static GameLogin Login { get; } = new("[WebVnCatalog] auth", () => SectionsHost, WriteLogin, Patience);

    /// <summary>The website of the sections above the shelves, without a slash at the end.</summary>
    public static string SectionsHost => ChatRouting.WorldSectionsRoute(out var world) ? world : ChatRouting.RuChatUrl;

    /// <summary>Hands over the stories; null when the website can't be asked.</summary>
    public static IEnumerator Fetch(Action<List<WebVnStory>?>? onDone)
    {
        using var call = Ask("list", "catalog.php?action=list");
        yield return call;
        var answer = call.Read<WebVnListResponse>(problem: "[WebVnCatalog] parse error:");
        List<WebVnStory> stories = answer is { success: true, stories: { } listed } ? [.. listed.OfType<WebVnStory>()] : [];
        if (answer is not null && stories.Count == 0) Log.Info($"[WebVnCatalog] empty/disabled: {answer.note ?? answer.error ?? "?"}");
        onDone?.Invoke(answer is null ? null : stories);
    }

    /// <summary>Hands over the ids of the stories that the player likes; none when something fails.</summary>
    public static IEnumerator FetchMyLikes(Action<HashSet<int>>? onDone)
    {
        using var call = Ask("my_likes", "my_likes.php");
        yield return call;
        onDone?.Invoke(call.Read<WebVnMyLikesResponse>() is { success: true, story_ids: { } liked } ? [.. liked] : []);
    }

    /// <summary>Turns the player's like on or off, and hands over what the website then holds; null when something fails.</summary>
    public static IEnumerator ToggleLike(int storyId, Action<WebVnLikeResult?>? onDone)
    {
        using var call = Ask("like toggle", "story_like.php", [("action", "toggle"), ("story_id", storyId)]);
        yield return call;
        onDone?.Invoke(call.Read<WebVnLikeResult>(problem: "[WebVnCatalog] like parse:") is { success: true } answer ? answer : null);
    }

    /// <summary>The page of a story, for a view inside the game.</summary>
    /// <param name="token">Null for a reader whom the website doesn't know.</param>
    public static string StoryUrl(int storyId, string? token) =>
        FormattableString.Invariant($"{SectionsHost}/vn/story.php?id={storyId}&embedded=1&source=android")
        + (string.IsNullOrEmpty(token) ? "" : $"&game_token={Uri.EscapeDataString(token)}");

    private static ServerCall Ask(string what, string path, IReadOnlyList<(string Name, object? Value)>? form = null) =>
        new ServerRequest($"[WebVnCatalog] {what}", $"{SectionsHost}/vn/api/{path}", Patience) { GameToken = Login, Form = form }.Send();

    private static string? WriteLogin(string server, string player)
    {
        if (server != ChatRouting.RuChatUrl) return AIChatWebView.BuildSectionsAuthJson(server);
        var (timestamp, signature) = Signature.Now(player);
        return WireJson.Write(new WebVnAuthRequest
        {
            game_player_id = player,
            expected_user_id = WebAccountIdentity.ExpectedUserId(server, player),
            player_name = "Player",
            signature = signature,
            timestamp = timestamp,
            source = "android",
            sdk_player_id = Preferences.GetText("vez_player_id"),
        });
    }
}
