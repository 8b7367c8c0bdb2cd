namespace Velmora.Engine.Storage;

/// <summary>Where files live. Set once at the start of the program or of a test; only the player can read them.</summary>
public static class Folders
{
    /// <summary>Kept for as long as the game is installed.</summary>
    public static string Data { get; set; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "velmora");

    /// <summary>May be emptied at any time.</summary>
    public static string Cache { get; set; } = Path.Combine(Path.GetTempPath(), "velmora");

    /// <summary>What ships with the program.</summary>
    public static string Content { get; set; } = Path.Combine(AppContext.BaseDirectory, "content");

    /// <summary>
    /// Joins a folder and a relative path that came from outside. Null when the result would lie anywhere else than
    /// below the folder.
    /// </summary>
    public static string? Below(string folder, string relativePath) => throw new NotImplementedException();
}
