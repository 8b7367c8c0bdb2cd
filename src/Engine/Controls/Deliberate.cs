using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Stands beside what has its price, or around what must not be passed unread. It is clicked once it can have been read, and not by
/// whoever taps on and on at one place, at whatever lay there before: that takes a pause, or an aim.
/// </summary>
public sealed class Deliberate : Component
{
    /// <summary>Seconds after which a tap isn't one more of a row. Told by the time of frames, as a slow one may hide taps.</summary>
    private const double Pause = 1.2;

    /// <summary>Screen pixels that the pointer may wander between two taps of a row.</summary>
    private const float Reach = 60;

    /// <summary>What the first tap of the present row was meant for and when it came, and where and when the last one was.</summary>
    private static (SceneObject? Target, double Began, Vector2 Position, double Time) _row;

    /// <summary>In seconds, from when it comes in sight.</summary>
    public double TimeToRead { get; init; } = 0.6;

    /// <summary>The pointer has gone down or up on something, or on nothing.</summary>
    internal static void Note(SceneObject? target, Vector2 position)
    {
        if (!GoesOn(position)) (_row.Target, _row.Began) = (target, Clock.RealTime);
        (_row.Position, _row.Time) = (position, Clock.UnscaledTime);
    }

    /// <summary>A click here isn't meant for the target, or comes before anybody can have read it.</summary>
    internal static bool Refuses(SceneObject? target, Vector2 position)
    {
        if (target is null) return false;
        var (seenSince, timeToRead) = (target.ActiveSince, 0.0);
        for (var item = target; item is not null; item = item.Parent)
        {
            if (timeToRead == 0 && item.Get<Deliberate>() is { Enabled: true } found) timeToRead = found.TimeToRead;
            // Nobody reads what runs past.
            if (item.Get<ScrollView>() is { } list) seenSince = Math.Max(seenSince, list.RanAt);
        }

        return timeToRead > 0 && (Clock.RealTime - seenSince < timeToRead || IsOneMore(target, position));
    }

    internal static void Reset() => _row = default;

    /// <summary>A tap on nothing, beside what was there already, has only missed it.</summary>
    private static bool IsOneMore(SceneObject target, Vector2 position) =>
        GoesOn(position) && (_row.Target is null ? target.ActiveSince > _row.Began : target != _row.Target);

    private static bool GoesOn(Vector2 position) =>
        Clock.UnscaledTime - _row.Time < Pause && Vector2.Distance(position, _row.Position) < Reach;
}
