/*
 * Gives WindowCanvas.Draw a picture in memory to draw on, and puts it on the window. Draw calls
 * Prepare first, which keeps or makes an SDL surface and a Skia surface over the same pixels, then
 * Show, which copies them. Show needs Prepare to have run, as it reads the size of _pixels.
 */
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>Drawing to memory, which is then copied into the window.</summary>
internal sealed unsafe class ProcessorCanvas(SDL_Window* window) : WindowCanvas(window)
{
    private SDL_Surface* _pixels;
    private SKSurface? _surface;

    public override void Dispose()
    {
        Free();
        base.Dispose();
    }

    protected override SKSurface Prepare(int width, int height)
    {
        // A change of size, say from 540 × 960 to 600 × 960, frees both surfaces and makes new
        // ones.
        if (_surface is not null && _pixels->w == width && _pixels->h == height) return _surface;
        Free();
        _pixels = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        if (_pixels is null) throw new InvalidOperationException($"There is no memory for a picture of {width} × {height}: {SDL_GetError()}");
        // Skia draws straight into SDL's memory, so it must use SDL's row length.
        return _surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque), _pixels->pixels, _pixels->pitch);
    }

    protected override void Show()
    {
        var shown = SDL_GetWindowSurface(Window);
        if (shown is not null && (shown->w != _pixels->w || shown->h != _pixels->h))
        {
            // A window that was resized while it appeared may still have the surface of its first size.
            SDL_DestroyWindowSurface(Window);
            shown = SDL_GetWindowSurface(Window);
        }

        if (shown is null || !SDL_BlitSurface(_pixels, null, shown, null) || !SDL_UpdateWindowSurface(Window))
            throw new InvalidOperationException($"The window shows no picture: {SDL_GetError()}");
    }

    private void Free()
    {
        // Goes first, as it points into the pixels that are destroyed below.
        _surface?.Dispose();
        _surface = null;
        if (_pixels is not null) SDL_DestroySurface(_pixels);
        _pixels = null;
    }
}
