/*
 * Shows the library of readers' books as a section screen, with a contest shelf above a grid that
 * can be narrowed to saved books or one genre. A feed from BooksFeed enters through Show, which
 * fills the contest part and then calls ShowBooks to derive filters, grid, texts and visible rows
 * from _feed, _favoritesOnly and _genre. Taps either change that state or open a web page, after
 * which the feed is invalidated and asked for again.
 */
using System.Collections;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Catalog.Books;

/// <summary>The library of readers' books: all or the saved ones, by genre, and the present contest.</summary>
public sealed partial class BooksCatalogScreen : SectionScreen
{
    private const string All = "library_all";
    private const string Saved = "library_favorites";
    private const string ContestShelf = "BooksContest";
    private const int Columns = 3;

    /// <summary>Narrower than those of the grid, so that one looks in from the side and shows that there are more.</summary>
    private const float ContestCardWidth = 300;

    /// <summary>
    /// From this many listed books on, the button for more favourites is no longer offered.
    /// </summary>
    private const int MostFavorites = 1000;

    private readonly FilterRow _library = new();
    private readonly FilterRow _genres = new();
    private readonly Label _contestTitle = new() { Style = Styles.Heading, Alignment = Alignment.Left, MinSize = 28, MaxLines = 1, Tags = false };
    private readonly Label _contestText = new() { Style = Styles.Small, Alignment = Alignment.TopLeft, MinSize = 22, Tags = false };
    private readonly Label _contestAll = new() { Style = Styles.Number, MinSize = 24 };
    private readonly Label _note = new() { Style = Styles.Body with { Color = Palette.Sand }, MinSize = 26 };
    private readonly Label _all = new() { Style = Styles.Number, MinSize = 24 };
    private readonly ScrollView _contestShelf = new() { Content = new SceneObject("Books", Place.Left(0)), Horizontal = true, Vertical = false };
    private readonly CatalogImpressionTracker _contestSeen = new();
    private readonly CardGrid<BooksFeedItem> _contestBooks;
    private readonly CardGrid<BooksFeedItem> _books;

    private BooksFeedResponse? _feed;
    private string _genre = BooksCatalogSelection.ALL_GENRES;
    private bool _favoritesOnly;

    public BooksCatalogScreen()
    {
        _contestBooks = new(_contestShelf, (book, slot) => Card(book, ContestCardWidth, ContestShelf, slot)) { Cell = BookCard.SizeFor(ContestCardWidth), Columns = 0 };
        // The shelf name is read when a card is built, so it follows the list chosen at that
        // moment.
        _books = new(Scroll, (book, slot) => Card(book, CardWidth(Columns), _favoritesOnly ? "BooksFavorites" : "Books", slot)) { Cell = BookCard.SizeFor(CardWidth(Columns)), Columns = Columns };
        _library.Tapped.Add(ShowLibrary);
        _genres.Tapped.Add(SetGenre);
    }

    public override CatalogSection Section => CatalogSection.Books;

    /// <summary>
    /// When the world sections route exists, its switch for books decides alone. Otherwise region,
    /// language and a configured page address must all fit.
    /// </summary>
    public override bool IsAllowedForPlayer => ChatRouting.WorldSectionsRoute(out _)
        ? ChatRouting.WorldSectionEnabled("books")
        : AIChatWebView.IsRussianRegion() && LocalizController.IsRussian && !string.IsNullOrEmpty(ServerManager.JsonData?.valuesBox?.booksPageUrl);

    public override bool HasContent => BooksFeed.Cached is { HasContent: true };

    /// <summary>
    /// Only an explicit badge_new of false silences the badge; without a cached feed or a viewer
    /// the base class decides.
    /// </summary>
    public override bool HasNews => BooksFeed.Cached?.viewer is not { badge_new: false } && base.HasNews;

    /// <summary>
    /// Compares the published_at texts by character code, so text order has to match time order.
    /// Without books Max yields null, which becomes an empty string.
    /// </summary>
    protected override string Newest => BooksFeed.Cached?.books.Select(book => book.published_at).Max(StringComparer.Ordinal) ?? "";

    protected override string SeenKey => "books_seen_published_at";

    public override IEnumerator Ask() => BooksFeed.Fetch(_ => { });

