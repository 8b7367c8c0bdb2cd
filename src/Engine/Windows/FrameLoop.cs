using System.Diagnostics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Windows;

/// <summary>Makes the window's frames, and knows when the next one is due.</summary>
internal sealed class FrameLoop(WindowCanvas canvas)
{
    /// <summary>A frame never counts as longer than this, so that nothing jumps after the machine was busy or asleep.</summary>
    private const float LongestFrame = 1 / 3f;

    private static readonly TimeSpan PauseBetweenLooks = TimeSpan.FromSeconds(0.1);

    private readonly Stopwatch _clock = Stopwatch.StartNew();
    private TimeSpan _last;
    private TimeSpan _next;

    /// <summary>Until the next frame is due.</summary>
    public TimeSpan Left => _next - _clock.Elapsed;

    /// <summary>Lets the game live on for a moment, and draws it if anything has changed.</summary>
    public void Make()
    {
        var now = _clock.Elapsed;
        var period = TimeSpan.FromSeconds(1.0 / Math.Clamp(Device.TargetFrameRate, 1, 240));
        // While the window is dragged, frames are asked for before they are due. Were each counted, the game would stand still afterwards.
        _next = _next + period > now && _next < now + period ? _next + period : now + period;
        Guard.Run(World.Frame, Math.Min((float)(now - _last).TotalSeconds, LongestFrame));
        _last = now;

        WindowPicture.RequestIfWanted();
        if (Screen.NeedsDraw) Guard.Run(canvas.Draw);
    }

    public void Skip() => _next = _clock.Elapsed + PauseBetweenLooks;
}
