/*
 * Turns records into JSON and back through JsonMapper, one to a file or preference key. The
 * methods that take a name only build a path with getPath and hand over to those that take a path.
 */
namespace Velmora.Game.Shell.Uncalled;

/// <summary>Keeps single records in files that ship with the game, and in the preferences.</summary>
public static class JsonHelper
{
    /// <summary>
    /// A rooted name replaces the content folder, as Path.Combine does.
    /// </summary>
    public static string getPath(string name) => Path.Combine(Folders.Content, name);

    public static T? LoadData<T>(string name) => LoadDataFromPath<T>(getPath(name));

    /// <summary>
    /// A missing file is logged and gives default, but errors while reading or parsing go on to the
    /// caller.
    /// </summary>
    public static T? LoadDataFromPath<T>(string path)
    {
        if (File.Exists(path)) return JsonMapper.Read<T>(File.ReadAllText(path));
        Log.Error("Cannot load game data!");
        return default;
    }

    public static void SaveData<T>(T data, string name) where T : notnull => SaveDataToPath(data, getPath(name));

    public static void SaveDataToPath<T>(T data, string path) where T : notnull => SafeFile.Write(path, JsonMapper.Write(data, indented: true));

    public static T? LoadFromPlayerPrefs<T>(string key)
    {
        var text = Preferences.GetText(key);
        // Only the length: such texts hold tokens and names.
        Log.Info($"LoadFromPlayerPrefs \"{key}\", {text.Length} letters");
        return JsonMapper.Read<T>(text);
    }

    public static void SaveToPlayerPrefs<T>(T data, string key) where T : notnull
    {
        Log.Info($"SaveToPlayerPrefs \"{key}\"");
        Preferences.SetText(key, JsonMapper.Write(data));
    }
}
