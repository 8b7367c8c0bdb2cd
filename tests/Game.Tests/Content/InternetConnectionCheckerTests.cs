/*
 * Checks whether InternetConnectionChecker finds a server that answers for the player's country.
 * The result arrives twice, through the callback and in the static connectionResult, and Check
 * makes sure that the two agree. Check sets the country, starts the routine and runs the stage
 * until the callback has come.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class InternetConnectionCheckerTests
{
    /// <summary>
    /// The second value is a piece of the addresses to close, empty for none. Closing
    /// appDataUpdated cuts off PT and an unknown country, while RU still has another server; for RU
    /// it takes "/", which matches both.
    /// </summary>
    [Theory]
    [InlineData("PT", "", true)]
    [InlineData("PT", "appDataUpdated", false)]
    [InlineData("RU", "health", true)]
    [InlineData("RU", "appDataUpdated", true)]
    [InlineData("RU", "/", false)]
    [InlineData("", "appDataUpdated", false)]
    public void One_of_the_countrys_servers_has_to_answer(string country, string closed, bool reachable)
    {
        using var game = TestGame.Start();
        if (closed.Length > 0) game.Server.Faults[closed] = new Fault.Close();

        Assert.Equal(reachable, Check(game, country));
    }

    [Fact]
    public void A_server_that_refuses_has_answered()
    {
        using var game = TestGame.Start();
        // A refusal with 503 still proves that the server can be reached.
        game.Server.Faults["/"] = new Fault.Status(503);

        Assert.True(Check(game, "RU"));
    }

    [Fact]
    public void Without_a_network_the_answer_is_there_at_once()
    {
        using var game = TestGame.Start();
        Http.Network = NetworkState.NotReachable;
        try
        {
            bool? answer = null;
            CoroutineRunner.StartRoutine(InternetConnectionChecker.CheckInternetConnection(reachable => answer = reachable));

            // The stage has not run since the start, so the callback must have come within
            // StartRoutine. A null answer would fail here too.
            Assert.False(answer);
            Assert.Equal(ConnectionResult.ConnectionError, InternetConnectionChecker.connectionResult);
        }
        finally
        {
            // Http.Network is static and would leave later tests without a network.
            Http.Network = NetworkState.ReachableViaLocalAreaNetwork;
        }
    }

    private static bool Check(TestGame game, string country)
    {
        GlobalTime.CountryCod = country;
        bool? answer = null;
        CoroutineRunner.StartRoutine(InternetConnectionChecker.CheckInternetConnection(reachable => answer = reachable));
        Assert.Equal(ConnectionResult.InProgress, InternetConnectionChecker.connectionResult);

        game.Stage.Until(() => answer is not null);

        Assert.Equal(answer, InternetConnectionChecker.connectionResult == ConnectionResult.ConnectionSuccess);
        return answer!.Value;
    }
}
