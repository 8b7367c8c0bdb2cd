using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Menu;

/// <summary>One tab of the bar below the menu: lit while its screen is open.</summary>
public sealed class MenuTab : Component
{
    private const float IconSize = 84;

    /// <summary>The tab's screen is open.</summary>
    public required Toggle Toggle { get; init; }

    /// <summary>What is tapped; null when the toggle itself is.</summary>
    public Button? Button { get; init; }

    public required Picture Icon { get; init; }
    public required Picture ActiveIcon { get; init; }
    public required Label Caption { get; init; }

    /// <param name="icon">The name of the picture; that of the lit tab ends in "_active".</param>
    /// <param name="isToggle">A tap switches the toggle rather than a button.</param>
    public static MenuTab Build(string name, string icon, string captionKey, ToggleGroup group, bool isToggle = false)
    {
        var light = new Picture { Sprite = Getter.GetSpriteByPath("UI/tab_light") };
        var tab = new MenuTab
        {
            Toggle = new Toggle { Group = group, Mark = light },
            Button = isToggle ? null : new Button { ShowsPress = false },
            Icon = Looks.Icon("UI/" + icon),
            ActiveIcon = Looks.Icon($"UI/{icon}_active"),
            Caption = new Label { Text = Localiz.G(captionKey), Style = Styles.Small, MinSize = 18, MaxLines = 1 },
        };
        var count = new Label { Style = Styles.Small with { Color = Color.White, Bold = true } };
        var badge = new SceneObject("Badge", Place.At(0.5f, 1, 52, 52, 46, -14))
        {
            Looks.Icon("UI/notice_dot"),
            new SceneObject("Count", Place.Stretch()) { count },
        };
        badge.Active = false;

        var toggle = new SceneObject("ToggleBG", Place.Stretch())
        {
            tab.Toggle,
            new SceneObject("ActiveBG", Place.At(0.5f, 1, 200, 130, y: 2)) { light },
            new SceneObject("Icon", Place.At(0.5f, 1, IconSize, IconSize, y: -20)) { tab.Icon },
            new SceneObject("ActiveIcon", Place.At(0.5f, 1, IconSize, IconSize, y: -20)) { tab.ActiveIcon },
            badge,
            new SceneObject("Caption", Place.Bottom(40, margin: 14, side: 6)) { tab.Caption },
        };
        var root = new SceneObject(name) { tab, toggle };
        // The pointer finds the toggle's own picture, or the one behind it that belongs to the button.
        (isToggle ? toggle : root).Add(new Picture { Color = Color.Clear, TakesInput = true });
        if (tab.Button is { } button) root.Add(button);
        return tab;
    }

    protected override void OnCreated()
    {
        Toggle.Changed.Add(Light);
        Light(Toggle.IsOn);
    }

    private void Light(bool isOn)
    {
        Icon.Enabled = !isOn;
        ActiveIcon.Enabled = isOn;
        Caption.Style = Styles.Small with { Color = isOn ? Palette.Amber : Palette.Sand };
    }
}
