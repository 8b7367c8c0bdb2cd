/*
 * Measures the real window in two phases of four seconds each, and does nothing without a screen.
 * Reader counts frames while it scrolls the demo list, prints the rate, then leaves the scene
 * still, prints the processor time used and quits, which lets Run go on to reset the world.
 */
using System.Diagnostics;
using Velmora.Engine.Tests.Demo;
using Velmora.Engine.Windows;

namespace Velmora.Bench;

/// <summary>The demo scene in the real window: scrolling as fast as 60 frames a second, then standing still.</summary>
internal static class WindowBench
{
    private const double Seconds = 4;

    public static void Run()
    {
        if (!LaunchBench.HasScreen) return;
        Device.TargetFrameRate = 60;
        GameWindow.Run("Velmora bench", () => World.Add(DemoScene.Build(), new SceneObject("Reader") { new Reader() }));
        World.Reset();
    }

    private sealed class Reader : Component
    {
        private readonly Stopwatch _watch = Stopwatch.StartNew();
        private int _frames;
        private TimeSpan _used;
        private bool _isStill;

        protected internal override void OnUpdate()
        {
            _frames++;
            // Four seconds move the position from 1 to 0.75; after two seconds it is 0.875.
            if (!_isStill) World.Find("Demo")!.Need<DemoScene>().List.Position = new(0, 1 - (float)(_watch.Elapsed.TotalSeconds / Seconds / 4));
            if (_watch.Elapsed.TotalSeconds < Seconds) return;

            var used = Process.GetCurrentProcess().TotalProcessorTime;
            // Processor time adds up over all cores, so 100 % means one core fully busy. The share
            // is printed for the still phase alone, where _used holds the value from its start.
            var share = (used - _used).TotalSeconds / _watch.Elapsed.TotalSeconds;
            if (_isStill)
            {
                Figure.Print("window: a still screen", $"{share,9:0.0 %} of a core");
                Device.Quit();
            }
            else Figure.Print("window: frames a second while scrolling", $"{_frames / _watch.Elapsed.TotalSeconds,9:0.0}");

            Device.TargetFrameRate = 30;
            _isStill = true;
            _used = used;
            _frames = 0;
            _watch.Restart();
        }
    }
}
