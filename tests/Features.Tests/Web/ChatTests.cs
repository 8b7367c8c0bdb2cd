/*
 * Tests the chat from the tab to the payment, with a StageBrowser in place of the browser window.
 * A test opens the chat, sends the messages that the page would send, puts questions to the
 * servers through ChatPage, and checks the hearts and ChatPurchases in the save. Game, page and
 * servers each hold a part of the truth about a purchase, so many tests cut one of them off or
 * make it slow. The Server.Faults dictionary does that by the name of a service, and an entry
 * stays in force until it is replaced.
 */
using System.Text.Json.Nodes;
using System.Web;
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Web;

/// <summary>The chat's tab, its page and the hearts that are spent there. The test is the page, and speaks with the real servers.</summary>
public sealed class ChatTests : IDisposable
{
    private const string Pip = "tvlane/talk/sampler/Pip";
    /// <summary>
    /// Goes together with the choice "roof" and costs 10 hearts. Typed in other words it only
    /// brings an offer.
    /// </summary>
    private const string Photo = "Show me the roof.";
    /// <summary>
    /// What the page tells the game after the sale. The name under "bought" is what ends up in
    /// ChatPurchases.
    /// </summary>
    private const string PhotoBought = """{"action":"spent","amount":10,"bought":"sampler/Pip/roof"}""";

    private readonly TestGame _game = TestGame.Start();
    private readonly StageBrowser _browser = new();

    public ChatTests()
    {
        // The stage needs this browser before a test opens the chat, or the messages and the
        // address couldn't be seen here.
        Stage.Browser = _browser;
        _game.EnterMenu();
    }

    public void Dispose() => _game.Dispose();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void Who_is_old_enough_comes_to_the_chat_and_back()
    {
        Stage.Tap("Chat");
        Stage.Tap("I’m younger");
        Stage.Run(1);
        // Whoever is too young gets no chat, and the next tap on the tab asks about the age again.
        Assert.Null(AIChatWebView.CurrentInstance);

        Stage.Tap("Chat");
        Stage.Tap("I’m 18 or older");
        AwaitPage();
        Assert.Equal("tab", Query("vm_src"));
        Assert.Contains("still awake", _browser.Html);
        Screens.Check(Stage, "chat");

        Stage.Press(Key.Escape);
        Stage.Run(1);
        Assert.False(_browser.IsRunning);
        Assert.Equal("home", TriggerMediator.ActiveTabName);

        // The blank and the & must survive the way through the address. Unescaped, the & would end
        // the parameter and dl would be only "sampler/Pip ".
        AIChatWebView.PendingDeepLink = "sampler/Pip & co";
        Stage.Tap("Chat");
        AwaitPage();
        Assert.Equal(("push", "sampler/Pip & co"), (Query("vm_src"), Query("dl")));
    }

    [Fact]
    public void Taps_that_close_a_window_over_the_chat_buy_nothing_in_it()
    {
        ChatAgeGate.Confirm();
        Stage.Tap("Chat");
        AwaitPage();
        Stage.Run(2);
        UIManager.Say("A notice.");
        Stage.Run(2);
        // The place is kept as a point on the screen, because the button is gone after the first
        // tap and the later taps must land on the same spot.
        var place = World.FindComponents<Label>().Single(label => label.Text == "OK").Owner.Rect.ScreenPosition;
        // The first tap closes the notice. The second comes 0.7 seconds later and already lies
        // over the page, but must not be passed on to it.
        for (var taps = 0; taps < 2; taps++)
        {
            Stage.Tap(place);
            Stage.Run(0.7f);
        }

        Assert.DoesNotContain(_browser.Commands, command => command.Contains("touchStart"));
        // Another 0.7 seconds later the same spot belongs to the page again, so this tap has to
        // reach it as a touch.
        Stage.Tap(place);
        Assert.Contains(_browser.Commands, command => command.Contains("touchStart"));
    }

    [Fact]
    public void The_tab_tapped_in_the_chat_opens_it_anew_and_stays_lit()
    {
        ChatAgeGate.Confirm();
        for (var times = 0; times < 3; times++)
        {
            Stage.Tap("Chat");
            AwaitPage();
            Assert.Equal("chat", TriggerMediator.ActiveTabName);
        }

        // Three openings of the tab count as one visit to the screen in the reports.
        Assert.Single(Reports.Sent(_game), line => line.StartsWith("screen_open", StringComparison.Ordinal));
    }

