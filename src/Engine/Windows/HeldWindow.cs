using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using Velmora.Engine.Routines;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>
/// While the player drags a window or its edge, Windows and macOS keep the thread that asks for events. The game lives on in what they
/// tell meanwhile.
/// </summary>
internal sealed unsafe class HeldWindow : IDisposable
{
    private static Action? _makeFrame;

    private HeldWindow() { }

    public static HeldWindow Watch(Action makeFrame)
    {
        _makeFrame = makeFrame;
        SDL_AddEventWatch(&Happened, 0);
        return new HeldWindow();
    }

    public void Dispose() => SDL_RemoveEventWatch(&Happened, 0);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Happened(nint data, SDL_Event* happened)
    {
        // Only then the number isn't 0.
        if (happened->Type != SDL_EventType.SDL_EVENT_WINDOW_EXPOSED || happened->window.data1 == 0) return true;
        MainThread.Rest(false);
        Screen.RequestDraw();
        _makeFrame?.Invoke();
        MainThread.Rest(true);
        return true;
    }
}
