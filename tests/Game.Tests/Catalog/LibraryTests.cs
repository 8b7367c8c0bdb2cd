/*
 * Plays the section of readers' books: finding, reading, saving, the contest, the tabs and the
 * scrolling grid. Enter opens the section and Read opens a book in the StageBrowser, which keeps
 * the address and HTML of the page for the tests to look at. Post and Load speak to the website
 * directly, as a page's script or another browser would. Cards are looked up in the world at each
 * use, so the helpers still work after a restart.
 */
using System.Net;
using System.Text.RegularExpressions;
using Velmora.Backend.Server;
using Velmora.Game.Catalog.Books;

namespace Velmora.Game.Tests.Catalog;

/// <summary>The section of readers' books, played over real HTTP.</summary>
public sealed class LibraryTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();

    /// <summary>
    /// The browser must be in place before a test opens a page.
    /// </summary>
    public LibraryTests() => _game.Stage.Browser = _browser;

    public void Dispose() => _game.Dispose();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_book_is_found_read_left_in_the_middle_and_read_on()
    {
        Enter();
        Stage.Tap("Romance");
        Stage.Run(0.5f);
        Assert.DoesNotContain("Instructions for a Small Dragon", string.Join('|', Titles()));

        Read("Window Seat");
        Assert.Contains("Coach 4, seat 47, by the window.", _browser.Html);
        Post("progress", """{ "book_id": 4, "progress": 0.4 }""");
        Stage.Press(Key.Escape);
        // Leaving the book makes the feed out of date. Opening it again only after the news has
        // come shows that the new progress is used.
        Stage.Until(() => BooksFeed.IsFresh, what: "News of the book that was read");
        Stage.Run(0.5f);

        Read("Window Seat");
        Assert.Contains("|| 0.4", _browser.Html);

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Stage.Tap("All contest books · 3");
        Stage.Until(() => _browser.Html.Contains("data-vote", StringComparison.Ordinal), what: "The contest");
        // Finds the link of book 4; the ampersand behind the number keeps ids such as 40 out. The
        // address stands in HTML, so it is decoded before it is joined to the server's address.
        var link = new Uri(_game.Server.Address, WebUtility.HtmlDecode(Regex.Match(_browser.Html, "<a href=\"([^\"]*id=4&[^\"]*)\">").Groups[1].Value));
        Assert.Contains("|| 0.4", Load(link));
        Post("progress", """{ "book_id": 4, "progress": 0.98 }""");
        // A progress of 0.98 counts as read to the end, so the book starts at 0 again. The line
        // break in the check keeps "|| 0.4" from passing for it.
        Assert.Contains("|| 0\n", Load(link));
    }

    [Fact]
    public void The_contest_leads_to_its_books_in_the_players_own_browser_too()
    {
        Enter();
        Stage.Tap("All contest books · 3");
        // The built-in browser fails before it ever worked, which sends the page to the player's
        // own browser.
        _browser.Die(hasLived: false);
        Stage.UntilText("This page has opened in your browser.");

        // Only path and query are kept from the address given to the device; the host becomes that
        // of the test server.
        var page = new Uri(_game.Server.Address, new Uri(Device.LastAddress).PathAndQuery);
        var links = Regex.Matches(Load(page), "<a href=\"(.*?)\">").Select(match => new Uri(page, WebUtility.HtmlDecode(match.Groups[1].Value)));
        Assert.Contains(links, link => Load(link).Contains("Coach 4, seat 47, by the window.", StringComparison.Ordinal));
    }

    [Fact]
    public void A_saved_book_stands_among_the_saved_ones_until_it_is_taken_back()
    {
        Enter();
        TapBookmark("Lost Property");
        Stage.UntilText("Book saved", 5);
        Assert.Contains("Lost Property", Titles());
        // TapBookmark has scrolled to the end, while the filters stand at the top.
        Scroll(toEnd: false);
        Stage.Tap("Saved · 1");
        Stage.Run(0.5f);
        Assert.Equal(["Lost Property"], Titles());

        // The bookmark has to outlive the restart before it is taken back.
        _game.Restart();
        Enter();
        Stage.Tap("Saved · 1");
        Stage.Run(0.5f);
        TapBookmark("Lost Property");
        Stage.UntilText("Book removed from saved", 5);
        Stage.UntilText("Save a book using the bookmark on its cover.", 2);
        Stage.UntilText("Saved · 0", 1);
    }

    [Fact]
    public void A_bookmark_is_kept_although_another_section_is_opened_at_once()
    {
        Enter();
        TapBookmark("Lost Property");
        // Changes the section without waiting for the answer to the bookmark.
        Stage.Tap(World.Find("Tab_Series")!);
        Stage.Run(2);
        Stage.Tap("Books");
        Stage.Run(0.5f);
        Scroll(toEnd: false);
        // The check itself: the filter must show a count of 1 to be found and tapped.
        Stage.Tap("Saved · 1");
    }

    [Fact]
    public void What_was_not_saved_is_not_shown_as_saved()
    {
        Enter();
        // The website keeps the book, but its answer is lost.
        _game.Server.Faults["favorite.php"] = new Fault.Cut();
        // The tap did save the book, so after reading the list again the game must count 1,
        // although the answer to the tap never came.
        TapBookmark("Lost Property");
        Stage.UntilText("The list is up to date. Check that the bookmark is right.", 10);
        Scroll(toEnd: false);
        Stage.UntilText("Saved · 1", 1);

        // Now neither the tap nor the check afterwards gets through, so the last known count of 1
        // has to stay.
        _game.Server.Faults["/books/api/"] = new Fault.Close();
        TapBookmark("Lost Property");
        Stage.UntilText("We couldn’t check your saved books. Try again when you’re connected.", 10);
        Scroll(toEnd: false);
        Stage.UntilText("Saved · 1", 1);
    }

    /// <summary>
    /// The tabs need an available library with at least one usable book. In the fourth case the
    /// null and the id "x" are skipped, but the book with id 1 is enough even without a title. An
    /// empty answer leaves the server's own feed in place.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("""{"success":true,"available":false,"books":[{"id":1}]}""", false)]
    [InlineData("""{"success":true,"available":true,"books":[]}""", false)]
    [InlineData("""{"success":true,"available":true,"books":[null,{"id":"x"},{"id":1,"title":null}],"genres":null,"contest_entry":null}""", true)]
    [InlineData("Bad gateway", false)]
    public void The_tabs_are_there_when_the_library_has_books(string answer, bool isThere)
    {
        if (answer.Length > 0) _game.Server.Faults["/books/api/feed"] = new Fault.Instead(answer);
        _game.EnterMenu();
        Stage.Run(1);
        // A tab that is missing and one that is inactive both count as not there.
        Assert.Equal(isThere, World.Find("Tab_Books") is { IsActiveInTree: true });

        // One tab alone is none.
        ServerManager.JsonData!.valuesBox!.worldCatalogSections = "books";
        CatalogSectionBar.Install(UIManager.Instance!.homeBookModulesParent, UIManager.Instance);
        Stage.Run(1);
        Assert.Equal(isThere, CatalogSectionBar.IsInstalled);
        // Without the library there is no tab to tap, so the rest is only for the other cases.
        if (!isThere) return;
        Stage.Tap("Books");
        Stage.Run(1);
        Assert.NotEmpty(World.Find("BooksCatalogScreen")!.AllBelow<BookCard>());
    }

    [Fact]
    public void New_books_have_a_mark_until_they_were_seen()
    {
        _game.EnterMenu();
        Stage.UntilText("Books");
        Assert.True(HasMark());
        Stage.Tap("Books");
        Stage.Run(0.5f);
        Stage.Tap(World.Find("Tab_Stories")!);
        Assert.False(HasMark());

        // Having seen the books must be remembered beyond the restart.
        _game.Restart();
        _game.EnterMenu();
        Stage.UntilText("Books");
        Assert.False(HasMark());

        static bool HasMark() => World.Find("Tab_Books")!.Child("Badge").Active;
    }

    [Fact]
    public void A_thousand_books_need_as_many_cards_as_are_seen()
    {
        // Inside this raw string double braces insert a value and single ones belong to the JSON.
        var books = string.Join(',', Enumerable.Range(1, 1000).Select(id => $$"""{"id":{{id}},"title":"Book {{id}}","cover_url":"/nowhere/{{id}}.png"}"""));
        _game.Server.Faults["/books/api/feed"] = new Fault.Instead($$"""{"success":true,"available":true,"books":[{{books}}]}""");
        Enter();
        // All cards in the world are counted here, used or not, so 1000 books must not make more
        // than 15.
        var first = World.FindComponents<BookCard>().Count();
        Assert.InRange(first, 6, 15);

        Scroll(toEnd: true);
        Stage.Run(3);
        Assert.Contains("Book 1000", Titles());
        // At the end the last rows may not fill the screen, so fewer running cards are allowed
        // than at the top.
        Assert.InRange(World.FindComponents<BookCard>().Count(card => card.IsRunning), 3, 15);
    }

    private void Enter()
    {
        _game.EnterMenu();
        Stage.UntilText("Books");
        Stage.Tap("Books");
        Stage.Run(1);
    }

    private void Read(string title)
    {
        Stage.Tap(Card(title));
        // The address alone is not enough: the page must hold this title, and the cover over it
        // must be gone, before a test may read or leave it.
        Stage.Until(() => _browser.Address.Contains("/books/read.php", StringComparison.Ordinal) && _browser.Html.Contains(title, StringComparison.Ordinal) && World.Find("WebPageCover") is null, what: $"The page of {title}");
    }

    private void TapBookmark(string title)
    {
        Scroll(toEnd: true);
        Stage.Tap(Card(title).FindBelow("FavoriteButton")!);
    }

    private void Scroll(bool toEnd)
    {
        // A vertical position of 0 is the end of the list and 1 its top.
        World.Find("BooksCatalogScreen")!.GetBelow<ScrollView>()!.Position = new(0, toEnd ? 0 : 1);
        Stage.Run(0.5f);
    }

    /// <summary>What a script of the page would send.</summary>
    private void Post(string what, string text)
    {
        // Cuts out what stands between "game_token=", which has 11 characters, and the next
        // ampersand. The browser must therefore be showing a page whose address holds a token.
        var token = _browser.Address[(_browser.Address.IndexOf("game_token=", StringComparison.Ordinal) + 11)..].Split('&')[0];
        using var call = Http.Post($"https://{new Uri(_browser.Address).Host}/books/api/{what}.php?game_token={token}", text);
        // Runs the stage while the call is under way; a failed call ends the test with its error.
        Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded, call.Error);
    }

    /// <summary>A page as any browser gets it.</summary>
    private string Load(Uri page)
    {
        using var call = Http.Get(page.AbsoluteUri);
        Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded, call.Error);
        return call.Text;
    }

    /// <summary>
    /// Fails if no card holds the title at present, so scroll to the book first in a long list.
    /// </summary>
    private static SceneObject Card(string title) => Grid.First(card => card.Book.title == title).Owner;

    /// <summary>
    /// Cards that are not running are still in the tree and may hold an old book, so they are left
    /// out.
    /// </summary>
    private static string[] Titles() => [.. Grid.Where(card => card.IsRunning).Select(card => card.Book.title)];

    private static IEnumerable<BookCard> Grid => World.Find("BooksCatalogScreen")!.FindBelow("Grid")!.AllBelow<BookCard>();
}
