using Velmora.Backend.Server;

namespace Velmora.Game.Tests.Content;

public sealed class ServerClockTests
{
    [Fact]
    public void An_answer_with_a_date_settles_the_difference_until_somebody_sets_the_clock()
    {
        using var game = TestGame.Start();
        game.Stage.UtcNow = DateTime.UtcNow.AddMinutes(-2);
        var device = new DateTimeOffset(game.Stage.UtcNow).ToUnixTimeSeconds();
        Assert.Equal(device, ServerClock.UnixNow);

        using var first = Ask(game);
        ServerClock.TryCapture(null);
        ServerClock.TryCapture(first);
        Assert.True(ServerClock.IsSynced);
        Assert.InRange(ServerClock.OffsetSeconds, 110, 130);

        var settled = ServerClock.OffsetSeconds;
        game.Stage.UtcNow = DateTime.UtcNow.AddSeconds(-150);
        using var slow = Ask(game);
        ServerClock.TryCapture(slow);
        Assert.Equal(settled, ServerClock.OffsetSeconds);

        game.Stage.UtcNow = DateTime.UtcNow.AddDays(9);
        using var later = Ask(game);
        ServerClock.TryCapture(later);
        Assert.InRange(ServerClock.UnixNow - DateTimeOffset.UtcNow.ToUnixTimeSeconds(), -10, 10);
    }

    [Fact]
    public void An_answer_that_never_came_leaves_the_clock_as_it_is()
    {
        using var game = TestGame.Start();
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
