using System.Collections.Concurrent;
using Velmora.Engine.Storage;

namespace Velmora.Engine.Web;

/// <summary>The browsers of this machine that can show pages inside the game.</summary>
internal static class InstalledBrowser
{
    /// <summary>Distributions don't agree on them.</summary>
    private static readonly string[] LinuxNames =
        ["google-chrome", "google-chrome-stable", "chromium", "chromium-browser", "microsoft-edge", "microsoft-edge-stable", "brave-browser", "brave"];

    private static readonly string[] MacNames = ["Google Chrome", "Chromium", "Microsoft Edge", "Brave Browser"];
    private static readonly string[] WindowsPaths =
    [
        @"Google\Chrome\Application\chrome.exe", @"Microsoft\Edge\Application\msedge.exe", @"Chromium\Application\chrome.exe",
        @"BraveSoftware\Brave-Browser\Application\brave.exe",
    ];

    private static readonly ConcurrentQueue<string> Programs = new(Candidates().Where(File.Exists));

    public static BrowserProfile Profile => new(Path.Combine(Folders.Cache, "browser"));

    /// <summary>Starts the first of them that can start; null when there is none.</summary>
    public static Func<IBrowser>? Start { get; } = Programs.IsEmpty ? null : () => new BrowserProcess(Programs, Profile);

    private static IEnumerable<string> Candidates()
    {
        if (OperatingSystem.IsWindows())
        {
            string[] variables = ["ProgramFiles", "ProgramFiles(x86)", "LocalAppData"];
            return from path in WindowsPaths
                   from folder in variables.Select(Environment.GetEnvironmentVariable).OfType<string>()
                   select Path.Combine(folder, path);
        }

        if (OperatingSystem.IsMacOS())
        {
            string[] folders = ["/Applications", Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), "Applications")];
            return from name in MacNames from folder in folders select $"{folder}/{name}.app/Contents/MacOS/{name}";
        }

        // One from a snap can't write to hidden folders such as the game's. Ubuntu's "chromium-browser" only leads to that.
        var programs = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':').Where(folder => folder.Length > 0 && !folder.StartsWith("/snap", StringComparison.Ordinal));
        var names = File.Exists("/snap/bin/chromium") ? LinuxNames.Where(name => name != "chromium-browser") : LinuxNames;
        return from name in names from folder in programs select Path.Combine(folder, name);
    }
}
