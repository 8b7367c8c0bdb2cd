using SDL;
using SkiaSharp;
using Velmora.Engine.Drawing;
using Velmora.Engine.Routines;
using Velmora.Engine.Storage;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>Puts the drawing "icon.svg" of the content folder on the window.</summary>
internal static unsafe class WindowIcon
{
    private const int Side = 128;

    /// <summary>Drawn on a worker, since the first picture of the game matters more.</summary>
    public static void SetSoon(WindowCanvas canvas)
    {
        var file = Path.Combine(Folders.Content, "icon.svg");
        if (!File.Exists(file)) return;
        Task.Run(() =>
        {
            using var texture = Texture.Later(file, () => File.ReadAllBytes(file));
            // Frames, and with them what is posted, end before the window does.
            if (texture.Render(null, new SKSizeI(Side, Side)) is { } drawn) MainThread.Post(() => Set(canvas.Window, drawn));
        });
    }

    private static void Set(SDL_Window* window, SKBitmap drawn)
    {
        using var plain = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        drawn.PeekPixels().ReadPixels(plain.PeekPixels());
        drawn.Dispose();
        var surface = SDL_CreateSurfaceFrom(Side, Side, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, plain.GetPixels(), plain.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
