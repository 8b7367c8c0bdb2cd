/*
 * Puts presents into the player's file as the team would and checks that the running game credits
 * them exactly once. Each present is picked up, credited and confirmed, and the server strikes it
 * off only after the confirmation. The tests break either step through Server.Faults and compare
 * the wallet with the number still waiting in the file. Give and Write change the file, so the
 * game learns of it only at its next request.
 */
using Newtonsoft.Json.Linq;
using Velmora.Backend.Server;
using GameServer = Velmora.Game.Identity.Server.ServerManager;

namespace Velmora.Features.Tests.Identity;

/// <summary>The team gives a player something, over real HTTP.</summary>
public sealed class PresentsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    /// <summary>
    /// Needs a file with a Presents part and throws without one, so it is read only after Give.
    /// </summary>
    private int Waiting => ((JArray)JObject.Parse(File.ReadAllText(_game.PlayerFile))["Presents"]!["Waiting"]!).Count;

    private static (int Hearts, int Tickets, int Coins) Wallet =>
        (SLS.ResourcesR3.HeartsR3.Value, SLS.ResourcesR3.TicketsR3.Value, SLS.ResourcesR3.PuzzleCoinsR3.Value);

    public void Dispose() => _game.Dispose();

    [Fact]
    public void A_present_written_by_hand_is_there_soon_after_the_start_and_comes_once()
    {
        _game.EnterMenu();
        var (hearts, tickets, coins) = Wallet;
        Give("""{ "Hearts": 50, "Tickets": 2 }, { "Coins": 100 }""");
        Stage.Until(() => Waiting == 0);
        Assert.Equal((hearts + 50, tickets + 2, coins + 100), Wallet);

        // A second request after the confirmation has to find nothing more to credit.
        GameServer.RefreshMonetizationBonuses();
        Stage.Run(3);
        Assert.Equal((hearts + 50, tickets + 2, coins + 100), Wallet);
    }

    /// <summary>
    /// Two of the pickup answers carry a believable 9 diamonds, but one has another protocol number
    /// and the other a null in its list. Such an answer is refused as a whole.
    /// </summary>
    public static TheoryData<string, Fault> Troubles => new()
    {
        { "pickup", new Fault.Cut() },
        { "pickup", new Fault.Instead("""{"protocol":1,"bonuses":[{"id":1,"diamonds":9}]}""") },
        { "pickup", new Fault.Instead("""{"protocol":2,"bonuses":[{"id":1,"diamonds":9},null]}""") },
        { "pickup", new Fault.Instead("null") },
        { "confirm", new Fault.Status(500) },
        { "confirm", new Fault.Instead("""{"success":true,"confirmed":0}""") },
    };

    [Theory]
    [MemberData(nameof(Troubles))]
    public void Whatever_happens_on_the_way_a_present_is_credited_once(string address, Fault trouble)
    {
        _game.EnterMenu();
        // The start asks for presents too. That has to be over before the hearts are noted and the
        // trouble begins.
        Stage.Run(10);
        var hearts = _game.Hearts;
        Give("""{ "Hearts": 50 }""");
        _game.Server.Faults[address] = trouble;
        // Two requests in a row may overlap, and still one present mustn't be credited twice.
        GameServer.RefreshMonetizationBonuses();
        GameServer.RefreshMonetizationBonuses();
        Stage.Run(8);
        // A broken pickup credits nothing. After a broken confirmation the 50 hearts are there,
        // yet the server still holds the present and will offer it again.
        Assert.Equal((address == "confirm" ? hearts + 50 : hearts, 1), (_game.Hearts, Waiting));

        _game.Kill();
        _game.Server.Faults.Clear();
        _game.EnterMenu();
        Stage.Until(() => Waiting == 0);
        // The same total for both troubles: a pickup that failed is made up for, and a present
        // already credited is only confirmed, even though the game was killed in between.
        Assert.Equal(hearts + 50, _game.Hearts);
    }

    [Fact]
    public void Who_has_paid_in_the_web_shop_is_remembered()
    {
        _game.EnterMenu();
        Stage.Run(10);
        Assert.False(GameServer.HasWebShopPurchase);
        Write("WebShop", """{ "HasPaid": true }""");
        GameServer.RefreshMonetizationBonuses();
        Stage.Until(() => GameServer.HasWebShopPurchase);
        // Restarting without entering the menu shows that the answer was stored and isn't asked
        // for again.
        _game.Restart();
        Assert.True(GameServer.HasWebShopPurchase);
    }

    private void Give(string presents) => Write("Presents", $$"""{ "Waiting": [ {{presents}} ] }""");

    /// <summary>
    /// Takes one or more JSON objects separated by commas and replaces the whole list.
    /// </summary>
    private void Write(string part, string json)
    {
        // Only the named part is replaced; the rest of the player's file stays. Without a file it
        // starts from an empty object.
        var all = File.Exists(_game.PlayerFile) ? JObject.Parse(File.ReadAllText(_game.PlayerFile)) : [];
        all[part] = JObject.Parse(json);
        Directory.CreateDirectory(_game.PlayersFolder);
        File.WriteAllText(_game.PlayerFile, all.ToString());
    }
}
