/*
 * Starts routines on one host object and follows them through _steps, the list to which their
 * bodies write. Steps is the usual body: it writes "0", then one number after each wait it was
 * given. World.Frame drives everything beyond the first wait, so the tests count frames to tell
 * when a step is due.
 */
using System.Collections;
using Velmora.Engine.Routines;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Tests.Routines;

public sealed class RoutineTests : IDisposable
{
    private readonly SceneObject _host = new("Host");
    private readonly List<string> _steps = [];

    public RoutineTests()
    {
        World.Reset();
        World.Add(_host);
    }

    public void Dispose() => World.Reset();

    [Fact]
    public void It_runs_at_once_up_to_its_first_wait_then_once_a_frame()
    {
        _host.StartRoutine(Steps(null, null));
        Assert.Equal(["0"], _steps);
        World.Frame(0.1f);
        Assert.Equal(["0", "1"], _steps);
        World.Frame(0.1f);
        Assert.Equal(["0", "1", "2"], _steps);
    }

    [Fact]
    public void Scaled_waits_stand_still_with_the_game_clock_and_real_ones_do_not()
    {
        Clock.Scale = 0;
        _host.StartRoutine(Steps(Wait.Seconds(1)));
        var real = _host.StartRoutine(Steps(Wait.RealSeconds(1)));
        // Fifteen frames make 1.5 seconds, enough for the real wait of one second. Both bodies
        // write "0" at the start, and only the real one gets to "1".
        for (var i = 0; i < 15; i++) World.Frame(0.1f);
        Assert.True(real.IsDone);
        Assert.Equal(["0", "0", "1"], _steps);
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("deactivate")]
    [InlineData("destroy")]
    [InlineData("itself")]
    public void Ending_it_runs_the_clean_up_blocks_innermost_first(string how)
    {
        // Declared first because Inner captures it. StartRoutine runs the body up to its first
        // wait before it returns, so Inner may use the variable only after that wait.
        Routine? routine = null;
        routine = _host.StartRoutine(Outer());
        if (how == "stop") routine.Stop();
        if (how == "deactivate") _host.Active = false;
        if (how == "destroy") _host.Destroy();
        World.Frame(0.1f);

        Assert.True(routine.IsDone);
        Assert.Equal(["inner", "outer"], _steps);

        IEnumerator Outer()
        {
            try
            {
                yield return Inner();
                _steps.Add("never");
            }
            finally
            {
                _steps.Add("outer");
            }
        }

        IEnumerator Inner()
        {
            try
            {
                yield return null;
                // Reached only in the "itself" case, when the frame resumes the body. Stop doesn't
                // cut the running code short; the routine ends at the next yield.
                routine!.Stop();
                yield return null;
                _steps.Add("never");
            }
            finally
            {
                _steps.Add("inner");
            }
        }
    }

    [Fact]
    public void A_failure_in_a_nested_body_ends_the_routine_and_lets_others_go_on()
    {
        var failing = _host.StartRoutine(Outer());
        // This one waits for the failing routine. A failure has to count as an end, or it would
        // wait forever.
        var waiting = _host.StartRoutine(Steps(failing));
        World.Frame(0.1f);
        World.Frame(0.1f);
        Assert.True(failing.IsDone);
        Assert.True(waiting.IsDone);

        static IEnumerator Outer()
        {
            yield return Inner();
        }

        static IEnumerator Inner()
        {
            yield return null;
            throw new InvalidOperationException("on purpose");
        }
    }

    /// <summary>
    /// An iterator body doesn't run when it is called, so "0" appears only once the routine starts.
    /// </summary>
    private IEnumerator Steps(params object?[] waits)
    {
        _steps.Add("0");
        for (var i = 0; i < waits.Length; i++)
        {
            yield return waits[i];
            _steps.Add($"{i + 1}");
        }
    }
}
