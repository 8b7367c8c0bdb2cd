using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Stands beside what is pressed and has its price. Whoever taps on and on at one place, at whatever lay there before, doesn't click it
/// by that: it takes a pause, or an aim.
/// </summary>
public sealed class Deliberate : Component
{
    /// <summary>Seconds after which a tap isn't one more of a row. Told by the time of frames, as a slow one may hide taps.</summary>
    private const double Pause = 1.2;

    /// <summary>Screen pixels that the pointer may wander between two taps of a row.</summary>
    private const float Reach = 60;

    /// <summary>What the first tap of the present row was meant for, and where and when the last one was.</summary>
    private static (SceneObject? Target, Vector2 Position, double Time) _row;

    /// <summary>The pointer has gone down or up on something, or on nothing.</summary>
    internal static void Note(SceneObject? target, Vector2 position) =>
        _row = (GoesOn(position) ? _row.Target : target, position, Clock.UnscaledTime);

    internal static bool Refuses(SceneObject? target, Vector2 position) =>
        target?.Get<Deliberate>() is { Enabled: true } && target != _row.Target && GoesOn(position);

    internal static void Reset() => _row = default;

    private static bool GoesOn(Vector2 position) =>
        Clock.UnscaledTime - _row.Time < Pause && Vector2.Distance(position, _row.Position) < Reach;
}
