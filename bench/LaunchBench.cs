using System.Diagnostics;
using Velmora.Engine.Storage;
using Velmora.Game.Shell.Boot;

namespace Velmora.Bench;

/// <summary>Starts the real program as a player does who has been here before, and waits for its first picture and for the menu.</summary>
internal static class LaunchBench
{
    public static void Run()
    {
        if (!HasScreen)
        {
            Figure.Print("launch to first picture", "no screen here");
            return;
        }

        AcceptPolicy();
        // The first start builds the books and warms the disk's cache.
        Launch();
        var (picture, menu) = Launch();
        Figure.Print("launch to first picture", $"{picture.TotalMilliseconds,6:0} ms");
        Figure.Print("launch to a usable catalog, embedded servers", $"{menu.TotalMilliseconds,6:0} ms");
    }

    public static bool HasScreen =>
        !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    private static (TimeSpan Picture, TimeSpan Menu) Launch()
    {
        var file = Path.Combine(Folders.Data, "first.png");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "velmora.dll")]) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["VELMORA_PICTURE"] = file;
        start.Environment["XDG_DATA_HOME"] = Folders.Data;
        var watch = Stopwatch.StartNew();
        using var game = new Process { StartInfo = start };
        TimeSpan picture = default, menu = default;
        game.OutputDataReceived += (_, line) =>
        {
            if (line.Data?.Contains("The menu is open", StringComparison.Ordinal) == true) menu = watch.Elapsed;
        };
        game.Start();
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
        while ((picture == default || menu == default) && !game.HasExited && watch.Elapsed.TotalSeconds < 60)
        {
            if (picture == default && File.Exists(file)) picture = watch.Elapsed;
            Thread.Sleep(1);
        }

        game.Kill();
        game.WaitForExit();
        File.Delete(file);
        return (picture, menu);
    }

    /// <summary>Else the start would wait for a click.</summary>
    private static void AcceptPolicy()
    {
        var own = Folders.Data;
        Folders.Data = Path.Combine(own, "velmora");
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        Preferences.Flush();
        Folders.Data = own;
    }
}
