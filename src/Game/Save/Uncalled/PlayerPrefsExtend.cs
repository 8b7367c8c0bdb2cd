namespace Velmora.Game.Save.Uncalled;

/// <summary>
/// Preferences that refuse an empty key. Keys set or read as quests are remembered in a list that is saved beside them.
/// </summary>
public static class PlayerPrefsExtend
{
    private const string QuestRegistry = "_listOfKeyQuest";

    private static bool isInitialization;

    public static List<string> ListOfKeyFloat { get; } = [];
    public static List<string> ListOfKeyInt { get; } = [];
    public static List<string> ListOfKeyString { get; } = [];
    public static List<string> ListOfKeyQuest { get; } = [];

    public static bool HasKey(string? key) => !string.IsNullOrEmpty(key) && Preferences.Has(key);

    public static float GetFloat(string? key, float defaultValue = 0) => IsKey(key) ? Preferences.GetFloat(key!, defaultValue) : 0;

    public static int GetInt(string? key, int defaultValue = 0) => IsKey(key) ? Preferences.GetInt(key!, defaultValue) : 0;

    public static string GetString(string? key, string defaultValue = "") => IsKey(key) ? Preferences.GetText(key!, defaultValue) : "";

    public static string GetQuest(string? key, string defaultValue = "")
    {
        if (HasKey(key)) RememberQuest(key!);
        return GetString(key, defaultValue);
    }

    public static void SetFloat(string? key, float value)
    {
        if (IsKey(key)) Preferences.SetFloat(key!, value);
    }

    public static void SetInt(string? key, int value)
    {
        if (IsKey(key)) Preferences.SetInt(key!, value);
    }

    public static void SetString(string? key, string value)
    {
        if (IsKey(key)) Preferences.SetText(key!, value);
    }

    public static void SetQuest(string? key, string value)
    {
        if (!IsKey(key)) return;
        RememberQuest(key!);
        Preferences.SetText(key!, value);
    }

    public static void DeleteKey(string? key)
    {
        if (!IsKey(key)) return;
        InitKeys();
        ListOfKeyQuest.Remove(key!);
        Preferences.Delete(key!);
    }

    public static void DeleteAll()
    {
        ListOfKeyQuest.Clear();
        Preferences.DeleteAll();
    }

    /// <summary>Brings the values to the disk; the list of quests follows with the next flush.</summary>
    public static void Save()
    {
        // A list that nobody has asked for in this run must not be replaced by an empty one.
        InitKeys();
        Preferences.Flush();
        Preferences.SetText(QuestRegistry, XMLHelper.Serialize(ListOfKeyQuest.ToArray()));
    }

    private static void RememberQuest(string key)
    {
        InitKeys();
        if (!ListOfKeyQuest.Contains(key)) ListOfKeyQuest.Add(key);
    }

    /// <summary>Reads the saved lists once a run, without the keys whose values are gone.</summary>
    private static void InitKeys()
    {
        if (isInitialization) return;
        isInitialization = true;
        Load("_listOfKeyFloat", ListOfKeyFloat);
        Load("_listOfKeyInt", ListOfKeyInt);
        Load("_listOfKeyString", ListOfKeyString);
        Load(QuestRegistry, ListOfKeyQuest);

        static void Load(string registry, List<string> keys)
        {
            if (Preferences.Has(registry)) keys.AddRange(XMLHelper.Deserialize<string[]>(Preferences.GetText(registry)).Where(Preferences.Has));
        }
    }

    private static bool IsKey(string? key)
    {
        if (!string.IsNullOrEmpty(key)) return true;
        Log.Error("[PlayerPrefsExtend] The key is null.");
        return false;
    }
}
