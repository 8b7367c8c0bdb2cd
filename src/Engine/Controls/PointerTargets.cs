using System.Numerics;

namespace Velmora.Engine.Controls;

/// <summary>A component that is pressed: on its object's graphics, or on graphics below it.</summary>
internal interface IPressTarget
{
    bool TakesPress => true;

    void Press(PointerEvent pointer);

    void Release(PointerEvent pointer);

    void Click(PointerEvent pointer);
}

internal interface IHoverTarget
{
    bool TakesHover { get; }

    void Enter(PointerEvent pointer);

    void Leave(PointerEvent pointer);
}

internal interface IDragTarget
{
    /// <summary>May be dragged at all at present.</summary>
    bool TakesDrags => true;

    /// <summary>A drag that begins in this direction is meant for the target rather than for one around it.</summary>
    bool Suits(Vector2 movement) => true;

    /// <summary>The pointer went down on something below; a drag may follow.</summary>
    /// <returns>That has stopped a movement, and is no press of what happened to pass there.</returns>
    bool Touch() => false;

    void BeginDrag(PointerEvent pointer);

    void Drag(PointerEvent pointer);

    void EndDrag(PointerEvent pointer);
}

internal interface IWheelTarget
{
    bool Suits(Vector2 steps);

    void Turn(Vector2 steps);
}
