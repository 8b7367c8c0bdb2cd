namespace Velmora.Game;

/// <summary>The way into the game, for the real program as for a test.</summary>
public static class GameStart
{
    /// <summary>Shows the first picture; from there on the game goes its way.</summary>
    public static void Run() => Prepare();

    /// <summary>What must stand before the first scene.</summary>
    public static void Prepare()
    {
        SettingsFile.Load(Folders.Content);
        Fonts.Default = Shell.Theme.Styles.UiFont;
        Mount("VelmoraSprites/", "sprites");
        Mount("Sounds/", "sounds");
        Mount("BaseResources/", "base_resources");
        Mount("", "tables");
    }

    private static void Mount(string prefix, string folder) => Resources.Mount(prefix, Path.Combine(Folders.Content, folder));
}
