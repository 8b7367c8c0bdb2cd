/*
 * Lists the configured stories, serves the page on which one is played and keeps a player's likes.
 * The configuration says which stories there are and how many likes they start with; a story's
 * folder gives its words and cover, and the player's own data holds the liked ids. Page and Toggle
 * look a story up by the same id that List uses to tell whether it is liked.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Velmora.Backend.Services.Sections;

/// <summary>The stories that are played on the website: which there are, the pages on which they are played, and which the player likes.</summary>
internal sealed class WebStoriesApi(Players players, Tokens tokens, Configuration configuration, Site site) : IService
{
    /// <summary>The folder of this name holds them.</summary>
    public const string Section = "stories";

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/vn/api/catalog.php", tokens.Open((context, player) => new { success = true, stories = List(player, ReaderLanguage.Of(context)) }));
        routes.MapGet("/vn/api/my_likes.php", tokens.Open((_, player) => new { success = true, story_ids = players.Read<WebStories>(player).Liked }));
        routes.MapPost("/vn/api/story_like.php", tokens.Open(Toggle));
        // An unknown id and a story without a folder both end in "not found", as only a folder has
        // passages to play.
        routes.MapGet("/vn/story.php", (HttpContext context, int id) => Stories.FirstOrDefault(story => Site.Id(story) == id)?["folder"] is { } folder
            ? Reply.Html(context, Page((string)folder!, id, ReaderLanguage.Of(context)))
            : Reply.NotFound(context));
    }

    private IEnumerable<JsonNode> Stories => site.Find(Section, configuration.Read("web_stories")["stories"]);

    private JsonNode[] List(string player, IReadOnlyList<string> languages)
    {
        var liked = players.Read<WebStories>(player).Liked;
        return Site.List(Stories, story =>
        {
            var folder = (string?)story["folder"];
            // Counted before the folder is looked at, so that stories without one get their likes
            // too. They keep the title and cover that the configuration gives them.
            story["likes_count"] = CountLikes(story, liked.Contains(Site.Id(story)));
            if (folder is null) return story;
            story["title"] = Read(folder, languages).Text["title"];
            story["cover_url"] = site.PicturePath(Section, folder);
            return story;
        });
    }

    private string Page(string folder, int id, IReadOnlyList<string> languages)
    {
        var (text, passages) = Read(folder, languages);
        // The language is the one of the text file that was read, which need not be the first that
        // the reader asked for.
        return site.Fill("story", JsonSerializer.Serialize(passages, JsonSerializerOptions.Web),
            ("language", text.Language), ("title", text["title"]), ("about", text.About), ("cover", site.PicturePath(Section, folder)), ("id", $"{id}"));
    }

    private WebStory Read(string folder, IReadOnlyList<string> languages) => WebStory.Read(site.Read(Section, folder, languages));

    private async ValueTask<object> Toggle(HttpContext context, string player)
    {
        var form = await context.Request.ReadFormAsync(context.RequestAborted);
        // The id has to belong to a configured story before anything is stored, so made-up ids
        // never get among the likes.
        if (form["action"] != "toggle" || !int.TryParse(form["story_id"], CultureInfo.InvariantCulture, out var id)
            || Stories.FirstOrDefault(story => Site.Id(story) == id) is not { } story) return new { success = false, error = "story" };

        // Gives the new state: Remove succeeds for a liked story and yields false, otherwise Add
        // yields true. With 12 likes in the configuration, a first call answers 13 and a second
        // one 12.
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
