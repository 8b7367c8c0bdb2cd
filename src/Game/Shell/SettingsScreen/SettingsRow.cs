using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.SettingsScreen;

/// <summary>A line of the settings that is tapped: an icon and words on a ground of their own.</summary>
public static class SettingsRow
{
    public const float Height = 104;

    public static SceneObject Build(string name, string icon, string caption, Button button) => new(name)
    {
        new LayoutElement { PreferredHeight = Height },
        new Picture { Color = Palette.PlumLight, Corner = 32, TakesInput = true },
        button,
        new SceneObject("Icon", Place.At(0, 0.5f, 56, 56, 32)) { Looks.Icon(icon) },
        new SceneObject("Caption", Place.Stretch(112, 12, 32, 12)) { new Label { Text = caption, Style = Styles.Body with { Alignment = Alignment.Left }, MinSize = 22, MaxLines = 2 } },
    };
}
