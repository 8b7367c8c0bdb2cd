using System.Diagnostics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Windows;

/// <summary>Makes the window's frames, and knows when the next one is due.</summary>
internal sealed class FrameLoop(Action draw)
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
        // Keeps the beat. While the window is held, frames come whenever the system likes: each would put off the next one further.
        _next = (now - _next).Duration() < period ? _next + period : now + period;
        Guard.Run(World.Frame, Math.Min((float)(now - _last).TotalSeconds, LongestFrame));
        _last = now;

        WindowPicture.RequestIfWanted();
        if (Screen.NeedsDraw) Guard.Run(draw);
    }

    public void Skip() => _next = _clock.Elapsed + PauseBetweenLooks;
}
