/*
 * Lists the series for the game, takes reports of how much was watched, and builds the page that
 * plays one. The works come from the configuration "series" through Site.Find, and progress is
 * kept in the player's Watched under the series' id. ScriptOf decides what is played: an evening
 * when the text has a scene, episodes otherwise. Feed calls it only to test each entry, while Page
 * writes its result into the page.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Velmora.Engine;

namespace Velmora.Backend.Services.Sections;

/// <summary>Short series with the people of the books, and long quiet evenings at their places.</summary>
internal sealed class SeriesApi(Players players, Tokens tokens, Configuration configuration, Site site) : IService
{
    /// <summary>The folder of this name holds them.</summary>
    public const string Section = "series";

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/tvlane/api/game_series_feed.php", tokens.Open(Feed));
        routes.MapPost("/tvlane/api/series_progress.php", tokens.Open(async (context, player) =>
        {
            var place = await RequestBody.Read<Place>(context);
            if (!Series.Any(series => Site.Id(series) == place.id)) return new { ok = false, error = "series" };
            // Page relies on this range, where exactly 1 means seen to the end. A later, lower
            // report replaces a higher one.
            players.Change(player, (Watched watched) => { watched.Series[place.id] = Math.Clamp(place.progress, 0, 1); });
            return (object)new { ok = true };
        }));
        routes.MapGet("/tvlane/watch.php", (HttpContext context, int id) => Series.FirstOrDefault(series => Site.Id(series) == id) is { } series
            ? Reply.Html(context, Page(context, series))
            : Reply.NotFound(context));
    }

    /// <summary>
    /// In the order of the configuration. Site.Find logs and leaves out entries without an id of
    /// their own or without a folder, so progress reports and page requests for them are turned
    /// away as well.
    /// </summary>
    private IEnumerable<JsonNode> Series => site.Find(Section, configuration.Read("series")["series"]);

    private object Feed(HttpContext context, string player)
    {
        var languages = ReaderLanguage.Of(context);
        var watched = players.Read<Watched>(player).Series;
        // Escaped once for all addresses in the feed, since it goes into their query.
        var token = Uri.EscapeDataString(context.Request.Query["game_token"].ToString());
        return new
        {
            success = true,
            enabled = true,
            filters = configuration.Read("series")["kinds"]!.AsObject().Select(kind => new { id = kind.Key, label = (string)kind.Value!.In(languages)! }),
            items = Site.List(Series, series =>
            {
                // A text or script that can't be read throws in here, and Site.List then leaves
                // out this series alone.
                var text = site.Read(Section, (string)series["folder"]!, languages);
                // What can't be played isn't offered.
                _ = ScriptOf(text);
                var released = (string)series["released"]!;
                return new
                {
                    id = Site.Id(series),
                    kind = (string)series["kind"]!,
                    title = text["title"],
                    poster_url = Poster(series, text),
                    aspect = (string?)series["aspect"] ?? "",
                    progress = watched.GetValueOrDefault(Site.Id(series)),
                    access = "free",
                    open_url = $"https://{context.Request.Host}/tvlane/watch.php?id={Site.Id(series)}&game_token={token}",
                    released_at = released,
                    is_new = site.IsNew(released),
                };
            }),
        };
    }

    private string Page(HttpContext context, JsonNode series)
    {
        var text = site.Read(Section, (string)series["folder"]!, ReaderLanguage.Of(context));
        // Whoever has seen the end begins anew.
        var start = tokens.PlayerOf(context.Request) is { } player && players.Read<Watched>(player).Series.GetValueOrDefault(Site.Id(series)) is var seen and < 1 ? seen : 0;
        // The template follows the same test of scene as ScriptOf, so page and script fit
        // together. JsonSerializerOptions.Web writes People as people. Whoever stopped at 0.6
        // starts at 0.6; a saved 1 or an unknown player starts at 0.
        return site.Fill(text["scene"].Length > 0 ? "evening" : "series", JsonSerializer.Serialize(ScriptOf(text), JsonSerializerOptions.Web),
            ("language", text.Language), ("title", text["title"]), ("about", text.About), ("cover", Poster(series, text)), ("id", $"{Site.Id(series)}"), ("start", start.ToString(CultureInfo.InvariantCulture)));
    }

    /// <summary>What the page plays.</summary>
    private static object ScriptOf(SiteText text)
    {
        if (text["scene"].Length > 0) return new { scene = text["scene"], effect = text["effect"] };
        var series = WebSeries.Read(text);
        // Slips are logged, not thrown, so they don't keep a series out of the feed or off its
        // page.
        foreach (var slip in series.Slips) Log.Error($"{slip}");
        return new { series.People, series.Episodes };
    }

    /// <summary>An evening shows the place where it is spent.</summary>
    private string Poster(JsonNode series, SiteText text) =>
        text["scene"].Split(' ', '/') is [var book, var place, ..] ? $"/art/{book}/locations/{place}.webp" : site.PicturePath(Section, (string)series["folder"]!);

    private sealed record Place(int id, float progress);
}

/// <summary>What the website knows of a viewer.</summary>
internal sealed class Watched
{
    /// <summary>How much of each series, 0 to 1.</summary>
    public Dictionary<int, float> Series { get; init; } = [];
}
