/*
 * Checks that CleanStatics.Of gives the static fields of an assembly their first values again, so
 * that one process can begin a second run.
 */
namespace Velmora.Game.Tests;

public sealed class CleanStaticsTests : IDisposable
{
    private sealed class Lamp : MonoSingleton<Lamp>;

    [Fact]
    public void A_new_run_begins_with_the_first_values()
    {
        GameController.BuildForTesters = true;
        Settings.ContentHost = "elsewhere";
        var runner = CoroutineRunner.Instance;

        CleanStatics.Of(typeof(GameController).Assembly);

        Assert.False(GameController.BuildForTesters);
        Assert.Equal("", Settings.ContentHost);
        Assert.NotSame(runner, CoroutineRunner.Instance);
    }

    [Fact]
    public void Singletons_are_forgotten_although_their_state_lies_in_a_generic_base()
    {
        Assert.NotNull(Lamp.Instance);
        // After the quit the singleton gives null and would stay so; the cleaning makes it
        // available again.
        World.TellQuit();
        Assert.Null(Lamp.Instance);

        CleanStatics.Of(typeof(Lamp).Assembly);

        Assert.NotNull(Lamp.Instance);
    }

    /// <summary>
    /// The quit would otherwise reach the tests that follow.
    /// </summary>
    public void Dispose() => World.Reset();
}
