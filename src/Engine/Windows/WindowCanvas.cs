using System.Numerics;
using SDL;
using SkiaSharp;
using Velmora.Engine.Drawing;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>The inside of the window, drawn by the graphics card or, where there is none, by the processor.</summary>
internal abstract unsafe class WindowCanvas(SDL_Window* window) : IDisposable
{
    private bool _isVisible;

    public SDL_Window* Window { get; } = window;

    /// <summary>Null when no window can be opened; SDL then knows why.</summary>
    public static WindowCanvas? Open(string title)
    {
        var window = CardCanvas.MayExist ? Create(title, SDL_WindowFlags.SDL_WINDOW_OPENGL) : null;
        if (window is not null)
        {
            if (CardCanvas.TryCreate(window) is { } card) return card;
            SDL_DestroyWindow(window);
        }

        window = Create(title, 0);
        return window is null ? null : new ProcessorCanvas(window);
    }

    /// <summary>Draws the game and shows it. The window itself appears with its first picture.</summary>
    public void Draw()
    {
        var (width, height) = PixelSize;
        if (width == 0 || height == 0) return;
        var surface = Prepare(width, height);
        Screen.PixelScale = Math.Min(width / Screen.Width, height / Screen.Height);
        Renderer.Draw(surface.Canvas, width, height);
        WindowPicture.SaveIfWanted(surface);
        if (!_isVisible) _isVisible = SDL_ShowWindow(Window);
        Show();
    }

    /// <summary>From the window's own coordinates to screen pixels with y upwards, as <see cref="Renderer"/> places them.</summary>
    public Vector2 ToScreen(float x, float y)
    {
        var (size, scale) = Fit();
        return Screen.Size / 2 + new Vector2(x - size.X / 2, size.Y / 2 - y) / scale;
    }

    /// <summary>The other way round.</summary>
    public SDL_Rect ToWindow(Area area)
    {
        var (size, scale) = Fit();
        var corner = size / 2 + new Vector2(area.X - Screen.Width / 2, Screen.Height / 2 - area.Top) * scale;
        return new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)(area.Width * scale), h = (int)(area.Height * scale) };
    }

    public virtual void Dispose() => SDL_DestroyWindow(Window);

    protected abstract SKSurface Prepare(int width, int height);

    protected abstract void Show();

    private (int Width, int Height) PixelSize
    {
        get
        {
            int width, height;
            return SDL_GetWindowSizeInPixels(Window, &width, &height) ? (width, height) : default;
        }
    }

    private (Vector2 Size, float Scale) Fit()
    {
        int width, height;
        SDL_GetWindowSize(Window, &width, &height);
        return (new Vector2(width, height), Math.Max(0.01f, Math.Min(width / Screen.Width, height / Screen.Height)));
    }

    /// <summary>A window of the shape of a phone, nearly as high as the display.</summary>
    private static SDL_Window* Create(string title, SDL_WindowFlags flags)
    {
        SDL_Rect room;
        var height = SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room) ? Math.Min(Screen.Height, room.h * 0.9f) : 960;
        if (room.w > 0) height = Math.Min(height, room.w * 0.9f / Screen.Aspect);
        var window = SDL_CreateWindow(title, (int)(height * Screen.Aspect), (int)height, flags | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY);
        if (window is null) return null;
        SDL_SetWindowMinimumSize(window, 270, 480);
        return window;
    }
}
