/*
 * Plays the Series and Web sections against a test server, with a StageBrowser in place of a real
 * one, so that a test can read the address and HTML of the page that was opened. Open brings the
 * game to a section; after that the tests tap cards and compare what the cards show with what the
 * server was told. Server.Faults replaces the answers whose address contains a given key, which is
 * how odd lists and failures get in. Like, Likes, Cards and Titles read and use the web story
 * cards as they stand on the stage.
 */
using Velmora.Backend.Server;
using Velmora.Game.Web.Stories;

namespace Velmora.Game.Tests.Catalog;

/// <summary>Series and web stories, found, opened, liked and left.</summary>
public sealed class WebSectionsTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each test, so likes, progress and faults don't
    /// carry over from one test to the next.
    /// </summary>
    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();

    /// <summary>
    /// The browser has to be in place before a card is tapped, since the tests read the opened page
    /// from it.
    /// </summary>
    public WebSectionsTests() => _game.Stage.Browser = _browser;

    public void Dispose() => _game.Dispose();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void A_series_is_watched_and_its_card_shows_how_far()
    {
        Open("Series");
        Stage.Tap("The Fog Is\nLooking for a Flat".Split('\n')[0]);
        Stage.Until(() => _browser.Html.Contains("Good evening. I", StringComparison.Ordinal), what: "The series");
        // The page gets the player's token in its address. The test takes it from there and
        // reports the progress itself, as no script runs here to do it.
        var token = _browser.Address.Split("game_token=")[1];
        using var call = Http.Post($"https://{new Uri(_browser.Address).Host}/tvlane/api/series_progress.php?game_token={token}", """{ "id": 1, "progress": 0.5 }""");
        Stage.Until(() => call.IsDone);
        // While the page is open the card still shows nothing; the bar comes after Escape has
        // closed the page.
        Assert.Null(World.Find("Card_series_1")!.FindBelow("Progress"));

        Stage.Press(Key.Escape);
        Stage.Until(() => World.Find("Card_series_1")?.FindBelow("Progress") is not null, 10, "The progress on the card");
        Stage.Tap(World.Find("Card_series_1")!);
        // The second visit gets a page with the stored 0.5 written into its script, so the place
        // comes from the server.
        Stage.Until(() => _browser.Html.Contains("Math.round(0.5 * total)", StringComparison.Ordinal), what: "The series, where it was left");
    }

    /// <summary>
    /// Ukrainian players get the Russian title, French ones the English title. The country is RU in
    /// all three cases, so the language alone makes the difference.
    /// </summary>
    [Theory]
    [InlineData("ru", "Туман ищет квартиру")]
    [InlineData("uk", "Туман ищет квартиру")]
    [InlineData("fr", "The Fog Is Looking for a Flat")]
    public void A_list_and_its_pages_speak_the_games_language_or_the_next_one_that_its_players_read(string language, string title)
    {
        Device.Language = language;
        // The language of the device is changed after the game was started, so the game has to
        // start again to take it up.
        _game.Restart();
        _game.Server.Faults["/json"] = new Fault.Instead("""{"country":"RU","timezone":"UTC"}""");
        Open("Series");
        var card = World.Find("Card_series_1")!;
        Assert.Contains(title, card.AllBelow<Label>().Select(label => label.Text));
        Stage.Tap(card);
        Stage.Until(() => _browser.Html.Contains(title, StringComparison.Ordinal), what: "The series");
    }

    /// <summary>
    /// The list is loaded first and its card tapped 13 hours later without loading the section
    /// anew. The token in the page's address must still be good enough for the server to accept
    /// progress.
    /// </summary>
    [Fact]
    public void A_page_of_yesterdays_list_knows_its_player()
    {
        Open("Series");
        Stage.Pass(TimeSpan.FromHours(13));
        // The server has a clock of its own. Both must move by the same 13 hours, or the token
        // would not age on its side.
        _game.Server.Now = TestGame.Day.AddHours(13);
        Stage.Tap(World.Find("Card_series_1")!);
        Stage.Until(() => _browser.Html.Length > 0, what: "The series");
        using var call = Http.Post($"https://{new Uri(_browser.Address).Host}/tvlane/api/series_progress.php?game_token={_browser.Address.Split("game_token=")[1]}", """{ "id": 1, "progress": 0.5 }""");
        Stage.Until(() => call.IsDone);
        Assert.True(call.Succeeded, call.Error);
    }

    /// <summary>
    /// The filter with the id "none" gets no chip, markup in a title is shown as plain letters, and
    /// a locked series is marked "Subscribers". For a series in production the count of scenes
    /// stands under the title.
    /// </summary>
    [Fact]
    public void Series_are_shown_by_kind_and_say_what_they_cost()
    {
        _game.Server.Faults["series_feed"] = new Fault.Instead("""
            {"success":true,"filters":[{"id":"none","label":"None"},{"id":"series","label":"Series of ours"},{"id":"clip","label":"Clips"}],"all_url":"https://game.velmora.invalid/all",
            "items":[{"id":1,"kind":"series","title":"<b>Free & new</b>","access":"free","badge":"Gift","is_new":true},
            {"id":2,"kind":"series","title":"Locked","access":"locked"},{"id":3,"kind":"series","title":"Filming","subtitle":"Later","production":{"scenes_done":3,"scenes_total":10}},
            {"id":4,"kind":"clip","title":"A clip","aspect":"16:9","progress":7}]}
            """);
        Open("Series");

        Assert.DoesNotContain("None", Stage.Texts);
        Assert.Contains("<b>Free & new</b>", Stage.Texts);
        Assert.Contains("Subscribers", Stage.Texts);
        Assert.Contains("Filming\nIn production · 3 of 10 scenes", Stage.Texts);
        Assert.Contains("All series and plans", Stage.Texts);

        // A chip leaves the cards of its kind: the clip stays, and the locked series goes.
        Stage.Tap("Clips");
        Stage.Run(0.5f);
        Assert.Contains("A clip", Stage.Texts);
        Assert.DoesNotContain("Locked", Stage.Texts);
    }

    /// <summary>
    /// Story 1 begins with 4 likes, none of them the player's. Each tap turns the heart over and
    /// changes the count before the server has answered, so the checks right after Like see the
    /// guess and the later ones see what became of it.
    /// </summary>
    [Fact]
    public void A_heart_counts_at_once_and_goes_back_when_it_did_not_arrive()
    {
        Open("Web");
        Assert.Equal((4, false), Likes());

        Like();
        Assert.Equal((5, true), Likes());
        Stage.Run(1);
        Assert.Equal((5, true), Likes());

        // The connection is closed on the request. Taking the like back shows 4 at first, and with
        // the message the card returns to 5, the last state the server had accepted.
        _game.Server.Faults["story_like"] = new Fault.Close();
        Like();
        Assert.Equal((4, false), Likes());
        Stage.UntilText("Your like didn’t get through. Try again when you’re connected.", 10);
        Assert.Equal((5, true), Likes());

        // Logins end after some time. That is no reason to lose a heart.
        _game.Server.Faults.Clear();
        // The fault must be cleared before this, or the tap would fail for the closed connection
        // and say nothing about the ended login.
        _game.Server.EndLogins();
        Like();
        Stage.Run(2);
        Assert.Equal((4, false), Likes());
    }

    [Fact]
    public void Web_stories_are_put_in_order_and_an_unreachable_or_empty_website_is_told()
    {
        // A failed request and an answer without success are told apart: the first offers "Try
        // again", the second says that stories are coming.
        _game.Server.Faults["/vn/api/catalog"] = new Fault.Status(503);
        Open("Web");
        Stage.UntilText("We can’t reach the stories right now. Check your connection.", 5);
        _game.Server.Faults["/vn/api/catalog"] = new Fault.Instead("""{"success":false,"note":"Closed"}""");
        Stage.Tap("Try again");
        Stage.UntilText("Stories are coming soon", 5);

        _game.Server.Faults["/vn/api/catalog"] = new Fault.Instead("""
            {"success":true,"stories":[null,{"id":1,"title":"Old","genre":" Drama","likes_count":9,"first_published_at":"2026-01-01"},{"id":2,"title":"New","genre":"драма","first_published_at":"2026-03-01"},
            {"id":3,"title":"Undated","genre":"erotica","likes_count":9},{"id":4,"title":"Odd","genre":"WESTERN","likes_count":2,"first_published_at":"2026-02-01"}]}
            """);
        // Leaving the section and coming back loads the list again, which brings in the new
        // answer.
        Stage.Tap(World.Find("Tab_Series")!);
        Stage.Run(1);
        Stage.Tap(World.Find("Tab_Web")!);
        Stage.Run(1);
        // Newest first: March, February, January, and the story without a date at the end. The
        // null entry in the list is skipped.
        Assert.Equal(["New", "Odd", "Old", "Undated"], Titles());
        // " Drama" and "драма" fall into one genre, "erotica" is shown as "18+" and "WESTERN" as
        // "Western". The chips stand in the order in which the server's list first names the
        // genres, not in that of the sorted cards.
        Assert.Equal(["All", "Drama", "18+", "Western"], World.Find("WebVnCatalogShelf")!.FindBelow("Genres")!.AllBelow<Label>().Select(label => label.Text));

        Stage.Tap("Popular");
        // By likes: 9, 9, 2, and a missing count comes last, as 0 would.
        Assert.Equal(["Old", "Undated", "Odd", "New"], Titles());
        Stage.Tap(World.Find("Chip_Drama")!);
        Stage.Frames(2);
        // The genre narrows the list and keeps the chosen order: Old has 9 likes and New has none.
        Assert.Equal(["Old", "New"], Titles());

        Stage.Tap(Cards().First().Owner);
        Stage.Until(() => _browser.Address.Contains("/vn/story.php?id=1&embedded=1", StringComparison.Ordinal), what: "The story");
    }

    /// <summary>
    /// The tab exists before it can be used, so this waits until it is active in the tree. The tap
    /// would otherwise come too early.
    /// </summary>
    private void Open(string section)
    {
        _game.EnterMenu();
        Stage.Until(() => World.Find($"Tab_{section}") is { IsActiveInTree: true }, what: $"The tab {section}");
        Stage.Tap(World.Find($"Tab_{section}")!);
        Stage.Run(1);
    }

    private void Like() => Stage.Tap(World.Find("WebVnCard_1")!.FindBelow("LikesBadge")!);

    /// <summary>
    /// Both values are read from the card and not from the server, which lets a test see the guess
    /// before the answer. The heart is the player's when its picture is the filled one.
    /// </summary>
    private static (int Count, bool IsMine) Likes()
    {
        var badge = World.Find("WebVnCard_1")!.FindBelow("LikesBadge")!;
        return (int.Parse(badge.GetBelow<Label>()!.Text), badge.FindBelow("Heart")!.Need<Picture>().Sprite == Getter.GetSpriteByPath("UI/heart_filled"));
    }

    /// <summary>
    /// Puts the cards in reading order, from the top row down and from left to right, because a
    /// search through the world promises no such order. Y is negated since higher cards have the
    /// larger Y. Cards that are not running, such as those a genre has hidden, are left out.
    /// </summary>
    private static IEnumerable<WebStoryCard> Cards() => World.FindComponents<WebStoryCard>().Where(card => card.IsRunning).OrderBy(card => -card.Rect.AnchoredPosition.Y).ThenBy(card => card.Rect.AnchoredPosition.X);

    private static string[] Titles() => [.. Cards().Select(card => card.Story.title!)];
}
