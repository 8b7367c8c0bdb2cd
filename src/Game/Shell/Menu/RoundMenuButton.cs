using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Shell.Menu;

/// <summary>A round button that floats over the catalog at the lower right.</summary>
public static class RoundMenuButton
{
    private const float Diameter = 140;

    private static readonly Color BadgeColor = new(0.92f, 0.18f, 0.22f);

    /// <param name="y">Above the tabs.</param>
    /// <param name="caption">Stands in for a missing icon.</param>
    public static SceneObject Build(string name, float y, Color color, string icon, string caption, Action tapped)
    {
        var size = RoundMenuButtonSkin.SizeFor(Diameter);
        var button = new Button { ShowsPress = false };
        button.Clicked.Add(tapped);
        var built = new SceneObject(name, Place.At(1, 0, size.X, size.Y, -13, y))
        {
            new Picture { Sprite = RoundMenuButtonSkin.Get(), Color = color, TakesInput = true },
            button,
        };
        if (RoundMenuButtonSkin.AddIcon(built, icon, 114, 3) is null)
        {
            built.Add(new SceneObject("Label", Place.Stretch(10, 14, 10, 12))
            {
                new Label { Text = caption, Style = Styles.Small with { Size = 25, Color = Color.White, Bold = true } },
            });
        }

        return built;
    }

    /// <summary>The red disc that says that something waits. Hidden at first.</summary>
    public static SceneObject AddBadge(SceneObject button, float size, float x, float y)
    {
        var badge = new SceneObject("Badge", Place.Center(size, size, x, y))
        {
            new Picture { Sprite = RoundMenuButtonSkin.GetPlainCircle(), Color = BadgeColor },
        };
        badge.Active = false;
        button.Add(badge);
        return badge;
    }
}
