/*
 * Tests the reports that the game sends to two servers, which write them into monetization.txt and
 * analytics.txt. The tests put trouble in the way through the server's Faults, or kill and restart
 * the game, and then read these files. Lines picks out what belongs to this device, and Numbers
 * takes from it the counter that each test event carries. Reports arrive in their own time, so the
 * checks wait for them first and then run on to catch repeats.
 */
using System.Net;
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Analytics;

public sealed class ReportsTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();

    private TestStage Stage => _game.Stage;

    [Fact]
    public void What_happened_offline_arrives_later_in_order_and_once_at_both_servers()
    {
        _game.EnterMenu();
        _game.Server.Faults["track"] = new Fault.Status(503);
        // The numbers 0 to 19 let the check at the end see a lost, repeated or misplaced event.
        for (var i = 0; i < 20; i++) ZIRerarerir.TrackEvent("offline", "test", ("number", i));
        Stage.Run(10);

        // The second server has its bad hour when the first one is there again: it gets the batch at the next start.
        _game.Server.Faults["track"] = null;
        _game.Server.Faults["/track"] = new Fault.Status(500);
        _game.Server.Faults["track.php"] = new Fault.Slow(TimeSpan.Zero);
        Stage.Until(() => Numbers("monetization").Length == 20, seconds: 90, what: "The first server's reports");
        _game.Server.Faults.Clear();
        _game.Restart();
        _game.EnterMenu();
        Stage.Until(() => Numbers("analytics").Length == 20, seconds: 60, what: "The second server's reports");
        Stage.Run(10);
        // Comparing with the whole range checks order, gaps and repeats at once, for each server
        // by itself.
        foreach (var server in (string[])["monetization", "analytics"]) Assert.Equal(Enumerable.Range(0, 20), Numbers(server));
    }

    [Fact]
    public void A_game_that_was_killed_says_so_at_the_next_start_and_never_again()
    {
        _game.EnterMenu();
        Stage.Run(2);
        _game.Kill();
        for (var start = 0; start < 2; start++)
        {
            _game.EnterMenu();
            Stage.Until(() => Ends() == 1, seconds: 60, what: "The report of the killed game");
            // The count is already 1 in the second round, so the wait above ends at once. These 35
            // seconds give a wrong second report the time to arrive.
            Stage.Run(35);
            Assert.Equal(1, Ends());
            // The game must end properly here. Otherwise the next start would rightly report
            // another killed game, and the count would be 2.
            World.TellQuit();
            _game.Restart();
        }

        int Ends() => Lines("monetization").Count(line => line.Contains("ended without clean exit"));
    }

    /// <summary>
    /// The bodies fail in different ways: an event that is null, a timestamp at the upper limit of
    /// a 64-bit number, JSON that holds no batch, and text that is no JSON. Each must give 400.
    /// </summary>
    [Theory]
    [InlineData("""{"batch_id":"b","device_id":"d","session_id":"s","platform":"p","app_version":"1","language":"en","os_version":"x","events":[null]}""")]
    [InlineData("""{"batch_id":"b","device_id":"d","session_id":"s","platform":"p","app_version":"1","language":"en","os_version":"x","events":[{"event":"e","timestamp":9223372036854775807,"session_id":"s"}]}""")]
    [InlineData("null")]
    [InlineData("{")]
    public void What_is_no_batch_is_refused_for_good(string body)
    {
        using var client = new HttpClient();
        // The right key goes along, so that the refusal can only be about the body.
        client.DefaultRequestHeaders.Add("X-API-Key", _game.Server.Secret);
        using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(_game.Server.Address, "/track")) { Content = new StringContent(body) };
        using var answer = client.Send(request);
        Assert.Equal(HttpStatusCode.BadRequest, answer.StatusCode);
    }

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// Takes what follows "number": and strips the closing braces, so 7} gives 7. This works only
    /// while the number is the last value in the line; anything after it makes int.Parse throw.
    /// </summary>
    private int[] Numbers(string server) =>
        [.. Lines(server).Where(line => line.Contains(" offline (test) ")).Select(line => int.Parse(line.Split("\"number\":")[1].TrimEnd('}')))];

    /// <summary>What a server has written down of this device.</summary>
    private IEnumerable<string> Lines(string server)
    {
        var file = Path.Combine(_game.ReportsFolder, $"{server}.txt");
        // The waits ask before a server has written anything, so a missing file counts as no
        // lines.
        if (!File.Exists(file)) yield break;
        var isOurs = false;
        foreach (var line in File.ReadLines(file))
        {
            // A line with # heads a block and says whose it is. The lines after it count as ours
            // until the next such line, and those before the first one are skipped.
            if (line.StartsWith('#')) isOurs = line.Contains(ZIRerarerir.DeviceId);
            else if (isOurs) yield return line;
        }
    }
}
