namespace Velmora.Game.Shell.Theme;

/// <summary>Ready-made grounds that give all screens one look.</summary>
public static class Looks
{
    /// <summary>A card with a soft shadow around it. Taps on it reach nothing behind.</summary>
    public static Picture Panel()
    {
        var panel = Sliced("UI/panel");
        panel.TakesInput = true;
        return panel;
    }

    /// <summary>A <see cref="Panel"/> behind the column whose contents it grows with.</summary>
    public static SceneObject Ground() => new("Ground", Place.Stretch()) { new LayoutElement { Ignored = true }, Panel() };

    /// <summary>Darkens the game behind a pop-up and keeps taps from it.</summary>
    /// <param name="beside">Takes the taps beside the pop-up. Taps on the pop-up itself never reach it.</param>
    public static SceneObject Shade(Button? beside = null)
    {
        var shade = new SceneObject("Shade", Place.Stretch()) { new Picture { Color = Palette.Shade, TakesInput = true } };
        if (beside is null) return shade;
        beside.ShowsPress = false;
        shade.Add(beside);
        shade.Add(new ButtonSound(GameSoundE.M_CloseOrReturnClick));
        return shade;
    }

    /// <summary>The amber button, for the one thing that the player most likely wants.</summary>
    public static Picture MainButton() => Sliced("UI/button_main");

    /// <summary>The quiet button beside it.</summary>
    public static Picture SideButton() => Sliced("UI/button_side");

    /// <summary>Where something is typed.</summary>
    public static Picture Field()
    {
        var field = Sliced("UI/field");
        field.TakesInput = true;
        return field;
    }

    /// <summary>A small pill behind counters and badges.</summary>
    public static Picture Chip() => Sliced("UI/chip");

    /// <summary>The groove that a <see cref="BarFill"/> lies in, with <see cref="BarMargin"/> around it.</summary>
    public static Picture BarTrack() => Sliced("UI/bar_track");

    /// <summary>What grows in a progress bar, from 0 to 1.</summary>
    public static Picture BarFill() => new() { Color = Palette.Amber, Corner = 20, Mode = PictureMode.Filled, Fill = 0 };

    public const float BarMargin = 5;

    /// <summary>An icon that keeps its shape and lets taps through; nothing when it doesn't exist.</summary>
    public static Picture Icon(string name)
    {
        var sprite = Getter.GetSprite(name);
        return new Picture { Sprite = sprite, KeepAspect = true, Color = sprite is null ? Color.Clear : Color.White };
    }

    /// <summary>A picture whose edges keep their shape at any size.</summary>
    public static Picture Sliced(string path) => new() { Sprite = Getter.GetSpriteByPath(path), Mode = PictureMode.Sliced };
}
