namespace Velmora.Game;

/// <summary>The way into the game, for the real program as for a test.</summary>
public static class GameStart
{
    /// <summary>Shows the first scene, once all is prepared; from there on the game goes its own way.</summary>
    public static void Run()
    {
        if (!CanReadPreferences()) return;
        ErrorReporter.Bootstrap();
        SceneLoader.Register(BootScene.Name, BootScene.Build);
        SceneLoader.Register(InitStart.GameSceneName, MainScene.Build);
        SceneLoader.Load(BootScene.Name);
    }

    /// <summary>
    /// What must stand before the first scene. Throws a <see cref="FormatException"/> that names file and line when the settings hold
    /// a mistake; then there is nothing left but to <see cref="Refuse"/>.
    /// </summary>
    public static void Prepare()
    {
        FreedMemory.GiveBack();
        Fonts.Default = Shell.Theme.Styles.UiFont;
        Mount("VelmoraSprites/", "sprites");
        Mount("Sounds/", "sounds");
        Mount("Music/", Path.Combine("books", "_common", "sounds", "music"));
        Mount("BaseResources/", "base_resources");
        Mount("SchemeSOAssets/", "levels");
        Mount("Room/", "room");
        Mount("", "tables");
        SettingsFile.Load(Folders.Content);
        GameController.BuildForTesters = Settings.BuildForTesters;
    }

    /// <summary>Shows a message in place of the game. Closing it ends the program.</summary>
    /// <param name="reason">The key of a text.</param>
    public static void Refuse(string reason, string details = "")
    {
        // What the player has chosen may be out of reach.
        LocalizController.Speak(LocalizController.GetSystemLanguage);
        var screen = new SceneObject("Refusal") { new Canvas(), Cover.Background(), Cover.Title() };
        World.Add(screen);
        InfoPopUpHandler.CreateInfoPopUp(screen)!.SetValues(new InfoConfig(Localiz.G(reason) + Label.Escape(details), Device.Quit));
    }

    /// <summary>Does on workers what the first pictures would wait for.</summary>
    public static void WarmUp()
    {
        Cover.Prepare();
        Task.Run(() => Template.All);
    }

    /// <summary>Whoever played on without them would be a new player, and write over the old one.</summary>
    private static bool CanReadPreferences()
    {
        try
        {
            Preferences.Open();
            return true;
        }
        catch (IOException exception)
        {
            Log.Error($"[GameStart] {exception.Message}");
            Refuse("SaveUnreadable");
            return false;
        }
    }

    private static void Mount(string prefix, string folder) => Resources.Mount(prefix, Path.Combine(Folders.Content, folder));
}
