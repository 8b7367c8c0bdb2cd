using System.Numerics;

namespace Velmora.Engine.Controls;

/// <summary>Pointer and keys. Events are queued by the window or a test and reach the game at the start of a frame.</summary>
public static partial class Input
{
    /// <summary>In seconds. Whoever taps again sooner hasn't seen what has come since.</summary>
    private const double TimeToSee = 0.6;

    private static readonly HashSet<Key> Held = [];
    private static readonly HashSet<Key> PressedKeys = [];
    private static readonly HashSet<Key> ReleasedKeys = [];
    private static double _lastRelease = double.NegativeInfinity;

    /// <summary>Off = the tree gets no events; what is polled here still works.</summary>
    public static bool Enabled { get; set; } = true;

    /// <summary>The pointer went down in this frame.</summary>
    public static bool PointerPressed { get; private set; }

    public static bool PointerHeld { get; private set; }

    /// <summary>The pointer went up in this frame.</summary>
    public static bool PointerReleased { get; private set; }

    /// <summary>In screen pixels, y upwards.</summary>
    public static Vector2 PointerPosition { get; private set; }

    /// <summary>
    /// The pointer has been up for a moment: the player doesn't just tap on and on. Told by the time of frames, as a slow one may hide taps.
    /// </summary>
    public static bool IsCalm => !PointerHeld && Clock.UnscaledTime - _lastRelease >= TimeToSee;

    /// <summary>A text field or a web page takes the keys.</summary>
    public static bool IsTyping => Typing is { IsRunning: true };

    internal static IKeyTarget? Typing { get; set; }

    /// <summary>The key went down in this frame, and nothing that is typed into took it.</summary>
    public static bool WasPressed(Key key) => PressedKeys.Contains(key);

    /// <summary>The key went up in this frame.</summary>
    public static bool WasReleased(Key key) => ReleasedKeys.Contains(key);

    internal static void Dispatch()
    {
        if (!Enabled) Pointer.Cancel();
        // Listeners may queue more; that is for the next frame.
        for (var left = Events.Count; left > 0; left--)
        {
            var input = Events.Dequeue();
            // Of several moves in a row only the last one counts.
            if (input.Kind == InputKind.Moved && left > 1 && Events.Peek().Kind == InputKind.Moved) continue;
            Guard.Run(Handle, input);
        }
    }

    internal static void EndFrame()
    {
        PointerPressed = PointerReleased = false;
        PressedKeys.Clear();
        ReleasedKeys.Clear();
    }

    internal static void Reset()
    {
        EndFrame();
        Events.Clear();
        Held.Clear();
        Pointer.Reset();
        Enabled = true;
        PointerHeld = false;
        _lastRelease = double.NegativeInfinity;
        PointerPosition = default;
        Typing = null;
    }

    private static void Handle(InputEvent input)
    {
        switch (input.Kind)
        {
            case InputKind.Moved:
                PointerPosition = input.Position;
                if (Enabled) Pointer.Move(input.Position);
                break;
            case InputKind.Down:
                PointerPosition = input.Position;
                PointerPressed = PointerHeld = true;
                if (Enabled) Pointer.Down(input.Position);
                break;
            case InputKind.Up:
                PointerPosition = input.Position;
                PointerReleased = true;
                PointerHeld = false;
                _lastRelease = Clock.UnscaledTime;
                if (Enabled) Pointer.Up(input.Position);
                break;
            case InputKind.Lost:
                PointerHeld = false;
                Pointer.Cancel();
                break;
            case InputKind.Scrolled:
                if (Enabled) Pointer.Turn(input.Position, input.Steps);
                break;
            case InputKind.KeyDown:
                var isRepeat = !Held.Add(input.Key);
                var isTaken = Enabled && IsTyping && Typing!.TakeKey(input.Key, input.Shift, input.Control);
                if (!isTaken && !isRepeat) PressedKeys.Add(input.Key);
                break;
            case InputKind.KeyUp:
                if (Held.Remove(input.Key)) ReleasedKeys.Add(input.Key);
                break;
            case InputKind.Typed:
                if (Enabled && IsTyping) Typing!.TakeText(input.Text);
                break;
            case InputKind.Composed:
                if (Enabled && IsTyping) Typing!.Compose(input.Text);
                break;
        }
    }
}
