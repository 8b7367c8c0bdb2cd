using System.Text.Json.Nodes;
using System.Web;

namespace Velmora.Playing;

/// <summary>What the scripts of the chat's page do.</summary>
internal static class ChatPage
{
    public static JsonNode Ask(TestGame game, StageBrowser browser, string path) => Send(game, browser, new HttpRequestMessage(HttpMethod.Get, path));

    /// <param name="person">As in "harbor/Maud".</param>
    /// <param name="choice">What is tapped, by its key; empty for what is typed.</param>
    public static JsonNode Say(TestGame game, StageBrowser browser, string person, string text, string choice = "") => Send(
        game, browser, new HttpRequestMessage(HttpMethod.Post, $"tvlane/talk/{person}") { Content = new FormUrlEncodedContent([new("text", text), new("choice", choice)]) });

    private static JsonNode Send(TestGame game, StageBrowser browser, HttpRequestMessage request)
    {
        using var http = new HttpClient { BaseAddress = game.Server.Address };
        request.Headers.Authorization = new("Bearer", HttpUtility.ParseQueryString(new Uri(browser.Address).Query)["game_token"]);
        using var answer = http.Send(request);
        return JsonNode.Parse(answer.Content.ReadAsStream())!;
    }
}
