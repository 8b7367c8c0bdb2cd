namespace Velmora.Game.Content.Texts;

public sealed partial class LocalizController
{
    public static bool IsForeignModeActive => !IsRussian;

    /// <summary>Only the Russian interface offers the login by social network.</summary>
    public static bool ShowVk => IsRussian;

    public static string GetGeneralDictString(string id) => _generalDict.GetValueOrDefault(id, "");
}
