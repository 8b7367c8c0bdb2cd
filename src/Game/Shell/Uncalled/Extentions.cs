namespace Velmora.Game.Shell.Uncalled;

public static class Extentions
{
    /// <summary>A text that may be missing, as one that can be shown.</summary>
    public static string safe(this string? str) => str ?? "";
}
