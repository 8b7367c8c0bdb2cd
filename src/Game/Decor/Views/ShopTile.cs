using Velmora.Game.Shell.Theme;

namespace Velmora.Game.Decor.Views;

/// <summary>What the tiles of categories and of things have in common.</summary>
internal static class ShopTile
{
    public const float Width = 236;
    public const float Height = 290;

    /// <summary>For the picture of somebody whose name stands above.</summary>
    public static Place BelowName => Place.Stretch(18, 84, 18, 58);

    public static Color Ground(bool isLocked) => isLocked ? Palette.Plum : Palette.PlumLight;

    public static Color Tint(bool isLocked) => isLocked ? new Color(0.5f, 0.5f, 0.5f) : Color.White;

    public static SceneObject Picture(Picture image) => new("Picture", Place.Stretch(18, 84, 18, 18)) { image };

    public static Label Caption() => new() { Style = Styles.Small with { Size = 28, Color = Palette.Cream, Bold = true }, MinSize = 18, MaxLines = 2 };

    /// <summary>What has to stand in the room first.</summary>
    public static string Requirement(RoomDecorCategory category) => Localiz.G("RequiresInstallation").Replace("{0}", Localiz.G(category.ToString()));
}
