using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Stands beside what has its price, or around what must not be passed unread. It is clicked once it can have been read; by whoever taps on
/// and on at one place, once they can have stopped. No click is refused for longer, or the button would seem broken.
/// </summary>
public sealed class Deliberate : Component
{
    /// <summary>
    /// Seconds by which also somebody who taps out of habit has seen what came. Something new mostly comes right after a tap: with a full 2
    /// seconds, whoever taps on in step would just miss them, and wait for one more.
    /// </summary>
    public const double TimeToStop = 1.8;

    /// <summary>Seconds after which a tap isn't one more of a row. Told by the time of frames, as a slow one may hide taps.</summary>
    private const double Pause = 1.2;

    /// <summary>Screen pixels that the pointer may wander between two taps of a row.</summary>
    private const float Reach = 60;

    /// <summary>So many taps on something else are a habit.</summary>
    private const int Habit = 3;

    private static Row _row;

    /// <summary>The latest tap didn't just go on where the ones before it were.</summary>
    public static bool IsAimed => _row.Taps == 1;

    /// <summary>In seconds, from when it comes in sight.</summary>
    public double TimeToRead { get; init; } = 0.6;

    /// <summary>The pointer has gone down on something, or on nothing.</summary>
    internal static void Press(SceneObject? target, Vector2 position) => _row = _row.With(target, position);

    /// <summary>Long presses are no pauses.</summary>
    internal static void Release() => _row = _row with { Time = Clock.UnscaledTime };

    /// <summary>A click here comes before anybody can have meant it.</summary>
    internal static bool Refuses(SceneObject? target, Vector2 position)
    {
        if (target is null) return false;
        var row = _row.With(target, position);
        var (seenSince, timeToRead) = (row.UncoveredAt, 0.0);
        for (var item = target; item is not null; item = item.Parent)
        {
            seenSince = Math.Max(seenSince, item.InSightSince);
            if (item.Get<Deliberate>() is { Enabled: true } found) timeToRead = Math.Max(timeToRead, found.TimeToRead);
        }

        // Whoever taps on while it can't be had doesn't mean the moment in which it can. Whoever has waited for that does.
        if (row.Before > 0 && target.Get<Button>() is { } button) seenSince = Math.Max(seenSince, button.UsableSince);
        return timeToRead > 0 && Clock.RealTime - seenSince < (row.Before < Habit ? timeToRead : TimeToStop);
    }

    internal static void Reset() => _row = default;

    /// <summary>Taps that follow each other at one place.</summary>
    /// <param name="Target">What the last one was meant for.</param>
    /// <param name="Before">How many were meant for something else.</param>
    /// <param name="UncoveredAt">When something left that lay over this place and was tapped.</param>
    private readonly record struct Row(SceneObject? Target, Vector2 Position, double Time, int Taps, int Before, double UncoveredAt)
    {
        public Row With(SceneObject? target, Vector2 position)
        {
            // What can't be pressed now is tapped in vain.
            if (target?.Get<Button>() is { Interactable: false }) target = null;
            var next = new Row(target, position, Clock.UnscaledTime, Taps + 1, Before, UncoveredAt);
            if (Clock.UnscaledTime - Time >= Pause || Vector2.Distance(position, Position) >= Reach) return next with { Taps = 1, Before = 0, UncoveredAt = 0 };
            if (target == Target) return next;
            if (Target is { IsActiveInTree: false }) next = next with { UncoveredAt = Target.InSightSince };
            // What leaves lets taps through, and still hides what lies behind.
            else if (Target?.Reacts() == false) next = next with { UncoveredAt = Clock.RealTime };
            return next with { Before = Taps };
        }
    }
}
