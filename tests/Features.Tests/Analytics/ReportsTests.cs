/*
 * Checks that reports reach both servers in spite of failures, killed games and long breaks, and
 * that the server refuses bodies that are no batch. The tests make the servers fail through
 * Server.Faults, let the stage's time run and then read the lines each server has stored. As those
 * lines outlive a restart of the game, a report that was sent twice would show up as a second
 * line.
 */
using System.Net;
using Velmora.Backend.Server;

namespace Velmora.Features.Tests.Analytics;

public sealed class ReportsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void What_happened_offline_arrives_later_in_order_and_once_at_both_servers()
    {
        _game.EnterMenu();
        // Both servers are out of reach while the twenty events are made, so these have to be kept
        // and sent later.
        _game.Server.Faults["track"] = new Fault.Status(503);
        for (var i = 0; i < 20; i++) ZIRerarerir.TrackEvent("offline", "test", ("number", i));
        Stage.Run(10);

        // The second server has its bad hour when the first one is there again: it gets the batch at the next start.
        _game.Server.Faults["track"] = null;
        _game.Server.Faults["/track"] = new Fault.Status(500);
        _game.Server.Faults["track.php"] = new Fault.Slow(TimeSpan.Zero);
        Stage.Until(() => Numbers("monetization").Length == 20, seconds: 90, what: "The first server's reports");
        // Has to come before the restart, or the second server would refuse the kept batch again.
        _game.Server.Faults.Clear();
        _game.Restart();
        _game.EnterMenu();
        Stage.Until(() => Numbers("analytics").Length == 20, seconds: 60, what: "The second server's reports");
        // Leaves time for a batch to be sent once more by mistake; the comparison with 0 to 19
        // would then fail, as it would on a wrong order.
        Stage.Run(10);
        foreach (var server in (string[])["monetization", "analytics"]) Assert.Equal(Enumerable.Range(0, 20), Numbers(server));
    }

    [Fact]
    public void A_game_that_was_killed_says_so_at_the_next_start_and_never_again()
    {
        _game.EnterMenu();
        Stage.Run(2);
        // Ends the game without TellQuit, which is what the next start must notice.
        _game.Kill();
        // The first round sees the report arrive. The second follows a clean end and must still
        // find the one line from before.
        for (var start = 0; start < 2; start++)
        {
            _game.EnterMenu();
            Stage.Until(() => Ends() == 1, seconds: 60, what: "The report of the killed game");
            // Long enough for a second report to be sent, if there were one.
            Stage.Run(35);
            Assert.Equal(1, Ends());
            // Marks a clean end. Without it the next start would follow another game that ended
            // without one.
            World.TellQuit();
            _game.Restart();
        }

        int Ends() => Reports.Lines(_game, "monetization").Count(line => line.Contains("ended without clean exit"));
    }

    [Theory]
    [InlineData(29, 1)]
    [InlineData(31, 2)]
    public void Who_comes_back_after_half_an_hour_begins_a_new_visit(int minutes, int visits)
    {
        _game.EnterMenu();
        // The balance of 35 after a gain of 5 means that 30 were there before, and these count as
        // earned: 30 + 5 = 35. The loss of 2 is counted apart under hearts_spent, and puzzle coins
        // don't appear in the expected session_end at all.
        ZIRerarerir.TrackCurrencyChange("hearts", 5, 35, "test");
        ZIRerarerir.TrackCurrencyChange("hearts", -2, 33, "test");
        ZIRerarerir.TrackCurrencyChange("puzzle_coins", 9, 9, "test");
        Stage.Pass(TimeSpan.FromMinutes(minutes));
        World.TellPause(true);
        World.TellPause(false);
        var sent = Reports.Sent(_game, "events_count");
        Assert.Equal(visits, sent.Count(line => line.StartsWith("session_start")));
        // After 29 minutes the old visit goes on, so no session_end may be there and
        // SingleOrDefault gives null.
        Assert.Equal(visits > 1 ? "session_end {chapters_played:0,hearts_earned:35,hearts_spent:2,tickets_earned:3,tickets_spent:0}" : null, sent.SingleOrDefault(line => line.StartsWith("session_end")));
    }

    /// <summary>
    /// An event that is null, a time far beyond any date, a body that is null and one that breaks
    /// off: each must be answered with BadRequest and not with an error of the server.
    /// </summary>
    [Theory]
    [InlineData("""{"batch_id":"b","device_id":"d","session_id":"s","platform":"p","app_version":"1","language":"en","os_version":"x","events":[null]}""")]
    [InlineData("""{"batch_id":"b","device_id":"d","session_id":"s","platform":"p","app_version":"1","language":"en","os_version":"x","events":[{"event":"e","timestamp":9223372036854775807,"session_id":"s"}]}""")]
    [InlineData("null")]
    [InlineData("{")]
    public void What_is_no_batch_is_refused_for_good(string body)
    {
        using var client = new HttpClient();
        // With the right key the refusal can only be due to the body.
        client.DefaultRequestHeaders.Add("X-API-Key", _game.Server.Secret);
        using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(_game.Server.Address, "/track")) { Content = new StringContent(body) };
        using var answer = client.Send(request);
        Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Takes what follows "number": up to the closing braces, so it works only while that is the
    /// last field of the event. The numbers stay in the order in which the server stored them.
    /// </summary>
    private int[] Numbers(string server) =>
        [.. Reports.Lines(_game, server).Where(line => line.Contains(" offline (test) ")).Select(line => int.Parse(line.Split("\"number\":")[1].TrimEnd('}')))];
}
