/*
 * Runs the game against its test server with a chosen country and looks at what the first server's
 * address learns and gives. The country is set through LiveIn before the menu is entered. What the
 * server knows is read from the OldReader part of the player's file, and what it gives is seen in
 * hearts and tickets.
 */
using Newtonsoft.Json.Linq;
using Velmora.Backend.Server;
using Velmora.Game.Identity.Server;
using Velmora.Game.Identity.Uncalled;
using GameServer = Velmora.Game.Identity.Server.ServerManager;

namespace Velmora.Features.Tests.Identity;

/// <summary>The first game server, which only readers in Russia still speak to.</summary>
public sealed class FirstServerTests : IDisposable
{
    private const string Server = "/api/index.php";

    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Reads the file anew at each call, so it can be polled. Null means that there is no file yet
    /// or that it has no such part.
    /// </summary>
    private JToken? KnownThere => File.Exists(_game.PlayerFile) ? JObject.Parse(File.ReadAllText(_game.PlayerFile))["OldReader"] : null;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_reader_in_Russia_is_known_there_by_name_and_gets_what_was_put_aside()
    {
        LiveIn("RU");
        GameServices.LocalUser = new LocalUser("g_77", IsSignedIn: true, "Ada \"the\\reader\" & Co");
        Preferences.SetText(PlayerIdentity.PrefUserId, "g_77");
        Directory.CreateDirectory(_game.PlayersFolder);
        // The file has to lie there before the menu is entered, since the start itself fetches
        // what was put aside.
        File.WriteAllText(_game.PlayerFile, """{ "OldReader": { "Hearts": 30, "Tickets": 4 } }""");
        _game.EnterMenu();
        var (hearts, tickets) = (_game.Hearts, SLS.ResourcesR3.TicketsR3.Value);
        Stage.Until(() => _game.Hearts > hearts);
        Assert.Equal((hearts + 30, tickets + 4), (_game.Hearts, SLS.ResourcesR3.TicketsR3.Value));
        Assert.Equal("Ada \"the\\reader\" & Co", (string?)KnownThere!["NickName"]);
        // The chat gets a blank for the ampersand, which makes three blanks with the two around
        // it. Quotes and the backslash stay.
        Assert.Equal("Ada \"the\\reader\"   Co", AIChatWebView.GetPlayerName());

        // The server has forgotten it by telling of it.
        _game.Kill();
        _game.EnterMenu();
        Stage.Run(15);
        Assert.Equal(hearts + 30, _game.Hearts);
    }

    [Theory]
    [InlineData("PT")]
    [InlineData("")]
    public void Elsewhere_it_hears_nothing(string country)
    {
        LiveIn(country);
        _game.EnterMenu();
        GameServer.Instance!.SetStatistics("sampler", 0, 1, 0, 0);
        // Null means not called yet. The answer is checked without running the stage, so outside
        // Russia the callback has to come during the call itself.
        bool? hasBoard = null;
        GameServer.Instance.GetLeaderboard("", SocialNet.None, came => hasBoard = came);
        Assert.False(hasBoard);
        Stage.Run(20);
        Assert.Null(KnownThere);
    }

    /// <summary>
    /// Hearts come from diamonds and tickets from energy. Of a name given twice the last one holds
    /// (7, not 1), and parts without a name or a value are passed over. Beside an unreadable ruby
    /// the 5 hearts still come, but no tickets.
    /// </summary>
    [Theory]
    [InlineData("diamonds=5&energy=0&ruby=-3", 5, 0)]
    [InlineData("diamonds=5&ruby=many&energy=2", 5, 0)]
    [InlineData("diamonds=1&diamonds=7&energy=2&&nothing&=3", 7, 2)]
    [InlineData("block", 0, 0)]
    [InlineData("", 0, 0)]
    public void Of_its_answers_only_what_makes_sense_is_credited(string answer, int hearts, int tickets)
    {
        LiveIn("RU");
        _game.EnterMenu();
        // Lets the start's own requests finish, so that the difference measured below comes from
        // GetBonus alone.
        Stage.Run(15);
        // The tuple takes its names from the properties, so before.Value is the number of tickets.
        var before = (_game.Hearts, SLS.ResourcesR3.TicketsR3.Value);
        _game.Server.Faults[Server] = new Fault.Instead(answer);
        GameServer.Instance!.GetBonus("");
        Stage.Run(2);
        Assert.Equal((before.Hearts + hearts, before.Value + tickets), (_game.Hearts, SLS.ResourcesR3.TicketsR3.Value));
    }

    [Fact]
    public void What_was_read_stands_in_its_table()
    {
        LiveIn("RU");
        _game.EnterMenu();
        GameServer.TellOfBook(new ChapterFinished("sampler", 2, IsFirstTime: true, EndsBook: true));
        // The book has to be in the server's file before the table is asked for, or the table
        // could come without it.
        Stage.Until(() => KnownThere?["Books"]?["sampler"] is not null);
        bool? hasCome = null;
        GameServer.Instance!.GetLeaderboard(null, SocialNet.None, came => hasCome = came);
        Stage.Until(() => hasCome is not null);
        Assert.Equal((PlayerIdentity.UserId, 1), (Assert.Single(SocialManager.Instance!.TopAll).Key, SocialManager.Instance.TopAll.Values.Single().Books));
    }

    /// <summary>
    /// With two dollar signs only doubled braces insert a value; the single ones belong to the
    /// JSON.
    /// </summary>
    private void LiveIn(string country) => _game.Server.Faults["/json"] = new Fault.Instead($$"""{"country":"{{country}}","timezone":"UTC"}""");
}
