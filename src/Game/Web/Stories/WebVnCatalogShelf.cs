/*
 * Shows the website's stories as a grid of cards under two filter rows. Load fetches the stories,
 * then the player's likes, and hands over to Arrange, which filters, sorts and redraws from the
 * fields that Load and Like also change. A tap on a filter only calls Arrange again, without a new
 * request. A tap on a heart runs Like, which updates the story object and its cards in place and
 * then adopts the website's answer.
 */
using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Web.Stories;

/// <summary>The stories that are played on the website: by age or likes, and by genre.</summary>
public sealed class WebVnCatalogShelf : SectionScreen
{
    private const string ByAge = "new";
    private const string ByLikes = "popular";
    private const int Columns = 3;

    private readonly FilterRow _orders = new();
    private readonly FilterRow _genres = new();
    private readonly Label _note = new() { Style = Styles.Body with { Color = Palette.Sand }, MinSize = 26 };
    private readonly CardGrid<WebVnStory> _cards;

    /// <summary>
    /// Ids of stories whose like is still on its way to the website; further taps on their hearts
    /// are ignored until the answer is there.
    /// </summary>
    private readonly HashSet<int> _beingLiked = [];
    private List<WebVnStory> _stories = [];
    private HashSet<int> _liked = [];
    private string _order = ByAge;

    /// <summary>Empty for all.</summary>
    private string _genre = "";

    private bool _isLoading;

    public WebVnCatalogShelf()
    {
        _cards = new(Scroll, Card) { Cell = WebStoryCard.SizeFor(CardWidth(Columns)), Columns = Columns };
        _orders.Tapped.Add(order => Arrange(order, _genre));
        _genres.Tapped.Add(genre => Arrange(_order, genre));
    }

    public override CatalogSection Section => CatalogSection.Web;

    /// <summary>
    /// Where a route for world sections exists, its switch for "web" decides alone; otherwise both
    /// the region and the game's language must be Russian.
    /// </summary>
    public override bool IsAllowedForPlayer =>
        ChatRouting.WorldSectionsRoute(out _) ? ChatRouting.WorldSectionEnabled("web") : AIChatWebView.IsRussianRegion() && LocalizController.IsRussian;

    /// <summary>The stories are asked for when the player wants to see them.</summary>
    public override bool IsAsked => false;

    protected override IEnumerable<SceneObject> Rows() =>
    [
        _orders.Build("Orders"),
        _genres.Build("Genres"),
        Note(_note),
        WideButton("Retry", new Label { Text = Localiz.G("SaveTryAgain"), Style = Styles.Number, MinSize = 24 }, () => StartRoutine(Load())),
        GridRow(_cards),
    ];

    protected override void OnEnabled()
    {
        // Stories once loaded are kept when the player returns; after a failure or an empty
        // answer, each enabling asks again.
        if (_stories.Count == 0) StartRoutine(Load());
    }

    private IEnumerator Load()
    {
        // Enabling the shelf and tapping Retry can both start this routine, so a second run ends
        // here.
        if (_isLoading) yield break;
        _isLoading = true;
        // Stays null unless the fetch hands over a list. That tells a failure, which offers Retry,
        // from an empty catalog, which doesn't.
        List<WebVnStory>? stories = null;
        try
        {
            ShowState(Localiz.G("WebVnLoading"), canRetry: false);
            yield return WebVnCatalog.Fetch(fetched => stories = fetched);
            _stories = stories ?? [];
            if (_stories.Count > 0) yield return WebVnCatalog.FetchMyLikes(liked => _liked = liked);
        }
        finally
        {
            _isLoading = false;
        }

        if (_stories.Count == 0)
        {
            ShowState(Localiz.G(stories is null ? "WebVnFailed" : "WebVnEmpty"), canRetry: stories is null);
            yield break;
        }

        ShowState("", canRetry: false);
        Arrange(_order, _genre);
    }

    private void ShowState(string note, bool canRetry)
    {
        _note.Text = note;
        Show("Note", note.Length > 0);
        Show("Retry", canRetry);
        Show("Orders", _stories.Count > 0);
        // The genres aren't known here; Arrange shows their row again, so it has to run after
        // this.
        Show("Genres", false);
    }

    private void Arrange(string order, string genre)
    {
        (_order, _genre) = (order, genre);
        _orders.Show([(ByAge, Localiz.G("WebVnSortNew")), (ByLikes, Localiz.G("WebVnSortPopular"))], order);
        // Taken from all stories and not from the chosen ones, or picking one genre would remove
        // the others from the row.
        var genres = _stories.Select(story => WebStoryGenres.GenreLabel(story.genre)).Where(name => name.Length > 0).Distinct().ToArray();
        _genres.Show([("", Localiz.G("WebVnGenreAll")), .. genres.Select(name => (name, name))], genre);

        // A single genre would leave nothing to choose.
        Show("Genres", genres.Length > 1);

        var chosen = _stories.Where(story => genre.Length == 0 || WebStoryGenres.GenreLabel(story.genre) == genre);
        // Dates are compared as text, so newest first holds only while the website writes them in
        // one sortable format. Stories without a date count as "" and come last; equal ones keep
        // the order in which they were fetched.
        _cards.Show(order == ByLikes
            ? [.. chosen.OrderByDescending(story => story.likes_count)]
            : [.. chosen.OrderByDescending(story => story.first_published_at ?? "", StringComparer.Ordinal)]);
    }

    private SceneObject Card(WebVnStory story, int slot) => WebStoryCard.Build(
        story, CardWidth(Columns), slot, _liked.Contains(story.id), onOpen: () => Open(story), onLike: () => CoroutineRunner.StartRoutine(Like(story)));

    private static void Open(WebVnStory story)
    {
        Log.Info($"[WebVnShelf] open web story id={story.id}");
        // The page gets its token when it opens.
        OpenPage(WebVnCatalog.StoryUrl(story.id, token: null), () => { });
    }

    /// <summary>
    /// The heart changes at once, and back again when the website doesn't agree. The player may be elsewhere by then.
    /// </summary>
    private IEnumerator Like(WebVnStory story)
    {
        if (!_beingLiked.Add(story.id)) yield break;
        var (wasLiked, before) = (_liked.Contains(story.id), story.likes_count);
        // With 5 likes and no heart yet, 6 is shown at once; without an answer the count returns
        // to the saved 5.
        ShowLikes(story, !wasLiked, before + (wasLiked ? -1 : 1));
        WebVnLikeResult? answer = null;
        yield return WebVnCatalog.ToggleLike(story.id, result => answer = result);
        _beingLiked.Remove(story.id);
        ShowLikes(story, answer?.liked ?? wasLiked, answer?.count ?? before);
        if (answer is null) Say(Localiz.G("WebVnLikeFailed"));
    }

    private void ShowLikes(WebVnStory story, bool isLiked, int count)
    {
        // Taking back a like from a count of 0 would give -1, which is shown as 0.
        story.likes_count = Math.Max(0, count);
        if (isLiked) _liked.Add(story.id);
        else _liked.Remove(story.id);
        // Cards are changed where they are, without sorting again, so under "popular" a card keeps
        // its place until the next Arrange.
        foreach (var card in _cards.Cards.Select(card => card.Need<WebStoryCard>()).Where(card => card.Story == story)) card.ShowLikes(isLiked);
    }
}
