using System.Numerics;

namespace Velmora.Engine;

/// <summary>
/// The phone screen that the game sees: always the same size in its own pixels, however large the window is.
/// </summary>
public static class Screen
{
    public const float Width = 1080;
    public const float Height = 1920;

    public static Vector2 Size => new(Width, Height);

    /// <summary>Width ÷ height.</summary>
    public static float Aspect => Width / Height;

    /// <summary>Real pixels for one screen pixel; pictures and text are drawn this sharp.</summary>
    public static float PixelScale { get; set; } = 1;

    /// <summary>Something visible has changed since the last picture.</summary>
    public static bool NeedsDraw { get; private set; } = true;

    public static void RequestDraw() => NeedsDraw = true;

    internal static void Drawn() => NeedsDraw = false;
}
