using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velmora.Backend.Services.Sections;

/// <summary>The stories that are played on the website: which there are, the pages on which they are played, and which the player likes.</summary>
internal sealed class WebStoriesApi(Players players, Tokens tokens, Configuration configuration, Site site) : IService
{
    private const string Section = "stories";

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/vn/api/catalog.php", tokens.Open((context, player) => new { success = true, stories = List(player, ReaderLanguage.Of(context)) }));
        routes.MapGet("/vn/api/my_likes.php", tokens.Open((_, player) => new { success = true, story_ids = players.Read<WebStories>(player).Liked }));
        routes.MapPost("/vn/api/story_like.php", tokens.Open(Toggle));
        routes.MapGet("/vn/story.php", (HttpContext context, int id) => Stories.FirstOrDefault(story => (int)story!["id"]! == id)?["folder"] is { } folder
            ? Reply.Html(context, Page((string)folder!, id, ReaderLanguage.Of(context)))
            : Reply.NotFound(context));
    }

    private JsonArray Stories => configuration.Read("web_stories")["stories"]!.AsArray();

    private JsonArray List(string player, IReadOnlyList<string> languages)
    {
        var liked = players.Read<WebStories>(player).Liked;
        var stories = Stories;
        foreach (var story in stories)
        {
            story!["likes_count"] = CountLikes(story, liked.Contains((int)story["id"]!));
            if ((string?)story["folder"] is not { } folder) continue;
            story["title"] = site.Read(Section, folder, languages)["title"];
            story["cover_url"] = site.PicturePath(Section, folder);
        }

        return stories;
    }

    private string Page(string folder, int id, IReadOnlyList<string> languages)
    {
        var text = site.Read(Section, folder, languages);
        return site.Fill("story", JsonSerializer.Serialize(text.Body),
            ("language", text.Language), ("title", text["title"]), ("about", text["about"]), ("cover", site.PicturePath(Section, folder)), ("id", $"{id}"));
    }

    private async ValueTask<object> Toggle(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        if (form["action"] != "toggle" || !int.TryParse(form["story_id"], CultureInfo.InvariantCulture, out var id)
            || Stories.FirstOrDefault(story => (int)story!["id"]! == id) is not { } story) return new { success = false, error = "story" };

        var isLiked = players.Change(player, (WebStories stories) => stories.Liked.Remove(id) ? false : stories.Liked.Add(id));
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