    /// <summary>How long the servers take for each question about the save.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.3)]
    [InlineData(1.5)]
    public void Who_was_met_in_the_last_chapter_is_in_the_chat_at_once(double seconds)
    {
        OpenChat();
        Assert.False(KnowsTomas());
        AIChatWebView.CloseCurrentChat();
        Stage.Run(3);

        SLS.Data.Books.Add(new BookLoadData("sampler") { StartedAndFinishedChapters = [1, 1] });
        // Null takes the fault away, so the first case has servers that answer at once.
        _game.Server.Faults["savevault"] = seconds > 0 ? new Fault.Slow(TimeSpan.FromSeconds(seconds)) : null;
        OpenChat();
        // With 1.5 seconds the chat doesn't wait for the save to arrive, and the page is told
        // later through onUnitySaved. In the two quicker cases Tomas must be there as soon as the
        // page is.
        if (seconds > 1) Stage.Until(() => _browser.Scripts.Any(script => script.Contains("onUnitySaved()")), what: "The news for the page");
        Assert.True(KnowsTomas());
    }

    [Fact]
    public void Whoever_was_met_stays_in_the_chat_when_the_book_begins_anew()
    {
        SLS.Data.Books.Add(new BookLoadData("sampler"));
        // The book itself shows no finished chapter, as after a new beginning. Only the list of
        // what was read still tells that chapter 1 was once reached.
        SLS.Data.Stats.ReadingTrakerList.Add(("sampler", 1, Clock.LocalNow));
        OpenChat();
        Assert.True(KnowsTomas());
    }

    [Fact]
    public void Who_has_talked_with_the_player_goes_on_when_all_stories_begin_anew()
    {
        SLS.Data.Books.Add(new BookLoadData("sampler") { StartedAndFinishedChapters = [1, 1] });
        OpenChat();
        // The talk leaves a trace on the servers. After ResetProgress the save no longer shows
        // that he was met, so that trace has to be enough.
        Assert.True((bool)Ask("tvlane/talk/sampler/Tomas")["success"]!);
        AIChatWebView.CloseCurrentChat();
        Stage.Run(3);

        SLS.Instance!.ResetProgress();
        OpenChat();
        Assert.True(KnowsTomas());
        Assert.True((bool)Ask("tvlane/talk/sampler/Tomas")["success"]!);
    }

    [Fact]
    public void The_chat_means_the_hero_who_is_in_play()
    {
        // Slot 2 is active, and its hero is kept as a book of its own under "sampler#s2". The
        // greeting must name Bruno, not Ada from the first slot.
        SLS.Data.Books.Add(new BookLoadData("sampler") { StartedAndFinishedChapters = [1, 0], PlayerName = "Ada", ActiveSlot = 2 });
        SLS.Data.Books.Add(new BookLoadData("sampler#s2") { StartedAndFinishedChapters = [1, 0], PlayerName = "Bruno" });
        OpenChat();
        Assert.Equal("Hello, Bruno.", (string?)Ask(Pip)["lines"]![0]!["Text"]);
    }

    [Fact]
    public void Whoever_was_met_stays_in_the_chat_when_the_servers_have_lost_their_record()
    {
        SLS.Data.Books.Add(new BookLoadData("sampler") { StartedAndFinishedChapters = [1, 1] });
        OpenChat();
        Assert.True(KnowsTomas());
        // From here on only the player's save knows of the meeting, and opening the chat has to
        // bring it back to the servers.
        LoseServersRecord();
        OpenChat();
        Assert.True(KnowsTomas());
    }

    [Fact]
    public void The_chat_opens_although_nobody_takes_the_save()
    {
        // The service for the save never answers. The page has to come within 5 seconds all the
        // same, without the save.
        _game.Server.Faults["savevault"] = new Fault.Stall();
        ChatAgeGate.Confirm();
        Stage.Tap("Chat");
        Stage.Until(() => _browser.Address.Contains("/tvlane/mobile.php"), 5, "The chat's page");
    }

