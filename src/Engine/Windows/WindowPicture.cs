using SkiaSharp;

namespace Velmora.Engine.Windows;

/// <summary>
/// For developers: saves the window's content to the file that VELMORA_PICTURE names, whenever that file isn't there.
/// Deleting it asks for a new one.
/// </summary>
internal static class WindowPicture
{
    private static readonly string? Target = Environment.GetEnvironmentVariable("VELMORA_PICTURE");

    private static bool IsWanted => !string.IsNullOrEmpty(Target) && !File.Exists(Target);

    public static void RequestIfWanted()
    {
        if (IsWanted) Screen.RequestDraw();
    }

    public static void SaveIfWanted(SKSurface surface)
    {
        if (!IsWanted) return;
        using var shown = surface.Snapshot();
        using var image = shown.ToRasterImage(true);
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Target + ".part", data.ToArray());
        File.Move(Target + ".part", Target!, overwrite: true);
    }
}
