namespace Velmora.Game;

/// <summary>What must stand before the first scene, in the real program as in a test.</summary>
public static class GameStart
{
    public static void Prepare()
    {
        SettingsFile.Load(Folders.Content);
        Fonts.Default = Shell.Theme.Styles.UiFont;
        Mount("VelmoraSprites/", "sprites");
        Mount("Sounds/", "sounds");
        Mount("BaseResources/", "base_resources");
    }

    private static void Mount(string prefix, string folder) => Resources.Mount(prefix, Path.Combine(Folders.Content, folder));
}
