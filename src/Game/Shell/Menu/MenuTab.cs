using System.Globalization;
using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Menu;

/// <summary>
/// One tab of the bar below the menu, lit while its screen is open. A tab "Room" shows the pictures "tab_room" and
/// "tab_room_active", says "MenuTabRoom" and is called "room" in reports.
/// </summary>
public sealed class MenuTab(string name, Action open) : Component
{
    private const float IconSize = 84;

    private readonly Picture _light = new() { Sprite = Getter.GetSpriteByPath("UI/tab_light") };
    private readonly Picture _icon = Looks.Icon($"UI/tab_{name.ToLowerInvariant()}");
    private readonly Picture _litIcon = Looks.Icon($"UI/tab_{name.ToLowerInvariant()}_active");
    private readonly Label _caption = new() { Text = Localiz.G($"MenuTab{name}"), MinSize = 18, MaxLines = 1 };
    private readonly Label _count = new() { Style = Styles.Small with { Color = Color.White, Bold = true } };

    /// <summary>What the badge counts; nothing shows no badge.</summary>
    public Func<int> Count { get; init; } = () => 0;

    public string Screen { get; } = name.ToLowerInvariant();

    public bool IsLit
    {
        set
        {
            _light.Enabled = _litIcon.Enabled = value;
            _icon.Enabled = !value;
            _caption.Style = Styles.Small with { Color = value ? Palette.Amber : Palette.Sand };
        }
    }

    public SceneObject Build()
    {
        var button = new Button { ShowsPress = false };
        button.Clicked.Add(open);
        return new SceneObject(name)
        {
            this,
            new Picture { Color = Color.Clear },
            button,
            new ButtonSound(null),
            new SceneObject("Light", Place.At(0.5f, 1, 200, 130, y: 2)) { _light },
            new SceneObject("Icon", Place.At(0.5f, 1, IconSize, IconSize, y: -20)) { _icon },
            new SceneObject("ActiveIcon", Place.At(0.5f, 1, IconSize, IconSize, y: -20)) { _litIcon },
            // It says what the player has. Red is for news, which go away once they are seen.
            new SceneObject("Badge", Place.At(0.5f, 1, 56, 40, 48, -14))
            {
                new Picture { Color = Palette.Line, Corner = 20 },
                new SceneObject("Count", Place.Stretch()) { _count },
            },
            new SceneObject("Caption", Place.Bottom(40, margin: 14, side: 6)) { _caption },
        };
    }

    public void RefreshBadge()
    {
        var count = Count();
        _count.Text = count.ToString(CultureInfo.InvariantCulture);
        _count.Owner.Parent!.Active = count > 0;
    }
}
