using SkiaSharp;

namespace Velmora.Engine.Drawing;

/// <summary>Draws the live tree. The window and the tests call it with a canvas of their own.</summary>
internal static class Renderer
{
    /// <summary>
    /// Fills a canvas of the given real size with the screen, keeping its shape, and clears <see cref="Screen.NeedsDraw"/>;
    /// set again afterwards, it asks for one more picture.
    /// </summary>
    public static void Draw(SKCanvas canvas, int width, int height) => throw new NotImplementedException();
}
