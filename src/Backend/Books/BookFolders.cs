namespace Velmora.Backend.Books;

/// <summary>Where the sources of a book lie.</summary>
internal static class BookFolders
{
    /// <summary>What every book may use and needn't bring: the reading screen's plates and buttons, music, sounds.</summary>
    public static string Common(string bookFolder) =>
        Path.Combine(Path.GetDirectoryName(Path.TrimEndingDirectorySeparator(Path.GetFullPath(bookFolder)))!, "_common");

    public static bool HasHairLayer(string bookFolder) =>
        ((string[])["Main", "MainFemale"]).Any(hero => File.Exists(Path.Combine(bookFolder, "pictures", "characters", hero, "Hair.svg")));
}