    [Fact]
    public void The_bonus_pictures_have_their_door_beside_the_cards()
    {
        Stage.Tap("Cards");
        Stage.Run(1);
        Screens.Check(Stage, "cards_with_door");
        Stage.Tap(World.Find("BonusPictures")!);
        Stage.Until(() => UIManager.PagesList.Select(page => page.unitName).SequenceEqual([UIUnitsNames.BonusPicturesPage]), what: "The pictures");
    }

    /// <summary>
    /// The order says who reports the sale first. An empty one means that nobody does while the
    /// chat is open, and closing it must settle the payment. Split makes one empty entry of it,
    /// which fits none of the branches.
    /// </summary>
    [Theory]
    [InlineData("page")]
    [InlineData("page that names nothing")]
    [InlineData("server, page")]
    [InlineData("page, server")]
    [InlineData("")]
    public void Hearts_are_taken_once_and_what_they_bought_is_kept_whoever_tells_first(string order)
    {
        OpenChat();
        Assert.True((bool)Say(Photo, choice: "roof")["success"]!);
        foreach (var who in order.Split(", "))
        {
            if (who == "page") _browser.Say(PhotoBought);
            // This message holds only the amount, so the name of the picture has to come from the
            // servers.
            if (who == "page that names nothing") _browser.Say("spent:10");
            // 32 seconds without a word from the page are long enough for the game to learn of the
            // sale from the servers.
            if (who == "server") Stage.Run(32);
            Stage.Run(0.5f);
        }

        AIChatWebView.CloseCurrentChat();
        Stage.Until(() => _game.Hearts == 20, what: "The payment");
        // The player begins with 30 hearts, so one payment leaves 20. The extra second would bring
        // a second payment to light, which would leave 10.
        Stage.Run(1);
        Assert.Equal(20, _game.Hearts);
        Assert.Equal(["sampler/Pip/roof"], SLS.Data.ChatPurchases);
    }

    [Fact]
    public void What_the_other_computer_has_bought_meanwhile_isnt_sold_again_in_an_open_chat()
    {
        OpenChat();
        (SLS.Data.ChatPurchases, _game.Hearts) = (["sampler/Pip/roof"], 20);
        // The save now looks as if another computer had bought the photo. The open chat must learn
        // of it without being opened again, and answers "There." instead of offering a price.
        Stage.Run(32);
        Assert.Equal(["There."], Texts(Say("a photo")));
    }

