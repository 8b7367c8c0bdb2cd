namespace Velmora.Game;

/// <summary>The way into the game, for the real program as for a test.</summary>
public static class GameStart
{
    /// <summary>Shows the first scene, once all is prepared; from there on the game goes its own way.</summary>
    public static void Run()
    {
        SceneLoader.Register(BootScene.Name, BootScene.Build);
        SceneLoader.Register(InitStart.GameSceneName, MainScene.Build);
        SceneLoader.Load(BootScene.Name);
    }

    /// <summary>What must stand before the first scene.</summary>
    public static void Prepare()
    {
        SettingsFile.Load(Folders.Content);
        Fonts.Default = Shell.Theme.Styles.UiFont;
        Mount("VelmoraSprites/", "sprites");
        Mount("Sounds/", "sounds");
        Mount("Music/", Path.Combine("books", "_common", "sounds", "music"));
        Mount("BaseResources/", "base_resources");
        Mount("SchemeSOAssets/", "levels");
        Mount("Room/", "room");
        Mount("", "tables");
    }

    /// <summary>Does on workers what the first picture would wait for.</summary>
    public static void WarmUp() => Cover.Prepare();

    private static void Mount(string prefix, string folder) => Resources.Mount(prefix, Path.Combine(Folders.Content, folder));
}
