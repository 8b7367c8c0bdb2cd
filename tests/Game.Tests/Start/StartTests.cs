/*
 * Runs the real start again and again, with network faults, old versions and early closing, and
 * checks whether the player reaches the menu. Launch clears _isInMenu, hooks OnInit and runs
 * GameStart; UntilMenu waits for that flag. AcceptBefore must come before Launch in tests that are
 * not about the consent window. Close ends a run as a player would, and Faults holds the troubles
 * by address.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Start;

/// <summary>From the first picture to the menu, as players go, with whatever may go wrong on the way.</summary>
public sealed class StartTests : IDisposable
{
    private const string Accept = "Accept and come in";

    private readonly TestGame _game = TestGame.Start();
    private bool _isInMenu;

    private TestStage Stage => _game.Stage;

    private Faults Faults => _game.Server.Faults;

    [Fact]
    public void A_new_player_agrees_once_and_is_in_the_menu()
    {
        Launch();
        Stage.UntilText(Accept, 2);
        // Five seconds without a tap must not lead into the menu: only the consent does. The
        // launch after the restart gets there without a tap, so the consent was kept.
        Stage.Run(5);
        Assert.False(_isInMenu);
        Stage.Tap(Accept);
        UntilMenu();

        _game.Restart();
        Launch();
        UntilMenu();
    }

    [Fact]
    public void Without_a_network_the_game_waits_and_says_so_each_time()
    {
        Http.Network = NetworkState.NotReachable;
        Launch();
        Stage.UntilText("No connection", 2);
        Assert.DoesNotContain(Accept, Stage.Texts);
        // Closed by hand, the message comes back: nothing else could be done.
        Stage.Tap("OK");
        Stage.Run(1);
        Assert.Contains("No connection", Stage.Texts);

        // The message goes by itself when the network is back and returns when it is lost again,
        // without a new launch. Only then is the consent given.
        Http.Network = NetworkState.ReachableViaLocalAreaNetwork;
        Stage.Run(1);
        Assert.DoesNotContain("No connection", Stage.Texts);
        Http.Network = NetworkState.NotReachable;
        Stage.UntilText("No connection", 1);
        Http.Network = NetworkState.ReachableViaLocalAreaNetwork;
        Stage.Run(1);
        Stage.Tap(Accept);
        UntilMenu();
    }

    [Fact]
    public void A_version_that_is_too_old_leads_to_the_new_one()
    {
        AcceptBefore();
        Faults["versions.json"] = new Fault.Instead("""{"items":[{"key":"minversion_android","value":"1.0.1"}]}""");
        Launch();
        Stage.UntilText("A new version is here");
        Stage.Run(1);
        Stage.Tap("Update");
        Stage.Run(1);
        Assert.True(Device.IsQuitting);
        World.TellQuit();
        // The address is read after the quit has been told, so a page opened on the way out counts
        // as well. StartsWith leaves room for something after the store's address.
        Assert.StartsWith(Settings.StorePageUrl, Device.LastAddress);
        Assert.False(_isInMenu);
    }

    /// <summary>
    /// Parts are compared as numbers from the left: 1.10.0 is newer than 1.9.5 because 10 &gt; 9,
    /// and 2.0.0 beats 1.9.0 by its first part alone. A version with fewer parts is older if the
    /// rest is equal, as 1.2 is to 1.2.1, and a bare "2" is a version too.
    /// </summary>
    [Theory]
    [InlineData("1.2.0", "1.2.0", false)]
    [InlineData("1.10.0", "1.9.5", false)]
    [InlineData("2.0.0", "1.9.0", false)]
    [InlineData("1.2.3", "1.2.4", true)]
    [InlineData("1.2", "1.2.1", true)]
    [InlineData("1.9.9", "2", true)]
    public void Versions_are_compared_as_a_whole(string app, string minimum, bool isTooOld) =>
        Assert.Equal(isTooOld, InitStart.NeedUpdate(app, minimum));

    /// <summary>
    /// Each pair is a piece of an address and what goes wrong there. Among them are a version that
    /// is no number, a key given twice and null entries, so the start must bear odd contents as
    /// well as failed requests.
    /// </summary>
    public static TheoryData<string, Fault> Troubles => new()
    {
        { "versions.json", new Fault.Status(500) },
        { "versions.json", new Fault.Close() },
        { "versions.json", new Fault.Empty() },
        { "versions.json", new Fault.Instead("""{"items":[{"key":"minversion_android","value":"soon"}]}""") },
        { "versions.json", new Fault.Instead("""{"items":[{"key":"a","value":"1"},{"key":"a","value":"2"}]}""") },
        { "versions.json", new Fault.Instead("""{"items":[null,"",{"key":"minversion_android","value":null}]}""") },
        { "versions.json", new Fault.Slow(TimeSpan.FromSeconds(1)) },
        { "/json", new Fault.Stall() },
        { "api/", new Fault.Instead("<html>") },
        { "personalized_config", new Fault.Stall() },
        { "personalized_config", new Fault.Cut() },
        { "personalized_config", new Fault.Instead("""{"Books":[]}""") },
        { "_preview_", new Fault.Status(404) },
        { "_bin_", new Fault.Cut() },
    };

    [Theory]
    [MemberData(nameof(Troubles))]
    public void The_start_gets_over(string address, Fault trouble)
    {
        AcceptBefore();
        Faults[address] = trouble;
        Launch();
        // The wait is limited to 20, so an answer that stalls must be given up in that time, not
        // merely survived.
        UntilMenu();
    }

    [Fact]
    public void When_no_server_answers_the_player_can_try_again()
    {
        AcceptBefore();
        Faults["/"] = new Fault.Close();
        Launch();
        Stage.UntilText("No connection");
        // This first "OK" tries again while the fault still stands, so the message must come back.
        // After Clear the same button leads to the menu without a new launch.
        Stage.Tap("OK");
        Stage.Run(1);
        Stage.UntilText("No connection");

        Faults.Clear();
        Stage.Tap("OK");
        UntilMenu();
    }

    [Fact]
    public void Without_an_index_the_game_says_what_is_wrong_and_ends()
    {
        AcceptBefore();
        // A faulty personalized_config alone is got over, as Troubles shows, so appDataUpdated has
        // to fail with it before the index is really missing.
        Faults["personalized_config"] = Faults["appDataUpdated"] = new Fault.Status(503);
        Launch();
        Stage.UntilText("The stories didn’t reach you");
        Assert.Contains(Stage.Texts, text => text.Contains("503", StringComparison.Ordinal));
        Stage.Tap("OK");
        Assert.False(_isInMenu);
    }

    /// <summary>
    /// The moments at which the second launch is broken off, from hardly begun to a full second in.
    /// </summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.3f)]
    [InlineData(0.6f)]
    [InlineData(1f)]
    public void Closing_the_window_on_the_way_loses_nothing(float seconds)
    {
        AcceptBefore();
        Launch();
        UntilMenu();
        // A value to recognise the save by. The launch that is cut short must not write a
        // half-loaded save over it, and the third must still find 77 and not take itself for a
        // first load.
        SLS.ResourcesR3.HeartsR3.Value = 77;
        Close();

        Launch();
        Stage.Run(seconds);
        Close();

        Launch();
        UntilMenu();
        Assert.Equal(77, SLS.ResourcesR3.HeartsR3.Value);
        Assert.False(SLS.Instance!.IsFirstLoad);
    }

    public void Dispose()
    {
        // The network state is static, so it is put back here even if a test fails while offline.
        Http.Network = NetworkState.ReachableViaLocalAreaNetwork;
        _game.Dispose();
    }

    private static void AcceptBefore() => Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);

    /// <summary>
    /// Pause and quit are told first, so that the game can store what it has; the preferences are
    /// flushed next, and only then does the restart replace the game.
    /// </summary>
    private void Close()
    {
        World.TellPause(true);
        World.TellQuit();
        Preferences.Flush();
        _game.Restart();
    }

    private void Launch()
    {
        // The flag outlives a restart. Left true from the launch before, it would let UntilMenu
        // return at once.
        _isInMenu = false;
        GameController.OnInit.Add(() => _isInMenu = true);
        GameStart.Run();
    }

    private void UntilMenu() => Stage.Until(() => _isInMenu, 20, "The menu");
}
