namespace Velmora.Game.Shell.Framework;

/// <summary>Gives texts the Japanese font when the interface speaks Japanese.</summary>
public static class FontReplace
{
    public const string JapaneseFont = "MPlusRounded";

    /// <summary>Only the new texts are looked at; everything older has been through here already.</summary>
    public static void Replace(SceneObject root)
    {
        if (LocalizController.CurrentLanguage != Language.Japanese) return;
        foreach (var label in root.AllBelow<Label>()) label.Font = JapaneseFont;
    }
}
