/*
 * Serves the library under /books: JSON calls wrapped in tokens.Open, and HTML pages that also
 * open without a known player. Both draw on Settings, the configuration named "library", and on
 * Site for texts and pictures; book ids tie these to a player's Library record. The POST calls
 * write that record, and Feed, ReadingPage and ContestPage read it back. Describe makes a book's
 * entry for the feed, Entry its markup for the shelf and contest pages.
 */
using System.Globalization;
using System.Net;
using System.Text.Json.Nodes;

namespace Velmora.Backend.Services.Sections;

/// <summary>The library of readers' books: its list for the game, the pages on which they are read, what is saved, and the contest.</summary>
internal sealed class BooksApi(Players players, Tokens tokens, Configuration configuration, Site site, WebPages pages, ServerCalendar calendar) : IService
{
    private const string Section = "books";

    /// <summary>Nobody reads the last line on the last line of the screen.</summary>
    private const float Finished = 0.97f;

    public void Map(IEndpointRouteBuilder routes)
    {
        routes.MapGet("/books/api/feed.php", tokens.Open(Feed));
        routes.MapPost("/books/api/favorite.php", tokens.Open(async (context, player) =>
        {
            var wish = await RequestBody.Read<Favorite>(context);
            if (!Books().Any(book => Site.Id(book) == wish.book_id)) return new { ok = false, error = "book" };
            return players.Change(player, (Library library) =>
            {
                // Removing first keeps an id from standing twice and moves a book saved again to
                // the front: with 7, 4, 9 saved, saving 9 gives 9, 7, 4. With on = false only the
                // removal is left.
                library.Saved.Remove(wish.book_id);
                if (wish.on) library.Saved.Insert(0, wish.book_id);
                return new { ok = true, wish.book_id, favorited = wish.on, count = library.Saved.Count };
            });
        }));
        routes.MapPost("/books/api/progress.php", tokens.Open(async (context, player) =>
        {
            var place = await RequestBody.Read<Place>(context);
            if (!Books().Any(book => Site.Id(book) == place.book_id)) return new { ok = false, error = "book" };
            // The last report counts, even when it is lower than the one before. 1.3 becomes 1 and
            // -0.2 becomes 0.
            players.Change(player, (Library library) => { library.Read[place.book_id] = Math.Clamp(place.progress, 0, 1); });
            return (object)new { ok = true };
        }));
        routes.MapPost("/books/api/vote.php", tokens.Open(async (context, player) =>
        {
            var vote = await RequestBody.Read<Favorite>(context);
            if (!ContestBooks().Contains(vote.book_id)) return new { ok = false, error = "book" };
            // Set together, since ContestPage counts a vote only in its own month. Voting again
            // replaces the earlier choice.
            players.Change(player, (Library library) => { (library.Vote, library.VotedIn) = (vote.book_id, calendar.Month); });
            return new { ok = true };
        }));
        routes.MapGet("/books/read.php", (HttpContext context, int id) => Books().FirstOrDefault(book => Site.Id(book) == id) is { } book
            ? Reply.Html(context, ReadingPage(context, book))
            : Reply.NotFound(context));
        routes.MapGet("/books/contest.php", (HttpContext context) => Reply.Html(context, ContestPage(context)));
        routes.MapGet("/books/", (HttpContext context) => Reply.Html(context, ShelfPage(context)));
    }

    private JsonObject Settings => configuration.Read("library");

    private object Feed(HttpContext context, string player)
    {
        var library = players.Read<Library>(player);
        var languages = ReaderLanguage.Of(context);
        // Find below picks from this array, so a book that Site.List left out for a mistake is
        // missing from favorites and contest as well.
        var books = Site.List(Books(), book => Describe(context, book, library, languages));
        // Without a number in the query up to 100 favorites are listed; 0 or less lists none.
        var limit = int.TryParse(context.Request.Query["favorite_limit"], CultureInfo.InvariantCulture, out var asked) ? asked : 100;
        var (title, subtitle) = ContestWords(languages);
        var contest = Find(ContestBooks());
        // book_count counts the contest's books that could be described, not the ids configured.
        // ends_at_unix is the last second before the next month.
        return new
        {
            success = true,
            available = true,
            viewer = new { badge_new = true },
            genres = Settings["genres"]!.AsObject().Select(genre => new { id = genre.Key, label = (string)genre.Value!.In(languages)! }),
            books,
            favorites_supported = true,
            favorite_count = library.Saved.Count,
            favorite_books = Find(library.Saved).Take(limit),
            contest_entry = new
            {
                id = 1,
                title,
                subtitle,
                book_count = contest.Length,
                ends_at_unix = calendar.NextMonth.ToUnixTimeSeconds() - 1,
                open_url = Address(context, "contest.php?"),
                books = contest,
            },
        };

