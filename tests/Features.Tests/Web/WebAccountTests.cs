/*
 * Tests how the game gets, keeps, renews and gives up the player's login at the websites, and what
 * the servers remember under it. Each test begins with a fresh game and server, a stored player id
 * of g_77 and servers already met. The helpers Token, Stories, Likes and Like turn the coroutines
 * of WebVnCatalog into plain calls: each hands its routine to Run, which moves the stage on until
 * it ends, and then returns what the callback left behind. Logins, likes and the id's bindings
 * outlast a single call, so the order of calls within a test matters.
 */
using System.Collections;
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Web;

/// <summary>The player's account on the game's websites, over real HTTP.</summary>
public sealed class WebAccountTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    public WebAccountTests()
    {
        // The device's clock is wrong by days. That does no harm once any server has told the time, as the first does at the start.
        _game.Stage.UtcNow = TestGame.Day.UtcDateTime.AddDays(-3);
        // The id has to be stored before MeetServers, which runs the identity's startup. The tests
        // then expect it at the websites as "vm_g_77".
        Preferences.SetText(PlayerIdentity.PrefUserId, "g_77");
        MeetServers();
    }

    [Theory]
    [InlineData("RU", "https://game.velmora.invalid")]
    [InlineData("PT", "https://chat.velmora.invalid")]
    public void A_player_is_known_everywhere_without_typing_anything(string country, string website)
    {
        GlobalTime.CountryCod = country;
        // Only PT has a chat route here. A player from RU fits no rule and ends at the game's own
        // website, and both must know the player equally well.
        ServerManager.JsonData = new ServerStoriesJSONData { valuesBox = new ValuesBox { chatRoutes = [new ChatRoute { countries = ["PT"], url = "https://chat.velmora.invalid/", heartsBridge = true }] } };

        Assert.Equal(["The Tide Clock", "Nine Lanterns"], Stories());
        // ToggleLike turns a like on and off. The story stands at 4 without this player, so the
        // first call gives (true, 5) and the second takes it back to (false, 4).
        Assert.Equal((true, 5), Like(1));
        Assert.Equal([1], Likes());
        Assert.Equal((false, 4), Like(1));
        Assert.Equal("vm_g_77", AIChatWebView.GetGamePlayerId(website));
        // The server chooses the account's number, so the test asks only that one is bound; 0
        // stands for none, as after a deletion.
        Assert.True(WebAccountIdentity.ExpectedUserId(website, "vm_g_77") > 0);
    }

    [Fact]
    public void A_token_that_has_ended_is_renewed_once_and_the_request_repeated()
    {
        Assert.Equal((true, 5), Like(1));
        var before = Token();
        // The server forgets its logins while the game still holds the old token. The next Like
        // must therefore be turned down, log in again and repeat itself, all within one call.
        _game.Server.EndLogins();

        Assert.Equal((false, 4), Like(1));
        Assert.NotEqual(before, Token());

        // Now the new login is refused as well. The call has to end with null instead of renewing
        // over and over.
        _game.Server.Faults["story_like"] = new Fault.Status(401);
        Assert.Null(Like(1));
        _game.Server.Faults["game_auth"] = new Fault.Status(500);
        // Only the like works again, while the login still fails. That Like gives null shows that
        // the token refused before isn't simply used again.
        _game.Server.Faults["story_like"] = null;
        Assert.Null(Like(1));
        _game.Server.Faults.Clear();
        // The story was left at (false, 4), so (true, 5) also proves that neither of the failed
        // calls reached the stored like.
        Assert.Equal((true, 5), Like(1));
    }

    /// <summary>
    /// The same token is handed out after 5 hours and another one after 7, so the login is replaced
    /// somewhere between the two.
    /// </summary>
    [Theory]
    [InlineData(5, true)]
    [InlineData(7, false)]
    public void A_login_is_renewed_while_pages_can_still_use_it(int hours, bool isSame)
    {
        var before = Token();
        _game.Stage.Pass(TimeSpan.FromHours(hours));
        Assert.Equal(isSame, Token() == before);
    }

    /// <summary>
    /// A time without a zone counts as three hours ahead of UTC: 12:00:00 becomes 09:00 UTC,
    /// 1740819600, which is 10800 less than the same time with Z. Bare digits are taken as Unix
    /// seconds. The year 1 would fall before the calendar's beginning once the three hours are
    /// taken off, and gives 0 like text that is no date; the last second of 9999 still fits.
    /// </summary>
    [Theory]
    [InlineData("1740830400", 1740830400)]
    [InlineData("2025-03-01 12:00:00", 1740819600)]
    [InlineData("2025-03-01T12:00:00Z", 1740830400)]
    [InlineData("2025-03-01T12:00:00+0300", 1740819600)]
    [InlineData("2025-03-01T12:00:00+03", 1740819600)]
    [InlineData("Sat, 01 Mar 2025 12:00:00 GMT", 1740830400)]
    [InlineData("0001-01-01 00:00:00", 0)]
    [InlineData("9999-12-31 23:59:59", 253402289999)]
    [InlineData("soon", 0)]
    [InlineData(null, 0)]
    public void The_end_of_a_login_is_read_however_it_is_written(string? text, long seconds) => Assert.Equal(seconds, AIChatWebView.ParseUnixTime(text));

    [Fact]
    public void Nobody_gets_the_account_of_the_player_before()
    {
        const string website = "https://game.velmora.invalid";
        var first = Token();
        // The bound number is kept so that the server's answer below can name account + 1, which
        // is certain to be somebody else.
        var account = WebAccountIdentity.ExpectedUserId(website, "vm_g_77");

        // Another id of the game changes nothing for a website that knows the player.
        Preferences.SetText(PlayerIdentity.PrefUserId, "g_88");
        Assert.Equal(first, Token());

        // The website suddenly names somebody else: the login counts for nothing.
        _game.Server.EndLogins();
        _game.Server.Faults["game_auth"] = new Fault.Instead($$"""{"success":true,"token":"x","user_id":"{{account + 1}}"}""");
        // Without this the token in hand could be given out again, and the answer with the wrong
        // account would never be asked for.
        WebVnCatalog.InvalidateToken();
        Assert.Null(Token());
        _game.Server.Faults.Clear();

        // A login that was on its way when the account was deleted.
        string? late = "none yet";
        _game.Server.Faults["game_auth"] = new Fault.Slow(TimeSpan.FromMilliseconds(300));
        // The routine is started without Run, which would wait for its end. The answer takes 300
        // milliseconds, so the deletion on the next line comes while the login is under way, and
        // the late answer must neither give a token nor bind the account anew.
        CoroutineRunner.StartRoutine(WebVnCatalog.EnsureToken(token => late = token));
        WebAccountIdentity.ForgetAfterAccountDeletion();
        _game.Stage.Until(() => late != "none yet");
        Assert.Null(late);
        Assert.Equal(0, WebAccountIdentity.ExpectedUserId(website, "vm_g_77"));
        Assert.False(Preferences.Has("vm_web_account_bindings_v1"));
    }

    [Fact]
    public void A_person_may_change_what_the_servers_know_of_a_player()
    {
        Like(1);
        // GetFiles looks only at the folder itself, not at copies in folders below it, and Single
        // fails unless exactly one file there holds a like.
        var file = Directory.GetFiles(_game.PlayersFolder).Single(file => File.ReadAllText(file).Contains("Liked"));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(file));
        var text = File.ReadAllText(file);

        // The pattern relies on the record's indented layout: the 1 that ends the list becomes 2
        // with a trailing comma and a remark, which the server must both accept. If the layout
        // changes, nothing is replaced and the next check fails.
        File.WriteAllText(file, text.Replace("1\n    ]", "2, // the other one\n    ]"));
        Assert.Equal([2], Likes());

        // A slip of the pen costs an answer, and nothing is written over it.
        File.WriteAllText(file, text[1..]);
        Assert.Null(Like(1));
        Assert.Equal(text[1..], File.ReadAllText(file));
        File.WriteAllText(file, text);
        Assert.Equal([1], Likes());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Servers_that_find_their_record_damaged_at_the_start_still_know_the_player(bool isCopyWhole)
    {
        // Two likes make two writes. The check at the end asks about story 1, which the copy in
        // "before" has to hold: with the copy Like(1) takes the like back, (false, 4), and without
        // it the like is new, (true, 5).
        Like(1);
        Like(2);
        File.WriteAllText(_game.PlayerFile, "{ half a rec");
        if (!isCopyWhole) Directory.Delete(Path.Combine(_game.PlayersFolder, "before"), recursive: true);

        Preferences.Flush();
        _game.RestartWithServers();
        // The restart brings up new servers and a new game, so the greeting and the identity's
        // startup have to run again before any like.
        MeetServers();

        // A like is taken back the second time.
        Assert.Equal(isCopyWhole ? (false, 4) : (true, 5), Like(1));
    }

    /// <summary>Each rule stands before one for everybody; "" leaves its list out.</summary>
    [Theory]
    [InlineData("PT", "", "", "chat", true)]
    [InlineData("pt", "en", "", "chat", true)]
    [InlineData("PT", "de", "", "chat", false)]
    [InlineData("RU", "", "", "chat", false)]
    [InlineData("", "", "", "chat", false)]
    [InlineData("", "", "g_77", "chat", true)]
    [InlineData("", "", "g_78", "chat", false)]
    [InlineData("PT", "", "", "elsewhere", false)]
    public void The_first_rule_that_fits_leads_to_its_website(string country, string language, string player, string website, bool fits)
    {
        // The player is in PT with the language en and the id g_77. A rule fits only if each list
        // it has fits, so PT with de fails, and "pt" shows that case doesn't matter. A rule with
        // no list at all fits nobody. The route to "elsewhere" fits the player, but its host is
        // passed over for the next rule. The slash at the end of the address is dropped.
        GlobalTime.CountryCod = "PT";
        static string[]? List(string word) => word.Length > 0 ? [word] : null;
        ServerManager.JsonData = new ServerStoriesJSONData
        {
            valuesBox = new ValuesBox
            {
                chatRoutes =
                [
                    new ChatRoute { countries = List(country), langs = List(language), players = List(player), url = $"https://{website}.velmora.invalid/" },
                    new ChatRoute { countries = ["*"], url = "https://game.velmora.invalid" },
                ],
            },
        };
        Assert.Equal(fits ? "https://chat.velmora.invalid" : "https://game.velmora.invalid", ChatRouting.Resolve().Url);
    }

    [Theory]
    [InlineData("""{"server":"https://chat.velmora.invalid","player_id":"vm_g_5","token":"t"}""", "vm_g_5")]
    [InlineData("""{"server":"https://chat.velmora.invalid","player_id":"vm_g_5","token":""}""", null)]
    [InlineData("""{"server":"https://game.velmora.invalid","player_id":"vm_g_5","token":"t"}""", "vm_g_77")]
    [InlineData("half a rec", null)]
    public void An_old_login_says_who_the_player_was_there(string login, string? player)
    {
        // A login kept for the same website with a token gives its own player id, vm_g_5. One for
        // another website doesn't count, and the id comes from the function, g_77, as vm_g_77. One
        // without a token, or one that can't be read, gives null rather than a guess.
        Preferences.SetText("vm_chat_auth_cache", login);
        Assert.Equal(player, WebAccountIdentity.Resolve("https://chat.velmora.invalid", ready: true, provisional: false, () => "g_77"));
    }

    [Fact]
    public void Sixteen_websites_are_remembered_and_none_is_pushed_out()
    {
        // The 17th website is turned down with false instead of taking the place of an older one,
        // so w1 still has its number afterwards.
        for (var i = 1; i <= 17; i++) Assert.Equal(i <= 16, WebAccountIdentity.Confirm($"https://w{i}.velmora.invalid", "vm_g_77", i));
        Assert.Equal(1, WebAccountIdentity.ExpectedUserId("https://w1.velmora.invalid", "vm_g_77"));
    }

    [Fact]
    public void Nothing_secret_goes_to_a_host_that_the_settings_dont_name()
    {
        // The strange host leads to the running test server, which would answer. Failure with
        // status 0 therefore means that the game itself held the request back, not that nobody was
        // there.
        Http.MapHost("elsewhere.invalid", _game.Server.Address);
        using var call = new ServerRequest("[Test] foreign", "elsewhere.invalid/health", 5).Send();
        _game.Stage.Until(() => call.IsDone);
        Assert.Equal((false, 0), (call.Succeeded, call.Status));
    }

    public void Dispose() => _game.Dispose();

    private void MeetServers()
    {
        using (var hello = new ServerRequest("[Test] hello", $"{Settings.ContentHost}/health", 5).Send()) _game.Stage.Until(() => hello.IsDone);
        Run(PlayerIdentity.ResolveAtStartup(null, null, 0));
    }

    private string? Token()
    {
        // Stays null both when the callback brings null and when it isn't called.
        string? token = null;
        Run(WebVnCatalog.EnsureToken(given => token = given));
        return token;
    }

    private IEnumerable<string?> Stories()
    {
        List<WebVnStory>? stories = null;
        Run(WebVnCatalog.Fetch(list => stories = list));
        return (stories ?? []).Select(story => story.title);
    }

    private HashSet<int> Likes()
    {
        // An empty set is also what comes back if the routine ends without calling back, so only a
        // set with something in it proves an answer.
        HashSet<int> likes = [];
        Run(WebVnCatalog.FetchMyLikes(list => likes = list));
        return likes;
    }

    /// <summary>
    /// Null means that no result came, which is different from (false, n), a like taken back.
    /// </summary>
    private (bool, int)? Like(int story)
    {
        WebVnLikeResult? result = null;
        Run(WebVnCatalog.ToggleLike(story, answer => result = answer));
        return result is null ? null : (result.liked, result.count);
    }

    /// <summary>
    /// The stage has to be moved on for a routine to get anywhere. Once this returns the routine is
    /// done, and the helpers can read what its callback stored.
    /// </summary>
    private void Run(IEnumerator routine)
    {
        var running = CoroutineRunner.StartRoutine(routine)!;
        _game.Stage.Until(() => running.IsDone);
    }
}
