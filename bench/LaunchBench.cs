/*
 * Starts the game as a separate process twice and reports the second start. The first picture is
 * noticed by a file appearing, the menu by a line in the game's output, and both are timed by one
 * stopwatch. The policy must be accepted before the first start, in the data folder that the child
 * process is given.
 */
using System.Diagnostics;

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
        // The first start warms the disk's cache.
        Launch();
        var (picture, menu, still) = Launch();
        Figure.Print("launch to first picture", $"{picture.TotalMilliseconds,6:0} ms");
        Figure.Print("launch to a usable catalog, embedded servers", $"{menu.TotalMilliseconds,6:0} ms");
        Figure.Print("a still screen: the menu", $"{still,9:0.0 %} of a core");
    }

    /// <summary>
    /// On Linux either variable, if not empty, counts as a screen; elsewhere one is taken for
    /// granted.
    /// </summary>
    public static bool HasScreen =>
        !OperatingSystem.IsLinux() || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    private static (TimeSpan Picture, TimeSpan Menu, double Still) Launch()
    {
        var file = Path.Combine(Folders.Data, "first.png");
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "velmora.dll")]) { RedirectStandardOutput = true, RedirectStandardError = true };
        start.Environment["VELMORA_PICTURE"] = file;
        // The child keeps its data below this process's data folder, where AcceptPolicy has left
        // the setting.
        start.Environment["XDG_DATA_HOME"] = Folders.Data;
        var watch = Stopwatch.StartNew();
        using var game = new Process { StartInfo = start };
        // Zero means not seen yet. The wait below ends when both are set, the game exits or 60
        // seconds pass, and a time not seen by then stays zero.
        TimeSpan picture = default, menu = default;
        game.OutputDataReceived += (_, line) =>
        {
            if (line.Data?.Contains("The menu is open", StringComparison.Ordinal) == true) menu = watch.Elapsed;
        };
        game.Start();
        game.BeginOutputReadLine();
        // Nobody handles the error lines, but a redirected pipe that isn't read can fill up and
        // block the game.
        game.BeginErrorReadLine();
        while ((picture == default || menu == default) && !game.HasExited && watch.Elapsed.TotalSeconds < 60)
        {
            if (picture == default && File.Exists(file)) picture = watch.Elapsed;
            Thread.Sleep(1);
        }

        // Until everything has slid into its place.
        Thread.Sleep(8000);
        var still = ShareOfCore(game, TimeSpan.FromSeconds(5));
        game.Kill();
        game.WaitForExit();
        // A picture left behind would be found at once by the next launch and give a far too short
        // time.
        File.Delete(file);
        return (picture, menu, still);
    }

    /// <summary>
    /// Processor time divided by elapsed time: 0.25 s used within 5 s gives 0.05, printed as 5.0 %.
    /// Several busy threads can bring it above 1. Process caches its values, hence the Refresh
    /// before each reading.
    /// </summary>
    private static double ShareOfCore(Process game, TimeSpan time)
    {
        game.Refresh();
        var before = game.TotalProcessorTime;
        Thread.Sleep(time);
        game.Refresh();
        return (game.TotalProcessorTime - before) / time;
    }

    /// <summary>Else the start would wait for a click.</summary>
    private static void AcceptPolicy()
    {
        var own = Folders.Data;
        // The setting has to be flushed while the folder points here; afterwards the old folder is
        // put back for the launches.
        Folders.Data = Path.Combine(own, "velmora");
        Preferences.SetInt(InitStart.ShowPolicyNewKey, 1);
        Preferences.Flush();
        Folders.Data = own;
    }
}