    /// <summary>
    /// ShowBooks switches rows on and off by the names given here, so a name must be changed in
    /// both places.
    /// </summary>
    protected override IEnumerable<SceneObject> Rows()
    {
        _contestShelf.Content.Add(new Row { Padding = new Padding(Edge, 0), ExpandHeight = true });
        _contestShelf.Content.Add(new SizeFitter { Width = true });
        _contestShelf.Content.Add(new SceneObject("Cards") { _contestBooks });
        yield return _library.Build("Library");
        yield return new SceneObject("ContestTitle")
        {
            new LayoutElement { PreferredHeight = 130 },
            new SceneObject("Glow", Place.Top(64)) { new Picture { Sprite = Getter.GetSpriteByPath("UI/shelf_glow"), Color = Palette.Amber } },
            new SceneObject("Name", Place.Top(64, side: 64)) { _contestTitle },
            new SceneObject("Text", Place.Stretch(64, 0, 64, 66)) { _contestText },
        };
        yield return new SceneObject("ContestShelf")
        {
            new LayoutElement { PreferredHeight = BookCard.SizeFor(ContestCardWidth).Y },
            _contestShelf,
            new ClipArea(),
            _contestShelf.Content,
        };
        var contest = WideButton("ContestButton", _contestAll, OpenContest);
        contest.Add(_contestSeen);
        yield return contest;
        yield return _genres.Build("Genres");
        yield return Note(_note);
        yield return GridRow(_books);
        yield return WideButton("MoreFavorites", new Label { Text = Localiz.G("BooksMoreFavorites"), Style = Styles.Number, MinSize = 24 }, () => StartRoutine(Refresh(more: true)));
        // Address and kind are worked out at the tap, so the one button serves both lists.
        yield return WideButton("AllButton", _all, () => Open(AllAddress, _favoritesOnly ? "favorites" : "all"));
    }

    protected override void OnEnabled()
    {
        // What was there last time may be read while the website is asked for news.
        if (BooksFeed.Cached is { } known && known != _feed) Show(known);
        if (!BooksFeed.IsFresh) StartRoutine(Refresh());
    }

    /// <summary>The page behind the last button.</summary>
    private string? AllAddress => _favoritesOnly ? BooksCatalogSelection.FavoritesUrl(_feed) : _feed?.all_url;

    private IReadOnlyList<BooksFeedItem> Select(string genre) => BooksCatalogSelection.Select(_feed, _favoritesOnly, genre);

    /// <summary>Asks the website anew. What is shown stays when there is no answer.</summary>
    private IEnumerator Refresh(bool more = false)
    {
        if (more) BooksFeed.ExpandFavorites();
        BooksFeedResponse? feed = null;
        yield return BooksFeed.Fetch(found => feed = found, force: true);
        // A failed request reaches Show only while there is no feed yet, which brings up the note
        // for an empty library.
        if (feed is not null || _feed is null) Show(feed);
    }

    /// <summary>
    /// The contest cards are filled before ShowBooks runs, because it counts them to decide whether
    /// their shelf is visible. Without a contest entry the old cards stay in place, but their rows
    /// are hidden.
    /// </summary>
    internal void Show(BooksFeedResponse? feed)
    {
        _feed = feed;
        // A missing feed, or one without support for favourites, forces the screen back to the
        // full list.
        if (feed is not { favorites_supported: true }) _favoritesOnly = false;
        if (feed?.contest_entry is { } contest)
        {
            (_contestTitle.Text, _contestText.Text) = (contest.title, contest.subtitle);
            _contestAll.Text = $"{Localiz.G("BooksContestAll")} · {contest.book_count}";
            _contestSeen.Arm($"contest:{contest.id}", "BooksContestEntry", 0);
            // Drops books without a positive id and keeps the first of those that share one.
            _contestBooks.Show([.. contest.books.Where(book => book.id > 0).DistinctBy(book => book.id)]);
        }

        ShowBooks();
    }

