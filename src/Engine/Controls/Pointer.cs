using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Brings pointer events to the tree. What is hit on top gets them, or the nearest object above it in the tree that
/// listens for the kind of event; nothing behind it does.
/// </summary>
internal static class Pointer
{
    /// <summary>Screen pixels that a finger may tremble before a press becomes a drag.</summary>
    private const float DragStart = 12;

    /// <summary>Screen pixels between the two halves of a double click.</summary>
    private const float DoubleClickReach = 30;

    /// <summary>Seconds between them, as most systems count.</summary>
    private const double DoubleClickTime = 0.5;

    private static Vector2 _position;
    private static Vector2 _pressedAt;
    private static SceneObject? _hit;
    private static SceneObject? _hovered;
    private static SceneObject? _pressed;
    private static SceneObject? _dragged;
    private static (SceneObject? Target, Vector2 Position, double Time) _lastClick;
    private static bool _isDown;
    private static bool _mayDrag;

    public static void Move(Vector2 position)
    {
        var moved = position - _position;
        _position = position;
        Hover(HitTest.Topmost(position));
        if (!_isDown) return;

        if (_mayDrag && Vector2.Distance(position, _pressedAt) >= DragStart) BeginDrag(position - _pressedAt);
        else Tell<IDragTarget>(_dragged, moved, static (target, pointer) => target.Drag(pointer));
    }

    public static void Down(Vector2 position)
    {
        // The release may have been lost outside the window.
        if (_isDown) Up(position);
        Move(position);
        _isDown = true;
        _pressedAt = position;
        _hit = HitTest.Topmost(position);
        _mayDrag = _hit is not null;
        if (Input.Typing is { } field && !field.Owner.Holds(_hit)) field.Unfocus();
        SceneObject? stopped = null;
        for (var item = _hit; item is not null; item = item.Parent)
            foreach (var component in item.ComponentList)
                if (component is IDragTarget { TakesDrags: true } && component.IsRunning && ((IDragTarget)component).Touch()) stopped = item;

        // That was the whole tap: neither it nor the second half of a double click is meant for what lies there now.
        if (stopped is not null) _lastClick = (null, position, Clock.RealTime);
        _pressed = stopped is null ? PressTarget(_hit) : null;
        Deliberate.Press(stopped ?? _pressed, position);
        Tell<IPressTarget>(_pressed, Vector2.Zero, static (target, pointer) => target.Press(pointer));
    }

    public static void Up(Vector2 position)
    {
        if (!_isDown) return;
        if (position != _position) Move(position);
        _isDown = _mayDrag = false;
        var (pressed, dragged) = (_pressed, _dragged);
        _pressed = _dragged = null;

        // A listener of the release may change what lies here, so the click is decided before.
        var isClick = dragged is null && pressed is not null && PressTarget(HitTest.Topmost(position)) == pressed;
        isClick &= !IsAfterthought(position);
        if (isClick) _lastClick = (pressed, position, Clock.RealTime);
        Deliberate.Release();

        Tell<IPressTarget>(pressed, Vector2.Zero, static (target, pointer) => target.Release(pointer));
        if (isClick) Tell<IPressTarget>(pressed, Vector2.Zero, static (target, pointer) => target.Click(pointer));
        Tell<IDragTarget>(dragged, Vector2.Zero, static (target, pointer) => target.EndDrag(pointer));
        _hit = null;
    }

    public static void Turn(Vector2 position, Vector2 steps)
    {
        _position = position;
        var hit = HitTest.Topmost(position);
        var target = Above<IWheelTarget>(hit, target => target.Suits(steps)) ?? Above<IWheelTarget>(hit, static _ => true);
        foreach (var component in target?.ComponentList.ToArray() ?? [])
            if (component is IWheelTarget wheel && component.IsRunning) wheel.Turn(steps);
    }

    /// <summary>A click here would still be meant for what lay here before, and not for what has come to light.</summary>
    public static bool IsAfterthought(Vector2 position)
    {
        var target = PressTarget(HitTest.Topmost(position));
        // The second half of a double click, whose first half has closed or stopped something.
        var isSecondHalf = Clock.RealTime - _lastClick.Time < DoubleClickTime
            && Vector2.Distance(position, _lastClick.Position) < DoubleClickReach
            && target != _lastClick.Target;
        return isSecondHalf || Deliberate.Refuses(target, position);
    }

    /// <summary>Lets go of everything without a click.</summary>
    public static void Cancel()
    {
        var (pressed, dragged) = (_pressed, _dragged);
        _pressed = _dragged = null;
        _isDown = _mayDrag = false;
        Tell<IPressTarget>(pressed, Vector2.Zero, static (target, pointer) => target.Release(pointer));
        Tell<IDragTarget>(dragged, Vector2.Zero, static (target, pointer) => target.EndDrag(pointer));
        Hover(null);
    }

    public static void Reset()
    {
        _hit = _hovered = _pressed = _dragged = null;
        _lastClick = default;
        Deliberate.Reset();
        _isDown = _mayDrag = false;
        _position = default;
    }

    private static void BeginDrag(Vector2 movement)
    {
        _mayDrag = false;
        if (!IsActive(_hit)) return;
        _dragged = Above<IDragTarget>(_hit, target => target.TakesDrags && target.Suits(movement))
            ?? Above<IDragTarget>(_hit, static target => target.TakesDrags);
        if (_dragged is null) return;

        // What was pressed inside a list that starts to scroll is let go, and will not be clicked.
        if (_pressed != _dragged)
        {
            var pressed = _pressed;
            _pressed = null;
            Tell<IPressTarget>(pressed, Vector2.Zero, static (target, pointer) => target.Release(pointer));
        }

        Tell<IDragTarget>(_dragged, movement, static (target, pointer) => target.BeginDrag(pointer));
        Tell<IDragTarget>(_dragged, movement, static (target, pointer) => target.Drag(pointer));
    }

    private static void Hover(SceneObject? hit)
    {
        var target = Above<IHoverTarget>(hit, static target => target.TakesHover);
        if (target == _hovered) return;
        var left = _hovered;
        _hovered = target;
        Tell<IHoverTarget>(left, Vector2.Zero, static (hovered, pointer) => hovered.Leave(pointer));
        Tell<IHoverTarget>(target, Vector2.Zero, static (hovered, pointer) => hovered.Enter(pointer));
    }

    private static bool IsActive([NotNullWhen(true)] SceneObject? item) => item is { IsActiveInTree: true, Destroyed: false };

    private static SceneObject? PressTarget(SceneObject? hit) => Above<IPressTarget>(hit, static target => target.TakesPress);

    private static SceneObject? Above<T>(SceneObject? item, Func<T, bool> suits) where T : class
    {
        for (; item is not null; item = item.Parent)
        {
            foreach (var component in item.ComponentList)
                if (component is T target && component.IsRunning && suits(target)) return item;
        }

        return null;
    }

    private static void Tell<T>(SceneObject? item, Vector2 moved, Action<T, PointerEvent> call) where T : class
    {
        if (!IsActive(item)) return;
        var pointer = new PointerEvent(item, _position, moved, _pressedAt);
        foreach (var component in item.ComponentList.ToArray())
            if (component is T target && component.IsRunning) call(target, pointer);
    }
}
