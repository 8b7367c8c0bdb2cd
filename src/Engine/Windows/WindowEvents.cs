/*
 * Turns SDL's events into calls to Input, World, Screen and Device for the main loop of
 * GameWindow. HandleUntil passes the game's wishes to SDL, empties the queue and then waits for
 * more until FrameLoop has a frame due. The loop then reads IsPaused, which changes in Pause
 * alone, to make or skip that frame. Once Device.IsQuitting is set, TryClose gives the game a last
 * pause and finds out whether it still wants to end.
 */
using System.Numerics;
using SDL;
using Velmora.Engine.Controls;
using Velmora.Engine.Scenes;
using Velmora.Engine.Sounds;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>Hands on what the player and the system do with the window.</summary>
internal sealed unsafe class WindowEvents(WindowCanvas canvas)
{
    /// <summary>Of a minimised window, Wayland says only that nobody sees it. Elsewhere that may be one behind others.</summary>
    private readonly SDL_WindowFlags _minimised = SDL_GetCurrentVideoDriver() == "wayland" ? SDL_WindowFlags.SDL_WINDOW_OCCLUDED : SDL_WindowFlags.SDL_WINDOW_MINIMIZED;

    /// <summary>
    /// What SDL was last told, so that text input is started and stopped on a change and not in
    /// each round.
    /// </summary>
    private bool _isTyping;
    private bool _keepsScreenOn;

    /// <summary>The window is minimised.</summary>
    public bool IsPaused { get; private set; }

    /// <summary>
    /// Asks the window itself and not the event, so that a late or doubtful event can't set a wrong
    /// state.
    /// </summary>
    private bool IsMinimised => (SDL_GetWindowFlags(canvas.Window) & _minimised) != 0;

    /// <summary>Handles events until the next frame is due, and sleeps in between.</summary>
    public void HandleUntil(FrameLoop frames)
    {
        FollowGame();
        // The queue is emptied even when a frame is overdue; otherwise a game too slow for its
        // frame rate would not get its input. After that, 7.6 ms left means a wait of up to 8,
        // while 0.4 rounds to 0 and returns. Left is asked again after an event, so events don't
        // put the frame off.
        SDL_Event happened;
        while (SDL_PollEvent(&happened)) Handle(happened);
        // The system sleeps whole milliseconds only.
        while (!Device.IsQuitting && (int)Math.Round(frames.Left.TotalMilliseconds) is var left and > 0)
            if (SDL_WaitEventTimeout(&happened, left)) Handle(happened);
    }

    /// <summary>
    /// What a phone does when a game is wiped away: it is told of a pause, in which it saves itself. False when it wants to stay open.
    /// </summary>
    public bool TryClose()
    {
        // Ends a pause that is still on, so that the game hears of the next one as a change and
        // not as a second pause in a row.
        Pause(false);
        World.TellPause(true);
        // The game may have taken back the quit while it was told of the pause. Then the window is
        // brought back, the pause is ended and the caller's loop goes on.
        if (Device.IsQuitting) return true;
        if (IsMinimised) SDL_RestoreWindow(canvas.Window);
        World.TellPause(false);
        return false;
    }

    private void Handle(in SDL_Event happened)
    {
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                // Closes nothing yet: the flag ends the waiting in HandleUntil, and the loop then
                // calls TryClose.
                Device.Quit();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED or SDL_EventType.SDL_EVENT_WINDOW_RESTORED or SDL_EventType.SDL_EVENT_WINDOW_OCCLUDED:
                // The flag decides, not the kind of event. Outside Wayland, a window that is
                // merely covered isn't minimised, so this leaves the game running.
                Pause(IsMinimised);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                World.TellFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                World.TellFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED or SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Pause(IsMinimised);
                // The game may not have changed, but FrameLoop draws when Screen.NeedsDraw says
                // so, and the window needs its picture again or in a new size.
                Screen.RequestDraw();
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.PointerMoved(canvas.ToScreen(happened.motion.x, happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.PointerDown(canvas.ToScreen(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Input.PointerUp(canvas.ToScreen(happened.button.x, happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.Scrolled(canvas.ToScreen(happened.wheel.mouse_x, happened.wheel.mouse_y), new Vector2(happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(happened.key.key) is var key and not Key.None:
                // The usual key for shortcuts: Command on macOS, Ctrl elsewhere, on either side of
                // the keyboard.
                var control = OperatingSystem.IsMacOS() ? SDL_Keymod.SDL_KMOD_GUI : SDL_Keymod.SDL_KMOD_CTRL;
                Input.KeyDown(key, (happened.key.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0, (happened.key.mod & control) != 0);
                break;
            case SDL_EventType.SDL_EVENT_KEY_UP when KeyOf(happened.key.key) is var key and not Key.None:
                Input.KeyUp(key);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.TextTyped(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                // Text that an input method is still composing; the finished text comes as
                // TEXT_INPUT.
                Input.TextComposed(happened.edit.GetText() ?? "");
                break;
        }
    }

    private void Pause(bool paused)
    {
        // Several events report the same state, and the game must not be told of it twice.
        if (IsPaused == paused) return;
        IsPaused = paused;
        // The release of a held button may not reach a minimised window, so the press is given up
        // before the game pauses.
        if (paused) Input.PointerLost();
        Mixer.Paused = paused;
        World.TellPause(paused);
    }

    /// <summary>Tells the system what the game wants of it now.</summary>
    private void FollowGame()
    {
        if (Input.TypingArea is { } typing)
        {
            // Worked out anew in each round, as the field or the window may have moved or changed
            // its size.
            var place = canvas.ToWindow(typing);
            SDL_SetTextInputArea(canvas.Window, &place, 0);
            if (!_isTyping) SDL_StartTextInput(canvas.Window);
            _isTyping = true;
        }
        else if (_isTyping)
        {
            SDL_StopTextInput(canvas.Window);
            _isTyping = false;
        }

        if (_keepsScreenOn == Device.KeepsScreenOn) return;
        _keepsScreenOn = Device.KeepsScreenOn;
        if (_keepsScreenOn) SDL_DisableScreenSaver();
        else SDL_EnableScreenSaver();
    }

    /// <summary>
    /// Goes by what a key means in the player's layout and not by where it lies. Keys without an
    /// entry give None, and Handle then drops them; typed text comes by its own event.
    /// </summary>
    private static Key KeyOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_E => Key.E,
        SDL_Keycode.SDLK_I => Key.I,
        SDL_Keycode.SDLK_R => Key.R,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_Y => Key.Y,
        SDL_Keycode.SDLK_Z => Key.Z,
        _ => Key.None,
    };
}