        // Keeps the order of the ids. An id without a listed book gives null, which OfType drops.
        ListedBook[] Find(IEnumerable<int> ids) => [.. ids.Select(id => Array.Find(books, book => book.id == id)).OfType<ListedBook>()];
    }

    private ListedBook Describe(HttpContext context, JsonNode book, Library library, IReadOnlyList<string> languages)
    {
        var (id, text) = (Site.Id(book), site.Read(Section, (string)book["folder"]!, languages));
        var progress = library.Read.GetValueOrDefault(id);
        // The page must end in "?" or "&", because PathTo puts game_token straight after it.
        var address = Address(context, $"read.php?id={id}&");
        // With progress 0.98 the feed says 1 and has no continue_url; 0.4 stays 0.4 and gets one;
        // 0 gets none. A missing published date makes IsNew throw, and Site.List then leaves the
        // book out.
        return new ListedBook(
            id, text["title"], text["author"], site.PicturePath(Section, (string)book["folder"]!), (string)book["genre"]!, (string)book["genre2"]!,
            library.Saved.Contains(id), site.IsNew((string)book["published"]!), progress >= Finished ? 1 : progress,
            address, progress is > 0 and < Finished ? address : "", (string)book["published"]!);
    }

    private string ReadingPage(HttpContext context, JsonNode book)
    {
        var player = tokens.PlayerOf(context.Request);
        var text = site.Read(Section, (string)book["folder"]!, ReaderLanguage.Of(context));
        var progress = player is null ? 0 : players.Read<Library>(player).Read.GetValueOrDefault(Site.Id(book));
        // A finished book starts from the beginning, though its saved progress stays. The
        // invariant culture writes 0.5 with a point whatever the server's language. Fill encodes
        // the words, but puts the book's text in last and as markup.
        return site.Fill("book", text.ToHtml(),
            ("language", text.Language), ("title", text["title"]), ("author", text["author"]), ("cover", site.PicturePath(Section, (string)book["folder"]!)),
            ("id", $"{Site.Id(book)}"), ("start", (progress < Finished ? progress : 0).ToString(CultureInfo.InvariantCulture)));
    }

    private string ContestPage(HttpContext context)
    {
        var player = tokens.PlayerOf(context.Request);
        var (languages, words) = (ReaderLanguage.Of(context), pages.WordsFor(context));
        // Without a player the empty Library has a VotedIn that matches no month, so the page is
        // that of somebody who hasn't voted.
        var library = player is null ? new Library() : players.Read<Library>(player);
        // 0 stands for no vote, which works because Site.Find accepts no work with id 0. An
        // earlier month's vote is ignored here, not erased.
        var choice = library.VotedIn == calendar.Month ? library.Vote : 0;
        // The counts come from the configuration, and the reader's own vote is added for this page
        // only: 40 and 25 with a vote for the second become 40 and 26. An id listed twice would
        // make ToDictionary throw.
        var votes = ContestBooks().ToDictionary(id => id, id => ((int?)Settings["contest"]!["votes"]![$"{id}"] ?? 0) + (id == choice ? 1 : 0));
        // Before the vote all keys are equal, and as the sort is stable the books stay newest
        // first, so the order tells nothing. Afterwards the most votes come first.
        var entries = Books().Where(book => votes.ContainsKey(Site.Id(book))).OrderByDescending(book => choice == 0 ? 0 : votes[Site.Id(book)]);
        var rows = Site.List(entries, book =>
        {
            // Bars are measured against the leader, not the sum: 26 votes against 40 give 26 * 100
            // / 40 = 65 %.
            var id = Site.Id(book);
            // The others' votes would sway whoever hasn't voted.
            var count = choice == 0 ? "" : $"<div class=\"votes{(id == choice ? " mine" : "")}\"><i style=\"width:{votes[id] * 100 / votes.Values.Max()}%\"></i><b>{votes[id]}</b></div>";
            return Entry(context, book, languages, choice == 0 ? $"<button class=\"button\" data-vote=\"{id}\">{WebUtility.HtmlEncode(words["WebBooksVote"])}</button>" : count);
        });
        var (title, subtitle) = ContestWords(languages);
        return site.Fill("shelf", string.Join('\n', rows), ("language", languages[0]), ("title", title), ("about", choice == 0 ? subtitle : words["WebBooksThanks"]));
    }

