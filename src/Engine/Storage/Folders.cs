namespace Velmora.Engine.Storage;

/// <summary>Where files live. Set once at the start of the program or of a test; only the player can read them.</summary>
public static class Folders
{
    /// <summary>Kept for as long as the game is installed.</summary>
    public static string Data { get; set; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "velmora");

    /// <summary>May be emptied at any time.</summary>
    public static string Cache { get; set; } = Path.Combine(Data, "cache");

    /// <summary>What ships with the program.</summary>
    public static string Content { get; set; } = FindContent();

    /// <summary>
    /// Joins a folder and a relative path that came from outside. Null when the result would lie anywhere else than
    /// below the folder.
    /// </summary>
    public static string? Below(string folder, string relativePath)
    {
        if (relativePath.Length == 0 || relativePath.Contains('\0') || Path.IsPathRooted(relativePath)) return null;
        var root = Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)) + Path.DirectorySeparatorChar;
        // Both separators count on every system, so that a name is safe here exactly when it is safe elsewhere.
        var full = Path.GetFullPath(root + relativePath.Replace('\\', '/'));
        return full.StartsWith(root, StringComparison.Ordinal) && full.Length > root.Length ? full : null;
    }

    /// <summary>Makes a folder, and those above it that are missing, which only the player can enter.</summary>
    public static void Create(string folder)
    {
        if (Directory.Exists(folder)) return;
        if (Path.GetDirectoryName(folder) is { Length: > 0 } above) Create(above);
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>Beside the program or, when it runs from a checkout, in the nearest folder above that has it.</summary>
    private static string FindContent()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder is not null; folder = folder.Parent)
        {
            // Another folder of this name may lie on the way; the right one has the fonts.
            var content = Path.Combine(folder.FullName, "content");
            if (Directory.Exists(Path.Combine(content, "fonts"))) return content;
        }

        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
