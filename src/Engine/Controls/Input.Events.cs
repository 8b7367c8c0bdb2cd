using System.Numerics;

namespace Velmora.Engine.Controls;

/// <summary>What the window, or a test, reports. Positions are in screen pixels with y upwards.</summary>
public static partial class Input
{
    private static readonly Queue<InputEvent> Events = new();

    internal static void PointerMoved(Vector2 position) => Events.Enqueue(new(InputKind.Moved, position));

    internal static void PointerDown(Vector2 position) => Events.Enqueue(new(InputKind.Down, position));

    internal static void PointerUp(Vector2 position) => Events.Enqueue(new(InputKind.Up, position));

    /// <summary>The window has gone: if the pointer was down, nobody will tell when it goes up.</summary>
    internal static void PointerLost() => Events.Enqueue(new(InputKind.Lost));

    /// <summary>The wheel: steps to the right and away from the player are positive.</summary>
    internal static void Scrolled(Vector2 position, Vector2 steps) => Events.Enqueue(new(InputKind.Scrolled, position, steps));

    /// <summary>A key went down, or repeats because it is held. Control is the key that copies and pastes on this system.</summary>
    internal static void KeyDown(Key key, bool shift = false, bool control = false) =>
        Events.Enqueue(new(InputKind.KeyDown, Key: key, Shift: shift, Control: control));

    internal static void KeyUp(Key key) => Events.Enqueue(new(InputKind.KeyUp, Key: key));

    internal static void TextTyped(string text) => Events.Enqueue(new(InputKind.Typed, Text: text));

    /// <summary>The system's input method shows this text, which is not part of the value yet; empty when it is done.</summary>
    internal static void TextComposed(string text) => Events.Enqueue(new(InputKind.Composed, Text: text));

    /// <summary>Where text appears that is being typed, for the window of an input method; null while no field has the keys.</summary>
    internal static Area? TypingArea => IsTyping ? Typing!.CaretOnScreen : null;

    private enum InputKind { Moved, Down, Up, Lost, Scrolled, KeyDown, KeyUp, Typed, Composed }

    private readonly record struct InputEvent(
        InputKind Kind,
        Vector2 Position = default,
        Vector2 Steps = default,
        Key Key = Key.None,
        bool Shift = false,
        bool Control = false,
        string Text = "");
}
