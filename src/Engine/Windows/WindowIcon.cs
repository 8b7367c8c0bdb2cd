using SDL;
using SkiaSharp;
using Velmora.Engine.Drawing;
using Velmora.Engine.Storage;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>Puts the drawing "icon.svg" of the content folder on the window.</summary>
internal static unsafe class WindowIcon
{
    private const int Side = 128;

    public static void Set(SDL_Window* window)
    {
        var file = Path.Combine(Folders.Content, "icon.svg");
        if (!File.Exists(file)) return;
        using var texture = Texture.Later(file, () => File.ReadAllBytes(file));
        using var drawn = texture.Render(null, new SKSizeI(Side, Side));
        if (drawn is null) return;
        using var plain = new SKBitmap(new SKImageInfo(Side, Side, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        drawn.PeekPixels().ReadPixels(plain.PeekPixels());
        var surface = SDL_CreateSurfaceFrom(Side, Side, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, plain.GetPixels(), plain.RowBytes);
        SDL_SetWindowIcon(window, surface);
        SDL_DestroySurface(surface);
    }
}
