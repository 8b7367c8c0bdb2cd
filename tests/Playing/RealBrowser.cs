using System.Diagnostics;

namespace Velmora.Playing;

/// <summary>A browser that is installed on this machine: runs the scripts of a page as a player's own browser does.</summary>
internal sealed class RealBrowser : IDisposable
{
    private static readonly string? Program = (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':')
        .SelectMany(folder => new[] { "chromium", "google-chrome" }.Select(name => Path.Combine(folder, name))).FirstOrDefault(File.Exists);

    private readonly string _profile = TemporaryFolders.Create();

    public static bool IsInstalled => Program is not null;

    public void Dispose() => Directory.Delete(_profile, recursive: true);

    /// <summary>Opens a page and gives its document, as it is when the page has nothing more to do.</summary>
    public string Read(Uri page)
    {
        string[] options = ["--headless=new", "--no-sandbox", "--disable-gpu", $"--user-data-dir={_profile}", "--virtual-time-budget=5000", "--dump-dom"];
        var start = new ProcessStartInfo(Program!, [.. options, $"{page}"]) { RedirectStandardOutput = true, RedirectStandardError = true };
        using var browser = Process.Start(start)!;
        _ = browser.StandardError.ReadToEndAsync();
        var document = browser.StandardOutput.ReadToEndAsync();
        if (!document.Wait(TimeSpan.FromSeconds(60))) browser.Kill(entireProcessTree: true);
        browser.WaitForExit();
        return document.Result;
    }
}
