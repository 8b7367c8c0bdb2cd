using System.Runtime.InteropServices;
using SDL;
using Velmora.Engine.Routines;
using Velmora.Engine.Scenes;
using Velmora.Engine.Sounds;
using Velmora.Engine.Storage;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>The desktop window: runs the frames, draws when something has changed, and hands on pointer, keys and sound.</summary>
public static class GameWindow
{
    /// <summary>
    /// Opens the window, calls <paramref name="start"/> and returns when the player has closed it: true, or false when there
    /// was nothing to open.
    /// </summary>
    public static bool Run(string title, Action start)
    {
        SDL_SetAppMetadata(title, Device.AppVersion, Device.AppId);
        // Otherwise each click comes twice under window managers that look at clicks first, such as Openbox.
        SDL_SetHint("SDL_VIDEO_X11_XINPUT2", "0");
        // Otherwise finished pictures are shown through OpenGL even where no card speeds that up.
        SDL_SetHint("SDL_FRAMEBUFFER_ACCELERATION", "0");
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) return Refuse(title, $"{title} found no screen to open its window on: {SDL_GetError()}");
        try
        {
            using var canvas = WindowCanvas.Open(title);
            if (canvas is null) return Refuse(title, $"{title} can't open its window: {SDL_GetError()}");
            Run(canvas, start);
            return true;
        }
        finally
        {
            SDL_Quit();
        }
    }

    private static void Run(WindowCanvas canvas, Action start)
    {
        using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, End);
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, End);
        using var hangUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, End);
        TaskScheduler.UnobservedTaskException += (_, problem) => Log.Exception(problem.Exception, "[Task]");
        MainThread.Adopt();
        WindowIcon.SetSoon(canvas);
        Mixer.Open();
        Guard.Run(start);

        var frames = new FrameLoop(canvas.Draw);
        using var held = HeldWindow.Watch(frames.Make);
        var events = new WindowEvents(canvas);
        while (!Device.IsQuitting || !events.TryClose())
        {
            MainThread.Rest(true);
            events.HandleUntil(frames);
            MainThread.Rest(false);
            // As on a phone, a game that can't be seen stands still.
            if (events.IsPaused) frames.Skip();
            else frames.Make();
        }

        World.TellQuit();
        Preferences.FinishFlushes();
        Mixer.Close();
        // There are no more frames in which awaited code could go on.
        SynchronizationContext.SetSynchronizationContext(null);
    }

    private static void End(PosixSignalContext signal)
    {
        signal.Cancel = true;
        Device.Quit();
    }

    /// <summary>Says in a message of the system why there will be no window; always false. Not every system has letters for more than English there.</summary>
    public static unsafe bool Refuse(string title, string reason)
    {
        Log.Error(reason);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, title, reason, null);
        return false;
    }
}
