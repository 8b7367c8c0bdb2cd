using System.Diagnostics;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Tests.Storage;

/// <summary>A process that flushes preferences without end, each flush a new state, and says which ones were done.</summary>
internal static class FlushingProcess
{
    public static void Run(string folder)
    {
        Folders.Data = folder;
        for (var state = Preferences.GetInt("state") + 1; ; state++)
        {
            Preferences.SetInt("state", state);
            Preferences.SetText("small", state.ToString());
            Preferences.SetText("large", LargeText(state));
            Preferences.Flush();
            Console.WriteLine(state);
        }
    }

    public static string LargeText(int state) => new((char)('a' + state % 26), 300_000 + state);

    /// <summary>Kills the process some time after its first flush. Gives the last flush that it said was done.</summary>
    public static int RunAndKill(string folder, TimeSpan after)
    {
        var start = new ProcessStartInfo("dotnet", [typeof(FlushingProcess).Assembly.Location, "flush", folder]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        var first = process.StandardOutput.ReadLine();
        Thread.Sleep(after);
        process.Kill();
        var done = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        process.WaitForExit();
        return int.Parse(done.LastOrDefault() ?? first ?? throw new InvalidOperationException("The process ended before its first flush."));
    }
}