    /// <summary>Brings everything in line with the chosen list and genre.</summary>
    private void ShowBooks()
    {
        var hasContent = _feed is { HasContent: true };
        _library.Show([(All, Localiz.G("BooksAllGenres")), (Saved, $"{Localiz.G("BooksFavorites")} · {Math.Max(0, _feed?.favorite_count ?? 0)}")], _favoritesOnly ? Saved : All);
        // Select respects the chosen list, so while saved books are shown, a genre with no saved
        // book is not offered.
        var genres = (_feed?.genres ?? []).Where(genre => genre.id.Length > 0 && Select(genre.id).Count > 0).ToArray();
        // The chosen genre may have vanished, for instance when its last saved book was removed;
        // the filter then falls back to all genres instead of leaving an empty grid.
        if (!Array.Exists(genres, genre => genre.id == _genre)) _genre = BooksCatalogSelection.ALL_GENRES;
        _genres.Show([(BooksCatalogSelection.ALL_GENRES, Localiz.G("BooksAllGenres")), .. genres.Select(genre => (genre.id, genre.label ?? genre.id))], _genre);

        var books = hasContent ? Select(_genre) : [];
        _books.Show(books);
        // Set on each pass, though the note is visible only when no book is listed.
        _note.Text = !hasContent ? Localiz.G("BooksEmpty") : Localiz.G(_favoritesOnly ? "BooksFavoritesEmpty" : "BooksGenreEmpty");
        _all.Text = Localiz.G(_favoritesOnly ? "BooksAllFavorites" : "BooksAll");

        // The row also appears without support for favourites if they have a page of their own,
        // which ShowLibrary then opens.
        Show("Library", hasContent && (_feed!.favorites_supported || BooksCatalogSelection.FavoritesUrl(_feed) is not null));
        var hasContest = !_favoritesOnly && _feed?.contest_entry is { IsAvailable: true };
        Show("ContestTitle", hasContest);
        Show("ContestShelf", hasContest && _contestBooks.Items.Count > 0);
        Show("ContestButton", hasContest);
        // A single genre is not worth a row of filters, so at least two are needed.
        Show("Genres", hasContent && genres.Length > 1);
        Show("Note", books.Count == 0);
        // With 200 books listed of 350 saved the button appears; with 1000 listed of 1200 it
        // doesn't, nor when the feed has no separate list of favourites.
        Show("MoreFavorites", _favoritesOnly && _feed!.favorite_books is { Length: < MostFavorites } listed && listed.Length < _feed.favorite_count);
        Show("AllButton", hasContent && !string.IsNullOrEmpty(AllAddress));
    }

    /// <summary>
    /// A tap on the list already shown does nothing. A real switch also resets the genre, since the
    /// other list may not have it.
    /// </summary>
    private void ShowLibrary(string list)
    {
        // The saved books can't be listed here, so their web page opens and the screen keeps its
        // present list.
        if (list == Saved && _feed is { favorites_supported: false }) Open(BooksCatalogSelection.FavoritesUrl(_feed), "favorites");
        else if (list == Saved != _favoritesOnly)
        {
            (_favoritesOnly, _genre) = (list == Saved, BooksCatalogSelection.ALL_GENRES);
            ShowBooks();
        }
    }

    /// <summary>
    /// Refilling the grid is enough, without ShowBooks: a genre is offered only if it has books, so
    /// neither the note nor the other rows change.
    /// </summary>
    private void SetGenre(string genre)
    {
        if (genre == _genre) return;
        _genre = genre;
        _genres.Chosen = genre;
        _books.Show(Select(genre));
        ZIRerarerir.TrackEvent("books_filter", "catalog", ("genre", genre == BooksCatalogSelection.ALL_GENRES ? "all" : genre));
    }

    /// <summary>
    /// Without support for favourites the callback is null and BookCard adds no bookmark. Saving
    /// runs on CoroutineRunner rather than on this screen, as the answer may come after the player
    /// has left.
    /// </summary>
    private SceneObject Card(BooksFeedItem book, float width, string shelf, int slot) =>
        BookCard.Build(book, width, shelf, slot, () => OpenBook(book, shelf), _feed!.favorites_supported ? () => CoroutineRunner.StartRoutine(ChangeFavorite(book)) : null);

    /// <summary>
    /// Continues at continue_url only if the book was started and that address isn't empty;
    /// otherwise open_url is used. The contest check applies only to cards of the contest shelf.
    /// </summary>
    private void OpenBook(BooksFeedItem book, string shelf)
    {
        // The contest has ended while the player was looking at it.
        if (shelf == ContestShelf && _feed?.contest_entry is not { IsAvailable: true }) StartRoutine(Refresh());
        else Open(book is { Started: true, continue_url.Length: > 0 } ? book.continue_url : book.open_url, "book", book.id, book.Started);
    }

    /// <summary>
    /// A contest that is no longer available leads to a refresh instead of a page.
    /// </summary>
    private void OpenContest()
    {
        if (_feed?.contest_entry is { IsAvailable: true } contest) Open(contest.open_url, "contest", contest.id);
        else StartRoutine(Refresh());
    }

    private void Open(string? url, string kind, int id = 0, bool started = false)
    {
        // Stops before the event is sent, so a tap that leads nowhere isn't reported.
        if (string.IsNullOrEmpty(url)) return;
        ZIRerarerir.TrackEvent("books_item_tap", "catalog", ("kind", kind), ("id", id), ("continue", started));
        // On the page the player may have read on, saved or bought something.
        OpenPage(url, () =>
        {
            BooksFeed.Invalidate();
            // If the screen isn't running when the callback comes, no request starts here;
            // OnEnabled asks again once it finds the feed no longer fresh.
            if (IsRunning) StartRoutine(Refresh());
        });
    }
}
