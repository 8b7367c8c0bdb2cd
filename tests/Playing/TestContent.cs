/*
 * Builds a temporary content folder by copying the sampler and the shared folders of the
 * repository, then adapting two configuration files. The copies come first, since the later steps
 * write into the copied config.
 */
using System.Runtime.CompilerServices;

namespace Velmora.Playing;

/// <summary>A content folder with the sampler as its only book and the configuration that the game ships with. It stands where the first book does.</summary>
internal sealed class TestContent
{
    private readonly string _root = TemporaryFolders.Create();

    public TestContent()
    {
        Copy(Sampler.Folder, Path.Combine(Folder, "books", "sampler"));
        foreach (var folder in new[] { "config", "bonus_pictures", "sheets", "pages", "sprites", "web", "texts" }) Copy(Path.Combine(Repository, "content", folder), Path.Combine(Folder, folder));
        // Replaces any copied list with two fixed stories; the second has no likes_count.
        File.WriteAllText(Path.Combine(Folder, "config", "services", "web_stories.json"), """
            { "stories": [{ "id": 1, "title": "The Tide Clock", "likes_count": 4 }, { "id": 2, "title": "Nine Lanterns" }] }
            """);
        var shelves = Path.Combine(Folder, "config", "shelves.json");
        // Replaces the text "harbor" wherever it occurs in the file, so that the shelves name the
        // sampler instead.
        File.WriteAllText(shelves, File.ReadAllText(shelves).Replace("harbor", "sampler"));
    }

    public string Folder => Path.Combine(_root, "content");

    public string Cache => Path.Combine(_root, "cache");

    public string Players => Path.Combine(_root, "players");

    private static void Copy(string from, string to)
    {
        foreach (var file in Directory.EnumerateFiles(from, "*", SearchOption.AllDirectories))
        {
            var target = Path.Combine(to, Path.GetRelativePath(from, file));
            Directory.CreateDirectory(Path.GetDirectoryName(target)!);
            // Refuses to overwrite, so copying onto an existing file throws.
            File.Copy(file, target);
        }
    }

    /// <summary>The folder that holds src, tests and content.</summary>
    public static string Repository { get; } = Path.GetFullPath(Path.Combine(ThisFile(), "..", "..", ".."));

    /// <summary>
    /// The compiler fills in this source file's path at the call. The three ".." in Repository
    /// strip the file name, Playing and tests, so moving this file to another depth breaks it.
    /// </summary>
    private static string ThisFile([CallerFilePath] string file = "") => file;
}
