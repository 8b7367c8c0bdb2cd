/*
 * Serves three endpoints for the stories on the website: the catalogue, the ids that a player
 * likes, and a switch for a single like. tokens.Open hands each handler the player. The stories
 * come from the configuration "web_stories", the likes from the player's WebStories record, and
 * CountLikes joins the two wherever a count is sent.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Velmora.Backend.Server;

namespace Velmora.Backend.Services;

/// <summary>The stories that are read on the website: which there are, and which the player likes.</summary>
internal sealed class WebStoriesApi(Players players, Tokens tokens, Configuration configuration) : IService
{
    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/vn/api/catalog.php", tokens.Open((_, player) => new { success = true, stories = List(player) }));
        routes.MapGet("/vn/api/my_likes.php", tokens.Open((_, player) => new { success = true, story_ids = players.Read<WebStories>(player).Liked }));
        routes.MapPost("/vn/api/story_like.php", tokens.Open(Toggle));
    }

    private JsonArray Stories => configuration.Read("web_stories")["stories"]!.AsArray();

    private JsonArray List(string player)
    {
        var liked = players.Read<WebStories>(player).Liked;
        var stories = Stories;
        foreach (var story in stories) story!["likes_count"] = CountLikes(story, liked.Contains((int)story["id"]!));
        return stories;
    }

    private async ValueTask<object> Toggle(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        // The order matters: id holds the number once TryParse has succeeded, and the lookup after
        // it keeps ids that no story has out of Liked.
        if (form["action"] != "toggle" || !int.TryParse(form["story_id"], CultureInfo.InvariantCulture, out var id)
            || Stories.FirstOrDefault(story => (int)story!["id"]! == id) is not { } story) return new { success = false, error = "story" };

        // Remove tells whether the id was there, so the result is the new state: a set with 7 in
        // it loses it and gives false, one without it gains it and gives true.
        var isLiked = players.Change(player, (WebStories stories) => stories.Liked.Remove(id) ? false : stories.Liked.Add(id));
        // A likes_count of 12 in the story is sent as 13 after liking and as 12 after taking it
        // back.
        return new { success = true, liked = isLiked, count = CountLikes(story, isLiked) };
    }

    /// <summary>Those of other readers stand in the configuration.</summary>
    private static int CountLikes(JsonNode story, bool isLiked) => ((int?)story["likes_count"] ?? 0) + (isLiked ? 1 : 0);
}

/// <summary>What the website knows of a reader.</summary>
internal sealed class WebStories
{
    public HashSet<int> Liked { get; init; } = [];
}
