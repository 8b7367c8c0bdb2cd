using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Reports what the pointer does on the object's graphics, or on graphics below it that nobody else listens for.
/// Up goes to the area that was pressed, wherever the pointer is by then, and comes before <see cref="DragEnded"/>.
/// </summary>
public sealed class PointerArea : Component, IPressTarget, IHoverTarget, IDragTarget
{
    public Signal<PointerEvent> Pressed { get; } = new();
    public Signal<PointerEvent> Released { get; } = new();

    /// <summary>Released where it was pressed, without a drag.</summary>
    public Signal<PointerEvent> Clicked { get; } = new();

    public Signal<PointerEvent> Entered { get; } = new();
    public Signal<PointerEvent> Left { get; } = new();
    public Signal<PointerEvent> DragBegan { get; } = new();
    public Signal<PointerEvent> Dragged { get; } = new();
    public Signal<PointerEvent> DragEnded { get; } = new();

    bool IPressTarget.TakesPress => Pressed.Count + Released.Count + Clicked.Count > 0;

    bool IHoverTarget.TakesHover => Entered.Count + Left.Count > 0;

    bool IDragTarget.TakesDrags => DragBegan.Count + Dragged.Count + DragEnded.Count > 0;

    void IPressTarget.Press(PointerEvent pointer) => Pressed.Raise(pointer);

    void IPressTarget.Release(PointerEvent pointer) => Released.Raise(pointer);

    void IPressTarget.Click(PointerEvent pointer) => Clicked.Raise(pointer);

    void IHoverTarget.Enter(PointerEvent pointer) => Entered.Raise(pointer);

    void IHoverTarget.Leave(PointerEvent pointer) => Left.Raise(pointer);

    void IDragTarget.BeginDrag(PointerEvent pointer) => DragBegan.Raise(pointer);

    void IDragTarget.Drag(PointerEvent pointer) => Dragged.Raise(pointer);

    void IDragTarget.EndDrag(PointerEvent pointer) => DragEnded.Raise(pointer);
}
