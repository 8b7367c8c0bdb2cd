/*
 * Shows the website's series as a grid of cards, filtered by kind. On enabling, the cached answer
 * is drawn at once and a stale one is asked for again; both ways end in Show, which settles the
 * kinds and the visible rows and leaves the grid to ShowCards. A tap on a filter runs only
 * ShowCards on the feed already held. Closing a page opened from here makes the answer stale, so
 * that progress and locks are read anew.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Series;

/// <summary>Short series, one kind at a time.</summary>
public sealed class SeriesCatalogScreen : SectionScreen
{
    private readonly FilterRow _kinds = new();
    private readonly Label _note = new() { Text = Localiz.G("SeriesEmpty"), Style = Styles.Body with { Color = Palette.Sand }, MinSize = 26 };
    private readonly CardGrid<SeriesFeedItem> _cards;

    private SeriesFeedResponse? _feed;
    private string _kind = "series";

    public SeriesCatalogScreen()
    {
        _cards = new(Scroll, Card) { Cell = Vector2.One, Columns = 1 };
        _kinds.Tapped.Add(SetKind);
    }

    public override CatalogSection Section => CatalogSection.Series;

    public override bool IsAllowedForPlayer => ChatRouting.WorldSectionsRoute(out _) ? ChatRouting.WorldSectionEnabled("series") : AIChatWebView.IsRussianRegion();

    public override bool HasContent => SeriesFeed.Cached is { HasContent: true };

    /// <summary>
    /// Compared ordinally, as HasNews does. Without items Max gives null, which becomes the empty
    /// text: no news, and nothing for MarkSeen to store.
    /// </summary>
    protected override string Newest => SeriesFeed.Cached?.items.Select(item => item.released_at).Max(StringComparer.Ordinal) ?? "";

    protected override string SeenKey => "series_seen_released_at";

    public override IEnumerator Ask() => SeriesFeed.Fetch(_ => { });

    /// <summary>
    /// Show finds rows by these names, so a name changed here must change there too. The button
    /// reads the feed when tapped, not when built, and so opens the address of the latest answer.
    /// </summary>
    protected override IEnumerable<SceneObject> Rows() =>
    [
        _kinds.Build("Filters"),
        Note(_note),
        GridRow(_cards),
        WideButton("AllButton", new Label { Text = Localiz.G("SeriesAll"), Style = Styles.Number, MinSize = 24 }, () => Open(_feed?.all_url, "all", "all", "open")),
    ];

    protected override void OnEnabled()
    {
        // Compares references: the answer already on screen isn't drawn again, which spares
        // rebuilding the cards on each return to the tab.
        if (SeriesFeed.Cached is { } known && known != _feed) Show(known);
        if (!SeriesFeed.IsFresh) StartRoutine(Refresh());
    }

    /// <summary>Height of a poster for its width.</summary>
    private static float Shape(string aspect) => aspect switch { "16:9" => 9 / 16f, "9:16" => 16 / 9f, "1:1" => 1, _ => 1.375f };

    private IEnumerator Refresh()
    {
        SeriesFeedResponse? feed = null;
        yield return SeriesFeed.Fetch(found => feed = found, force: true);
        // A failed request leaves the list that is on screen. Only when nothing has been shown yet
        // does null go through, to bring up the note.
        if (feed is not null || _feed is null) Show(feed);
    }

    private void Show(SeriesFeedResponse? feed)
    {
        _feed = feed;
        var items = feed is { HasContent: true } ? feed.items : [];
        // Keeps the website's order but drops filters without items, so that a tap can't lead to
        // an empty grid.
        var kinds = (feed?.filters ?? []).Where(kind => Array.Exists(items, item => item.kind == kind.id)).Select(kind => (kind.id, kind.label)).ToArray();
        if (kinds.Length == 0) kinds = [("series", Localiz.G("SeriesFilterSeries"))];
        // The player's choice outlives a refresh while its kind still has items. If "series" is
        // chosen and only "film" items arrive with a filter for them, the choice moves to "film",
        // and the filter row, left with one kind, is hidden.
        if (!Array.Exists(items, item => item.kind == _kind)) _kind = kinds[0].Item1;
        _kinds.Show(kinds, _kind);
        ShowCards();
        Show("Filters", kinds.Length > 1);
        Show("Note", _cards.Items.Count == 0);
        Show("AllButton", items.Length > 0 && feed!.all_url.Length > 0);
    }

    private void ShowCards()
    {
        var items = _feed is { HasContent: true } ? Array.FindAll(_feed.items, item => item.kind == _kind) : [];
        // The first item's aspect holds for the whole grid. "16:9" gives 0.5625 and so two
        // columns; "1:1", "9:16" and unknown or empty aspects give 1 or more and so three.
        var shape = Shape(items.Length > 0 ? items[0].aspect : "");
        _cards.Columns = shape < 1 ? 2 : 3;
        var width = CardWidth(_cards.Columns);
        // Has to be set before the cards are shown, because Card builds each one to the size of
        // this cell.
        _cards.Cell = new(width, width * shape + SectionCard.CaptionHeight);
        _cards.Show(items);
    }

    private void SetKind(string kind)
    {
        if (kind == _kind) return;
        _kind = kind;
        _kinds.Chosen = kind;
        ShowCards();
        ZIRerarerir.TrackEvent("series_filter", "catalog", ("kind", kind));
    }

    private SceneObject Card(SeriesFeedItem item, int slot)
    {
        var id = item.id.ToString(CultureInfo.InvariantCulture);
        var subtitle = item.production is { InProgress: true } filming
            ? Localiz.G("SeriesInProduction", filming.scenes_done, filming.scenes_total)
            : item.subtitle;
        var (card, poster) = SectionCard.Build($"Card_{item.kind}_{id}", _cards.Cell, CatalogCovers.Pick(item.thumbnail_jpg_url, item.poster_url), item.title, subtitle,
            () => Open(item.open_url, item.kind, id, item.access));
        if (item.IsLocked)
        {
            poster.Add(new SceneObject("Lock", Place.Stretch()) { new Picture { Color = Color.Black.WithAlpha(0.55f) } });
            poster.Add(SectionCard.Badge(item.lock_label.Length > 0 ? item.lock_label : Localiz.G("SeriesLocked"), Palette.Line, Place.At(0.5f, 0, 0, 44, y: 16)));
        }

        // Free access outranks newness: an item that is both gets the green badge.
        if (item.badge.Length > 0) SectionCard.AddBadge(poster, item.badge, item.access == "free" ? SectionCard.Green : item.is_new ? Palette.Rose : SectionCard.Blue);
        if (item.progress > 0.01f) SectionCard.AddProgress(poster, item.progress);
        card.With(new CatalogImpressionTracker()).Arm($"series:{item.kind}:{id}", "Series", slot);
        return card;
    }

    private void Open(string? url, string kind, string id, string access)
    {
        if (string.IsNullOrEmpty(url)) return;
        ZIRerarerir.TrackEvent("series_item_tap", "catalog", ("kind", kind), ("id", id), ("access", access));
        OpenPage(url, () =>
        {
            // Done even when the screen is no longer running: the next OnEnabled then finds the
            // answer stale and asks again.
            SeriesFeed.Invalidate();
            if (IsRunning) StartRoutine(Refresh());
        });
    }
}
