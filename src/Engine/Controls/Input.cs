using System.Numerics;
using Velmora.Engine.Scenes;

namespace Velmora.Engine.Controls;

/// <summary>Pointer and keys. Events are queued by the window or a test and reach the game at the start of a frame.</summary>
public static partial class Input
{
    /// <summary>Off = the tree gets no events; what is polled here still works.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>The pointer went down in this frame.</summary>
    public static bool PointerPressed { get; private set; }

    public static bool PointerHeld { get; private set; }

    /// <summary>The pointer went up in this frame.</summary>
    public static bool PointerReleased { get; private set; }

    /// <summary>In screen pixels, y upwards.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>A text field takes the keys.</summary>
    public static bool IsTyping => throw new NotImplementedException();

    /// <summary>The key went down in this frame.</summary>
    public static bool WasPressed(Key key) => throw new NotImplementedException();

    /// <summary>The key went up in this frame.</summary>
    public static bool WasReleased(Key key) => throw new NotImplementedException();

    /// <summary>The topmost objects that take input at a point, nearest first.</summary>
    public static IReadOnlyList<SceneObject> ObjectsAt(Vector2 point, int most = int.MaxValue) => throw new NotImplementedException();

    internal static void Dispatch() { }

    internal static void EndFrame() { }

    internal static void Reset() { }
}