    [Fact]
    public void A_website_that_names_nothing_is_paid_nevertheless()
    {
        // The answer gives a total of 15 but no names. 30 - 15 = 15, so the total is what counts
        // and not the 5 in spent_hearts, and no purchase is noted.
        _game.Server.Faults["unity_balance"] = new Fault.Instead("""{ "success": true, "session_token": "theirs", "spent_hearts": 5, "total_spent": 15 }""");
        OpenChat();
        Stage.Run(1);
        AIChatWebView.CloseCurrentChat();
        Stage.Run(1);
        Assert.Equal(15, _game.Hearts);
        Assert.Null(SLS.Data.ChatPurchases);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_bought_costs_nothing_more_also_when_the_servers_have_lost_their_record(bool hasOldSave)
    {
        OpenChat();
        Say(Photo, choice: "roof");
        _browser.Say(PhotoBought);
        AIChatWebView.CloseCurrentChat();
        Stage.Run(2);
        // An older version of the game kept no names; then only the servers know.
        if (hasOldSave) SLS.Data.ChatPurchases = null;
        else LoseServersRecord();
        // Opening the chat has to bring both sides together again: the save gets the name back
        // from the servers, or the servers get it from the save.
        OpenChat();
        Assert.Equal(["sampler/Pip/roof"], SLS.Data.ChatPurchases);
        Assert.Equal(["There."], Texts(Say("a photo")));
        AIChatWebView.CloseCurrentChat();
        Stage.Run(2);
        // 20 is what the first purchase left. Neither the repeated question nor closing the chat
        // may take another 10.
        Assert.Equal(20, _game.Hearts);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_was_sold_as_the_game_was_killed_is_paid_for_later(bool hasTold)
    {
        OpenChat();
        Stage.Run(1);
        Say(Photo, choice: "roof");
        if (hasTold) _browser.Say(PhotoBought);
        Stage.Run(1);
        // The chat isn't closed first, so there is no settling at the end as in the other tests.
        _game.Kill();
        _game.EnterMenu();
        // If the page had told of the sale, hearts and name were already saved. If not, the game
        // comes back with 30 and knows nothing until the chat is opened again.
        Assert.Equal((hasTold ? 20 : 30, hasTold), (_game.Hearts, SLS.Data.ChatPurchases is ["sampler/Pip/roof"]));
        OpenChat();
        Stage.Until(() => _game.Hearts == 20, what: "The payment");
        Stage.Run(1);
        Assert.Equal(20, _game.Hearts);
        Assert.Equal(["sampler/Pip/roof"], SLS.Data.ChatPurchases);
    }

    [Fact]
    public void What_was_sold_before_the_account_was_deleted_costs_the_next_player_nothing()
    {
        OpenChat();
        Say(Photo, choice: "roof");
        // The slow answer leaves time for the account to go while a question about the payment may
        // still be on its way. An answer meant for the former player must not touch the new one's
        // 30 hearts.
        _game.Server.Faults["unity_balance"] = new Fault.Slow(TimeSpan.FromSeconds(0.3));
        AccountDeletion.ForgetPlayer(elsewhere: null);
        Stage.Run(2);
        Assert.Equal(30, _game.Hearts);
        Assert.Null(SLS.Data.ChatPurchases);
    }

    /// <summary>
    /// The first rows come from a strange page, from another host under the same domain, and from a
    /// strange page that gives the chat's own address as sender. The fourth has the right page but
    /// a strange sender. The last three come from the right place, with a negative amount, a word
    /// for a number and JSON that breaks off.
    /// </summary>
    [Theory]
    [InlineData("https://evil.example/", null, "spent:10")]
    [InlineData("https://tables.velmora.invalid/", null, "spent:10")]
    [InlineData("https://evil.example/", "https://chat.velmora.invalid", "spent:10")]
    [InlineData(null, "https://evil.example", "{\"action\":\"spent\",\"amount\":10}")]
    [InlineData(null, null, "spent:-10")]
    [InlineData(null, null, "spent:ten")]
    [InlineData(null, null, "{\"action\":\"spent\"")]
    public void Nobody_else_commands_the_game(string? page, string? sender, string message)
    {
        OpenChat();
        if (page is not null) _browser.Go(page);
        Stage.Run(0.5f);
        _browser.Say(message, sender);
        Stage.Run(0.5f);
        Assert.Equal(30, _game.Hearts);
        // A bad message must not take the chat down either.
        Assert.NotNull(AIChatWebView.CurrentInstance);
    }

    [Fact]
    public void The_last_login_opens_the_chat_until_the_player_is_refused()
    {
        OpenChat();
        var token = Query("game_token");

        // An error of the server says nothing against the player, so the last login is used again
        // and the page gets the same token.
        _game.Server.Faults["game_auth"] = new Fault.Status(500);
        OpenChat();
        Assert.Equal(token, Query("game_token"));

        _game.Server.Faults["game_auth"] = new Fault.Status(403);
        AIChatWebView.CreateAndShow(UIManager.Instance!.createdPageParent);
        Stage.UntilText("Your account connection could not be restored");
        Assert.Null(AIChatWebView.CurrentInstance);

        // After the refusal with 403 the old login must be forgotten. The same 500 that was
        // harmless above now keeps the chat shut.
        _game.Server.Faults["game_auth"] = new Fault.Status(500);
        AIChatWebView.CreateAndShow(UIManager.Instance!.createdPageParent);
        Stage.Until(() => AIChatWebView.CurrentInstance is null);
    }

    [Fact]
    public void Hearts_bought_over_the_chat_can_be_spent_there_at_once()
    {
        _game.Hearts = 5;
        OpenChat();
        _browser.Say("""{"action":"open_store","section":"hearts","product_id":"hearts_20"}""");
        Stage.UntilText("Buy for $0.99?");
        Stage.Tap("Pay");
        Stage.UntilText("Done!");
        Stage.Tap("OK");
        // 5 hearts and the 20 from the pack make 25. The page must hear this number, and the
        // servers must know it too, or the photo for 10 couldn't be bought next.
        Stage.Until(() => _browser.Scripts.Any(script => script.Contains("""{"purchased":true,"balance":25}""")), what: "The news for the page");
        Assert.True((bool)Say(Photo, choice: "roof")["success"]!);
    }

    [Fact]
    public void Hearts_that_come_while_the_chat_is_open_count_there_at_once()
    {
        _game.Hearts = 5;
        OpenChat();
        Stage.Run(1);
        _game.Hearts = 15;
        // The limit of 2 seconds is well below the 32 that other tests wait for the servers, so
        // the change itself has to trigger the news.
        Stage.Until(() => _browser.Scripts.Any(script => script.Contains("unityBalance = 15")), 2, "The news for the page");
        Assert.True((bool)Say(Photo, choice: "roof")["success"]!);
    }

    [Fact]
    public void Hearts_that_come_while_the_website_is_slow_to_answer_count_there_as_well()
    {
        _game.Hearts = 5;
        OpenChat();
        _game.Server.Faults["unity_balance"] = new Fault.Slow(TimeSpan.FromSeconds(0.3));
        _game.Hearts = 8;
        // 0.2 seconds are shorter than the answer takes, so the 15 arrive while the news of the 8
        // is still on its way. If the later number were dropped, the servers would stay at 8,
        // which is too little for a photo that costs 10.
        Stage.Run(0.2f);
        _game.Hearts = 15;
        // The purchase is tried again and again until it succeeds, since the moment when the
        // servers learn the new balance isn't fixed.
        Stage.Until(() => (bool)Say(Photo, choice: "roof")["success"]!, 10, "The photo");
    }

    [Fact]
    public void What_was_sold_abroad_as_the_game_was_killed_is_paid_for_once_also_from_Russia()
    {
        OpenChat();
        Stage.Run(1);
        Say(Photo, choice: "roof");
        // The page hasn't told of the sale and the chat wasn't closed, so the 10 hearts are still
        // owed.
        _game.Kill();
        _game.EnterMenu();
        GlobalTime.CountryCod = "RU";
        OpenChat();
        Stage.Until(() => _game.Hearts == 20, what: "The payment");
        // On the Russian route nothing is paid with hearts, yet the debt from before has to be
        // settled there.
        Assert.Equal((20, false), (_game.Hearts, AIChatWebView.RouteUsesHearts()));

        GlobalTime.CountryCod = "PT";
        OpenChat();
        Stage.Run(1);
        // Back on a route with hearts, the same sale must not be charged a second time.
        Assert.Equal(20, _game.Hearts);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_page_that_stops_is_shown_again_where_the_player_was(bool hasDied)
    {
        OpenChat();
        _browser.Move("#sampler/Pip");
        Stage.Run(0.5f);
        Stop();
        // After the first stop the page comes back by itself, with the talk that was open still in
        // its address.
        Stage.Until(() => _browser.IsRunning && _browser.Address.EndsWith("#sampler/Pip") && World.Find("WebPageCover") is null, what: "The page");

        // Not for ever: something is wrong there.
        Stop();
        // The second stop isn't followed by another attempt. The player gets a message and decides
        // about the next one.
        Stage.UntilText("It has stopped working.");
        Stage.Tap("Try again");
        AwaitPage();

        void Stop()
        {
            if (hasDied) _browser.Die();
            else _browser.Crash();
        }
    }

    [Fact]
    public void A_page_that_was_left_open_overnight_goes_on_with_a_new_login()
    {
        OpenChat();
        var token = Query("game_token");
        _browser.Move("#sampler/Pip");
        Stage.Pass(TimeSpan.FromHours(13));
        // Game and server have separate clocks, so both are moved on by 13 hours. With only one of
        // them changed, they would disagree about the age of the login.
        _game.Server.Now = TestGame.Day.AddHours(13);
        // The page's question is turned down with 401. That must lead to a new token, while the
        // fragment keeps the player in the same talk.
        _browser.Refuse("tvlane/people", 401);
        Stage.Until(() => Query("game_token") != token && _browser.Address.EndsWith("#sampler/Pip"), what: "The page with a new login");
        Assert.True((bool)Ask("tvlane/people")["success"]!);
    }

    [Theory]
    [InlineData("Yes", true)]
    [InlineData("No", false)]
    public void The_page_hears_only_who_has_allowed_it(string answer, bool mayHear)
    {
        OpenChat();
        _browser.AskToHear();
        Stage.UntilText("hear you through the microphone");
        Stage.Run(0.5f);
        Screens.Check(Stage, "web_page_microphone");
        Stage.Tap(answer);
        Stage.Run(0.5f);
        // Only a yes may send the browser the command that grants the microphone.
        Assert.Equal(mayHear, _browser.Commands.Any(command => command.StartsWith("Browser.setPermission") && command.Contains("granted")));

        _browser.AskToHear();
        Stage.Run(0.5f);
        // A yes is remembered and the second request brings no question. After a no the player is
        // asked again.
        Assert.Equal(!mayHear, Stage.Texts.Any(text => text.Contains("microphone")));
    }

    [Fact]
    public void Characters_understand_keep_and_pass_on_what_they_are_told()
    {
        OpenChat();
        var hello = Ask(Pip);
        Assert.Equal(["Hello, Ada."], Texts(hello));
        Assert.Equal(["Take Tomas a note.", "Are you glad?", "Is it late?"], hello["offers"]!.AsArray().Select(offer => (string)offer!["text"]!));

        Assert.Equal(["What?"], Texts(Say("xyz")));
        Assert.Equal(["You’re welcome."], Texts(Say("Thanks!")));
        // The order of the next two lines matters: a word about a note makes Pip ask for its text,
        // and whatever is said next is taken as that text. Capitals make no difference.
        Assert.Equal(["What does it say?"], Texts(Say("please carry a NOTE")));
        Assert.Equal(["“Come at six”, then."], Texts(Say("Come at six")));
        // Tomas can't be talked to yet, as this save hasn't got far enough in the book.
        Assert.Equal("book", (string)Ask("tvlane/talk/sampler/Tomas")["error"]!);

        // What is only typed is offered, not sold.
        Assert.Equal((Photo, 10), Say("a photo")["offers"]![0] is { } offer ? ((string)offer["text"]!, (int)offer["price"]!) : default);
        _game.Hearts = 5;
        // Opened again so that the servers work with the 5 hearts. The photo costs 10 and is
        // refused.
        OpenChat();
        Assert.Equal("hearts", (string)Say(Photo, choice: "roof")["error"]!);
    }

    /// <summary>
    /// Being in the list isn't enough, since it can also hold people who aren't open yet.
    /// </summary>
    private bool KnowsTomas() => Ask("tvlane/people")["people"]!.AsArray().Any(person => (string)person!["id"]! == "sampler/Tomas" && (bool)person["isOpen"]!);

    /// <summary>
    /// Wipes what the servers know of the players and leaves the player's own save. SaveNow comes
    /// first, so that nothing is lost that only the running game knew, and the servers are stopped
    /// before their folder is deleted. The game then starts again with new servers.
    /// </summary>
    private void LoseServersRecord()
    {
        Assert.True(SLS.Instance!.SaveNow());
        _game.Server.Dispose();
        Directory.Delete(_game.PlayersFolder, recursive: true);
        _game.RestartWithServers();
        _game.EnterMenu();
    }

    /// <summary>
    /// Goes round the tab and its question about the age, and can be called again while a chat is
    /// open or after one was closed.
    /// </summary>
    private void OpenChat()
    {
        ChatAgeGate.Confirm();
        AIChatWebView.CreateAndShow(UIManager.Instance!.createdPageParent);
        AwaitPage();
    }

    private void AwaitPage()
    {
        // The address alone isn't enough: as long as the cover lies over the page, it isn't shown
        // yet.
        Stage.Until(() => AIChatWebView.CurrentInstance is not null && _browser.Address.Contains("/tvlane/mobile.php") && World.Find("WebPageCover") is null, what: "The chat's page");
        Stage.Run(0.5f);
    }

    /// <summary>
    /// Returns the value decoded, or null if the address has no such parameter.
    /// </summary>
    private string? Query(string name) => HttpUtility.ParseQueryString(new Uri(_browser.Address).Query)[name];

    private JsonNode Ask(string path) => ChatPage.Ask(_game, _browser, path);

    /// <summary>
    /// An empty choice stands for something typed. With "roof" the offered photo is taken, and that
    /// is what sells it.
    /// </summary>
    private JsonNode Say(string text, string choice = "") => ChatPage.Say(_game, _browser, "sampler/Pip", text, choice);

    private static IEnumerable<string> Texts(JsonNode talk) => talk["lines"]!.AsArray().Select(line => (string)line!["Text"]!);
}
