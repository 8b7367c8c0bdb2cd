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

    /// <summary>In seconds.</summary>
    public double TimeToRead { get; init; } = 0.6;

    /// <summary>The pointer has gone down or up on something, or on nothing.</summary>
    internal static void Note(SceneObject? target, Vector2 position)
    {
        var (first, began) = GoesOn(position) ? (_row.Target, _row.Began) : (target, Clock.RealTime);
        _row = (first, began, position, Clock.UnscaledTime);
    }

    internal static bool Refuses(SceneObject? target, Vector2 position)
    {
        if (target is null) return false;
        // A tap on nothing, beside what was already there, has only missed it.
        var isOneMore = GoesOn(position) && (_row.Target is null ? target.ActiveSince > _row.Began : target != _row.Target);
        for (var item = target; item is not null; item = item.Parent)
            if (item.Get<Deliberate>() is { Enabled: true } reader && (isOneMore || Clock.RealTime - target.ActiveSince < reader.TimeToRead)) return true;
        return false;
    }

    internal static void Reset() => _row = default;

    private static bool GoesOn(Vector2 position) =>
        Clock.UnscaledTime - _row.Time < Pause && Vector2.Distance(position, _row.Position) < Reach;
}
