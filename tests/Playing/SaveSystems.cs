namespace Velmora.Playing;

internal static class SaveSystems
{
    /// <summary>Loads the save as the start-up does.</summary>
    public static SaveLoadSystem LoadSave(this TestGame _, SaveLoadData? cloud = null, CloudSaveController? cloudSaves = null)
    {
        var saves = new SaveLoadSystem { CloudData = cloud };
        World.Add(new SceneObject("Save") { saves });
        saves.Init(null, null, cloudSaves);
        return saves;
    }

    /// <summary>The game starts again and loads what is on the disk.</summary>
    public static SaveLoadSystem Reload(this TestGame game)
    {
        game.Restart();
        return game.LoadSave();
    }

    /// <summary>A complete document without anything in it.</summary>
    public static SaveLoadData EmptyDocument()
    {
        var document = new SaveLoadData();
        SaveLoadSystem.ValidateData(document);
        return document;
    }
}