    private string ShelfPage(HttpContext context)
    {
        var languages = ReaderLanguage.Of(context);
        var rows = Site.List(Books(), book => Entry(context, book, languages, ""));
        return site.Fill("shelf", string.Join('\n', rows), ("language", languages[0]), ("title", pages.WordsFor(context)["WebBooksTitle"]), ("about", ""));
    }

    /// <summary>
    /// The caller must encode what it puts into below, which goes in as markup. Title, author and
    /// About are encoded here, because Fill takes the rows as they are.
    /// </summary>
    private string Entry(HttpContext context, JsonNode book, IReadOnlyList<string> languages, string below)
    {
        var text = site.Read(Section, (string)book["folder"]!, languages);
        return $"""
            <article>
            <a href="{WebUtility.HtmlEncode(PathTo(context, $"read.php?id={Site.Id(book)}&"))}"><img src="{site.PicturePath(Section, (string)book["folder"]!)}" alt=""></a>
            <div><h2>{WebUtility.HtmlEncode(text["title"])}</h2><small>{WebUtility.HtmlEncode(text["author"])}</small><p>{WebUtility.HtmlEncode(text.About)}</p>{below}</div>
            </article>
            """;
    }

    /// <summary>The newest first.</summary>
    private IEnumerable<JsonNode> Books() => site.Find(Section, Settings["books"]).OrderByDescending(book => (string?)book["published"], StringComparer.Ordinal);

    private int[] ContestBooks() => [.. Settings["contest"]!["books"]!.AsArray().Select(id => (int)id!)];

    private (string Title, string Subtitle) ContestWords(IReadOnlyList<string> languages)
    {
        var contest = Settings["contest"]!;
        var words = contest.In(languages).AsArray();
        return ((string)words[0]!, (string)words[1]!);
    }

    /// <summary>For the game, which knows where this website really is.</summary>
    private static string Address(HttpContext context, string page) => $"https://{context.Request.Host}{PathTo(context, page)}";

    /// <summary>A page that knows its reader. Links between pages are no more than this: the player's own browser comes by another address.</summary>
    private static string PathTo(HttpContext context, string page) =>
        $"/books/{page}game_token={Uri.EscapeDataString(context.Request.Query["game_token"].ToString())}";

    /// <summary>
    /// Must stay a reference type: Feed's Find relies on null for an id without a book.
    /// </summary>
    private sealed record ListedBook(
        int id, string title, string author, string cover_url, string genre, string genre2, bool is_favorite, bool is_new, float progress,
        string open_url, string continue_url, string published_at);

    /// <summary>
    /// Votes come in this form too, and there only book_id is used.
    /// </summary>
    private sealed record Favorite(int book_id, bool on);

    private sealed record Place(int book_id, float progress);
}

/// <summary>What the library knows of a reader.</summary>
internal sealed class Library
{
    /// <summary>The last saved first.</summary>
    public List<int> Saved { get; init; } = [];

    /// <summary>How far each book has been read, 0 to 1.</summary>
    public Dictionary<int, float> Read { get; init; } = [];

    /// <summary>
    /// A book's id, or 0 for none. It counts only while VotedIn is the current month.
    /// </summary>
    public int Vote { get; set; }

    /// <summary>As in "2026-12". Each month has a contest of its own.</summary>
    public string VotedIn { get; set; } = "";
}
