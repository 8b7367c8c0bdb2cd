using SkiaSharp;

namespace Velmora.Bench;

/// <summary>What a window shows, drawn to memory by the processor.</summary>
internal sealed class DrawnScreen : IDisposable
{
    private readonly int _width, _height;
    private readonly float _frame;
    private readonly SKSurface _surface;

    /// <summary>By default as large as an ordinary window.</summary>
    public DrawnScreen(int width = 540, int height = 960, int framesPerSecond = 60)
    {
        (_width, _height, _frame) = (width, height, 1f / framesPerSecond);
        _surface = SKSurface.Create(new SKImageInfo(width, height));
        Screen.PixelScale = width / Screen.Width;
    }

    /// <summary>The frames so far.</summary>
    public FrameTimes Times { get; } = new();

    /// <summary>Runs one frame, update to picture, and gives the milliseconds that it took.</summary>
    public double Frame() => Times.Measure(() =>
    {
        World.Frame(_frame);
        if (Screen.NeedsDraw) Renderer.Draw(_surface.Canvas, _width, _height);
    });

    public void Dispose()
    {
        Screen.PixelScale = 1;
        _surface.Dispose();
    }
}
