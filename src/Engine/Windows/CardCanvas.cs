using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Velmora.Engine.Windows;

/// <summary>Drawing through OpenGL.</summary>
internal sealed unsafe class CardCanvas : WindowCanvas
{
    private const uint RendererName = 0x1F01;
    private const uint Rgba8 = 0x8058;

    /// <summary>Drivers that only pretend to be a graphics card. Drawing on the processor ourselves is faster.</summary>
    private static readonly string[] Pretenders = ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic"];

    /// <summary>Where Linux shows graphics cards: open drivers, closed ones, and inside of Windows.</summary>
    private static readonly string[] Cards = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg"];

    private readonly SDL_GLContextState* _state;
    private readonly GRContext _context;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;

    private CardCanvas(SDL_Window* window, SDL_GLContextState* state, GRContext context) : base(window)
    {
        _state = state;
        _context = context;
    }

    /// <summary>Asked first, because a pretender takes 60 MB as soon as it is looked at.</summary>
    public static bool MayExist => !OperatingSystem.IsLinux() || Cards.Any(Path.Exists);

    /// <summary>Null when there is no OpenGL worth using.</summary>
    public static CardCanvas? TryCreate(SDL_Window* window)
    {
        var state = SDL_GL_CreateContext(window);
        if (state is null) return null;
        if (!IsPretender())
        {
            // X11 hands out stubs for names that begin with "egl", and Skia would call them.
            using var gl = GRGlInterface.Create(name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
            if (gl is not null && GRContext.CreateGl(gl) is { } context)
            {
                SDL_GL_SetSwapInterval(1);
                return new CardCanvas(window, state, context);
            }
        }

        SDL_GL_DestroyContext(state);
        return null;
    }

    public override void Dispose()
    {
        _surface?.Dispose();
        _target?.Dispose();
        _context.Dispose();
        SDL_GL_DestroyContext(_state);
        base.Dispose();
    }

    protected override SKSurface Prepare(int width, int height)
    {
        if (_surface is not null && _target!.Width == width && _target.Height == height) return _surface;
        _surface?.Dispose();
        _target?.Dispose();
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        return _surface = SKSurface.Create(_context, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new InvalidOperationException($"The graphics card gives no surface of {width} × {height}.");
    }

    protected override void Show()
    {
        _context.Flush();
        SDL_GL_SwapWindow(Window);
    }

    private static bool IsPretender()
    {
        var getString = (delegate* unmanaged<uint, byte*>)SDL_GL_GetProcAddress("glGetString");
        var name = getString is null ? null : Marshal.PtrToStringUTF8((nint)getString(RendererName));
        if (name is null || Pretenders.Any(pretender => name.Contains(pretender, StringComparison.OrdinalIgnoreCase))) return true;
        Device.GraphicsCard = name;
        return false;
    }
}
