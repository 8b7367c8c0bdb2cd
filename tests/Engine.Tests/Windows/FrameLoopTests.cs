/*
 * Makes 500 frames back to back with an empty body and checks that the wait still left stays
 * within 0.1 seconds.
 */
using Velmora.Engine.Testing;
using Velmora.Engine.Windows;

namespace Velmora.Engine.Tests.Windows;

public sealed class FrameLoopTests
{
    [Fact]
    public void Frames_that_come_early_dont_make_the_game_wait_afterwards()
    {
        using var stage = new TestStage();
        var frames = new FrameLoop(static () => { });
        for (var i = 0; i < 500; i++) frames.Make();

        Assert.InRange(frames.Left.TotalSeconds, 0, 0.1);
    }
}
