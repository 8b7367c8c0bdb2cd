using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>
/// Reports what the pointer does on the object's graphics, or on graphics below it that nobody else listens for.
/// Up goes to the area that was pressed, wherever the pointer is by then, and comes before <see cref="DragEnded"/>.
/// </summary>
public sealed class PointerArea : Component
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
}
