/*
 * Checks how ServerClock corrects the device's clock by the date in a server's answer. Ask makes a
 * call and runs the stage until it is done, and TryCapture then takes the difference from it.
 * Until something was captured, UnixNow is the device's time.
 */
using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class ServerClockTests
{
    [Fact]
    public void An_answer_with_a_date_settles_the_difference_until_somebody_sets_the_clock()
    {
        using var game = TestGame.Start();
        game.Stage.UtcNow = TestGame.Day.UtcDateTime.AddMinutes(-2);
        var device = new DateTimeOffset(game.Stage.UtcNow).ToUnixTimeSeconds();
        Assert.Equal(device, ServerClock.UnixNow);

        // Null is allowed and changes nothing.
        ServerClock.TryCapture(null);
        Capture(TimeSpan.FromMinutes(-2));
        Assert.True(ServerClock.IsSynced);
        // The device is 120 seconds behind, and the range leaves room for the call's duration.
        Assert.InRange(ServerClock.OffsetSeconds, 110, 130);

        var settled = ServerClock.OffsetSeconds;
        // 150 seconds behind is only about 30 away from the settled difference, which is therefore
        // kept. Nine days ahead, below, is too far off and makes it be taken anew.
        Capture(TimeSpan.FromSeconds(-150));
        Assert.Equal(settled, ServerClock.OffsetSeconds);

        Capture(TimeSpan.FromDays(9));
        Assert.InRange(ServerClock.UnixNow - TestGame.Day.ToUnixTimeSeconds(), -10, 10);

        // The stage's clock runs ahead while the answer is on its way, so it is set afterwards.
        void Capture(TimeSpan ahead)
        {
            game.Server.Now = TestGame.Day;
            using var call = Ask(game);
            game.Stage.UtcNow = TestGame.Day.UtcDateTime + ahead;
            ServerClock.TryCapture(call);
        }
    }

    [Fact]
    public void An_answer_that_never_came_leaves_the_clock_as_it_is()
    {
        using var game = TestGame.Start();
        // The call ends without an answer, so there is no date to take and IsSynced has to stay
        // false.
        game.Server.Faults["/health"] = new Fault.Close();

        using var call = Ask(game);
        ServerClock.TryCapture(call);

        Assert.False(ServerClock.IsSynced);
    }

    private static HttpCall Ask(TestGame game)
    {
        var call = Http.Get($"https://{Settings.AnalyticsHost}/health");
        game.Stage.Until(() => call.IsDone);
        return call;
    }
}
