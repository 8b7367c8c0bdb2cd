/*
 * Checks the one-second signal of TimeInvoker and the Timer that counts down by seconds, by frames
 * or by unscaled time. World.Frame sets the length of a single frame, so the expected values can
 * be reckoned exactly. Listen records a timer's values and endings in the two fields, which start
 * fresh because xUnit makes a new instance for each case.
 */
namespace Velmora.Game.Tests.Shell;

public sealed class TimerTests : IDisposable
{
    private readonly TestGame _game = TestGame.Start();
    private readonly List<float> _values = [];
    private int _finished;

    public void Dispose() => _game.Dispose();

    [Theory]
    [InlineData(new[] { 0.4f, 0.4f, 0.4f }, new[] { 0, 0, 1 })]
    [InlineData(new[] { 2.5f, 0.1f, 0.3f, 0.2f }, new[] { 1, 2, 2, 3 })]
    public void Seconds_are_told_one_a_frame_and_none_is_lost(float[] frames, int[] expected)
    {
        var seconds = 0;
        TimeInvoker.Instance.OnUpdateOneSecondEvent.Add(() => seconds++);

        Assert.Equal(expected, frames.Select(length =>
        {
            World.Frame(length);
            return seconds;
        }));
    }

    [Fact]
    public void It_counts_seconds_down_to_the_end()
    {
        var timer = Listen(new Timer(TimerType.UpdateOneSecond, 3));

        timer.StartTimer();
        // The run is longer than the three seconds, so a timer that went below zero or ended twice
        // would show.
        _game.Stage.Run(5.1f);

        Assert.Equal([3, 2, 1, 0], _values);
        Assert.Equal(1, _finished);
    }

    [Fact]
    public void It_never_tells_less_than_nothing()
    {
        var timer = Listen(new Timer(TimerType.UpdateTick));

        timer.StartTimer(0.5f);
        World.Frame(0.3f);
        World.Frame(9);

        // 0.5 - 0.3 leaves 0.2, and the nine-second frame then gives 0, not -8.8. The tolerance
        // takes up float rounding.
        Assert.Equal([0.5f, 0.5f, 0.2f, 0], _values, (a, b) => Math.Abs(a - b) < 0.001f);
        Assert.Equal(1, _finished);
    }

    [Fact]
    public void Starting_it_again_does_not_make_it_faster()
    {
        var timer = new Timer(TimerType.UpdateTick);
        timer.StartTimer(10);
        timer.StartTimer(10);
        timer.UnPauseTimer();

        World.Frame(1);

        // One second is taken once, 10 - 1 = 9. A timer that listened to the frames twice or three
        // times would stand at 8 or 7.
        Assert.Equal(9, timer.reminingSeconds, 0.001f);
    }

    [Fact]
    public void It_waits_while_it_is_paused_and_real_time_goes_on_when_the_game_stands_still()
    {
        var scaled = new Timer(TimerType.UpdateTick, 10);
        var real = new Timer(TimerType.UpdateUnScaledTick, 10);
        scaled.StartTimer();
        real.StartTimer();

        Clock.Scale = 0;
        World.Frame(1);
        // With the scale at 0 only the unscaled timer moves. Below, the paused frame must not be
        // made up for later: 9 stays 9, then the next frame gives 8, not 7.
        Assert.Equal((10, 9), (scaled.reminingSeconds, real.reminingSeconds));

        real.PauseTimer();
        World.Frame(1);
        real.UnPauseTimer();
        World.Frame(1);
        Assert.Equal(8, real.reminingSeconds);
    }

    [Fact]
    public void Going_on_with_no_time_left_ends_it()
    {
        // No length was given and no frame runs, so the call itself must tell the end.
        Listen(new Timer(TimerType.UpdateTick)).UnPauseTimer();

        Assert.Equal(1, _finished);
    }

    private Timer Listen(Timer timer)
    {
        timer.OnTimerValueChangeEvent.Add(_values.Add);
        timer.OnTimerFinishedEvent.Add(() => _finished++);
        // Drops what was recorded while listening began, so a timer with a length shows only what
        // comes from StartTimer on.
        if (timer.reminingSeconds > 0) _values.Clear();
        return timer;
    }
}
