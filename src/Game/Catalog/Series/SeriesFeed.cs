/*
 * Keeps one shared SectionFeed for the series, so that the tab's check and the screen use the same
 * answer and wait for the same running request. An answer without success counts as a refusal: it
 * comes out as null and doesn't replace the cached one.
 */
using System.Collections;

namespace Velmora.Game.Catalog.Series;

/// <summary>The series on the website.</summary>
public static class SeriesFeed
{
    private const string FEED_PATH = "/tvlane/api/game_series_feed.php";
    private const int Timeout = 15;

    private static readonly SectionFeed<SeriesFeedResponse> Feed = new("[SeriesFeed]", Ask, answer => answer.success);

    /// <inheritdoc cref="SectionFeed{T}.Cached"/>
    public static SeriesFeedResponse? Cached => Feed.Cached;

    public static bool IsFresh => Feed.IsFresh;

    /// <inheritdoc cref="SectionFeed{T}.Fetch"/>
    public static IEnumerator Fetch(Action<SeriesFeedResponse?> onDone, bool force = false) => Feed.Fetch(onDone, force);

    /// <inheritdoc cref="SectionFeed{T}.Invalidate"/>
    public static void Invalidate() => Feed.Invalidate();

    /// <summary>The website's name for the game's language.</summary>
    public static string LangCode() => LocalizController.CurrentLanguageTag is "pt" ? "pt-BR" : LocalizController.CurrentLanguageTag;

    /// <summary>
    /// Runs anew for each request, so that the login and language are those of the moment of
    /// asking.
    /// </summary>
    private static ServerRequest Ask() => new("[SeriesFeed]", WebVnCatalog.SectionsHost + FEED_PATH, Timeout)
    {
        GameToken = WebVnCatalog.Login,
        Query = [("lang", LangCode())],
    };
}
