using System.Diagnostics;
using Velmora.Engine.Storage;

namespace Velmora.Bench;

/// <summary>Starts the real program and waits for its first picture.</summary>
internal static class LaunchBench
{
    public static void Run()
    {
        if (!HasScreen)
        {
            Figure.Print("launch to first picture", "no screen here");
            return;
        }

        // The first start warms the disk's cache.
        Launch();
        Figure.Print("launch to first picture", Launch());
    }

    public static bool HasScreen =>
        !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    private static string Launch()
    {
        var picture = Path.Combine(Folders.Data, "first.png");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "velmora.dll")]) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["VELMORA_PICTURE"] = picture;
        start.Environment["XDG_DATA_HOME"] = Folders.Data;
        var watch = Stopwatch.StartNew();
        using var game = Process.Start(start)!;
        while (!File.Exists(picture) && !game.HasExited && watch.Elapsed.TotalSeconds < 30) Thread.Sleep(1);
        var time = $"{watch.ElapsedMilliseconds,6} ms";
        game.Kill();
        game.WaitForExit();
        File.Delete(picture);
        return time;
    }
}
